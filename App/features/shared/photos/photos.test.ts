/*
 * Runs the photos feature in a store with one canned answer for the download path, and checks both
 * what a card gets and what the phone keeps. Each test draws people by dispatching requests, then
 * signs out and looks at the storage. The pause after every step matters, because fetching,
 * writing and forgetting all finish later than the dispatch.
 */
import UserActions from '../../../core/user/userSlice';
import { appStorage } from '../../../platform/appStorage';
import { openFeatures } from '../../../testing/openFeatures';
import { photos } from '.';
import PhotosActions from './photosSlice';

const PATH = '/ac/utilities/downloadphoto';
const refusal = Object.assign(new Error('down'), { response: { statusCode: 500 } });

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
const readKept = async () => Object.fromEntries(await appStorage.readAll(''));

async function open(answer: unknown) {
  const { store, answers, calls } = await openFeatures([photos], { [PATH]: answer });
  /** What the cards of a person get. */
  const draw = async (id: string, cards = 1) => {
    for (let card = 0; card < cards; card += 1) store.dispatch(PhotosActions.studentsDownloadPhotoRequest(id));
    await settle();
    return store.getState().photos.images[id];
  };
  const signOut = async () => {
    store.dispatch(UserActions.logoutSuccess());
    await settle();
  };
  return { answers, calls, draw, signOut };
}

// The line break goes before anything is kept, so '/9j/4A\nAQ' is stored as '/9j/4AAQ'. An empty
// string records that there is no photo, while undefined stands for no entry.
test.each([
  ['a photo', '/9j/4A\nAQ', 'data:image/jpeg;base64,/9j/4AAQ', '/9j/4AAQ'],
  ['that there is none', '""', null, ''],
  ['no refusal', refusal, null, undefined],
  ['nothing else that comes', { message: 'Not now' }, null, undefined],
])('a person is asked for once, and the phone keeps %s', async (_what, answer, image, kept) => {
  const { calls, draw, signOut } = await open(answer);
  expect(await draw('7', 2)).toBe(image);
  expect(await draw('7')).toBe(image);
  expect(calls).toHaveLength(1);
  expect(await readKept()).toEqual(kept === undefined ? {} : { 'photos/7': kept });

  await signOut();
  expect(await readKept()).toEqual({});
  await draw('7');
  expect(calls).toHaveLength(2);
  // Clears what the next row would otherwise find under the same id.
  await signOut();
});

test('a photo that was out of reach is asked for again, and one that comes after the sign-out is not kept', async () => {
  const { answers, draw, signOut } = await open(new Error('no connection'));
  expect(await draw('8')).toBeNull();
  let answer: (data: string) => void = () => undefined;
  answers[PATH] = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  await draw('8');
  await signOut();
  // The sign-out has replaced the map of calls by now, so this answer belongs to an ended session
  // and isn't written.
  answer('/9j/4AAQ');
  await settle();
  expect(await readKept()).toEqual({});
});
