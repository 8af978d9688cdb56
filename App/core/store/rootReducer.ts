import type { Action } from './action';
import type { AnySlice } from './defineSlice';
import type { StoreState } from './StoreState';
import { stateKeys } from './stateKeys';

/** The other slices start anew for the next person. */
const isKeptAtSignOut = ({ key }: { key: string }): boolean => key === 'config' || key === 'user';

const NO_SLICE_YET = {};

/** Joins the slices; the key of a feature that has no slice yet holds an empty record. A slice that comes later begins as restored. */
export function createRootReducer(slices: readonly AnySlice[], restored: Readonly<Record<string, unknown>> = {}) {
  const byKey = new Map(slices.map((slice) => [slice.key, slice]));

  return (state: StoreState | undefined, action: Action): StoreState => {
    const before: Record<string, object | undefined> = { ...state };
    const signedOut = action.type === 'LOGOUT_SUCCESS';
    const after = stateKeys.map((key): [string, object] => {
      const last = before[key] === NO_SLICE_YET ? restored[key] : before[key];
      const current = signedOut && !isKeptAtSignOut({ key }) ? undefined : last;
      return [key, byKey.get(key)?.reducer(current as never, action) ?? NO_SLICE_YET];
    });
    const unchanged = state && after.every(([key, value]) => value === before[key]);
    return unchanged ? state : (Object.fromEntries(after) as Record<string, object> & StoreState);
  };
}
