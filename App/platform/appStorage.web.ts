/*
 * Keeps the app's texts by key in the browser's IndexedDB, behind the same methods as the SQLite
 * storage of the phones.
 */
import { createStore, delMany, get, promisifyRequest, setMany } from 'idb-keyval';

const store = createStore('campus-app', 'texts');

/**
 * For "photos/" the range takes in "photos/1" but not "preference/THEME".
 */
const startingWith = (prefix: string) => IDBKeyRange.bound(prefix, `${prefix}\uffff`);

export const appStorage = {
  read: (key: string): Promise<string | undefined> => get(key, store),
  readAll: (prefix: string): Promise<Map<string, string>> =>
    store('readonly', async (items) => {
      const range = startingWith(prefix);
      // Both requests start before anything is awaited, within one transaction, and both answer in
      // key order, so a key and its value share an index.
      const [keys, values] = await Promise.all([
        promisifyRequest(items.getAllKeys(range)),
        promisifyRequest<string[]>(items.getAll(range)),
      ]);
      return new Map(values.map((value, index) => [String(keys[index]), value]));
    }),
  write: (entries: ReadonlyMap<string, string>): Promise<void> => setMany([...entries], store),
  remove: (keys: readonly string[]): Promise<void> => delMany([...keys], store),
  removeAll: (prefix: string): Promise<void> =>
    store('readwrite', (items) => promisifyRequest(items.delete(startingWith(prefix)))),
};
