/*
 * Lists the projects with search and filters, and opens the detail of the one pressed. The state
 * and the action creators both come from the slice and are handed to FilteredList, so this screen
 * dispatches nothing itself. Each card gets an onPress and therefore takes its short form.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useSlice } from '../../../../core/store/hooks';
import { FilteredList } from '../../../shared/lists/FilteredList';
import { FILTERED_FIELDS } from '../../../shared/lists/filteredState';
import { useMenuEntry } from '../../../shared/menuEntry';
import { ResearchProjectCard } from '../components/ResearchProjectCard';
import ResearchProjectsActions from '../researchProjectsSlice';

const { detail, filters } = ScreenCodes.research.projects;

/** The projects in which a researcher takes part. */
export function ResearchProjectsScreen() {
  const navigation = useNavigation();
  const webview = useMenuEntry();
  // The slice keeps its page under projects, but FilteredList expects it as newPage. It is taken
  // out here and passed on under that name, while the other fields go through unchanged.
  const { projects, ...list } = useSlice('researchProjects', 'projects', ...FILTERED_FIELDS);
  return (
    <FilteredList
      list={{ ...list, newPage: projects }}
      request={ResearchProjectsActions.researchProjectsRequest}
      setSearch={ResearchProjectsActions.setResearchProjectsSearch}
      resetFilters={ResearchProjectsActions.resetFilters}
      filterScreen={filters}
      searchPlaceholder={t('projects_search_placeholder')}
      emptyTitle={t('data_empty')}
      headerTestID="ResearchProjectsHeader"
      renderItem={(project) => {
        // The detail is requested by this code, so pressing a project without one does nothing.
        // The menu entry travels along as webview.
        const { codigo_proyecto: id } = project;
        return (
          <ResearchProjectCard
            data={project}
            onPress={() => id !== undefined && navigation.navigate(detail, { id, webview })}
          />
        );
      }}
    />
  );
}
