import AsyncStorage from '@react-native-async-storage/async-storage';

/** Text that outlives the process, by key. Either call may fail: a disk can be full or broken. */
export const storage = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
};

/** Reads without waiting, where that is possible; a phone's disk has to be waited for. */
export const readAtOnce: ((key: string) => string | null) | null = null;

/** Tells what another tab has stored; on a phone the app runs once. */
export function onStoredElsewhere(_listener: (key: string, text: string) => void): void {}
