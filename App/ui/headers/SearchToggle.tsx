/*
 * Swaps between two views on one local flag: an icon button while closed, a `SearchBar` while
 * open. A press on the icon opens it; a blank or a stop coming from the bar closes it, and both
 * ways are reported through the callbacks. A parent that holds the ref can close it as well.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { readableColor } from '../../core/theme/readableColor';
import { useTheme } from '../../core/theme/ThemeProvider';
import { HeaderIconButton } from './HeaderIconButton';
import { SearchBar } from './SearchBar';

export interface SearchToggleHandle {
  /** Goes back to the icon and reports nothing. */
  cancelSearch: () => void;
}

export interface SearchToggleProps {
  ref?: Ref<SearchToggleHandle>;
  onSearch?: (text?: string) => void;
  onStopSearching?: () => void;
  /**
   * Hears true from the icon and false from the bar, but nothing after `cancelSearch`.
   */
  onToggleSearch?: (isSearching: boolean) => void;
  iconColor?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
}

/** A search icon that opens into a search field in the header's colours. */
export function SearchToggle({
  ref,
  onSearch,
  onStopSearching,
  onToggleSearch,
  iconColor,
  buttonStyle,
  inputContainerStyle,
}: SearchToggleProps) {
  const { theme, isDark } = useTheme();
  const { colors, images } = theme;
  const [isSearching, setIsSearching] = useState(false);
  useImperativeHandle(ref, () => ({ cancelSearch: () => setIsSearching(false) }), []);

  const toggle = (opened: boolean) => {
    setIsSearching(opened);
    onToggleSearch?.(opened);
  };
  // `onToggleSearch(false)` goes first, so `onStopSearching` runs when the parent has already been
  // told that the search is closed.
  const stop = () => {
    toggle(false);
    onStopSearching?.();
  };
  const color = iconColor ?? colors.base;
  const textColor = readableColor(isDark ? colors.general_1 : colors.white, colors.primary);

  // The bar is mounted only while searching, so state of its own doesn't outlive a closing.
  if (!isSearching) {
    return (
      <HeaderIconButton
        icon={images.search}
        label={t('accessibility_search')}
        onPress={() => toggle(true)}
        color={color}
        style={buttonStyle}
      />
    );
  }
  return (
    <SearchBar
      style={inputContainerStyle}
      textStyle={{ color: textColor }}
      placeHolderColor={textColor}
      iconColor={color}
      onSearch={onSearch}
      onBlank={stop}
      onStopSearching={stop}
      showCloseByDefault
      autoFocus
    />
  );
}
