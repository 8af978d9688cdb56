/*
 * Lists one kind of document, chosen by the route it is opened under, and starts the download of
 * the one that is pressed. The route's entry gives the request its arguments and tells which
 * fields of the shared downloads store to read. Searching happens here, over the documents already
 * loaded, and sends no request. A mark made from a document's content links a started download to
 * its card.
 */
import { useRoute } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { DownloadsParseTypes, parseTextLower } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { DownloadCard } from '../../../ui/cards/DownloadCard';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import type { DownloadItem } from '../../shared/downloads/DownloadsApi';
import DownloadsActions from '../../shared/downloads/downloadsSlice';
import { downloadLists } from '../../shared/downloads/downloadTypes';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader } from '../../shared/menuEntry';
import { type DocumentsRoute, documentLists } from '../documentTypes';

/**
 * The first parse type is the one whose key, set for a list in the configuration, means that its
 * files are prepared on request.
 */
const [PREPARED] = DownloadsParseTypes;

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    search: { marginVertical: dimensions.margin_m },
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
  });

/** Names the document in the store: its place in the list changes with a search. */
const markOf = ({ nombre, parametros }: DownloadItem) => JSON.stringify([nombre, parametros]);

/** The person's documents of one kind; the route tells which. */
export function DownloadBaseScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { name: route } = useRoute<{ key: string; name: DocumentsRoute; params: undefined }>();
  const { title, configKey, downloadType, downloadApi, ...rest } = documentLists[route];
  // Only some entries have a category, so the union type allows reading it only after the `in`
  // check.
  const downloadCategory = 'downloadCategory' in rest ? rest.downloadCategory : undefined;
  // The downloads store keeps each kind in a field of its own, with the page and error flags
  // beside it under the same name plus a suffix. All three names must come from the same
  // `stateKey`.
  const stateKey = downloadLists[downloadType];
  const { loading, asked, ...lists } = useSlice(
    'downloads',
    stateKey,
    `${stateKey}_hasMorePages`,
    `${stateKey}_isServiceError`,
    'loading',
    'asked',
  );
  const isPrepared = useAppSelector(({ config }) => config.appConfig?.downloadTypes?.[configKey] === PREPARED.key);

  // The shared hook expects the shape of a stored list, so the separate fields are gathered into
  // one; the flags become false where they aren't set.
  const pages = usePagedRequest(
    downloadType,
    (type, page) => dispatch(DownloadsActions.downloadsRequest(type, downloadApi, page, downloadCategory)),
    {
      newPage: lists[stateKey],
      loading,
      isServiceError: !!lists[`${stateKey}_isServiceError`],
      hasMorePages: !!lists[`${stateKey}_hasMorePages`],
    },
  );

  const [search, setSearch] = useState<string>();
  // Without any text there is no filter at all, and the whole list shows. Otherwise the name or
  // the detail must contain the text, both sides having gone through `parseTextLower` so that they
  // compare in the same form. A document without a name never matches, even if its detail would.
  // The memo keeps the same function until the search changes.
  const filter = useMemo(() => {
    const sought = parseTextLower(search);
    if (!sought) return undefined;
    return ({ nombre, detalle }: DownloadItem) =>
      !!nombre && [nombre, detalle].some((text) => parseTextLower(text)?.includes(sought));
  }, [search]);

  // The mark goes last and comes back as the `index` of an entry in `asked`. A position in the
  // list wouldn't do, as the filter shifts it.
  const download = (item: DownloadItem) =>
    dispatch(
      DownloadsActions.downloadWaitingFileRequest(
        item,
        downloadApi,
        downloadCategory,
        false,
        t(title),
        isPrepared,
        markOf(item),
      ),
    );

  // A card shows as waiting while `asked` has an entry with its mark, so documents with equal name
  // and parameters wait together.
  return (
    <PublishedList
      {...pages}
      filter={filter}
      header={
        <>
          <ServiceHeader />
          <ShadowSearchBar
            searchText={search}
            placeHolder={t('filter_screen_search_placeholder')}
            onEndEditing={setSearch}
            style={styles.search}
          />
        </>
      }
      renderItem={(item) => (
        <DownloadCard
          title={item.nombre ?? undefined}
          subtitle={item.detalle}
          onPress={() => download(item)}
          downloadWaiting={isPrepared}
          loadingWaiting={asked.some(({ index }) => index === markOf(item))}
          style={styles.card}
        />
      )}
      emptyMessage={<ErrorMessage title={t('download_empty')} />}
    />
  );
}
