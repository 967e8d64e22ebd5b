import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { watchKeyboard } from './keyboard';

/** So long something above, and the keyboard that was for it, take to go. */
const GOING_MS = 600;

/**
 * The room to leave for the keyboard at the bottom. What is covered when it comes stays as it is: the keyboard is for
 * something above.
 */
export function useKeyboardSpace(isCovered = false): number {
  const [space, setSpace] = useState(0);
  const height = useRef(0);
  const leave = useEffectEvent((now: number) => {
    height.current = now;
    setSpace(isCovered ? 0 : now);
  });
  useEffect(() => watchKeyboard((now) => leave(now)), []);

  // A field below may take over a keyboard that is up, and nothing tells of that.
  useEffect(() => {
    if (isCovered) return;
    const timer = setTimeout(() => setSpace(height.current), GOING_MS);
    return () => clearTimeout(timer);
  }, [isCovered]);
  return space;
}
