/*
 * Holds the workflows that fetch the list of projects and a single one. Each hands a shared helper
 * the API call as a function, together with the actions for success and failure.
 */
import { select } from 'typed-redux-saga';
import type { StoreState } from '../../../core/store/StoreState';
import { fetchPage, fetchRecord } from '../../shared/answerWith';
import type { ResearchProjectsApi } from './ResearchProjectsApi';
import ResearchProjectsActions from './researchProjectsSlice';

type Api = typeof ResearchProjectsApi;
/**
 * Takes an action's type from its creator, so the two can't drift apart.
 */
type ActionFor<Name extends keyof typeof ResearchProjectsActions> = ReturnType<(typeof ResearchProjectsActions)[Name]>;

export function* getResearchProjectsData(api: Api, { page }: ActionFor<'researchProjectsRequest'>) {
  // The action carries just the page. Filters, search text and time zone are read when the
  // workflow runs, so a change to them must be in the store before the request is dispatched.
  const { researchProjects, user } = yield* select((state: StoreState) => state);
  const { filters, search } = researchProjects;
  yield* fetchPage(() => api.getResearchProjects(page, filters, search, user.timeZone), {
    success: ResearchProjectsActions.researchProjectsSuccess,
    failure: ResearchProjectsActions.researchProjectsFailure,
    wrongData: 'Wrong data received after research projects api call',
    log: 'Anuncios de proyectos OK',
  });
}

/**
 * Not a generator itself: it returns what fetchRecord gives, for the caller to run.
 */
export const getResearchProjectsDetail = (api: Api, { id }: ActionFor<'researchProjectsDetailRequest'>) =>
  fetchRecord(() => api.getResearchProjectsDetail(id), {
    success: ResearchProjectsActions.researchProjectsDetailSuccess,
    failure: ResearchProjectsActions.researchProjectsDetailFailure,
    wrongData: 'Wrong data received after research project detail api call',
  });
