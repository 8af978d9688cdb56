/*
 * Checks how preferences are split between the plain texts and the secure store, and what survives
 * when either of them fails. The first tests share one loaded module, so its state carries over
 * between them; the later ones call `restart` for a module that has read nothing yet. Faults are
 * put on the stores by spies, and lifting a spy plays the phone's recovery. The results are then
 * read through the preferences or straight from the stores, which shows whether a value is merely
 * remembered or really stored.
 */
import { appStorage } from './appStorage';
import { DevicePreferences } from './preferences';
import { secureStore } from './secureStore';

/**
 * The empty prefix lists every text under its full key, so a secret that strayed in here would
 * fail the comparison.
 */
const plain = async () => Object.fromEntries(await appStorage.readAll(''));

const secrets = async () => JSON.parse((await secureStore.getItem('secrets')) ?? '[]');

it('keeps secrets in the secure store, and only the others among the plain texts', async () => {
  await DevicePreferences.setItems({ idgriu: '77', dk_token: 'made-up', THEME: 'dark' });
  expect(await plain()).toEqual({ 'preference/THEME': 'dark' });
  expect(await secrets()).toEqual([
    ['idgriu', '77'],
    ['dk_token', 'made-up'],
  ]);

  // Undefined and null both remove a key, one from the secrets and one from the plain texts.
  await DevicePreferences.setItems({ dk_token: undefined, user_card: 'card', THEME: null, zonename: 'UTC' });
  expect(await plain()).toEqual({ 'preference/zonename': 'UTC' });
  expect(await secrets()).toEqual([
    ['idgriu', '77'],
    ['user_card', 'card'],
  ]);
  expect(await DevicePreferences.getItem('dk_token')).toBeNull();
});

it('runs operations one after another, also after one that failed', async () => {
  const add = (entry: string) =>
    DevicePreferences.update('checked_notices', (list) => JSON.stringify([...JSON.parse(list ?? '[]'), entry]));
  const failing = DevicePreferences.update('checked_notices', () => {
    throw new Error('made up');
  });
  // All three are queued before the failure is awaited, so they really wait behind it. Each reads
  // the list that the one before left: [], then ["1"], then ["1","2"].
  const adding = Promise.all(['1', '2', '3'].map(add));
  await expect(failing).rejects.toThrow('made up');
  await adding;
  expect(await DevicePreferences.getItem('checked_notices')).toBe('["1","2","3"]');
});

async function restart() {
  // The three modules are required after the reset, so the preferences and this test share the
  // same new stores. These are filled directly, which leaves the preferences without anything in
  // memory.
  jest.resetModules();
  const { DevicePreferences: restarted }: typeof import('./preferences') = require('./preferences');
  const { appStorage: texts }: typeof import('./appStorage') = require('./appStorage');
  const { secureStore: locked }: typeof import('./secureStore') = require('./secureStore');
  await texts.write(new Map([['preference/THEME', 'dark']]));
  await locked.setItem('secrets', '[["session","made-up"],["user_card","card"]]');
  return { restarted, texts, locked, opening: jest.spyOn(locked, 'getItem') };
}

it('asks again for secrets that a locked phone keeps to itself', async () => {
  const { restarted, opening } = await restart();
  // Each read is tried twice, so a lasting rejection is needed to make the secrets unreadable.
  opening.mockRejectedValue(new Error('locked'));
  expect(await restarted.getItem('session')).toBeNull();
  // A plain text written meanwhile must not make the unread secrets count as known to be absent;
  // the next read has to ask the store again.
  await restarted.setItem('zonename', 'UTC');
  opening.mockRestore();
  expect(await restarted.getItem('session')).toBe('made-up');
});

it('loses no secret to a passing fault before the first change', async () => {
  const { restarted, opening } = await restart();
  // Just the first try fails. Without the second, the update would start from null and seal a list
  // without user_card, which would then be lost.
  opening.mockRejectedValueOnce(new Error('busy'));
  await restarted.update('session', (text) => `${text}, renewed`);
  expect(await restarted.getItem('session')).toBe('made-up, renewed');
  expect(await restarted.getItem('user_card')).toBe('card');
});

const refuse = (reason: string) => () => Promise.reject(new Error(reason));

it('keeps what a full phone refuses until the app is closed', async () => {
  const { restarted, texts } = await restart();
  jest.spyOn(texts, 'write').mockImplementation(refuse('full'));
  jest.spyOn(texts, 'remove').mockImplementation(refuse('full'));
  // Both the write and the removal fail, yet the values in memory change, so the app goes on with
  // 3 and without a theme.
  await restarted.setItems({ visits_counter: '3', THEME: null });
  expect(await restarted.getItem('visits_counter')).toBe('3');
  expect(await restarted.getItem('THEME')).toBeNull();
  jest.restoreAllMocks();
});

it('lets the next person in where nothing can be sealed, and leaves no secret of anybody on the phone', async () => {
  const { restarted, texts, locked, opening } = await restart();
  opening.mockImplementation(refuse('no key'));
  const sealing = jest.spyOn(locked, 'setItem').mockImplementation(refuse('no key'));
  await restarted.setItem('session', 'new');
  await restarted.setItem('full_username', 'new person');
  // Sealing was tried and failed, so the former secrets had to be removed instead; that removal is
  // not mocked.
  expect(sealing).toHaveBeenCalled();
  expect(await restarted.getItem('session')).toBe('new');
  expect(await restarted.getItem('user_card')).toBeNull();
  jest.restoreAllMocks();
  // The store can be read again and is empty, but changes made before that are laid over what is
  // read.
  expect(await restarted.getItem('full_username')).toBe('new person');
  expect(await locked.getItem('secrets')).toBeNull();
  expect(Object.fromEntries(await texts.readAll(''))).toEqual({ 'preference/THEME': 'dark' });
});

it('removes the secrets of a sign-out as soon as the phone lets it', async () => {
  const { restarted, locked } = await restart();
  const removing = jest.spyOn(locked, 'removeItem').mockImplementation(refuse('full'));
  await restarted.setItems({ session: null, user_card: null });
  // The failed removal is remembered, so even writing a plain text such as zonename tries it
  // again.
  removing.mockRestore();
  await restarted.setItem('zonename', 'UTC');
  expect(await locked.getItem('secrets')).toBeNull();
});

it('leaves the next person on a full phone no former secrets once there is room', async () => {
  const { restarted, locked } = await restart();
  // Android says nothing of a text that it couldn't store.
  const sealing = jest.spyOn(locked, 'setItem').mockResolvedValue();
  // With the removal failing too, the old list stays in the store although sealing the new session
  // seemed to succeed.
  const removing = jest.spyOn(locked, 'removeItem').mockImplementation(refuse('full'));
  await restarted.setItems({ session: null, user_card: null });
  await restarted.setItem('session', 'new');
  removing.mockRestore();
  sealing.mockRestore();
  // This write first removes the old list, then seals the session from memory again, so user_card
  // doesn't come back.
  await restarted.setItem('zonename', 'UTC');
  expect(await locked.getItem('secrets')).toBe('[["session","new"]]');
});

it('starts a new installation where the secrets of the last one cannot be removed yet', async () => {
  const { restarted, texts, locked } = await restart();
  // No plain texts beside existing secrets is the sign of a new installation, so the session must
  // read as null even while its removal fails.
  await texts.removeAll('');
  const removing = jest.spyOn(locked, 'removeItem').mockImplementation(refuse('full'));
  expect(await restarted.getItem('session')).toBeNull();
  removing.mockRestore();
  await restarted.setItem('zonename', 'UTC');
  expect(await locked.getItem('secrets')).toBeNull();
});

it('takes a database that it cannot read for an empty one only as long as that lasts', async () => {
  const { restarted, texts, locked } = await restart();
  // An unreadable database is not an empty one: taking it for a new installation would delete the
  // secrets.
  const reading = jest.spyOn(texts, 'readAll').mockImplementation(refuse('damaged'));
  expect(await restarted.getItem('THEME')).toBeNull();
  expect(await restarted.getItem('session')).toBe('made-up');
  await restarted.setItems({ session: 'renewed', zonename: 'UTC' });
  expect(await restarted.getItem('zonename')).toBe('UTC');
  reading.mockRestore();
  expect(await restarted.getItem('THEME')).toBe('dark');
  // The renewed session was sealed together with user_card, since the secrets could be read all
  // along.
  expect(await locked.getItem('secrets')).toBe('[["session","renewed"],["user_card","card"]]');
});
