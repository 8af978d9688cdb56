/*
 * Draws a bar with a close button, a centred title and, on request, the menu's search and
 * settings. While a search is open the first two give way and the field takes the whole width.
 * Closing is left to checkGoBack, which gets the current navigation state and whether this is an
 * SDK build.
 */
import { useNavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { canLeave, checkGoBack } from '../../core/menu/checkGoBack';
import { ScreenCodes } from '../../core/screenCodes';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { BuildConfig } from '../../platform/BuildConfig';
import { CloseButton } from '../../ui/buttons/CloseButton';
import { MenuHeaderActions, type MenuSearch } from './MenuHeaderActions';

export interface MenuSdkHeaderProps extends MenuSearch {
  /**
   * Derived from what checkGoBack accepts, so the two can't drift apart, with navigate added for
   * the settings.
   */
  navigation?: Parameters<typeof checkGoBack>[0] & { navigate: (route: string) => void };
  title?: string;
  /**
   * Governs the settings button too, as both sit in MenuHeaderActions.
   */
  showSearch?: boolean;
}

/**
 * The sides have the same minimum width, which centres the title as long as neither needs more.
 * The left one therefore stays in place even without a close button.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    bar: {
      height: dimensions.margin_xxxl,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      backgroundColor: colors.primary,
    },
    title: { ...fonts.title2, flex: 1, textAlign: 'center', color: readableColor(colors.white, colors.primary) },
    left: { minWidth: dimensions.margin_xxxl },
    right: { minWidth: dimensions.margin_xxxl, flexDirection: 'row', justifyContent: 'flex-end' },
    searching: { flex: 1 },
    searchField: { marginHorizontal: dimensions.margin_m },
  });

/** The header of embedded screens, whose close button leaves for the host app. */
export function MenuSdkHeader({ navigation, title, showSearch, ...search }: MenuSdkHeaderProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Selects the whole state, so the header renders again at each change to it and the close button
  // acts on the latest one.
  const state = useNavigationState((current) => current);
  const [isSearching, setIsSearching] = useState(false);

  return (
    <View style={styles.bar}>
      {!isSearching && (
        <View style={styles.left}>
          {canLeave(navigation) && (
            <CloseButton
              goBack={() => checkGoBack(navigation, state, undefined, BuildConfig.SDK)}
              iconColor={readableColor(colors.white, colors.primary)}
            />
          )}
        </View>
      )}
      {!isSearching && !!title && (
        <Text style={styles.title} numberOfLines={1} accessibilityRole="header">
          {title}
        </Text>
      )}
      <View style={[styles.right, isSearching && styles.searching]}>
        {showSearch && (
          <MenuHeaderActions
            {...search}
            isSearching={isSearching}
            onToggleSearch={setIsSearching}
            openSettings={() => navigation?.navigate(ScreenCodes.core.settings)}
            searchFieldStyle={styles.searchField}
          />
        )}
      </View>
    </View>
  );
}
