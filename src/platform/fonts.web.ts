/** The page itself names the fonts and fetches them while the app's code is still on its way. */
export function useFontsReady(): boolean {
  return true;
}
