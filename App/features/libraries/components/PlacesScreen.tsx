/*
 * Draws two tabs over one list: the texts about a service, and its places. The chosen tab decides
 * both which request is sent and, through `usePlaces`, which part of the slice answers it, so
 * these two choices must stay in step. `usePagedRequest` turns that state into what PublishedList
 * needs. A row is drawn by its content, not by the tab: one with a `nid` is a place, another is a
 * text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Action } from '../../../core/store/action';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import type { TranslationKey } from '../../../translations/en';
import { TabBar } from '../../../ui/chips/TabBar';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { HtmlView } from '../../../ui/texts/HtmlView';
import type { CmsContact } from '../../shared/directory/CmsContact';
import { PlaceCard } from '../../shared/directory/PlaceCard';
import { PublishedList } from '../../shared/lists/PublishedList';
import { type ListState, usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader } from '../../shared/menuEntry';
import type { CmsPage } from '../../shared/pages/CmsPage';
import { PageTitle } from '../../shared/pages/PageTitle';

interface PlacesScreenProps {
  /**
   * Names the state to read. Both requests must belong to this slice, or their answers would be
   * stored where this screen doesn't look.
   */
  slice: 'libraries' | 'parking';
  requestInformation: () => Action;
  requestContacts: (page: number) => Action;
}

type TabKey = 'information' | 'contacts';

/**
 * The first entry is also the tab that `useState` starts with below. The names are keys,
 * translated at each render rather than when the module loads.
 */
const TABS: readonly { key: TabKey; name: TranslationKey }[] = [
  { key: 'information', name: 'services_cms_tabs_information' },
  { key: 'contacts', name: 'directory_header_title' },
];

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    tabs: { marginBottom: dimensions.margin_m - dimensions.margin_s / 2 },
    page: { margin: dimensions.margin_m, marginTop: dimensions.margin_s / 2 },
  });

/**
 * Brings both tabs to one list shape. Stored places count only for the campus they were saved for:
 * with `storedCampus` '3' and campus '5' the stored page is empty. The texts come all at once, so
 * there are no more pages, and they serve as both the new and the stored page.
 */
function usePlaces(slice: PlacesScreenProps['slice'], tab: TabKey, campus: string | null) {
  const places = useAppSelector((state) => state[slice]);
  const list: ListState<CmsPage | CmsContact> =
    tab === 'contacts'
      ? { ...places, newPage: places.contacts, storedPage: places.storedCampus === campus ? places.storedPage : [] }
      : {
          newPage: places.information,
          loading: places.loadingInformation,
          isServiceError: places.isInformationServiceError,
          hasMorePages: false,
          storedPage: places.information ?? [],
        };
  return list;
}

/** The libraries or the car parks: what the university writes about them, and those of the chosen campus. */
export function PlacesScreen({ slice, requestInformation, requestContacts }: PlacesScreenProps) {
  const dispatch = useAppDispatch();
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const campus = useAppSelector((state) => state.config.campusPreference);
  const [tab, setTab] = useState<TabKey>('information');
  // The campus belongs to the question for places only, so another campus leaves the question
  // about the texts as it was. The page number likewise reaches `requestContacts` alone.
  const pages = usePagedRequest(
    tab === 'contacts' ? { tab, campus } : { tab },
    (_question, page) => dispatch(tab === 'contacts' ? requestContacts(page) : requestInformation()),
    usePlaces(slice, tab, campus),
  );
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <ServiceHeader />
          <TabBar
            tabs={TABS}
            getTabName={({ name }) => t(name)}
            onSelectTab={({ key }) => setTab(key)}
            style={styles.tabs}
          />
        </>
      }
      renderItem={(row) =>
        'nid' in row ? (
          <PlaceCard data={row} />
        ) : (
          <View style={styles.page}>
            <PageTitle title={row.title} />
            <HtmlView data={row.body} />
          </View>
        )
      }
      emptyMessage={<ErrorMessage />}
      paddingBottom={dimensions.margin_s}
    />
  );
}
