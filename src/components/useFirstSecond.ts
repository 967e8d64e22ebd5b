import { useEffect, useState } from 'react';

/**
 * True in the first second after a button has shown. Where it stands in the place of one that was just tapped, a hasty
 * second tap isn't meant for it.
 */
export function useFirstSecond(isShown = true): boolean {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (!isShown || isOver) return;
    const timer = setTimeout(setOver, 1000, true);
    return () => clearTimeout(timer);
  }, [isShown, isOver]);
  return !isOver;
}
