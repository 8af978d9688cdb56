/*
 * Checks the helpers for rooms on their own and then the whole feature with canned answers and
 * stored preferences. The later tests replace answers[PATH] between requests to play a service
 * whose data changes.
 */
import { DevicePreferences } from '../../platform/preferences';
import { openFeatures } from '../../testing/openFeatures';
import { studyRooms } from '.';
import { filterData, freePlaces, orderDataByFavorite } from './rooms';
import type { ReadingRoom } from './StudyRoomApi';
import { StudyRoomActions } from './studyRoomSlice';

const PATH = '/general/library/readingrooms';
/**
 * This room has both counts, the next has none, and the last has no city, so each takes another
 * way through the helpers.
 */
const north: ReadingRoom = { code: 'N', name: 'North Tower', city: 'Montealba', maxCapacity: 20, currentCapacity: 5 };
const south: ReadingRoom = { code: 'S', name: 'South Tower', city: 'Montealba de Mar' };
const nowhere: ReadingRoom = { code: 'X', name: 'Tower', city: null };

// The room without a city matches 'tower' by name and is still left out. Case is ignored but
// accents are not, so 'nórth' finds nothing.
test.each([
  ['tower', '', [north, south]],
  ['NORTH', '', [north]],
  ['', 'Montealba de Mar', [south]],
  ['nórth', '', []],
])('the name "%s" and the city "%s" keep the right rooms', (name, city, kept) => {
  expect(filterData([north, south, nowhere], name, city)).toEqual(kept);
});

// A count of -3 is taken as 0, which leaves 20 - 0 = 20. With 25 taken, 20 - 25 = -5 is raised to
// 0. One missing count is enough for null.
test.each([
  [{ maxCapacity: 20, currentCapacity: -3 }, 20],
  [{ maxCapacity: 20, currentCapacity: 25 }, 0],
  [{}, null],
  [{ maxCapacity: 20 }, null],
])('%j leaves %s places', (numbers, free) => {
  expect(freePlaces({ code: 'N', ...numbers })).toBe(free);
});

test('the favourite room leads the list with the numbers of the moment, until it is pressed again', async () => {
  const { ask, answers } = await openFeatures([studyRooms], { [PATH]: [south, north] });
  await ask(StudyRoomActions.studyRoomRequest());
  await ask(StudyRoomActions.addFavoriteStudyRoomRequest(north));
  // The favourite is matched by its code, so the list must show the 9 of this answer and not the 5
  // in the stored record.
  answers[PATH] = [south, { ...north, currentCapacity: 9 }];
  const { studyRoom, favorite } = (await ask(StudyRoomActions.studyRoomRequest())).studyRoom;
  expect(orderDataByFavorite(studyRoom ?? [], favorite)).toEqual([{ ...north, currentCapacity: 9 }, south]);

  // A favourite that is missing from the answer must not be added from the stored record.
  answers[PATH] = [south];
  const gone = (await ask(StudyRoomActions.studyRoomRequest())).studyRoom;
  expect(orderDataByFavorite(gone.studyRoom ?? [], gone.favorite)).toEqual([south]);

  // The room is still the stored favourite although the last answer lacked it, so pressing it
  // again clears both the slice and the preference.
  const { studyRoom: state } = await ask(StudyRoomActions.addFavoriteStudyRoomRequest(north));
  expect(state.favorite).toBeNull();
  expect(await DevicePreferences.getItem('favorite_study_room')).toBeNull();
});

test('after a wrong answer no old numbers are shown, and an unreadable favourite is none', async () => {
  const { ask, answers } = await openFeatures([studyRooms], { [PATH]: [north] });
  await DevicePreferences.setItem('favorite_study_room', '{');
  expect((await ask(StudyRoomActions.studyRoomRequest())).studyRoom).toMatchObject({
    studyRoom: [north],
    favorite: null,
  });
  // An object where a list is expected counts as a failure, which also removes the rooms of the
  // answer before.
  answers[PATH] = { rooms: [] };
  expect((await ask(StudyRoomActions.studyRoomRequest())).studyRoom).toMatchObject({
    studyRoom: null,
    isServiceError: true,
    loading: false,
  });
});
