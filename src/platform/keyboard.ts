import { Keyboard } from 'react-native';

/** Tells how much of the screen the keyboard covers, 0 when it's hidden. Returns the way to stop. */
export function watchKeyboard(listener: (height: number) => void): () => void {
  const shown = Keyboard.addListener('keyboardDidShow', (event) => listener(event.endCoordinates.height));
  const hidden = Keyboard.addListener('keyboardDidHide', () => listener(0));
  return () => {
    shown.remove();
    hidden.remove();
  };
}

export function hideKeyboard(): void {
  Keyboard.dismiss();
}
