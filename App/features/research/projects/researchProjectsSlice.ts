/*
 * Builds the state of the projects feature from three shared parts: a paged list, the filters with
 * the search text, and a single record for the detail. Each part brings its initial state,
 * creators and handlers, which are merged into one slice.
 */
import { defineSlice } from '../../../core/store/defineSlice';
import { type DetailState, storedDetail } from '../../shared/details/storedDetail';
import { type FilteredState, storedFilters } from '../../shared/lists/filteredState';
import { type PublishedListState, publishedList } from '../../shared/lists/publishedListState';
import type { ResearchProject, ResearchProjectFilters } from './ResearchProjectsApi';

/**
 * A request made without a page asks for page 0.
 */
const list = publishedList<ResearchProject>()('projects', 'researchProjects', (page = 0) => ({ page }));
const narrowing = storedFilters<ResearchProjectFilters>()('ResearchProjects');
const record = storedDetail<ResearchProject>()('researchProjects');

type ResearchProjectsState = PublishedListState<'projects', ResearchProject> &
  FilteredState<ResearchProjectFilters> &
  DetailState<ResearchProject>;

/**
 * Declaration merging adds this state to the common StoreState, so selectors can read
 * researchProjects with its types.
 */
declare module '../../../core/store/StoreState' {
  interface StoreState {
    researchProjects: ResearchProjectsState;
  }
}

/**
 * Where two parts share a name the later spread silently wins, so their fields and creators need
 * distinct names.
 */
export const researchProjectsSlice = defineSlice(
  'researchProjects',
  { ...list.INITIAL_STATE, ...narrowing.INITIAL_STATE, ...record.INITIAL_STATE },
  { ...list.creators, ...narrowing.creators, ...record.creators },
  { ...list.handlers, ...narrowing.handlers, ...record.handlers },
);

export const { Types: ResearchProjectsTypes, Actions: ResearchProjectsActions } = researchProjectsSlice;
export default ResearchProjectsActions;
