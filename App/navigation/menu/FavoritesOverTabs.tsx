/*
 * Keeps the favourites sheet out of the tree until the store first asks for it, and leaves it
 * mounted from then on.
 */
import { useState } from 'react';
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { lazyComponent } from '../lazyComponent';
import FavoritesActions from './favoriteSlice';

const FavoritesModal = lazyComponent(() => import('./FavoritesModal'), 'FavoritesModal');

/** Loads the favourites sheet when it is first asked for. */
export function FavoritesOverTabs({ navigation }: { navigation: ScreenOpener }) {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector((state) => state.favorite.visible);
  const [isNeeded, setIsNeeded] = useState(isVisible);
  // React allows a component to set its own state while rendering and starts the render over at
  // once. The condition prevents a loop, and nothing sets the state back to false.
  if (isVisible && !isNeeded) setIsNeeded(true);
  const close = () => dispatch(FavoritesActions.visibleRequest(false));
  return isNeeded && <FavoritesModal isVisible={isVisible} close={close} navigation={navigation} />;
}
