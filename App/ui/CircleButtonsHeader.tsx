/*
 * Lays out a row with a back button, then a search bar, a favourite button and a share button,
 * each of these three only if the caller supplies what it needs. The search bar takes the free
 * width and reports its focus, which is the one piece of state kept here. All the icons share the
 * theme's accent colour.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theme } from '../core/theme/Theme';
import { useStyles } from '../core/theme/useStyles';
import { checkGoBack } from '../navigation/menu/checkGoBack';
import { BackButton } from './BackButton';
import { CircleRegular } from './CircleRegular';
import { FavoriteButton } from './FavoriteButton';
import { accentColor } from './readableColor';
import { ShadowSearchBar } from './ShadowSearchBar';
import { ShareButton } from './ShareButton';

export interface CircleButtonsHeaderProps {
  /**
   * Identifies the screen to mark as a favourite; without it there is no heart.
   */
  screenId?: string;
  shareUrl?: string;
  onSearch?: (text?: string) => void;
  /**
   * Replaces the default way back, which hands the navigation and its state, read at the moment of
   * the press, to checkGoBack.
   */
  goBack?: () => void;
  style?: StyleProp<ViewStyle>;
}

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
export function CircleButtonsHeader({ screenId, shareUrl, onSearch, goBack, style }: CircleButtonsHeaderProps) {
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // While the person types, the favourite button is taken out and the search bar grows into its
  // place; on blur it returns. The share button stays throughout.
  const [isFocused, setIsFocused] = useState(false);
  // useStyles runs any function of the theme, so here it yields a colour instead of a style sheet.
  const iconColor = useStyles(accentColor);
  return (
    <View style={[styles.row, style]} testID="circleButtonsHeader">
      <CircleRegular>
        <BackButton goBack={goBack ?? (() => checkGoBack(navigation, navigation.getState()))} iconColor={iconColor} />
      </CircleRegular>
      {onSearch && (
        <ShadowSearchBar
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
