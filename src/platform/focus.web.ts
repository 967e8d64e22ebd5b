import type { View } from 'react-native';

/** Leads a screen reader, and the keyboard of a browser, to what has just opened. */
export function takeFocus(view: View | null): void {
  const element = view as unknown as HTMLElement | null;
  // A text box that asks for the focus itself keeps it.
  if (!element?.contains(document.activeElement)) element?.focus({ preventScroll: true });
}
