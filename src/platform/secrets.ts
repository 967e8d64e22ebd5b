import * as SecureStore from 'expo-secure-store';

export interface Secrets {
  get(name: string): Promise<string | null>;
  /** Null removes it. */
  set(name: string, text: string | null): Promise<void>;
}

/** The phone's key store. A browser has none, and this is null there. */
export const secrets: Secrets | null = {
  get: (name) => SecureStore.getItemAsync(name),
  set: (name, text) =>
    text === null ? SecureStore.deleteItemAsync(name) : SecureStore.setItemAsync(name, text),
};
