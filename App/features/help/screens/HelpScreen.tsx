/*
 * Draws the paged questions with chips and a search bar above them and the contact's address
 * below. The chosen category and the search live in the screen; together they are the question
 * that usePagedRequest asks page by page through helpRequest, and the answers come back through
 * the help slice. Tags and contact have requests of their own, so the list doesn't wait for them.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { AccordionCardHandle } from '../../../ui/cards/AccordionCard';
import { DirectoryListStyles } from '../../../ui/cards/DirectoryListStyles';
import { BasicTags } from '../../../ui/chips/BasicTags';
import { Header } from '../../../ui/headers/Header';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { SearchErrorMessage } from '../../../ui/messages/SearchErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { useCategories } from '../../shared/useCategories';
import { useFresh } from '../../shared/useFresh';
import { ChevronCard } from '../components/ChevronCard';
import { HelpActions } from '../helpSlice';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    foot: { flexGrow: 1, justifyContent: 'flex-end' },
    contact: { ...fonts.regular, color: colors.general_2, margin: dimensions.margin_m },
  });

/** What people ask most, all of it or by category, and whom to write to with any other question. */
export function HelpScreen() {
  const dispatch = useAppDispatch();
  const listStyles = useStyles(DirectoryListStyles);
  const styles = useStyles(getStyles);
  // What isn't named before the rest, loading, isServiceError and hasMorePages, stays in list and
  // goes to usePagedRequest as it is.
  const { help, tags, contact, storedPage, ...list } = useSlice(
    'help',
    'help',
    'tags',
    'contact',
    'loading',
    'isServiceError',
    'hasMorePages',
    'storedPage',
  );
  const [search, setSearch] = useState<string>();
  // The chosen category narrows the list; everything else that useCategories returns is for the
  // chips.
  const { category, ...chips } = useCategories(tags, () => dispatch(HelpActions.tagsHelpRequest()));
  // A contact of null counts as not yet there, so an earlier empty answer doesn't pass for a
  // contact.
  useFresh(!!contact, () => dispatch(HelpActions.helpContactRequest()));
  // The stored page is offered for the whole list alone. With the search "grant", or with one
  // category chosen, it is undefined, so stored questions can't pass for the answer to a narrower
  // request.
  const pages = usePagedRequest(
    { category, search },
    (_question, page) => dispatch(HelpActions.helpRequest(category, search, page)),
    { ...list, newPage: help, storedPage: !search && category.length === 0 ? storedPage : undefined },
  );

  // A ref and not state: remembering another card must not draw the whole list again.
  const openCard = useRef<AccordionCardHandle>(null);
  // Closes the card opened before, if there is one, and then remembers the new one. The order
  // matters: the other way round, the card just opened would be the one to close.
  const keepOneOpen = (card: AccordionCardHandle) => {
    openCard.current?.close();
    openCard.current = card;
  };

  return (
    <PublishedList
      {...pages}
      header={
        <View style={listStyles.headerContainer}>
          <Header title={t('help_title')} style={listStyles.header} />
          {tags.length > 0 && (
            <View style={listStyles.tags}>
              <BasicTags {...chips} accesibilityLabel={t('category')} />
            </View>
          )}
          <ShadowSearchBar onNewSearch={setSearch} style={listStyles.searchBar} />
        </View>
      }
      renderItem={(question) => (
        // A card that is open doesn't pass that on to the next search's question.
        <ChevronCard key={question.name} data={question} onOpen={keepOneOpen} style={listStyles.card} />
      )}
      emptyMessage={<SearchErrorMessage search={search} />}
      footer={!!contact?.email && <Text style={styles.contact}>{`${t('help_contact')}: ${contact.email}`}</Text>}
      footerStyle={styles.foot}
    />
  );
}
