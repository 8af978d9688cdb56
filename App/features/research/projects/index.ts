/*
 * Gathers the projects feature into one object: its slice, the bindings of request actions to
 * workflows, and its routes. A request dispatched by a screen leads to the workflow bound to its
 * type, which calls the API and answers with actions of the slice.
 */
import { ScreenCodes } from '../../../core/screenCodes';
import { latest } from '../../../core/store/bindings';
import type { Feature } from '../../../navigation/feature';
import { lazyScreen } from '../../../navigation/lazyScreen';
import { ResearchProjectsApi } from './ResearchProjectsApi';
import { ResearchProjectsTypes, researchProjectsSlice } from './researchProjectsSlice';
import { getResearchProjectsData, getResearchProjectsDetail } from './researchProjectsWorkflows';

const { main, detail, filters } = ScreenCodes.research.projects;

/**
 * The screens sit behind dynamic imports, so this module doesn't load them itself. They are named
 * exports, which is why each import comes with the name to pick; renaming a screen means changing
 * that string too.
 */
export const researchProjects: Feature = {
  slices: [researchProjectsSlice],
  bindings: [
    latest(ResearchProjectsTypes.RESEARCH_PROJECTS_REQUEST, getResearchProjectsData, ResearchProjectsApi),
    latest(ResearchProjectsTypes.RESEARCH_PROJECTS_DETAIL_REQUEST, getResearchProjectsDetail, ResearchProjectsApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/ResearchProjectsScreen'), 'ResearchProjectsScreen'),
    [detail]: lazyScreen(() => import('./screens/ResearchProjectsDetailScreen'), 'ResearchProjectsDetailScreen'),
    [filters]: lazyScreen(() => import('./screens/ResearchProjectsFilterScreen'), 'ResearchProjectsFilterScreen'),
  },
};
