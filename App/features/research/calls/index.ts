/*
 * Joins the research calls to the app: their slice, the workflows that answer its two requests,
 * and the three screens. A screen dispatches a request, the binding hands it to the workflow
 * together with the Api object, and the result returns through the slice.
 */
import { ScreenCodes } from '../../../core/screenCodes';
import { latest } from '../../../core/store/bindings';
import type { Feature } from '../../../navigation/feature';
import { lazyScreen } from '../../../navigation/lazyScreen';
import { ResearchAnnouncementsApi as Api } from './ResearchAnnouncementsApi';
import { ResearchAnnouncementsTypes, researchAnnouncementsSlice } from './researchAnnouncementsSlice';
import { getResearchAnnouncements, getResearchAnnouncementsDetail } from './researchAnnouncementsWorkflows';

/**
 * These codes become the computed keys of the routes below.
 */
const { main, detail, filters } = ScreenCodes.research.announcements;

/**
 * Each screen is loaded by a dynamic import and picked by its export name, given as text; renaming
 * a screen component means changing that text too.
 */
export const researchCalls: Feature = {
  slices: [researchAnnouncementsSlice],
  bindings: [
    latest(ResearchAnnouncementsTypes.RESEARCH_ANNOUNCEMENTS_REQUEST, getResearchAnnouncements, Api),
    latest(ResearchAnnouncementsTypes.RESEARCH_ANNOUNCEMENTS_DETAIL_REQUEST, getResearchAnnouncementsDetail, Api),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/ResearchAnnouncementsScreen'), 'ResearchAnnouncementsScreen'),
    [detail]: lazyScreen(
      () => import('./screens/ResearchAnnouncementsDetailScreen'),
      'ResearchAnnouncementsDetailScreen',
    ),
    [filters]: lazyScreen(
      () => import('./screens/ResearchAnnouncementsFilterScreen'),
      'ResearchAnnouncementsFilterScreen',
    ),
  },
};
