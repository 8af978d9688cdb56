/*
 * Turns each wellness request into an API call and its answer into a success or failure action.
 * Four workflows leave the steps to `fetchList` and only name the call, the two actions and the
 * text for wrong data. The voluntary one is written out on `answerWith`, since its list needs a
 * further step with a second API function before it can be stored.
 */
import { call } from 'typed-redux-saga';
import { answerWith, fetchList, firstOfEachNid, readList } from '../shared/answerWith';
import { readSinglePage } from '../shared/pages/readSinglePage';
import { withLinks } from '../shared/social/socialAccounts';
import type { WellnessApi } from './WellnessApi';
import { WellnessActions } from './wellnessSlices';

type Api = typeof WellnessApi;
/**
 * What the named creator returns, so the parameters of a workflow follow the slice: a changed
 * request shows up here as a type error.
 */
type ActionFor<Name extends keyof typeof WellnessActions> = ReturnType<(typeof WellnessActions)[Name]>;

export const getWellnessDirectory = (api: Api, { search, page }: ActionFor<'contactsWellnessRequest'>) =>
  fetchList(() => api.getWellnessDirectory(search, page), {
    // The contacts pass through `firstOfEachNid` before they are stored; the media below go in as
    // they came.
    success: (contacts) => WellnessActions.contactsWellnessSuccess(firstOfEachNid(contacts)),
    failure: WellnessActions.contactsWellnessFailure,
    wrongData: 'Wrong data received after wellness directory api call',
    log: 'Bienestar OK',
  });

export const getWellnessMedia = (api: Api, { search, page }: ActionFor<'mediaWellnessRequest'>) =>
  fetchList(() => api.getWellnessMedia(search, page), {
    success: WellnessActions.mediaWellnessSuccess,
    failure: WellnessActions.mediaWellnessFailure,
    wrongData: 'Wrong data received after wellness media api call',
  });

export const getWellnessVoluntary = (api: Api, { search, page }: ActionFor<'voluntaryWellnessRequest'>) =>
  answerWith(WellnessActions.voluntaryWellnessFailure, function* () {
    // `call` gets the bare function, without its `api` object, so that function can't rely on
    // `this`.
    const { data } = yield* call(api.getWellnessAssociations, search, page);
    const associations = readList(data, 'Wrong data received after wellness voluntary associations api call');
    // `withLinks` has to finish first, because its result is what the success action carries.
    return WellnessActions.voluntaryWellnessSuccess(yield* withLinks(associations, api.getWellnessVoluntary));
  });

export const getWellnessSustainability = (api: Api) =>
  fetchList(api.getWellnessSustainability, {
    // The store holds one page, not the list that the call answers with.
    success: (pages) => WellnessActions.sustainabilityWellnessSuccess(readSinglePage(pages)),
    failure: WellnessActions.sustainabilityWellnessFailure,
    wrongData: 'Wrong data received after sustainability api call',
  });

export const getWellnessBullying = (api: Api) =>
  fetchList(api.getWellnessBullying, {
    success: (pages) => WellnessActions.bullyingWellnessSuccess(readSinglePage(pages)),
    failure: WellnessActions.bullyingWellnessFailure,
    wrongData: 'Wrong data received after bullying api call',
  });
