import { defineSlice } from '../../../core/store/defineSlice';
import { type PublishedListState, publishedList } from './publishedListState';

interface Boat {
  nid: string;
}
declare module '../../../core/store/StoreState' {
  interface StoreState {
    boats: PublishedListState<'ferries', Boat> & { harbour?: string };
  }
}

const list = publishedList<Boat>()('ferries', 'boats', (search?: string, page = 0) => ({ search, page }));

test('a published list goes through request, page and failure, beside what else its slice has', () => {
  const { reducer, Actions, Types, INITIAL_STATE } = defineSlice(
    'boats',
    { ...list.INITIAL_STATE, harbour: 'north' },
    { ...list.creators, harbourChosen: (harbour: string) => ({ harbour }) },
    { ...list.handlers, harbourChosen: (_state, { harbour }) => ({ harbour }) },
    ['ferries'],
  );
  expect(Actions.boatsRequest('red', 2)).toEqual({ type: Types.BOATS_REQUEST, search: 'red', page: 2 });

  const asked = reducer({ ...INITIAL_STATE, isServiceError: true }, Actions.boatsRequest());
  expect(asked).toEqual({ ferries: null, loading: true, isServiceError: false, harbour: 'north' });
  const filled = reducer(asked, Actions.boatsSuccess([{ nid: '1' }]));
  expect(filled).toEqual({ ferries: [{ nid: '1' }], loading: false, isServiceError: false, harbour: 'north' });
  expect(reducer(filled, Actions.boatsFailure('no answer'))).toMatchObject({ ferries: [], isServiceError: true });
});
