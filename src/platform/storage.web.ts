/** A call has done its work when it returns, so that a page can still write while it is being left. */
export const storage = {
  get: async (key: string): Promise<string | null> => localStorage.getItem(key),
  set: async (key: string, text: string): Promise<void> => localStorage.setItem(key, text),
};

export const readAtOnce = (key: string): string | null => localStorage.getItem(key);

/** Tells what another tab has stored. */
export function onStoredElsewhere(listener: (key: string, text: string) => void): void {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (key !== null && newValue !== null) listener(key, newValue);
  });
}
