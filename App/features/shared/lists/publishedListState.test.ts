/*
 * Runs the pieces made by publishedList through defineSlice and checks the state after each
 * action. One state is led through the whole test, so the order of the actions matters: what the
 * first answer stores is looked for after a later failure.
 */
import type { Action } from '../../../core/store/action';
import { defineSlice } from '../../../core/store/defineSlice';
import { type PublishedListState, publishedList } from './publishedListState';

interface Boat {
  nid: string;
}
/**
 * Makes the key known to the typed store. The null allows a slice without a list at first, and
 * harbour stands for a field that the list's handlers leave alone.
 */
declare module '../../../core/store/StoreState' {
  interface StoreState {
    boats: PublishedListState<'ferries', Boat, null> & { harbour?: string };
  }
}

const list = publishedList<Boat>()('ferries', 'boats', (search?: string, page = 0) => ({ search, page }));

test('a published list goes through request, page and failure, and remembers how the whole list begins', () => {
  const { reducer, Actions, Types, INITIAL_STATE } = defineSlice(
    'boats',
    { ...list.INITIAL_STATE, ferries: null, harbour: 'north' },
    { ...list.creators, harbourChosen: (harbour: string) => ({ harbour }) },
    { ...list.handlers, harbourChosen: (_state, { harbour }) => ({ harbour }) },
    ['storedPage'],
  );
  expect(Actions.boatsRequest('red', 2)).toEqual({ type: Types.BOATS_REQUEST, search: 'red', page: 2 });

  const [one, two, red] = [[{ nid: '1' }], [{ nid: '2' }], [{ nid: '3' }]];
  let state = INITIAL_STATE;
  const after = (action: Action) => {
    state = reducer(state, action);
    return state;
  };
  expect(after(Actions.boatsRequest())).toMatchObject({ ferries: null, loading: true, harbour: 'north' });
  // No flag is passed, so a page with one boat counts as having more to follow.
  expect(after(Actions.boatsSuccess(one))).toMatchObject({ ferries: one, hasMorePages: true, loading: false });
  after(Actions.boatsRequest('', 1));
  expect(after(Actions.boatsSuccess(two, false))).toMatchObject({ ferries: two, hasMorePages: false });
  after(Actions.boatsRequest('red'));
  after(Actions.boatsSuccess(red));
  after(Actions.boatsRequest());
  // Page 1 and the search "red" weren't the beginning, so the first answer is still stored; the
  // failure empties only the page.
  expect(after(Actions.boatsFailure('no answer'))).toMatchObject({
    ferries: [],
    isServiceError: true,
    storedPage: one,
  });
  expect(after(Actions.boatsRequest())).toMatchObject({ isServiceError: false });
});
