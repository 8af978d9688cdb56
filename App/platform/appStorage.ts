import Storage from 'expo-sqlite/kv-store';

const findKeys = async (prefix: string) => (await Storage.getAllKeys()).filter((key) => key.startsWith(prefix));

/** The app's texts by key, of any size. Several entries are written together or not at all. */
export const appStorage = {
  read: async (key: string): Promise<string | undefined> => (await Storage.getItem(key)) ?? undefined,
  async readAll(prefix: string): Promise<Map<string, string>> {
    const keys = await findKeys(prefix);
    const found = new Map<string, string>();
    for (const [key, value] of await Storage.multiGet(keys)) if (value !== null) found.set(key, value);
    return found;
  },
  write: (entries: ReadonlyMap<string, string>): Promise<void> => Storage.multiSet([...entries]),
  remove: (keys: readonly string[]): Promise<void> => Storage.multiRemove([...keys]),
  removeAll: async (prefix: string): Promise<void> => Storage.multiRemove(await findKeys(prefix)),
};
