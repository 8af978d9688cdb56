import type { RestaurantMenu } from '../../../core/routes';
import { defineSlice } from '../../../core/store/defineSlice';
import type { MapItem } from './places';

/** What only adds to records, by its kind. A feature adds kinds of its own, as its slices add state to the store. */
export interface Additions {
  /** What the map shows of a building. */
  places: MapItem;
  /** A restaurant's menus. */
  menus: RestaurantMenu[];
}

export type Kind = keyof Additions;

/** By the key of the record: undefined while it is on its way, and null when there is none. */
type Found<K extends Kind> = Readonly<Record<string, Additions[K] | null | undefined>>;
type AdditionsState = { [K in Kind]?: Found<K> };

declare module '../../../core/store/StoreState' {
  interface StoreState {
    additions: AdditionsState;
  }
}

type Value = Found<Kind>[string];

const withEach = (
  state: AdditionsState,
  kind: Kind,
  keys: readonly string[],
  next: (known: Value, key: string) => Value,
) => ({
  [kind]: { ...state[kind], ...Object.fromEntries(keys.map((key) => [key, next(state[kind]?.[key], key)])) },
});

export const additionsSlice = defineSlice(
  'additions',
  {},
  {
    additionsRequest: (kind: Kind, keys: readonly string[]) => ({ kind, keys }),
    additionsSuccess: (kind: Kind, found: Found<Kind>) => ({ kind, found }),
    additionsFailure: (kind: Kind, keys: readonly string[]) => ({ kind, keys }),
  },
  {
    // What is known is shown until the answer is there, and stays when there is none.
    additionsRequest: (state, { kind, keys }) => withEach(state, kind, keys, (known) => known),
    additionsSuccess: (state, { kind, found }) =>
      withEach(state, kind, Object.keys(found), (_known, key) => found[key]),
    additionsFailure: (state, { kind, keys }) => withEach(state, kind, keys, (known) => known ?? null),
  },
  // Only what is published, and shown without a connection too.
  ['menus', 'publicServices'],
);

export const { Types: AdditionsTypes, Actions: AdditionsActions } = additionsSlice;
export default AdditionsActions;
