import { appStorage } from './appStorage';
import { BuildConfig } from './BuildConfig';
import { recordError } from './crashReports';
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

/** Undefined until all could be read. */
let values: ReadonlyMap<string, string> | undefined;
/** What was written until then: it counts whatever is read later. */
const earlyChanges = new Map<string, Value>();
/** The phone could neither replace nor remove the former secrets. */
let hasFormerSecrets = false;
let lastOperation: Promise<unknown> = Promise.resolve();

/** Operations run one after another, so that none works on what another is about to change. */
function inTurn<Result>(operation: () => Promise<Result>): Promise<Result> {
  const result = lastOperation.then(operation);
  lastOperation = result.catch(() => undefined);
  return result;
}

function put(stored: Map<string, string>, key: string, value: Value): void {
  if (value === null || value === undefined) stored.delete(key);
  else stored.set(key, value);
}

/** A passing fault is over at once. */
const insist = <Result>(work: () => Promise<Result>): Promise<Result> => work().catch(work);

/** People can use the app on a phone that stores nothing: a failure is only logged. It never names a value. */
async function succeeds(work: Promise<void>): Promise<boolean> {
  try {
    await work;
    return true;
  } catch (error) {
    if (!BuildConfig.HUAWEI) recordError(new Error(`[QUMO ERROR Preferences] ${error}`));
    return false;
  }
}

async function removeSecrets(): Promise<void> {
  hasFormerSecrets = !(await succeeds(secureStore.removeItem(SECRETS)));
}

/** Where new secrets can't be sealed, the former ones still go: the next start would sign their owner in again. */
async function seal(stored: ReadonlyMap<string, string>): Promise<void> {
  const secrets = [...stored].filter(([key]) => SECRET_KEYS.includes(key));
  // A full Android phone reports only a removal that failed: after one, new secrets may not have replaced the former.
  if (secrets.length === 0 || hasFormerSecrets) await removeSecrets();
  if (secrets.length === 0) return;
  if (!(await succeeds(insist(() => secureStore.setItem(SECRETS, JSON.stringify(secrets)))))) await removeSecrets();
}

/** Undefined where the phone keeps it to itself, as it may while it is locked. */
const readIfPossible = <Result>(read: () => Promise<Result>): Promise<Result | undefined> =>
  insist(read).catch(() => undefined);

async function readStored(): Promise<ReadonlyMap<string, string>> {
  const [texts, sealed] = await Promise.all([
    readIfPossible(() => appStorage.readAll(PREFIX)),
    readIfPossible(() => secureStore.getItem(SECRETS)),
  ]);
  const stored = new Map([...(texts ?? [])].map(([key, value]) => [key.slice(PREFIX.length), value]));
  const isSignedInHere = SECRET_KEYS.some((key) => earlyChanges.has(key));
  // iOS keeps the secure store of an app that is removed; a new installation must not open its last session.
  if (sealed && texts?.size === 0 && !isSignedInHere) await removeSecrets();
  else for (const [key, secret] of JSON.parse(sealed ?? '[]')) stored.set(key, secret);
  for (const [key, value] of earlyChanges) put(stored, key, value);
  // What can't be read counts as none, but is asked for again.
  if (texts && sealed !== undefined) values = stored;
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
    put(stored, key, value);
    if (!values) earlyChanges.set(key, value);
  }
  if (hasNewSecret || hasFormerSecrets) await seal(stored);
  if (texts.size > 0) await succeeds(appStorage.write(texts));
  if (removed.length > 0) await succeeds(appStorage.remove(removed));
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
