/*
 * Draws a heart in a header that adds a screen to the stored favourites or takes it out. The store
 * holds the only state: a press dispatches a whole new list, and the changed selection redraws the
 * heart as filled or outlined.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import ConfigActions from '../../core/config/configSlice';
import { t } from '../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { readableColor } from '../../core/theme/readableColor';
import { useTheme } from '../../core/theme/ThemeProvider';
import { announceChoice } from '../fields/announceChoice';
import { HeaderIconButton } from '../headers/HeaderIconButton';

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
  const color = iconColor ?? readableColor(colors.white, colors.primary);

  // Builds a new array instead of changing the stored one. With A and B stored, pressing on B
  // leaves A, and pressing on C gives A, B, C, the newest last.
  const toggle = () => {
    dispatch(
      ConfigActions.editFavorites(
        isFavorite ? favorites.filter((favorite) => favorite !== screenId) : [...favorites, screenId],
      ),
    );
    // `isFavorite` still holds the value from this render, so its negation is the state just
    // chosen.
    announceChoice(t('favorites_modal_add'), !isFavorite);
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
