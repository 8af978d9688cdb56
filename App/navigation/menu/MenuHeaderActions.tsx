/*
 * Shows the search toggle and the settings button that the menu's headers have in common. It keeps
 * no state: SearchToggle reports opening and closing through onToggleSearch, and the parent
 * answers with a new isSearching, which takes the settings button away or brings it back.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { readableColor } from '../../core/theme/readableColor';
import { useTheme } from '../../core/theme/ThemeProvider';
import { HeaderIconButton } from '../../ui/headers/HeaderIconButton';
import { SearchToggle } from '../../ui/headers/SearchToggle';

export interface MenuSearch {
  /**
   * May come without a text, which the receiver has to take as an empty search.
   */
  onNewSearch?: (text?: string) => void;
  onStopSearching?: () => void;
}

interface MenuHeaderActionsProps extends MenuSearch {
  isSearching: boolean;
  onToggleSearch: (isSearching: boolean) => void;
  openSettings: () => void;
  searchFieldStyle: StyleProp<ViewStyle>;
}

/** The menu's search and, while nothing is searched for, the way to the settings. */
export function MenuHeaderActions({
  isSearching,
  onToggleSearch,
  openSettings,
  searchFieldStyle,
  onNewSearch,
  onStopSearching,
}: MenuHeaderActionsProps) {
  const { theme, isDark } = useTheme();
  const { colors, images } = theme;
  // The preferred colour depends on the theme, but both icons lie on the primary colour, so it is
  // matched against that.
  const color = readableColor(isDark ? colors.general_1 : colors.base, colors.primary);
  return (
    <>
      <SearchToggle
        onSearch={onNewSearch}
        onStopSearching={onStopSearching}
        onToggleSearch={onToggleSearch}
        iconColor={color}
        inputContainerStyle={searchFieldStyle}
      />
      {!isSearching && (
        <HeaderIconButton
          icon={images.settings}
          label={t('accessibility_settings')}
          color={color}
          onPress={openSettings}
        />
      )}
    </>
  );
}
