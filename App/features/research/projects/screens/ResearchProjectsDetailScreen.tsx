/*
 * Joins the stored project detail to the shared tabbed layout, which gets the id from the route,
 * the request creator, the card and the tabs.
 */
import { useAppSelector, useSlice } from '../../../../core/store/hooks';
import { useParameters } from '../../../../ui/hooks/useParameters';
import { DETAIL_FIELDS } from '../../../shared/details/storedDetail';
import { TabbedDetail } from '../../shared/TabbedDetail';
import { ResearchProjectCard } from '../components/ResearchProjectCard';
import { ResearchProjectDetailTabs } from '../components/ResearchProjectDetailTabs';
import ResearchProjectsActions from '../researchProjectsSlice';

/** One project with its people and documents. */
export function ResearchProjectsDetailScreen() {
  const { id } = useParameters<'RES_PROJECTS_DTL'>();
  // The card gets no onPress, so it shows its full form with the links. Pressing a document
  // dispatches a download, hence isBusy follows the downloads slice.
  return (
    <TabbedDetail
      {...useSlice('researchProjects', ...DETAIL_FIELDS)}
      id={id}
      request={ResearchProjectsActions.researchProjectsDetailRequest}
      renderCard={(project) => <ResearchProjectCard data={project} />}
      tabs={ResearchProjectDetailTabs}
      isBusy={useAppSelector(({ downloads }) => downloads.loading)}
    />
  );
}
