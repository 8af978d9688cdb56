/*
 * Runs real SQL in one database in memory, which everyone who opens it shares. Reads are counted
 * while they wait for one turn; an exclusive transaction waits for five, then fails if a read is
 * pending, and otherwise runs its task.
 */
import initSqlJs, { type Database, type SqlValue } from 'sql.js';

/** The phone's database, kept in memory for tests. Like the library, it refuses at once what meets a write. */
let reads = 0;
let isWriting = false;
let opened: Promise<Database> | undefined;

function find(database: Database, source: string, values: SqlValue[]) {
  const statement = database.prepare(source, values);
  const rows = [];
  while (statement.step()) rows.push(statement.getAsObject());
  // Statements of sql.js hold memory that is not collected by itself.
  statement.free();
  return rows;
}

export async function openDatabaseAsync() {
  // The promise is kept rather than the database, so that calls made during loading share it too.
  opened ??= initSqlJs().then(({ Database }) => new Database());
  const database = await opened;

  async function getAllAsync(source: string, values: SqlValue[]) {
    reads += 1;
    await Promise.resolve();
    reads -= 1;
    return find(database, source, values);
  }

  return {
    execAsync: async (source: string) => void database.exec(source),
    getAllAsync,
    getFirstAsync: async (source: string, value: SqlValue) => (await getAllAsync(source, [value]))[0] ?? null,
    async withExclusiveTransactionAsync(task: (transaction: object) => Promise<void>) {
      if (isWriting) throw new Error('database is locked');
      isWriting = true;
      for (let step = 0; step < 5; step += 1) await Promise.resolve();
      // The flag falls before the reads are checked, so a refused transaction doesn't block the
      // next one.
      isWriting = false;
      if (reads > 0) throw new Error('database is locked');
      await task({ runAsync: async (source: string, values: SqlValue[]) => void database.run(source, values) });
    },
  };
}
