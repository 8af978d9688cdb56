/*
 * Keeps the lists that research filters and selectors choose from in one part of the store. A
 * table of names is turned by lookupLists into the initial state, the action creators and the
 * handlers, and defineSlice joins these under one name. The workflows dispatch the resulting
 * actions when an answer arrives.
 */
import { defineSlice } from '../../../core/store/defineSlice';
import { lookupLists } from '../../shared/lookups/lookups';
import type {
  AnnouncementStatus,
  AnnouncementType,
  FinancialEntity,
  ProjectStatus,
  ProjectType,
  ReducedProject,
} from './ConfigInvestigationApi';

interface Lookups {
  projectTypes: ProjectType;
  projectStatuses: ProjectStatus;
  projectsReduced: ReducedProject;
  entities: FinancialEntity;
  announcementTypes: AnnouncementType;
  announcementStatuses: AnnouncementStatus;
}

/**
 * The first string of a row is the stem of its actions: 'getProjectTypes' leads to
 * getProjectTypesSuccess and to the type GET_PROJECT_TYPES_REQUEST. Renaming it therefore breaks
 * the workflows and the bindings. The empty first call lets Lookups be written out while
 * TypeScript infers the table itself.
 */
export const lookups = lookupLists<Lookups>()({
  projectTypes: ['getProjectTypes', 'loadingProjectTypes', 'projectTypesHasMorePages'],
  projectStatuses: ['getProjectStatuses', 'loading'],
  projectsReduced: ['getProjectsReduced', 'loadingProjectsReduced', 'projectReducedHasMorePages'],
  entities: ['getFinancialEntities', 'loadingEntities', 'entitiesHasMorePages'],
  announcementTypes: ['getAnnouncementTypes', 'loadingAnnouncementTypes', 'announcementTypesHasMorePages'],
  announcementStatuses: ['getAnnouncementStatuses', 'loadingAnnouncementStatuses', 'announcementStatusesHasMorePages'],
});

/**
 * Merges into the shared StoreState. The key has to equal the name given to defineSlice below.
 */
declare module '../../../core/store/StoreState' {
  interface StoreState {
    investigation: typeof lookups.INITIAL_STATE;
  }
}

export const investigationSlice = defineSlice(
  'investigation',
  lookups.INITIAL_STATE,
  lookups.creators,
  lookups.handlers,
);

export const { Types: ConfigInvestigationTypes, Actions: ConfigInvestigationActions } = investigationSlice;
export default ConfigInvestigationActions;
