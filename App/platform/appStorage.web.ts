import { createStore, delMany, promisifyRequest, setMany } from 'idb-keyval';

const store = createStore('campus-app', 'texts');

export const appStorage = {
  readAll: (prefix: string): Promise<Map<string, string>> =>
    store('readonly', async (items) => {
      const range = IDBKeyRange.bound(prefix, `${prefix}\uffff`);
      const [keys, values] = await Promise.all([
        promisifyRequest(items.getAllKeys(range)),
        promisifyRequest<string[]>(items.getAll(range)),
      ]);
      return new Map(values.map((value, index) => [String(keys[index]), value]));
    }),
  write: (entries: ReadonlyMap<string, string>): Promise<void> => setMany([...entries], store),
  remove: (keys: readonly string[]): Promise<void> => delMany([...keys], store),
};
