import { useEffect, useRef } from 'react';
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { lazyComponent } from '../../ui/lazyComponent';
import { BottomModal, type BottomModalHandle } from '../../ui/sheets/BottomModal';
import FavoritesActions from './favoriteSlice';

const FavoritesContent = lazyComponent(() => import('./FavoritesContent'), 'FavoritesContent');

/** The sheet with the entries that the person keeps at hand. */
export function FavoritesModal({ navigation }: { navigation: ScreenOpener }) {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector((state) => state.favorite.visible);
  const modal = useRef<BottomModalHandle>(null);
  const close = () => dispatch(FavoritesActions.visibleRequest(false));

  useEffect(() => {
    if (!isVisible) {
      modal.current?.close();
      return undefined;
    }
    // It rises at its full height; content that doesn't come leaves its place to a message.
    let isAwaited = true;
    FavoritesContent.preload().then(() => isAwaited && modal.current?.open());
    return () => {
      isAwaited = false;
    };
  }, [isVisible]);

  return (
    <BottomModal ref={modal} onModalHide={close} testID="favoritesModal">
      <FavoritesContent close={close} navigation={navigation} />
    </BottomModal>
  );
}
