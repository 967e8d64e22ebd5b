/** A browser moves what is typed in into view by itself. */
export const useKeyboardSpace = (_isCovered?: boolean): number => 0;
