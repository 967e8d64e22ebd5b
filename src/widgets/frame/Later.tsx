import { type ReactNode, useDeferredValue } from 'react';

interface LaterProps {
  /** Stands there first, just as high. */
  place: ReactNode;
  children: ReactNode;
}

/** Draws what is costly in small steps, so that whoever scrolls past it loses no frame. */
export function Later({ place, children }: LaterProps) {
  return useDeferredValue(true, false) ? children : place;
}
