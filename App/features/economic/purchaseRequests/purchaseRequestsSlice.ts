import { defineSlice } from '../../../core/store/defineSlice';
import type { TagItem } from '../../../ui/chips/tagItem';
import { type DetailState, storedDetail } from '../../shared/details/storedDetail';
import { type FilteredState, storedFilters } from '../../shared/lists/filteredState';
import { type PublishedListState, publishedList } from '../../shared/lists/publishedListState';
import { storedList } from '../../shared/lists/storedList';
import { lookupRequest, type Named } from '../../shared/lookups/lookups';
import type { PurchaseRequest, PurchaseRequestFilters, PurchaseStatus } from './PurchaseRequestsApi';

const requests = publishedList<PurchaseRequest>()('purchaseRequests', 'purchaseRequests', (page = 0) => ({ page }));

const statuses = storedList<Named<PurchaseStatus>>()('statuses', 'purchaseRequestsStatus', lookupRequest);

const narrowing = storedFilters<PurchaseRequestFilters>()('PurchaseRequests');

const record = storedDetail<PurchaseRequest>()('purchaseRequests');

type PurchaseRequestsState = PublishedListState<'purchaseRequests', PurchaseRequest> &
  typeof statuses.INITIAL_STATE &
  FilteredState<PurchaseRequestFilters> &
  DetailState<PurchaseRequest> & {
    /** The first ones of the list, for the home screen. */
    widgetRequests: PurchaseRequest[] | null;
    isWidgetServiceError: boolean;
    types: TagItem<string>[] | null;
    loadingFilters: boolean;
  };

declare module '../../../core/store/StoreState' {
  interface StoreState {
    purchaseRequests: PurchaseRequestsState;
  }
}

export const purchaseRequestsSlice = defineSlice(
  'purchaseRequests',
  {
    ...requests.INITIAL_STATE,
    ...statuses.INITIAL_STATE,
    ...narrowing.INITIAL_STATE,
    ...record.INITIAL_STATE,
    widgetRequests: null,
    isWidgetServiceError: false,
    types: null,
    loadingFilters: false,
  },
  {
    ...requests.creators,
    ...statuses.creators,
    ...narrowing.creators,
    ...record.creators,
    purchaseRequestsWidgetRequest: () => ({}),
    purchaseRequestsWidgetSuccess: (purchaseRequests: PurchaseRequest[]) => ({ purchaseRequests }),
    purchaseRequestsWidgetFailure: (error: string) => ({ error }),
    purchaseRequestsTypesRequest: () => ({}),
    purchaseRequestsTypesSuccess: (types: TagItem<string>[]) => ({ types }),
    purchaseRequestsTypesFailure: (error: string) => ({ error }),
  },
  {
    ...requests.handlers,
    ...statuses.handlers,
    ...narrowing.handlers,
    ...record.handlers,
    purchaseRequestsWidgetRequest: () => ({ isWidgetServiceError: false }),
    purchaseRequestsWidgetSuccess: (_state, { purchaseRequests }) => ({ widgetRequests: purchaseRequests }),
    purchaseRequestsWidgetFailure: () => ({ isWidgetServiceError: true }),
    purchaseRequestsTypesRequest: () => ({ loadingFilters: true }),
    purchaseRequestsTypesSuccess: (_state, { types }) => ({ types, loadingFilters: false }),
    purchaseRequestsTypesFailure: () => ({ loadingFilters: false }),
  },
);

export const { Types: PurchaseRequestsTypes, Actions: PurchaseRequestsActions } = purchaseRequestsSlice;
export default PurchaseRequestsActions;
