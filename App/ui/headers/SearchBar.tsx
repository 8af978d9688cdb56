import { NavigationContext } from '@react-navigation/native';
import { type Ref, use, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type FocusEvent, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { parseTextLower } from '../../core/DateUtils';
import { t } from '../../core/i18n/Translator';
import { useAppSelector } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { afterPress } from '../../platform/afterPress';
import { markSearchField } from '../buttons/pressSupport';
import { Touchable } from '../buttons/Touchable';
import { useIsMounted } from '../hooks/useIsMounted';
import { useLatest } from '../hooks/useLatest';
import { useOnChange } from '../hooks/useOnChange';
import { ThemeIcon } from '../pictures/ThemeIcon';
import { TextInput } from '../screens/gestureSupport';
import { SheetAbove } from '../sheets/SheetAbove';

const SEARCH_DELAY = 400;

export interface SearchBarHandle {
  /** Sets the field's text and reports nothing. */
  resetSearch: (text?: string | null) => void;
  /** What is sought, though the editing needn't have ended. */
  getText: () => string;
}

export interface SearchBarProps {
  ref?: Ref<SearchBarHandle>;
  searchText?: string | null;
  showCloseByDefault?: boolean;
  /** Called 400 ms after the last keystroke, and at once on submit. */
  onSearch?: (text?: string) => void;
  /** Enter was pressed; the end of the editing follows. */
  onSubmit?: (text: string) => void;
  /** Called at each keystroke. */
  onChangeText?: (text: string) => void;
  onBlank?: () => void;
  onStopSearching?: () => void;
  /** The field lost the focus while it was empty, or was cleared. */
  onBlur?: () => void;
  onPressCloseButton?: () => void;
  onFocus?: (event: FocusEvent) => void;
  onEndEditing?: (text?: string) => void;
  /** A submitted text is passed on as it was typed. */
  disabledParsed?: boolean;
  placeHolder?: string;
  placeHolderColor?: string;
  iconColor?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  autoFocus?: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) => {
  const besideField = dimensions.margin_l / 2 - dimensions.margin_s;
  return StyleSheet.create({
    row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    field: {
      ...fonts.mediumRegular,
      flex: 1,
      minWidth: 0,
      alignSelf: 'stretch',
      paddingVertical: 0,
      paddingHorizontal: dimensions.margin_s,
      borderRadius: dimensions.border_radius_regular,
      color: colors.general_1,
    },
    searchIcon: { marginRight: besideField },
    closeButton: { marginLeft: besideField },
  });
};

/** A phone's keyboard adds a blank to the word that it completes. The field keeps it, but nothing would be found. */
const soughtIn = (text: string) => text.trim();

/**
 * Whatever ends the editing, the text is searched for; where the press opens a sheet, once that has closed. Only a press
 * that opens another screen drops it: whoever steps back finds the rows as they were left, and the text that they answer.
 */
export function SearchBar({
  ref,
  searchText: givenText,
  showCloseByDefault,
  onSearch,
  onSubmit,
  onChangeText,
  onBlank,
  onStopSearching,
  onBlur,
  onPressCloseButton,
  onFocus,
  onEndEditing,
  disabledParsed,
  placeHolder,
  placeHolderColor,
  iconColor,
  textStyle,
  style,
  autoFocus = false,
}: SearchBarProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const [searchText, setSearchText] = useState(givenText ?? '');
  const [closeButton, setCloseButton] = useState(Boolean(showCloseByDefault || givenText));

  const isSheetOpen = useAppSelector(({ config }) => config.isOpenModal);
  const isCovered = !!isSheetOpen && !use(SheetAbove);
  const latest = useLatest({ onSearch, onEndEditing, searchText, closeButton, isCovered });
  const navigation = use(NavigationContext);
  /** The text that the rows answer. */
  const settledText = useRef(searchText);
  const isMounted = useIsMounted();
  const pendingSearch = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pendingSearch.current), []);

  const show = (text: string) => {
    setSearchText(text);
    setCloseButton(text !== '');
  };
  const change = (text: string) => {
    show(text);
    // Where an emptied field gives up the focus, it does so before it renders anew.
    Object.assign(latest.current, { searchText: text, closeButton: text !== '' });
    // That is told at once.
    if (!text) settledText.current = '';
  };
  useImperativeHandle(
    ref,
    () => ({
      resetSearch(text) {
        change(text ?? '');
        settledText.current = text ?? '';
      },
      getText: () => soughtIn(latest.current.searchText),
    }),
    [],
  );

  const [lastGivenText, setLastGivenText] = useState(givenText);
  if ((givenText ?? '') !== (lastGivenText ?? '')) {
    setLastGivenText(givenText);
    // Whoever types on after a blank keeps it.
    if (![searchText, soughtIn(searchText)].includes(givenText ?? '')) show(givenText ?? '');
  }
  useLayoutEffect(() => {
    settledText.current = givenText ?? '';
  }, [givenText]);

  const settle = (report: (text: string) => void) => {
    if (!isMounted.current) return;
    const { searchText: text } = latest.current;
    if (navigation && !navigation.isFocused()) {
      // React may apply a text that is there already once more, after the next one that the screen gives.
      if (text !== settledText.current) change(settledText.current);
      return;
    }
    settledText.current = text;
    report(soughtIn(text));
  };

  const hasLeft = useRef(false);
  const endEditing = () => {
    const { closeButton: isSearching, onEndEditing: report, isCovered: isWaiting } = latest.current;
    // The press has opened a sheet, which would go with its row.
    hasLeft.current = isWaiting;
    if (!isWaiting && isSearching && report) settle(report);
  };
  useOnChange(isCovered, () => {
    if (hasLeft.current) endEditing();
  });

  const type = (text: string) => {
    change(text);
    onChangeText?.(soughtIn(text));
    clearTimeout(pendingSearch.current);
    pendingSearch.current = setTimeout(() => {
      const { searchText: current, onSearch: search } = latest.current;
      // The field may have been cleared or set meanwhile, and the list would be filled for a text that is gone.
      if (search && current === text) settle((sought) => search(parseTextLower(sought)));
    }, SEARCH_DELAY);
    if (!text) onBlank?.();
  };
  const clear = () => {
    change('');
    onStopSearching?.();
    onBlur?.();
    onPressCloseButton?.();
  };
  const placeholder = placeHolder ?? t('searchbar_placeholder');
  const color = iconColor ?? colors.general_1;

  return (
    <View style={[styles.row, style]}>
      <ThemeIcon icon={images.search} color={color} style={styles.searchIcon} />
      <TextInput
        style={[styles.field, textStyle]}
        value={searchText}
        onChangeText={type}
        onSubmitEditing={() => {
          onSubmit?.(soughtIn(searchText));
          if (onSearch) settle((text) => onSearch(disabledParsed ? text : parseTextLower(text)));
        }}
        onFocus={(event) => {
          markSearchField(true);
          onFocus?.(event);
        }}
        // Editing ends with the focus; browsers report nothing else.
        onBlur={() => {
          markSearchField(false);
          // The press that took the focus goes on: a button that the search takes away would miss it.
          if (latest.current.closeButton) afterPress(endEditing);
          if (!latest.current.searchText) onBlur?.();
        }}
        placeholder={placeholder}
        placeholderTextColor={placeHolderColor ?? colors.general_2}
        accessibilityLabel={placeholder}
        autoFocus={autoFocus}
        autoCorrect={false}
        returnKeyType="search"
        inputMode="search"
      />
      {closeButton && (
        <Touchable onPress={clear} accessibityText={t('accessibility_close_search')} style={styles.closeButton}>
          <ThemeIcon icon={images.close} color={color} />
        </Touchable>
      )}
    </View>
  );
}
