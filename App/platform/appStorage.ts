import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

/** Under another name, an update of the app would find nothing of what is stored. */
const NAME = 'campus-app';

async function open(): Promise<SQLiteDatabase> {
  const database = await openDatabaseAsync(NAME);
  await database.execAsync('CREATE TABLE IF NOT EXISTS storage (key TEXT PRIMARY KEY NOT NULL, value TEXT)');
  return database;
}

let opened: Promise<SQLiteDatabase> | undefined;
let lastWrite: Promise<unknown> = Promise.resolve();
let lastOperation: Promise<unknown> = lastWrite;

/** It stays open. A failure is that of one operation: the next one tries again. */
function database(): Promise<SQLiteDatabase> {
  opened ??= open().catch((reason) => {
    opened = undefined;
    throw reason;
  });
  return opened;
}

// Each write has a database connection of its own, and the library refuses at once whatever meets it ("database is
// locked"). So a write waits for all that runs, and a read for the write before it.
function reading<Result>(read: (texts: SQLiteDatabase) => Promise<Result>): Promise<Result> {
  const result = lastWrite.then(database).then(read);
  // Without what was read: a list of people reads all their photos before the next write.
  lastOperation = Promise.allSettled([lastOperation, result]).then(() => undefined);
  return result;
}

/** Runs one statement with each list of values, all of them or none. */
function writing(statement: string, values: readonly string[][]): Promise<void> {
  const result = lastOperation.then(database).then((texts) =>
    texts.withExclusiveTransactionAsync(async (transaction) => {
      for (const row of values) await transaction.runAsync(statement, row);
    }),
  );
  lastWrite = result.catch(() => undefined);
  lastOperation = lastWrite;
  return result;
}

const STARTING = 'key >= ? AND key < ?';
const startingWith = (prefix: string) => [prefix, `${prefix}\uffff`];

/** The app's texts by key, of any size. Several entries are written together or not at all. */
export const appStorage = {
  read: (key: string): Promise<string | undefined> =>
    reading(async (texts) => {
      const found = await texts.getFirstAsync<{ value: string }>('SELECT value FROM storage WHERE key = ?', key);
      return found?.value;
    }),
  /** One question for all of them: each trip to the phone's side takes its time at every start. */
  readAll: (prefix: string): Promise<Map<string, string>> =>
    reading(async (texts) => {
      const found = await texts.getAllAsync<{ key: string; value: string }>(
        `SELECT key, value FROM storage WHERE ${STARTING}`,
        startingWith(prefix),
      );
      return new Map(found.map(({ key, value }) => [key, value]));
    }),
  write: (entries: ReadonlyMap<string, string>): Promise<void> =>
    writing('INSERT OR REPLACE INTO storage (key, value) VALUES (?, ?)', [...entries]),
  remove: (keys: readonly string[]): Promise<void> =>
    writing(
      'DELETE FROM storage WHERE key = ?',
      keys.map((key) => [key]),
    ),
  removeAll: (prefix: string): Promise<void> =>
    writing(`DELETE FROM storage WHERE ${STARTING}`, [startingWith(prefix)]),
};
