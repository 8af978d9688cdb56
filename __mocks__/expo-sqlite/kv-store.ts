/** The phone's store, kept in memory for tests. Like the library, it refuses at once what meets a write. */
const items = new Map<string, string>();
let reads = 0;
let isWriting = false;

/**
 * `find` runs after the wait, so a read returns what the store holds then, not what it held at the
 * call.
 */
async function read<Result>(find: () => Result): Promise<Result> {
  reads += 1;
  await Promise.resolve();
  reads -= 1;
  return find();
}

async function write(change: () => void): Promise<void> {
  if (isWriting) throw new Error('database is locked');
  isWriting = true;
  // A second write within these five turns is refused at once. A read begun together with the
  // write is over after one turn; only one still pending at the end makes it fail.
  for (let step = 0; step < 5; step += 1) await Promise.resolve();
  isWriting = false;
  if (reads > 0) throw new Error('database is locked');
  // The change comes last and in one go, so a refused write leaves no entry half done.
  change();
}

export default {
  getItem: (key: string) => read(() => items.get(key) ?? null),
  getAllKeys: () => read(() => [...items.keys()]),
  multiGet: (keys: string[]) => read(() => keys.map((key) => [key, items.get(key) ?? null])),
  multiSet: (entries: [string, string][]) =>
    write(() => {
      for (const [key, value] of entries) items.set(key, value);
    }),
  multiRemove: (keys: string[]) =>
    write(() => {
      for (const key of keys) items.delete(key);
    }),
};
