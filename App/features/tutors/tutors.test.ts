/*
 * Checks how the tutors' photos arrive and how the lists keep apart, with canned answers in place
 * of the service. The first test records the store after each change; the second compares the same
 * question, a different one and a failed one.
 */
import { openFeatures } from '../../testing/openFeatures';
import { tutors } from '.';
import TutorsActions from './tutorsSlice';

const PHOTOS = '/ac/utilities/downloadphoto';
const HISTORIC = '/ac1/mentoring/studentprogramtutors';
const OBSERVATIONS = '/ac1/mentoring/studentobservation';

test('the tutors are on show before their photos, and one that hangs holds up no other', async () => {
  // Keyed by tutor: an image with a line break, an answer that is no image, one that does not
  // settle, and an empty one.
  const photos: Record<string, unknown> = {
    1: '/9j/4AAQ\nSk==',
    2: { message: 'Not here' },
    3: new Promise(() => undefined),
    4: '',
  };
  const { store, ask } = await openFeatures([tutors], {
    [HISTORIC]: { items: [3, 1, 2, undefined, 1, 4].map((idgriu_tutor) => ({ idgriu_tutor })) },
    [PHOTOS]: ({ queryParams }: { queryParams: Record<string, string> }) =>
      photos[queryParams['custom:user_identity'] ?? ''],
  });
  const seen: unknown[] = [];
  store.subscribe(() => {
    const { historic } = store.getState().tutors;
    // One sign per tutor: `?` for a photo not yet known, `p` for one present, `-` for none.
    if (historic) seen.push(historic.map(({ photo }) => (photo === undefined ? '?' : photo ? 'p' : '-')).join(''));
  });
  const state = await ask(TutorsActions.tutorHistoricRequest('M1'));
  // Tutors 3, 1, 2, none, 1 and 4 end as `?p--p-`: 3 still hangs, both entries of 1 have the
  // image, and the rest have none.
  expect([seen[0], seen.at(-1)]).toEqual(['??????', '?p--p-']);
  expect(state.tutors.historic?.[1]?.photo).toBe('data:image/jpeg;base64,/9j/4AAQSk==');
});

test('a list never stands for what another one was asked for, and fails alone', async () => {
  const { store, ask, answers } = await openFeatures([tutors], {
    [HISTORIC]: { items: [] },
    [OBSERVATIONS]: { items: [{ codnum: 1 }] },
  });
  await ask(TutorsActions.tutorObservationsRequest('7', 'M1'));
  // The same question keeps the old list while loading; the one for M2 clears it at once.
  store.dispatch(TutorsActions.tutorObservationsRequest('7', 'M1'));
  expect(store.getState().tutors.observations).toHaveLength(1);
  store.dispatch(TutorsActions.tutorObservationsRequest('7', 'M2'));
  expect(store.getState().tutors.observations).toBeNull();

  answers[OBSERVATIONS] = { message: 'No' };
  await ask(TutorsActions.tutorHistoricRequest('M2'));
  expect((await ask(TutorsActions.tutorObservationsRequest('7', 'M2'))).tutors).toMatchObject({
    historic: [],
    isHistoricServiceError: false,
    observations: null,
    isObservationsServiceError: true,
  });
});
