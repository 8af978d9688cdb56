/*
 * Starts eight overlapping operations without waiting in between, and checks that what the reads
 * find follows the order of the calls.
 */
import { appStorage } from './appStorage';

const entry = (key: string) => new Map([[key, `text of ${key}`]]);

test('writes and reads that meet all succeed, in the order in which they came', async () => {
  const [, before, , , after] = await Promise.all([
    appStorage.write(entry('photos/1')),
    appStorage.readAll('photos/'),
    appStorage.write(entry('photos/2')),
    appStorage.remove(['photos/1']),
    appStorage.readAll('photos/'),
    appStorage.read('photos/2'),
    appStorage.removeAll('photos/'),
    appStorage.write(entry('preference/THEME')),
  ]);
  expect([...before.keys()]).toEqual(['photos/1']);
  // By this read "photos/1" was removed and "photos/2" written, while the removeAll issued after
  // it must not show yet.
  expect([...after.keys()]).toEqual(['photos/2']);
  expect(await appStorage.readAll('')).toEqual(entry('preference/THEME'));
});
