/*
 * Lets the person choose favourites among the webview screens. The entries come from the webview
 * slice and the chosen ids from the config slice; each edit is dispatched at once through
 * editFavorites, so leaving has no choice left to save.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { iconByName } from '../../Assets/images';
import ConfigActions from '../../core/config/configSlice';
import { t } from '../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { useTheme } from '../../core/theme/ThemeProvider';
import { Header } from '../../ui/headers/Header';
import { ErrorMessage } from '../../ui/messages/ErrorMessage';
import FavoritesActions from '../menu/favoriteSlice';
import { MenuMessage } from '../menu/MenuMessage';
import { ActiveInactiveConfig } from './ActiveInactiveConfig';

/** Leaving it shows the favourites sheet again, with the new choice. */
export function FavoritesConfigScreen() {
  const dispatch = useAppDispatch();
  // addListener returns the function that removes the listener, and the effect below hands it to
  // React as its cleanup.
  const navigation = useNavigation();
  const { images } = useTheme().theme;
  const favorites = useAppSelector((state) => state.config.favorites);
  // Entry ids and stored favourites both become strings below, so that they can be matched as
  // keys. With no entries, the list is empty and the error message is passed along with it.
  const entries = useAppSelector((state) => state.webview.webviewScreensFlat) ?? [];
  // By whatever button or gesture one leaves.
  useEffect(
    () => navigation.addListener('beforeRemove', () => dispatch(FavoritesActions.visibleSuccess(true))),
    [navigation],
  );
  return (
    <ActiveInactiveConfig
      itemMapping={entries.map(({ id, title, iconName }) => ({
        key: String(id),
        title,
        icon: iconByName(images, iconName),
      }))}
      activeItemsKeys={favorites.map(String)}
      editItems={(keys) => dispatch(ConfigActions.editFavorites(keys))}
      header={<Header title={t('favorites_config_widgets')} />}
      message={<MenuMessage>{entries.length === 0 && <ErrorMessage />}</MenuMessage>}
      showSearch
    />
  );
}
