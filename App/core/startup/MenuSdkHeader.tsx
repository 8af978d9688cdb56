import { useNavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { checkGoBack } from '../../navigation/menu/checkGoBack';
import { BuildConfig } from '../../platform/BuildConfig';
import { CloseButton } from '../../ui/CloseButton';
import { HeaderIconButton } from '../../ui/HeaderIconButton';
import { readableColor } from '../../ui/readableColor';
import { SearchToggle } from '../../ui/SearchToggle';
import { t } from '../i18n/Translator';
import { ScreenCodes } from '../screenCodes';
import type { Theme } from '../theme/Theme';
import { useTheme } from '../theme/ThemeProvider';
import { useStyles } from '../theme/useStyles';

export interface MenuSdkHeaderProps {
  navigation?: Parameters<typeof checkGoBack>[0] & { navigate: (route: string) => void };
  title?: string;
  showSearch?: boolean;
  onNewSearch?: (text?: string) => void;
  onStopSearching?: () => void;
}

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
export function MenuSdkHeader({ navigation, title, showSearch, onNewSearch, onStopSearching }: MenuSdkHeaderProps) {
  const { theme, isDark } = useTheme();
  const { colors, images } = theme;
  const styles = useStyles(getStyles);
  const state = useNavigationState((current) => current);
  const [isSearching, setIsSearching] = useState(false);
  const iconColor = readableColor(isDark ? colors.general_1 : colors.base, colors.primary);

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
          <SearchToggle
            onSearch={onNewSearch}
            onStopSearching={onStopSearching}
            onToggleSearch={setIsSearching}
            iconColor={iconColor}
            inputContainerStyle={styles.searchField}
          />
        )}
        {showSearch && !isSearching && (
          <HeaderIconButton
            icon={images.settings}
            label={t('accessibility_settings')}
            color={iconColor}
            onPress={() => navigation?.navigate(ScreenCodes.core.settings)}
          />
        )}
      </View>
    </View>
  );
}
