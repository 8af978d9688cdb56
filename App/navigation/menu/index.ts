import type { Feature } from '../../core/feature';
import { latest } from '../../core/store/bindings';
import { FavoritesTypes, favoriteSlice } from './favoriteSlice';
import { MenuApi } from './MenuApi';
import { menuDetailSlice } from './menuDetailSlice';
import { getVisible, getWebviewOwnContent } from './menuWorkflows';
import { WebViewTypes, webviewSlice } from './webviewSlice';

export const menu: Feature = {
  slices: [webviewSlice, menuDetailSlice, favoriteSlice],
  bindings: [
    latest(WebViewTypes.OWN_CONTENT_DETAIL_REQUEST, getWebviewOwnContent, MenuApi),
    latest(FavoritesTypes.VISIBLE_REQUEST, getVisible, undefined),
  ],
};
