import { appStorage } from './appStorage';
import { secureStore } from './secureStore';

type Value = string | null | undefined;

const PREFIX = 'preference/';
/** They lie together in one item of the secure store, since reading each of them takes its time at every start. */
const SECRETS = 'secrets';
const SECRET_KEYS = [
  'access_key',
  'secret_key',
  'dk_token',
  'dk_refresh',
  'session',
  'user_identity',
  'idgriu',
  'user_card',
  'full_username',
  'preferred_username',
];
/** Earlier versions kept these in items of their own, and the others among the plain texts. */
const FORMER_ITEMS = SECRET_KEYS.slice(0, 5);

/** Undefined until all could be read. */
let values: ReadonlyMap<string, string> | undefined;
let lastOperation: Promise<unknown> = Promise.resolve();

/** Operations run one after another, so that none works on what another is about to change. */
function inTurn<Result>(operation: () => Promise<Result>): Promise<Result> {
  const result = lastOperation.then(operation);
  lastOperation = result.catch(() => undefined);
  return result;
}

const seal = (stored: ReadonlyMap<string, string>) =>
  secureStore.setItem(SECRETS, JSON.stringify([...stored].filter(([key]) => SECRET_KEYS.includes(key))));

/** Brings together what an earlier version kept of the person. */
async function moveSecrets(stored: Map<string, string>): Promise<void> {
  for (const key of FORMER_ITEMS) {
    const secret = await secureStore.getItem(key).catch(() => null);
    if (secret) stored.set(key, secret);
  }
  await seal(stored);
  await appStorage.remove(SECRET_KEYS.map((key) => PREFIX + key));
  await Promise.all(FORMER_ITEMS.map(secureStore.removeItem));
}

/** Undefined where the phone keeps them to itself, as it may while it is locked. A passing fault is over at once. */
const openSecrets = (): Promise<string | null | undefined> =>
  secureStore
    .getItem(SECRETS)
    .catch(() => secureStore.getItem(SECRETS))
    .catch(() => undefined);

async function readStored(): Promise<ReadonlyMap<string, string>> {
  const [texts, sealed] = await Promise.all([appStorage.readAll(PREFIX), openSecrets()]);
  const stored = new Map([...texts].map(([key, value]) => [key.slice(PREFIX.length), value]));
  // iOS keeps the secure store of an app that is removed; a new installation must not open its last session.
  if (sealed && stored.size === 0) await secureStore.removeItem(SECRETS);
  else if (SECRET_KEYS.some((key) => stored.has(key))) await moveSecrets(stored);
  else for (const [key, secret] of JSON.parse(sealed ?? '[]')) stored.set(key, secret);
  // Secrets that can't be read count as none, but are asked for again.
  if (sealed !== undefined) values = stored;
  return stored;
}

const known = async () => values ?? readStored();

async function write(change: (stored: ReadonlyMap<string, string>) => Record<string, Value>): Promise<void> {
  const stored = new Map(await known());
  const texts = new Map<string, string>();
  const removed: string[] = [];
  let hasNewSecret = false;
  for (const [key, value] of Object.entries(change(stored))) {
    if (values && (value ?? undefined) === stored.get(key)) continue;
    if (SECRET_KEYS.includes(key)) hasNewSecret = true;
    else if (value === null || value === undefined) removed.push(PREFIX + key);
    else texts.set(PREFIX + key, value);
    if (value === null || value === undefined) stored.delete(key);
    else stored.set(key, value);
  }
  if (hasNewSecret) await seal(stored);
  if (texts.size > 0) await appStorage.write(texts);
  if (removed.length > 0) await appStorage.remove(removed);
  if (values) values = stored;
}

/** The device's small texts. Those that are secrets lie in the secure store. Nothing as the value removes a key. */
export const DevicePreferences = {
  getItem: (key: string): Promise<string | null> => inTurn(async () => (await known()).get(key) ?? null),
  setItem: (key: string, value: Value): Promise<void> => inTurn(() => write(() => ({ [key]: value }))),
  setItems: (changes: Record<string, Value>): Promise<void> => inTurn(() => write(() => changes)),
  removeItem: (key: string): Promise<void> => inTurn(() => write(() => ({ [key]: null }))),
  /** Reads, changes and writes in one step. */
  update: (key: string, change: (value: string | null) => Value): Promise<void> =>
    inTurn(() => write((stored) => ({ [key]: change(stored.get(key) ?? null) }))),
};
