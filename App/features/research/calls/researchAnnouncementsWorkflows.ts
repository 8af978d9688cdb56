/*
 * Answers the two requests for research calls by handing an API call, with the actions for success
 * and failure, to the shared fetch helpers. The list also depends on the store, the single call
 * only on its action.
 */
import { select } from 'typed-redux-saga';
import type { StoreState } from '../../../core/store/StoreState';
import { fetchPage, fetchRecord } from '../../shared/answerWith';
import type { ResearchAnnouncementsApi } from './ResearchAnnouncementsApi';
import Actions from './researchAnnouncementsSlice';

type Api = typeof ResearchAnnouncementsApi;
/**
 * Takes the action's type from its creator, so the parameters below follow the slice.
 */
type ActionFor<Name extends keyof typeof Actions> = ReturnType<(typeof Actions)[Name]>;

/**
 * Only the page comes with the action. Filters, search and time zone are read from the store when
 * this runs, so new filters must be stored before the request is dispatched.
 */
export function* getResearchAnnouncements(api: Api, { page }: ActionFor<'researchAnnouncementsRequest'>) {
  const { researchAnnouncements, user } = yield* select((state: StoreState) => state);
  const { filters, search } = researchAnnouncements;
  yield* fetchPage(() => api.getResearchAnnouncements(page, filters, search, user.timeZone), {
    success: Actions.researchAnnouncementsSuccess,
    failure: Actions.researchAnnouncementsFailure,
    wrongData: 'Wrong data received after research announcements api call',
    log: 'Anuncios de investigacion OK',
  });
}

export const getResearchAnnouncementsDetail = (api: Api, { id }: ActionFor<'researchAnnouncementsDetailRequest'>) =>
  fetchRecord(() => api.getResearchAnnouncementsDetail(id), {
    success: Actions.researchAnnouncementsDetailSuccess,
    failure: Actions.researchAnnouncementsDetailFailure,
    wrongData: 'Wrong data received after research announcement detail api call',
  });
