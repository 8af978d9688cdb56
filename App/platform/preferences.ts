import { appStorage } from './appStorage';
import { secureStore } from './secureStore';

type Value = string | null | undefined;

const PREFIX = 'preference/';
const SECRET_KEYS = ['access_key', 'secret_key', 'dk_token', 'dk_refresh', 'session'];

let values: Map<string, string> | undefined;
let lastOperation: Promise<unknown> = Promise.resolve();

/** Operations run one after another, so that none works on what another is about to change. */
function inTurn<Result>(operation: () => Promise<Result>): Promise<Result> {
  const result = lastOperation.then(operation);
  lastOperation = result.catch(() => undefined);
  return result;
}

async function readStored(): Promise<Map<string, string>> {
  const [texts, secrets] = await Promise.all([
    appStorage.readAll(PREFIX),
    // A secret that can't be read any more, as after a move to another phone, counts as none.
    Promise.all(SECRET_KEYS.map((key) => secureStore.getItem(key).catch(() => null))),
  ]);
  // iOS keeps the secure store of an app that is removed; a new installation must not open its last session.
  if (texts.size === 0) {
    await Promise.all(SECRET_KEYS.filter((_key, index) => secrets[index]).map(secureStore.removeItem));
    return new Map();
  }
  const stored = new Map([...texts].map(([key, value]) => [key.slice(PREFIX.length), value]));
  SECRET_KEYS.forEach((key, index) => {
    const secret = secrets[index];
    if (secret) stored.set(key, secret);
  });
  return stored;
}

async function known(): Promise<Map<string, string>> {
  values ??= await readStored();
  return values;
}

async function write(key: string, value: Value): Promise<void> {
  const stored = await known();
  if ((value ?? undefined) === stored.get(key)) return;
  const isSecret = SECRET_KEYS.includes(key);
  if (value === null || value === undefined) {
    await (isSecret ? secureStore.removeItem(key) : appStorage.remove([PREFIX + key]));
    stored.delete(key);
  } else {
    await (isSecret ? secureStore.setItem(key, value) : appStorage.write(new Map([[PREFIX + key, value]])));
    stored.set(key, value);
  }
}

/** The device's small texts. Those that are secrets lie in the secure store. */
export const DevicePreferences = {
  getItem: (key: string): Promise<string | null> => inTurn(async () => (await known()).get(key) ?? null),
  /** Nothing as the value removes the key. */
  setItem: (key: string, value: Value): Promise<void> => inTurn(() => write(key, value)),
  removeItem: (key: string): Promise<void> => inTurn(() => write(key, null)),
  /** Reads, changes and writes in one step. */
  update: (key: string, change: (value: string | null) => Value): Promise<void> =>
    inTurn(async () => write(key, change((await known()).get(key) ?? null))),
};
