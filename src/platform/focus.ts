import { AccessibilityInfo, type View, type ViewStyle } from 'react-native';

/** Leads a screen reader, and the keyboard of a browser, to what has just opened. */
export function takeFocus(view: View | null): void {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

/** Of a list with something over its end, such as the way to the cart. On a phone nothing scrolls to the focus. */
export const focusAboveEnd: ViewStyle = {};
