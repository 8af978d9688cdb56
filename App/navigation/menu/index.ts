/*
 * Gathers what the menu brings to the app in one Feature: its slices, the workflows that answer
 * its requests, its screens and the favourites modal. A request action listed in the bindings
 * leads to its workflow, whose answers go back to the slices.
 */
import { MenuApi } from '../../core/menu/MenuApi';
import { WebViewTypes, webviewSlice } from '../../core/menu/webviewSlice';
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../feature';
import { lazyScreen } from '../lazyScreen';
import { FavoritesModal } from './FavoritesModal';
import { FavoritesTypes, favoriteSlice } from './favoriteSlice';
import { menuDetailSlice } from './menuDetailSlice';
import { getVisible, getWebviewOwnContent } from './menuWorkflows';

const { core, webview } = ScreenCodes;

/**
 * getVisible calls no service, so undefined stands in the place where getWebviewOwnContent gets
 * MenuApi. Screens are loaded through import(), and the string beside each one has to be the name
 * that its module exports.
 */
export const menu: Feature = {
  slices: [webviewSlice, menuDetailSlice, favoriteSlice],
  bindings: [
    latest(WebViewTypes.OWN_CONTENT_DETAIL_REQUEST, getWebviewOwnContent, MenuApi),
    latest(FavoritesTypes.VISIBLE_REQUEST, getVisible, undefined),
  ],
  routes: {
    [core.menu]: lazyScreen(() => import('./MenuScreen'), 'MenuScreen'),
    [core.menuDetail]: lazyScreen(() => import('./MenuDetailScreen'), 'MenuDetailScreen'),
    [webview.parent]: lazyScreen(() => import('./WebviewParentScreen'), 'WebviewParentScreen'),
    [webview.tabsChild]: lazyScreen(() => import('./WebviewTabsScreen'), 'WebviewTabsScreen'),
    [webview.accordionChild]: lazyScreen(() => import('./WebviewAccordionScreen'), 'WebviewAccordionScreen'),
    [webview.linkChild]: lazyScreen(() => import('./WebViewNavigation'), 'WebViewNavigation'),
  },
  overTabs: FavoritesModal,
};
