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

const lookups = lookupLists<Lookups>()({
  projectTypes: ['getProjectTypes'],
  projectStatuses: ['getProjectStatuses'],
  projectsReduced: ['getProjectsReduced'],
  entities: ['getFinancialEntities'],
  announcementTypes: ['getAnnouncementTypes'],
  announcementStatuses: ['getAnnouncementStatuses'],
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
