import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Texts that only this app can read, also on a phone that someone else examines. */
export const secureStore = {
  getItem: (key: string): Promise<string | null> => getItemAsync(key),
  setItem: (key: string, value: string): Promise<void> => setItemAsync(key, value),
  removeItem: (key: string): Promise<void> => deleteItemAsync(key),
};
