import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { checkGoBack } from '../../../core/menu/checkGoBack';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { BottomCard } from '../../../ui/cards/BottomCard';
import { CleanFiltersSection } from '../../../ui/fields/CleanFiltersSection';
import { Header } from '../../../ui/headers/Header';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { useFocus } from '../../../ui/hooks/useFocus';
import { useLatest } from '../../../ui/hooks/useLatest';
import { useParameters } from '../../../ui/hooks/useParameters';
import { Loading } from '../../../ui/messages/Loading';
import { KeyboardScrollView } from '../../../ui/screens/KeyboardScrollView';
import { ScreenView } from '../../../ui/screens/ScreenView';

type Changes<Filters> = { [Key in keyof Filters]?: Filters[Key] | null };

interface FilterForm<Filters extends object> {
  /** The working copy. */
  filters: Partial<Filters>;
  /** A value that is empty, 0 or false takes its filter away. */
  change: (changes: Changes<Filters>) => void;
  /** What joins a `FullScreenTextSelector` to one filter. */
  choice: <Key extends keyof Filters>(
    key: Key,
    label: string,
  ) => {
    value: Filters[Key] | undefined;
    onChange: (option: Filters[Key] | null) => void;
    defaultValue: string;
    screenName?: string;
  };
  /** The screen's title. */
  title?: string;
}

export interface FilterScreenProps<Filters extends object> {
  /** The filters that the list obeys. */
  filters?: Filters | null;
  /** What is chosen while nothing is stored, and after "Clean"; it counts as no filters. */
  initialFilters?: Partial<Filters>;
  /** Stores the working copy; null when nothing is chosen. The list behind notices by itself. */
  onApply: (filters: Partial<Filters> | null) => void;
  /** For filters that open their results instead of going back to them: the results take this screen's place. */
  openResults?: () => void;
  /** The results aren't behind this screen: what was applied before leads to them as it is. */
  canReapply?: boolean;
  search?: string | null;
  /** Stores the search, which counts as soon as it is typed. Without it there is no search field. */
  onSearch?: (search?: string) => void;
  searchPlaceholder?: string;
  /** A search that isn't applied is given up with the other changes. */
  dropsSearch?: boolean;
  /** "Clean" leaves the search alone. */
  keepsSearch?: boolean;
  loading?: boolean;
  children: (form: FilterForm<Filters>) => ReactNode;
  headerTestID?: string;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ fields: { gap: dimensions.margin_m, padding: dimensions.margin_m } });

const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;

function chosenOf<Filters extends object>(filters: Changes<Filters>): Partial<Filters> {
  const chosen: Partial<Filters> = {};
  for (const key in filters) {
    const value = filters[key];
    if (value && !isEmptyList(value)) chosen[key] = value;
  }
  return chosen;
}

/** Edits a copy of a list's filters, and hands it over when it is applied. */
export function FilterScreen<Filters extends object>({
  filters: stored,
  initialFilters = {},
  onApply,
  openResults,
  canReapply,
  search,
  onSearch,
  searchPlaceholder,
  dropsSearch,
  keepsSearch,
  loading,
  children,
  headerTestID,
}: FilterScreenProps<Filters>) {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const navigation = useNavigation();
  const title = useParameters()?.webview?.title ?? undefined;

  const initial = chosenOf<Filters>(initialFilters);
  const applied = stored ? chosenOf<Filters>(stored) : initial;
  const [filters, setFilters] = useState(applied);
  const [typedSearch, setTypedSearch] = useState(search || '');
  /** "Clean" empties the search only when it is applied. */
  const isSearchCleaned = useRef(false);
  const [cleanings, setCleanings] = useState(0);
  const [cardHeight, setCardHeight] = useState(0);

  const change = (changes: Changes<Filters>) => setFilters((last) => chosenOf({ ...last, ...changes }));
  const clean = () => {
    setFilters(initial);
    if (!keepsSearch) {
      setTypedSearch('');
      isSearchCleaned.current = true;
    }
    setCleanings(cleanings + 1);
  };

  const hasChanged = !isEqual(filters, applied);
  const hasSearched = typedSearch !== (search || '');
  const canApply = hasChanged || hasSearched || (!!canReapply && !!(stored || search));
  const isApplied = useRef(false);
  const apply = () => {
    // A second press would step back once more.
    if (isApplied.current) return;
    isApplied.current = true;
    if (hasSearched) onSearch?.(typedSearch || undefined);
    if (hasChanged) onApply(isEqual(filters, initial) ? null : filters);
    if (openResults) openResults();
    else checkGoBack(navigation, navigation.getState());
  };

  const type = (text = '') => {
    setTypedSearch(text);
    isSearchCleaned.current = false;
  };
  const keepSearch = useLatest(() => {
    if (!dropsSearch && !isApplied.current && !isSearchCleaned.current && hasSearched)
      onSearch?.(typedSearch || undefined);
  });
  useFocus(() => () => keepSearch.current());

  const form: FilterForm<Filters> = {
    filters,
    change,
    choice: (key, label) => ({
      value: filters[key],
      onChange(option) {
        const changes: Changes<Filters> = {};
        changes[key] = option;
        change(changes);
      },
      defaultValue: label,
      screenName: title,
    }),
    title,
  };
  return (
    <ScreenView fullScreen>
      <KeyboardScrollView contentContainerStyle={{ paddingBottom: dimensions.margin_m + cardHeight }}>
        <View testID={headerTestID}>
          <Header title={title} />
          <CleanFiltersSection onPressClean={clean} />
          {onSearch && <ShadowSearchBar searchText={typedSearch} placeHolder={searchPlaceholder} onChangeText={type} />}
        </View>
        {/* Fields keep their own values, and begin anew with what was cleaned. */}
        <View key={cleanings} style={styles.fields}>
          {children(form)}
        </View>
      </KeyboardScrollView>
      <BottomCard getHeight={setCardHeight}>
        <FullButton title={t('filter_screen_apply_button')} isActive={canApply} onPress={apply} />
      </BottomCard>
      {loading && <Loading />}
    </ScreenView>
  );
}
