/*
 * Shows the research calls as a list of cards that can be searched and filtered. The rows and the
 * list's state are read from the researchAnnouncements slice and handed to FilteredList with the
 * actions that request, search and reset. A press on a card opens the detail screen.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useSlice } from '../../../../core/store/hooks';
import { FilteredList } from '../../../shared/lists/FilteredList';
import { FILTERED_FIELDS } from '../../../shared/lists/filteredState';
import { useMenuEntry } from '../../../shared/menuEntry';
import { ResearchAnnouncementCard } from '../components/ResearchAnnouncementCard';
import ResearchAnnouncementsActions from '../researchAnnouncementsSlice';

const { detail, filters } = ScreenCodes.research.announcements;

/** The calls for research that the university publishes. */
export function ResearchAnnouncementsScreen() {
  const navigation = useNavigation();
  const webview = useMenuEntry();
  // FilteredList takes the rows as newPage, so announcements is split from the other fields and
  // passed under that name.
  const { announcements, ...list } = useSlice('researchAnnouncements', 'announcements', ...FILTERED_FIELDS);
  return (
    <FilteredList
      list={{ ...list, newPage: announcements }}
      request={ResearchAnnouncementsActions.researchAnnouncementsRequest}
      setSearch={ResearchAnnouncementsActions.setResearchAnnouncementsSearch}
      resetFilters={ResearchAnnouncementsActions.resetFilters}
      filterScreen={filters}
      searchPlaceholder={t('announcements_search_placeholder')}
      emptyTitle={t('announcements_empty')}
      renderItem={(call) => {
        // A call without a code does nothing when pressed. The check is against undefined, so a
        // code of 0 still opens the detail.
        const { codigo_convocatoria: id } = call;
        return (
          <ResearchAnnouncementCard
            data={call}
            onPress={() => id !== undefined && navigation.navigate(detail, { id, webview })}
          />
        );
      }}
    />
  );
}
