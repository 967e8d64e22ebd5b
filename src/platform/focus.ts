import { AccessibilityInfo, type View } from 'react-native';

/** Leads a screen reader, and the keyboard of a browser, to what has just opened. */
export function takeFocus(view: View | null): void {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
