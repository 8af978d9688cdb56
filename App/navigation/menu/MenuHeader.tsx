/*
 * Draws the coloured bar above the menu in two forms, one with search and settings and one with a
 * way to the public profile. Both show the same logo and share their styles. In the first, the
 * header owns the search state and MenuHeaderActions reports changes to it, because the logo has
 * to make way for the field.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppSelector } from '../../core/store/hooks';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { HeaderIconButton } from '../../ui/headers/HeaderIconButton';
import { MenuHeaderActions, type MenuSearch } from './MenuHeaderActions';

/**
 * The padding is on the left alone, so the buttons reach the right edge. While searching, flex
 * lets the right part take the whole bar, and the field brings its own margin.
 */
const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    bar: {
      height: dimensions.margin_xxxl,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingLeft: dimensions.margin_m,
      backgroundColor: colors.primary,
    },
    right: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
    searching: { flex: 1 },
    searchField: { marginRight: dimensions.margin_m },
  });

/**
 * The logo is grouped into one element for the screen reader, which reads out the configured
 * university; without a configuration the label is undefined.
 */
function UniversityLogo() {
  const { universityMenuLogo: Logo } = useTheme().theme.images;
  const university = useAppSelector((state) => state.config.appConfig?.identifiers?.university);
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={university}>
      <Logo />
    </View>
  );
}

/**
 * Its whole props are the search callbacks, passed on untouched. The text searched for is not kept
 * here, just whether a search is open.
 */
export function MenuHeader(search: MenuSearch) {
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const [isSearching, setIsSearching] = useState(false);
  return (
    <View style={styles.bar} testID="menuHeader">
      {!isSearching && <UniversityLogo />}
      <View style={[styles.right, isSearching && styles.searching]}>
        <MenuHeaderActions
          {...search}
          isSearching={isSearching}
          onToggleSearch={setIsSearching}
          openSettings={() => navigation.navigate(ScreenCodes.core.settings)}
          searchFieldStyle={styles.searchField}
        />
      </View>
    </View>
  );
}

/** The menu's header for public profiles, which have neither a search nor settings. */
export function PublicMenuHeader() {
  const navigation = useNavigation();
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.bar} testID="PublicMenuHeader">
      <UniversityLogo />
      <HeaderIconButton
        icon={images.userCircle}
        label={t('profile_settings_title')}
        color={readableColor(colors.white, colors.primary)}
        onPress={() => navigation.navigate(ScreenCodes.publicAccess.publicProfile)}
      />
    </View>
  );
}
