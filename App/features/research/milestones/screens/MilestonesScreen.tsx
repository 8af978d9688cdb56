/*
 * Lists the milestones and opens one on press. ProjectList gets the stored list, the request
 * creator, the search settings and the change count, and this screen adds how an item looks and
 * where it leads.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useSlice } from '../../../../core/store/hooks';
import { useMenuEntry } from '../../../shared/menuEntry';
import { ProjectList } from '../../shared/ProjectList';
import { MilestoneCard } from '../components/MilestoneCard';
import MilestonesActions from '../milestonesSlice';

/**
 * Kept outside the component, so it is the same object at each render. The creator puts the text
 * into the store, where the getMilestones workflow reads it.
 */
const SEARCH = {
  placeholder: 'filter_screen_search_placeholder',
  store: MilestonesActions.setMilestonesSearch,
} as const;

/** What a researcher's projects have to deliver. */
export function MilestonesScreen() {
  const navigation = useNavigation();
  // Passed on to the detail screen, which takes its header title from it.
  const webview = useMenuEntry();
  const { milestones, changeCount } = useSlice('milestones', 'milestones', 'changeCount');
  return (
    <ProjectList
      list={milestones}
      request={MilestonesActions.milestonesRequest}
      selectorLabel="milestones_project"
      search={SEARCH}
      changeCount={changeCount}
      renderItem={(milestone) => (
        <MilestoneCard
          data={milestone}
          onPress={() => navigation.navigate(ScreenCodes.research.milestones.detail, { milestone, webview })}
        />
      )}
    />
  );
}
