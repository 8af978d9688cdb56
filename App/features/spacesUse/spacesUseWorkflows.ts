/*
 * Answers the requests of the workplace slice: each workflow gets the API, and the request's
 * action where it needs its fields, asks the back end and ends in the matching success or failure
 * action. Plain lists go through `fetchPage`. The widget and the detail have a generator of their
 * own, because one joins two answers and the other reads an empty answer as a result. An action on
 * a workplace goes through `changeWith`, since its outcome has to be told.
 */
import { call, type SagaGenerator } from 'typed-redux-saga';
import type { ApiResponse } from '../../core/api/API';
import { isRecord, isRefused, Refusal } from '../../core/api/failure';
import { DevicePreferences } from '../../platform/preferences';
import { answerWith, fetchPage, type PagedResponse, readItems } from '../shared/answerWith';
import { changeWith } from '../shared/changeWith';
import type { SpaceListItem, SpacesUseApi } from './SpacesUseApi';
import SpacesUseActions from './spacesUseSlice';

type Api = typeof SpacesUseApi;
/**
 * The action that a creator returns, so a workflow's parameters follow the slice:
 * `ActionFor<'spaceDetailRequest'>` has the `spaceId`.
 */
type ActionFor<Name extends keyof typeof SpacesUseActions> = ReturnType<(typeof SpacesUseActions)[Name]>;

const WRONG_SPACES = 'Wrong data received after spaces use api call';

/**
 * Read anew for each request that sends it, so a changed account name counts from the next request
 * on.
 */
const readUserName = () => DevicePreferences.getItem('preferred_username');

export const getOccupiedSpaces = (api: Api, { page }: ActionFor<'occupiedSpacesRequest'>) =>
  fetchPage(async () => api.getOccupiedSpacesApi(await readUserName(), page), {
    success: SpacesUseActions.occupiedSpacesSuccess,
    failure: SpacesUseActions.occupiedSpacesFailure,
    wrongData: 'Wrong data received after occupied spaces use api call',
  });

export const getUsedSpaces = (api: Api, { page }: ActionFor<'usedSpacesRequest'>) =>
  fetchPage(async () => api.getUsedSpacesApi(await readUserName(), page), {
    success: SpacesUseActions.usedSpacesSuccess,
    failure: SpacesUseActions.usedSpacesFailure,
    wrongData: 'Wrong data received after used spaces use api call',
    log: 'Usos de espacios OK',
  });

export const getSpacesWidget = (api: Api) =>
  answerWith(SpacesUseActions.spacesWidgetFailure, function* () {
    const userName = yield* call(readUserName);
    // The two calls run one after the other, and both ask for page 0 only. If either throws, no
    // success action is returned, so half a widget is never stored.
    const { data: occupied } = yield* call(api.getOccupiedSpacesApi, userName, 0);
    const { data: used }: ApiResponse<PagedResponse<SpaceListItem> | null> = yield* call(
      api.getUsedSpacesApi,
      userName,
      0,
    );
    const occupiedSpaces = readItems<SpaceListItem>(occupied, WRONG_SPACES);
    // Less strict than `readItems` above: `{}` passes and adds nothing, while a text such as an
    // HTML page fails the widget as a whole.
    if (!isRecord(used)) throw new Error(WRONG_SPACES);
    return SpacesUseActions.spacesWidgetSuccess([...occupiedSpaces, ...(used.items ?? [])]);
  });

export const getTypesSpace = (api: Api) =>
  fetchPage(api.getTypesSpaceApi, {
    success: SpacesUseActions.typesSpaceSuccess,
    failure: SpacesUseActions.typesSpaceFailure,
    wrongData: 'Wrong data received after types space use api call',
  });

export const getSpacesOccupancy = (api: Api) =>
  fetchPage(async () => api.getSpacesOccupancyApi(await readUserName()), {
    success: SpacesUseActions.spacesOccupancySuccess,
    failure: SpacesUseActions.spacesOccupancyFailure,
    wrongData: WRONG_SPACES,
  });

export const getSpaces = (api: Api, { question, page }: ActionFor<'spacesRequest'>) =>
  fetchPage(async () => api.getSpacesApi(await readUserName(), question, page), {
    success: SpacesUseActions.spacesSuccess,
    failure: SpacesUseActions.spacesFailure,
    wrongData: WRONG_SPACES,
  });

/**
 * True for an empty text, null, the text 'null', `{}` and `[]`. Any other text, such as '<html>',
 * is something and has to fail the check for a record instead.
 */
const isNothing = (data: unknown) =>
  !data || data === 'null' || (typeof data === 'object' && Object.keys(data).length === 0);

export const getSpaceDetail = (api: Api, { spaceId }: ActionFor<'spaceDetailRequest'>) =>
  answerWith(SpacesUseActions.spaceDetailFailure, function* () {
    try {
      const { data } = yield* call(api.getSpaceDetailApi, spaceId, yield* call(readUserName));
      // Has to come before the check for a record: an empty text is no record either, but it means
      // an unknown workplace and not a failure.
      if (isNothing(data)) return SpacesUseActions.spaceDetailSuccess(null);
      if (!isRecord(data)) throw new Error('Wrong data received after space detail use api call');
      return SpacesUseActions.spaceDetailSuccess(data);
    } catch (error) {
      // A code that the back end doesn't know.
      if (!isRefused(error)) throw error;
      // Ends like an empty answer, so a 404 shows no service error. What isn't a refusal, such as
      // a 502, was thrown on and becomes the failure action.
      return SpacesUseActions.spaceDetailSuccess(null);
    }
  });

/**
 * `isClocking` goes from the request into either outcome, so whoever is told can see whether the
 * action included clocking.
 */
export const selectSpace = (
  api: Api,
  { spaceId, spaceAction, isClocking }: ActionFor<'selectSpaceRequest'>,
): SagaGenerator<void> =>
  changeWith(
    (words) => SpacesUseActions.selectSpaceFailure(words, isClocking),
    function* () {
      const { data } = yield* call(api.selectSpaceApi, spaceId, spaceAction, yield* call(readUserName));
      // The outcome stands in `errors` even when all went well, and only the first entry is read.
      // Without data or entries it is undefined, which `Number` turns into NaN, so the answer
      // counts as refused.
      const [outcome] = data?.errors ?? [];
      // `Number` takes both forms of the status: '201' passes, 400 is thrown together with its
      // data.
      if (![200, 201].includes(Number(outcome?.status))) throw new Refusal(data);
      return SpacesUseActions.selectSpaceSuccess(outcome?.title, isClocking);
    },
  );
