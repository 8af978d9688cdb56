/*
 * Lays out a row of a back button, an optional search field and optional favourite and share
 * buttons, each button in its own circle. The owner decides by its props what appears: no onSearch
 * means no field. The row itself takes no touches, so the map or picture under its gaps can still
 * be moved.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { checkGoBack } from '../../core/menu/checkGoBack';
import { accentColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { BackButton } from '../buttons/BackButton';
import { FavoriteButton } from '../buttons/FavoriteButton';
import { ShareButton } from '../buttons/ShareButton';
import { CircleRegular } from '../pictures/CircleRegular';
import { ShadowSearchBar, type ShadowSearchBarProps } from './ShadowSearchBar';

/**
 * These two go on to the search bar untouched, as the rest of the props.
 */
export interface CircleButtonsHeaderProps extends Pick<ShadowSearchBarProps, 'searchText' | 'onChangeText'> {
  screenId?: string;
  shareUrl?: string;
  /**
   * Its presence also makes the field appear.
   */
  onSearch?: (text?: string) => void;
  /**
   * Replaces the usual way back, which asks checkGoBack with the navigation state at the time of
   * the press.
   */
  goBack?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The field takes the width that the buttons leave; its own side margin is zero because the row's
 * gap already parts them.
 */
const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: dimensions.margin_s,
      paddingHorizontal: dimensions.margin_m,
    },
    search: { flex: 1, marginHorizontal: 0 },
  });

/** Round buttons that float over a map or a picture. */
export function CircleButtonsHeader({
  screenId,
  shareUrl,
  onSearch,
  goBack,
  style,
  ...search
}: CircleButtonsHeaderProps) {
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // Follows the field's focus: the favourite button makes room while someone types and returns on
  // blur. The share button stays.
  const [isFocused, setIsFocused] = useState(false);
  // useStyles takes a function of the theme, so it can derive a single colour as well as a style
  // sheet.
  const iconColor = useStyles(accentColor);
  return (
    <View style={[styles.row, style]} pointerEvents="box-none" testID="circleButtonsHeader">
      <CircleRegular>
        <BackButton goBack={goBack ?? (() => checkGoBack(navigation, navigation.getState()))} iconColor={iconColor} />
      </CircleRegular>
      {onSearch && (
        <ShadowSearchBar
          {...search}
          style={styles.search}
          onNewSearch={onSearch}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
        />
      )}
      {screenId && !isFocused && (
        <CircleRegular>
          <FavoriteButton screenId={screenId} iconColor={iconColor} />
        </CircleRegular>
      )}
      {shareUrl && (
        <CircleRegular>
          <ShareButton data={shareUrl} color={iconColor} />
        </CircleRegular>
      )}
    </View>
  );
}
