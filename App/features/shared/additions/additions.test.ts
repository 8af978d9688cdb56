/*
 * Tests how `findPlaces` fills `additions.places` when answers come late, out of order or not at
 * all. A small feature of its own runs it on `PAGE_REQUEST`, bound with `latest`, and `open` holds
 * back each answer until the test gives it by its position in `calls`.
 */
import { latest } from '../../../core/store/bindings';
import { openFeatures } from '../../../testing/openFeatures';
import { additions } from '.';
import { findPlaces } from './places';

const ask = (...buildings: string[]) => ({ type: 'PAGE_REQUEST', buildings });
const pages = {
  slices: [],
  bindings: [latest('PAGE_REQUEST', ({ buildings }: ReturnType<typeof ask>) => findPlaces(buildings))],
};

const settle = () => new Promise<void>((resolve) => setTimeout(resolve, 0));
const place = (id: number) => ({ entity: 'installation', id });

/** The places of buildings, where each call is answered when the test says so. */
async function open() {
  const calls: ((id: number | Error) => Promise<void>)[] = [];
  const answer = () =>
    new Promise((resolve) => {
      // Returns `settle()`, so that awaiting an answer also lets the store take it in before the
      // next check.
      calls.push((id) => {
        resolve(id instanceof Error ? id : [{ field_id: 'A', entity_father: 'installation', entity_father_id: id }]);
        return settle();
      });
    });
  const { store } = await openFeatures([additions, pages], {
    '/cms/classroom/A': answer,
    '/cms/classroom/A+B': answer,
    '/cms/classroom/C': answer,
  });
  return { store, calls, places: () => store.getState().additions.places };
}

test('the next page leaves what the last one asked for on its way', async () => {
  const { store, calls, places } = await open();
  // A is named twice but asked for once, in a single call for A+B. Its answer mentions only A, so
  // B ends as null: asked for and not found.
  store.dispatch(ask('A', 'B', 'A'));
  store.dispatch(ask('C'));
  expect(places()).toEqual({ A: undefined, B: undefined, C: undefined });
  await calls[0]?.(1);
  await calls[1]?.(new Error('down'));
  expect(places()).toEqual({ A: place(1), B: null, C: null });
});

test('a late answer takes the place of no newer one, and a failure none of what is known', async () => {
  const { store, calls, places } = await open();
  store.dispatch(ask('A'));
  store.dispatch(ask('A'));
  await calls[1]?.(2);
  // The older call answers last, and its place 1 must not replace place 2 from the newer one.
  await calls[0]?.(1);
  expect(places()).toEqual({ A: place(2) });
  store.dispatch(ask('A'));
  expect(places()).toEqual({ A: place(2) });
  await calls[2]?.(new Error('down'));
  expect(places()).toEqual({ A: place(2) });
});

test('what comes after the sign-out is dropped', async () => {
  const { store, calls, places } = await open();
  store.dispatch(ask('A'));
  store.dispatch({ type: 'LOGOUT_SUCCESS' });
  await calls[0]?.(1);
  expect(places()).toBeUndefined();
});
