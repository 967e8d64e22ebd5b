import * as Clipboard from 'expo-clipboard';

export function copyText(text: string): Promise<boolean> {
  return Clipboard.setStringAsync(text);
}

/** What was copied last, or an empty text. */
export function readCopiedText(): Promise<string> {
  return Clipboard.getStringAsync();
}
