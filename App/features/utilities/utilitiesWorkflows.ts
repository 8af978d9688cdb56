/*
 * Fetches pages of utilities and the list of their categories, and reports both to the slice
 * through `fetchList`.
 */
import { fetchList } from '../shared/answerWith';
import type { UtilitiesApi } from './UtilitiesApi';
import { UtilitiesActions } from './utilitiesSlice';

type Api = typeof UtilitiesApi;

/**
 * The arrow function carries the category and page of the action into the call; `getUtilitiesTags`
 * takes no arguments and is passed as it is.
 */
export const getUtilities = (api: Api, { category, page }: ReturnType<typeof UtilitiesActions.utilitiesRequest>) =>
  fetchList(() => api.getUtilitiesApi(category, page), {
    success: UtilitiesActions.utilitiesSuccess,
    failure: UtilitiesActions.utilitiesFailure,
    wrongData: 'Wrong data received after utilities api call',
    log: 'Utilidades OK',
  });

export const getUtilitiesTags = (api: Api) =>
  fetchList(api.getUtilitiesTagsApi, {
    success: UtilitiesActions.tagsUtilitiesSuccess,
    failure: UtilitiesActions.tagsUtilitiesFailure,
    wrongData: 'Wrong data received after utilities category api call',
  });
