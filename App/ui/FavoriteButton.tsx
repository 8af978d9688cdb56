/*
 * Shows whether a screen is among the favourites and toggles it on a press. The list in the store
 * is the single source: the press dispatches a whole new list, and the heart changes when the
 * selector delivers it. With a screen reader on, the outcome is also spoken.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import ConfigActions from '../core/config/configSlice';
import { t } from '../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { useTheme } from '../core/theme/ThemeProvider';
import { announce, isScreenReaderOn } from '../platform/accessibility';
import { HeaderIconButton } from './HeaderIconButton';

export interface FavoriteButtonProps {
  screenId: string;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
}

export function FavoriteButton({ screenId, iconColor, style }: FavoriteButtonProps) {
  const dispatch = useAppDispatch();
  const { colors, images } = useTheme().theme;
  const favorites = useAppSelector((state) => state.config.favorites);
  const isFavorite = favorites.includes(screenId);
  const color = iconColor ?? colors.white;

  const toggle = async () => {
    // Builds a new array and leaves the store's own untouched. With ['a', 'b'], toggling 'a' gives
    // ['b'], and toggling 'c' gives ['a', 'b', 'c'].
    dispatch(
      ConfigActions.editFavorites(
        isFavorite ? favorites.filter((favorite) => favorite !== screenId) : [...favorites, screenId],
      ),
    );
    if (!(await isScreenReaderOn())) return;
    // isFavorite still holds the value from before the press, since this closure belongs to the
    // earlier render; true therefore means it has just been deselected.
    const outcome = isFavorite ? 'accessibility_option_deselected' : 'accessibility_option_selected';
    announce(t(outcome, { selected: t('favorites_modal_add') }));
  };
  return (
    <HeaderIconButton
      icon={images.heart}
      label={t('accessibility_favorites')}
      onPress={toggle}
      color={isFavorite ? colors.transparent : color}
      fill={isFavorite ? color : colors.transparent}
      style={style}
      accessibilityState={{ selected: isFavorite }}
    />
  );
}
