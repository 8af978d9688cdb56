/*
 * Answers the slice's two request actions: each fetches contracts and grants and ends in its own
 * success or failure action through fetchPage.
 */
import { select } from 'typed-redux-saga';
import type { StoreState } from '../../../core/store/StoreState';
import { fetchPage } from '../../shared/answerWith';
import type { ContractsGrantsApi } from './ContractsGrantsApi';
import ContractsGrantsActions from './contractsGrantsSlice';

type Api = typeof ContractsGrantsApi;

export function* getContractsGrants(
  api: Api,
  { project, page }: ReturnType<typeof ContractsGrantsActions.contractsGrantsRequest>,
) {
  // Read from the store and not from the action, so a new search must be stored before the request
  // is sent. Null becomes undefined, since query_string does not accept null.
  const search = yield* select((state: StoreState) => state.contractsGrants.search);
  yield* fetchPage(() => api.getContractsGrants(page, search || undefined, project?.codigo_proyecto), {
    success: ContractsGrantsActions.contractsGrantsSuccess,
    failure: ContractsGrantsActions.contractsGrantsFailure,
    wrongData: 'Wrong data received after contracts grants api call',
    log: 'Subvenciones OK',
  });
}

/**
 * Sends page 0 alone, so a search stored for the full list does not narrow the widget.
 */
export const getContractsGrantsWidget = (api: Api) =>
  fetchPage(() => api.getContractsGrants(0), {
    success: ContractsGrantsActions.contractsGrantsWidgetSuccess,
    failure: ContractsGrantsActions.contractsGrantsWidgetFailure,
    wrongData: 'Wrong data received after contracts grants widget api call',
  });
