import Storage from 'expo-sqlite/kv-store';

let lastWrite: Promise<unknown> = Promise.resolve();
let lastOperation: Promise<unknown> = lastWrite;

// Each write has a database connection of its own, and the library refuses at once whatever meets it ("database is
// locked"). So a write waits for all that runs, and a read for the write before it.
function reading<Result>(read: () => Promise<Result>): Promise<Result> {
  const result = lastWrite.then(read);
  // Without what was read: a list of people reads all their photos before the next write.
  lastOperation = Promise.allSettled([lastOperation, result]).then(() => undefined);
  return result;
}

function writing(write: () => Promise<void>): Promise<void> {
  const result = lastOperation.then(write);
  lastWrite = result.catch(() => undefined);
  lastOperation = lastWrite;
  return result;
}

const findKeys = async (prefix: string) => (await Storage.getAllKeys()).filter((key) => key.startsWith(prefix));

/** The app's texts by key, of any size. Several entries are written together or not at all. */
export const appStorage = {
  read: (key: string): Promise<string | undefined> => reading(async () => (await Storage.getItem(key)) ?? undefined),
  readAll: (prefix: string): Promise<Map<string, string>> =>
    reading(async () => {
      const found = new Map<string, string>();
      const entries = await Storage.multiGet(await findKeys(prefix));
      for (const [key, value] of entries) if (value !== null) found.set(key, value);
      return found;
    }),
  write: (entries: ReadonlyMap<string, string>): Promise<void> => writing(() => Storage.multiSet([...entries])),
  remove: (keys: readonly string[]): Promise<void> => writing(() => Storage.multiRemove([...keys])),
  removeAll: (prefix: string): Promise<void> => writing(async () => Storage.multiRemove(await findKeys(prefix))),
};
