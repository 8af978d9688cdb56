/*
 * Draws the top of a catalogue list: the screen header, the search field with its filter button,
 * and a title for what follows. A search leads to the results screen with the text and the stored
 * filters, except on that screen itself, where no second one is opened. The route's key ties the
 * text and the filter screen to the list they were used from.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Header } from '../../../ui/headers/Header';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { useParameters } from '../../../ui/hooks/useParameters';
import { useResultsScreen } from '../../shared/lists/useResultsScreen';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { useListSearch } from '../useNarrowing';

/**
 * Route names; `filters` is renamed because the component uses that word for the chosen filters.
 */
const { subjects, filters: filterScreen } = ScreenCodes.academic.catalog;

interface CatalogHeaderProps {
  /** On the screen that the menu opens: it can be a favourite. */
  isFirst?: boolean;
  /** On the screen that shows what is found; the others lead to it. */
  isResults?: boolean;
  /** Stands over the search field. */
  children?: ReactNode;
  /** Of what follows. */
  title?: string;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    search: { marginVertical: dimensions.margin_m },
    title: {
      ...fonts.medium,
      color: colors.general_1,
      textAlign: 'center',
      marginHorizontal: dimensions.margin_m,
      marginBottom: dimensions.margin_s,
    },
  });

/** The head of the catalogue's lists, from each of which subjects can be searched by name and by filters. */
export function CatalogHeader({ isFirst, isResults, children, title }: CatalogHeaderProps) {
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  // React Navigation gives each screen in the stack its own key, so two open lists of the same
  // route don't get mixed up.
  const list = useRoute().key;
  // A screen opened without parameters has none at all, hence the empty fallback.
  const { search } = useParameters<'CATALOG_SUBJECTS'>() ?? {};
  const filters = useAppSelector(({ catalog }) => catalog.filters);
  const setSearch = useListSearch(list);
  const field = useResultsScreen({
    search: search ?? undefined,
    setSearch,
    open(text) {
      if (!isResults) navigation.navigate(subjects, { filters, search: text, webview });
    },
  });
  return (
    <>
      {isFirst ? <ServiceHeader /> : <Header title={webview?.title ?? undefined} />}
      {children}
      <ShadowSearchBar
        searchText={field.searchText}
        placeHolder={t('searchbar_catalog_placeholder')}
        onSubmit={field.onSubmit}
        onEndEditing={field.onSearch}
        advancedSearch
        onPressAdvancedSearch={(text) => {
          // Hands over the typed text before leaving, since this button opens the filters without
          // submitting the search. The filter screen receives the same `list` key, so both refer
          // to one list.
          setSearch(text);
          navigation.navigate(filterScreen, { list, isResults, webview });
        }}
        showFiltersIndicator={!!filters}
        style={styles.search}
      />
      {!!title && (
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
      )}
    </>
  );
}
