import type { ViewProps } from 'react-native';

export type PressStartProps = Pick<ViewProps, 'onTouchStart' | 'onPointerDown'>;

/** Props of a view that hears when a finger comes down inside it. What lies under the finger still gets its tap. */
export function pressStart(listener: (event: { stopPropagation(): void }) => void): PressStartProps {
  return { onTouchStart: listener };
}
