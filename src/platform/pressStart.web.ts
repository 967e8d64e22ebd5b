import type { PressStartProps } from './pressStart';

/** A mouse brings no touches. */
export function pressStart(listener: (event: { stopPropagation(): void }) => void): PressStartProps {
  return { onPointerDown: listener };
}
