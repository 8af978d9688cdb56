/*
 * Keeps the menu area that the detail screen is opened for, with a flag on how to draw it.
 * SectionButtons fills it just before it navigates there.
 */
import type { MenuArea } from '../../core/menu/webviewSlice';
import { defineSlice } from '../../core/store/defineSlice';

export interface MenuDetailState {
  /**
   * Null until the first setMenuDetailData, so readers have to allow for that.
   */
  section: MenuArea | null;
  /** The area is the institution's own, which is drawn on its colour. */
  isInstitutional: boolean;
}

declare module '../../core/store/StoreState' {
  interface StoreState {
    menuDetail: MenuDetailState;
  }
}

const INITIAL_STATE: MenuDetailState = { section: null, isInstitutional: false };

export const menuDetailSlice = defineSlice(
  'menuDetail',
  INITIAL_STATE,
  {
    // The flag may be left out or null; the reducer below turns both into false, so the state
    // holds a plain boolean.
    setMenuDetailData: (section: MenuArea, isInstitutional?: boolean | null) => ({ section, isInstitutional }),
  },
  {
    setMenuDetailData: (_state, { section, isInstitutional }) => ({
      section,
      isInstitutional: Boolean(isInstitutional),
    }),
  },
);

export const { Types: MenuDetailTypes, Actions: MenuDetailActions } = menuDetailSlice;
export default MenuDetailActions;
