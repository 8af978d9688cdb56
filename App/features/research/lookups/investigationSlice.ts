import { defineSlice } from '../../../core/store/defineSlice';
import { storedLists } from '../../shared/lists/storedList';
import { lookupRequest, type Named } from '../../shared/lookups/lookups';
import type {
  AnnouncementStatus,
  AnnouncementType,
  FinancialEntity,
  ProjectStatus,
  ProjectType,
  ReducedProject,
} from './ConfigInvestigationApi';

interface Lookups {
  projectTypes: Named<ProjectType>;
  projectStatuses: Named<ProjectStatus>;
  projectsReduced: Named<ReducedProject>;
  entities: Named<FinancialEntity>;
  announcementTypes: Named<AnnouncementType>;
  announcementStatuses: Named<AnnouncementStatus>;
}

const lookups = storedLists<Lookups>()({
  projectTypes: ['getProjectTypes', lookupRequest],
  projectStatuses: ['getProjectStatuses', lookupRequest],
  projectsReduced: ['getProjectsReduced', lookupRequest],
  entities: ['getFinancialEntities', lookupRequest],
  announcementTypes: ['getAnnouncementTypes', lookupRequest],
  announcementStatuses: ['getAnnouncementStatuses', lookupRequest],
});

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
