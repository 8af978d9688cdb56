/** The phone's store, kept in memory for tests. */
const items = new Map<string, string>();

export default {
  getItem: async (key: string) => items.get(key) ?? null,
  getAllKeys: async () => [...items.keys()],
  multiGet: async (keys: string[]) => keys.map((key) => [key, items.get(key) ?? null]),
  multiSet: async (entries: [string, string][]) => {
    for (const [key, value] of entries) items.set(key, value);
  },
  multiRemove: async (keys: string[]) => {
    for (const key of keys) items.delete(key);
  },
};
