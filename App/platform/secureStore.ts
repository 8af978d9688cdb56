import { deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY } from 'expo-secure-store';

/** Texts that only this app can read, also on a phone that someone else examines. */
export const secureStore = {
  getItem: (key: string): Promise<string | null> => getItemAsync(key),
  // Or a backup would carry the session to another phone.
  setItem: (key: string, value: string): Promise<void> =>
    setItemAsync(key, value, { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY }),
  removeItem: (key: string): Promise<void> => deleteItemAsync(key),
};
