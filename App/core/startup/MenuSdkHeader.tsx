/*
 * Draws a bar with a close button, a title and, on request, search and settings actions. One local
 * flag switches it between two layouts: while a search is open, the close button and title give
 * way and the actions take the whole width. Leaving is left to `checkGoBack`, which gets the
 * current navigation state and whether this is an embedded build.
 */
import { useNavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { checkGoBack } from '../../navigation/menu/checkGoBack';
import { MenuHeaderActions, type MenuSearch } from '../../navigation/menu/MenuHeaderActions';
import { BuildConfig } from '../../platform/BuildConfig';
import { CloseButton } from '../../ui/CloseButton';
import { readableColor } from '../../ui/readableColor';
import { ScreenCodes } from '../screenCodes';
import type { Theme } from '../theme/Theme';
import { useTheme } from '../theme/ThemeProvider';
import { useStyles } from '../theme/useStyles';

export interface MenuSdkHeaderProps extends MenuSearch {
  /**
   * The first part follows whatever `checkGoBack` accepts, so the two can't drift apart. Without a
   * navigation object, pressing settings does nothing.
   */
  navigation?: Parameters<typeof checkGoBack>[0] & { navigate: (route: string) => void };
  title?: string;
  showSearch?: boolean;
}

/**
 * The title takes the room between the two sides. The right side keeps a minimum width equal to
 * the bar's height even when it holds no actions, so the title doesn't run to the edge.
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
    right: { minWidth: dimensions.margin_xxxl, flexDirection: 'row', justifyContent: 'flex-end' },
    searching: { flex: 1 },
    searchField: { marginHorizontal: dimensions.margin_m },
  });

/** The header of embedded screens, whose close button leaves for the host app. */
export function MenuSdkHeader({ navigation, title, showSearch, ...search }: MenuSdkHeaderProps) {
  const { colors } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Selecting the whole state renders the header anew with each navigation change, so the close
  // button hands on the present state and not the one from mounting.
  const state = useNavigationState((current) => current);
  const [isSearching, setIsSearching] = useState(false);

  return (
    <View style={styles.bar}>
      {!isSearching && (
        <CloseButton
          goBack={() => checkGoBack(navigation, state, undefined, BuildConfig.SDK)}
          iconColor={readableColor(colors.white, colors.primary)}
        />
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
