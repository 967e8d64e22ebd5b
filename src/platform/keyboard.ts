import { Keyboard, type KeyboardMetrics } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { isIos } from './os';

// An iPhone counts the bar below its keyboard, too, where the app has ended already.
const BAR = (isIos && initialWindowMetrics?.insets.bottom) || 0;

/** Tells how much of the app the keyboard covers, 0 when it's hidden. Returns the way to stop. */
export function watchKeyboard(listener: (height: number) => void): () => void {
  const show = (keyboard: KeyboardMetrics) => listener(Math.max(0, keyboard.height - BAR));
  const open = Keyboard.metrics();
  if (open) show(open);
  const subscriptions = [
    Keyboard.addListener(isIos ? 'keyboardWillShow' : 'keyboardDidShow', (event) => {
      Keyboard.scheduleLayoutAnimation(event);
      show(event.endCoordinates);
    }),
    Keyboard.addListener(isIos ? 'keyboardWillHide' : 'keyboardDidHide', (event) => {
      Keyboard.scheduleLayoutAnimation(event);
      listener(0);
    }),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

export function hideKeyboard(): void {
  Keyboard.dismiss();
}
