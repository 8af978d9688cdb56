/*
 * Holds whether the favourites sheet is open and whether the last attempt to change that failed. A
 * visibleRequest is answered by the getVisible workflow with either visibleSuccess or
 * visibleFailure.
 */
import { defineSlice } from '../../core/store/defineSlice';

export interface FavoriteState {
  /** The favourites sheet is open. */
  visible: boolean;
  isServiceError: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    favorite: FavoriteState;
  }
}

const INITIAL_STATE: FavoriteState = { visible: false, isServiceError: false };

export const favoriteSlice = defineSlice(
  'favorite',
  INITIAL_STATE,
  {
    visibleRequest: (isVisible: boolean) => ({ isVisible }),
    visibleSuccess: (visible: boolean) => ({ visible }),
    visibleFailure: (error: string) => ({ error }),
  },
  {
    // Clears an earlier error but leaves visible as it was until the answer comes.
    visibleRequest: () => ({ isServiceError: false }),
    visibleSuccess: (_state, { visible }) => ({ visible }),
    // A failure closes the sheet; the error text travels in the action and isn't kept in the
    // state.
    visibleFailure: () => ({ visible: false, isServiceError: true }),
  },
  ['visible'],
);

export const { Types: FavoritesTypes, Actions: FavoritesActions } = favoriteSlice;
export default FavoritesActions;
