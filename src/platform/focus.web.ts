import type { View, ViewStyle } from 'react-native';

/** Leads a screen reader, and the keyboard of a browser, to what has just opened. */
export function takeFocus(view: View | null): void {
  const element = view as unknown as HTMLElement | null;
  // A text box that asks for the focus itself keeps it.
  if (!element?.contains(document.activeElement)) element?.focus({ preventScroll: true });
}

/** Of a list with something over its end, such as the way to the cart: what the keyboard reaches comes to lie above it. */
export const focusAboveEnd = { scrollPaddingBottom: 110 } as ViewStyle;
