import { appStorage } from './appStorage';
import { DevicePreferences } from './preferences';
import { secureStore } from './secureStore';

const plain = async () => Object.fromEntries(await appStorage.readAll(''));

it('keeps secrets in the secure store and everything else in the plain one', async () => {
  await Promise.all([
    DevicePreferences.setItem('dk_token', 'made-up'),
    DevicePreferences.setItem('THEME', 'dark'),
    DevicePreferences.setItem('user_card', undefined),
  ]);
  expect(await plain()).toEqual({ 'preference/THEME': 'dark' });
  expect(await secureStore.getItem('dk_token')).toBe('made-up');
  expect(await DevicePreferences.getItem('dk_token')).toBe('made-up');

  await Promise.all([DevicePreferences.removeItem('dk_token'), DevicePreferences.setItem('THEME', null)]);
  expect(await plain()).toEqual({});
  expect(await secureStore.getItem('dk_token')).toBeNull();
  expect(await DevicePreferences.getItem('dk_token')).toBeNull();
});

it('runs operations one after another, also after one that failed', async () => {
  const add = (entry: string) =>
    DevicePreferences.update('checked_notices', (list) => JSON.stringify([...JSON.parse(list ?? '[]'), entry]));
  const failing = DevicePreferences.update('checked_notices', () => {
    throw new Error('made up');
  });
  const adding = Promise.all(['1', '2', '3'].map(add));
  await expect(failing).rejects.toThrow('made up');
  await adding;
  expect(await DevicePreferences.getItem('checked_notices')).toBe('["1","2","3"]');
});
