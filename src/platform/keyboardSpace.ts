import { useEffect, useEffectEvent, useState } from 'react';
import { watchKeyboard } from './keyboard';

/**
 * The room to leave for the keyboard at the bottom. What is covered when it comes stays as it is: the keyboard is for
 * something above.
 */
export function useKeyboardSpace(isCovered = false): number {
  const [space, setSpace] = useState(0);
  const leave = useEffectEvent((height: number) => setSpace(isCovered ? 0 : height));
  useEffect(() => watchKeyboard((height) => leave(height)), []);
  return space;
}
