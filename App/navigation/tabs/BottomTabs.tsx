/*
 * Chooses the bar for the current person and decides what a pressed tab does. Values from the
 * store go through getPublicBottomTabs or getBottomTabs, and the resulting tabs go to the matching
 * component along with the shared press handler.
 */
import { navigateWebview, type ScreenOpener } from '../../core/menu/navigateWebview';
import type { ScreenEntry } from '../../core/menu/webviewSlice';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import { useTheme } from '../../core/theme/ThemeProvider';
import FavoritesActions from '../menu/favoriteSlice';
import { getBottomTabs, getPublicBottomTabs } from './bottomTabs';
import { GeneralBottomTabs } from './GeneralBottomTabs';
import { PublicBottomTabs } from './PublicBottomTabs';

interface BottomTabsProps {
  focusedKey?: string;
  navigation: ScreenOpener;
}

export function BottomTabs({ focusedKey, navigation }: BottomTabsProps) {
  const dispatch = useAppDispatch();
  const { images } = useTheme().theme;
  const { isGuest, isPublicAccess, publicRol, publicContactData, availableScreens } = useSlice(
    'user',
    'isGuest',
    'isPublicAccess',
    'publicRol',
    'publicContactData',
    'availableScreens',
  );
  const appConfig = useAppSelector((state) => state.config.appConfig);
  const webviewScreensFlat = useAppSelector((state) => state.webview.webviewScreensFlat);

  // Favorites isn't navigated to: the press asks the store to show it over the current screen. Any
  // other tab goes to navigateWebview with its whole entry. The public bar's phone button doesn't
  // come through here, as it opens the number itself.
  const pressTab = (tab: ScreenEntry) => {
    if (tab.key === ScreenCodes.services.favorites) dispatch(FavoritesActions.visibleRequest(true));
    else navigateWebview(tab, navigation);
  };
  // This branch has to stay below the hooks, which must run in the same order whether or not
  // access is public.
  if (isPublicAccess) {
    const tabs = getPublicBottomTabs(publicRol, publicContactData, appConfig);
    return <PublicBottomTabs tabs={tabs} onPressTab={pressTab} />;
  }
  const tabs = getBottomTabs(isGuest, webviewScreensFlat, availableScreens, images);
  return <GeneralBottomTabs tabs={tabs} focusedKey={focusedKey} onPressTab={pressTab} />;
}
