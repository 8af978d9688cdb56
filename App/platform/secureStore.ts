import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** Texts that only this app can read, also on a phone that someone else examines. */
export const secureStore = {
  getItem: (key: string): Promise<string | null> => getItemAsync(key),
  // An iPhone also starts the app while it is locked. A backup must not carry the session to another phone.
  setItem: (key: string, value: string): Promise<void> =>
    setItemAsync(key, value, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }),
  removeItem: (key: string): Promise<void> => deleteItemAsync(key),
};
