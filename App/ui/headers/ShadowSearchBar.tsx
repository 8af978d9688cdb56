/*
 * Lays a `SearchBar` on a card, with an optional button to the filters beside it. This component
 * keeps no copy of the text and asks the bar for it through a ref when the filter button is
 * pressed. Searches and ended edits pass straight from the bar to the screen's callbacks, while an
 * emptied and a closed field both go through `empty`, which reports them without a text.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { Touchable } from '../buttons/Touchable';
import { Card } from '../cards/Card';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { SearchBar, type SearchBarHandle, type SearchBarProps } from './SearchBar';

/**
 * Handed to the `SearchBar` untouched by the `...field` spread, so a name added here needs no
 * further wiring.
 */
type PassedOn =
  | 'placeHolder'
  | 'searchText'
  | 'disabledParsed'
  | 'onChangeText'
  | 'onSubmit'
  | 'onFocus'
  | 'onBlur'
  | 'onPressCloseButton';

export interface ShadowSearchBarProps extends Pick<SearchBarProps, PassedOn> {
  ref?: Ref<SearchBarHandle>;
  /** Called without a text when the field was emptied or cleared. */
  onNewSearch?: (text?: string) => void;
  onEndEditing?: (text?: string) => void;
  advancedSearch?: boolean;
  /** Given what stands in the field, whose editing needn't have ended. */
  onPressAdvancedSearch?: (text?: string) => void;
  /**
   * Shows only together with `advancedSearch`, as the dot sits on that button.
   */
  showFiltersIndicator?: boolean;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: dimensions.margin_m },
    card: { flex: 1 },
    surface: { height: dimensions.margin_xxxl },
    content: { paddingVertical: 0 },
    filter: { marginLeft: dimensions.margin_l },
    dot: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: dimensions.margin_s,
      height: dimensions.margin_s,
      borderRadius: dimensions.margin_s / 2,
      backgroundColor: readableColor(colors.secondary, colors.general_background),
    },
  });

export function ShadowSearchBar({
  ref,
  onNewSearch,
  onEndEditing,
  advancedSearch,
  onPressAdvancedSearch,
  showFiltersIndicator,
  style,
  ...field
}: ShadowSearchBarProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const bar = useRef<SearchBarHandle>(null);
  // React attaches the child's ref before this runs, so `bar.current` is set by then. It is read
  // once, which relies on the `SearchBar` keeping one handle while it is mounted.
  useImperativeHandle<SearchBarHandle | null, SearchBarHandle | null>(ref, () => bar.current, []);
  // The keyboard goes first, so that a blur raised by it at once comes before the two reports: the
  // screen hears `onBlur`, `onNewSearch`, `onEndEditing`.
  const empty = () => {
    Keyboard.dismiss();
    onNewSearch?.();
    onEndEditing?.();
  };
  return (
    <View style={[styles.row, style]}>
      <Card containerStyle={styles.card} style={styles.surface} contentStyle={styles.content}>
        <SearchBar
          {...field}
          ref={bar}
          onSearch={onNewSearch}
          onEndEditing={onEndEditing}
          onBlank={empty}
          onStopSearching={empty}
        />
      </Card>
      {advancedSearch && (
        <Touchable
          onPress={() => onPressAdvancedSearch?.(bar.current?.getText())}
          activeOpacity={1}
          accessibityText={t('accessibility_filter_search')}
          style={styles.filter}
        >
          <ThemeIcon icon={images.filter} />
          {showFiltersIndicator && <View style={styles.dot} />}
        </Touchable>
      )}
    </View>
  );
}
