import { latest } from '../../../core/store/bindings';
import type { StoreFeature } from '../../../core/store/feature';
import { ConfigInvestigationApi } from './ConfigInvestigationApi';
import { ConfigInvestigationTypes, investigationSlice } from './investigationSlice';
import * as workflows from './investigationWorkflows';

/** What the research screens choose from. */
export const researchLookups: StoreFeature = {
  slices: [investigationSlice],
  bindings: [
    latest(ConfigInvestigationTypes.GET_PROJECT_TYPES_REQUEST, workflows.getProjectTypes, ConfigInvestigationApi),
    latest(ConfigInvestigationTypes.GET_PROJECT_STATUSES_REQUEST, workflows.getProjectStatuses, ConfigInvestigationApi),
    latest(ConfigInvestigationTypes.GET_PROJECTS_REDUCED_REQUEST, workflows.getProjectsReduced, ConfigInvestigationApi),
    latest(
      ConfigInvestigationTypes.GET_FINANCIAL_ENTITIES_REQUEST,
      workflows.getFinancialEntities,
      ConfigInvestigationApi,
    ),
    latest(
      ConfigInvestigationTypes.GET_ANNOUNCEMENT_TYPES_REQUEST,
      workflows.getAnnouncementTypes,
      ConfigInvestigationApi,
    ),
    latest(
      ConfigInvestigationTypes.GET_ANNOUNCEMENT_STATUSES_REQUEST,
      workflows.getAnnouncementStatuses,
      ConfigInvestigationApi,
    ),
  ],
};
