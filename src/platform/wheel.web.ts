import type { View } from 'react-native';

/** With Ctrl, the wheel enlarges a part of the page, not all of it. Returns the way to stop. */
export function followWheel(view: View | null, zoomBy: (factor: number) => void): (() => void) | undefined {
  const element = view as unknown as HTMLElement | null;
  const turn = (event: WheelEvent) => {
    if (!event.ctrlKey) return;
    event.preventDefault();
    zoomBy(Math.exp(-event.deltaY / 300));
  };
  element?.addEventListener('wheel', turn, { passive: false });
  return () => element?.removeEventListener('wheel', turn);
}
