import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { Dispatch } from 'redux';
import type { Action } from './action';
import type { StoreState } from './StoreState';

export type AppDispatch = Dispatch<Action>;

export const useAppSelector = useSelector.withTypes<StoreState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

type Fields<Key extends keyof StoreState> = keyof StoreState[Key] & string;

/** Fields of one slice. Its other changes don't render the component anew: screens stay mounted behind another one. */
export function useSlice<Key extends keyof StoreState, Field extends Fields<Key>>(key: Key, ...fields: Field[]) {
  return useAppSelector((state) => {
    const slice = state[key];
    return Object.fromEntries(fields.map((field) => [field, slice[field]])) as Pick<StoreState[Key], Field>;
  }, shallowEqual);
}
