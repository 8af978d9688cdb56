/*
 * Holds the store's part for purchase requests: a paged list, two lookups, the search and filters,
 * one detail record and the home screen's short list. Each of the first four comes from a shared
 * builder that supplies initial state, action creators and handlers, and the three are spread side
 * by side into defineSlice. The widget's fields and actions are written out here, apart from the
 * list's, so that loading one leaves the other as it was.
 */
import { defineSlice } from '../../../core/store/defineSlice';
import type { TagItem } from '../../../ui/chips/tagItem';
import { type DetailState, storedDetail } from '../../shared/details/storedDetail';
import { type FilteredState, storedFilters } from '../../shared/lists/filteredState';
import { type PublishedListState, publishedList } from '../../shared/lists/publishedListState';
import { lookupLists } from '../../shared/lookups/lookups';
import type { PurchaseRequest, PurchaseRequestFilters, PurchaseStatus } from './PurchaseRequestsApi';

/**
 * A request without a page asks for page 0.
 */
const requests = publishedList<PurchaseRequest>()('purchaseRequests', 'purchaseRequests', (page = 0) => ({ page }));

/**
 * The first text of each entry is the stem of its action names, as in
 * purchaseRequestsTypesRequest; the others name state fields, which the filter screen reads.
 */
export const lookups = lookupLists<{ statuses: PurchaseStatus; types: TagItem<string> }>()({
  statuses: ['purchaseRequestsStatus', 'loadingStatus', 'statusHasMorePages'],
  types: ['purchaseRequestsTypes', 'loadingFilters'],
});

/**
 * The capital matters: the text goes into the middle of names such as setPurchaseRequestsSearch.
 */
const narrowing = storedFilters<PurchaseRequestFilters>()('PurchaseRequests');

const record = storedDetail<PurchaseRequest>()('purchaseRequests');

type PurchaseRequestsState = PublishedListState<'purchaseRequests', PurchaseRequest> &
  typeof lookups.INITIAL_STATE &
  FilteredState<PurchaseRequestFilters> &
  DetailState<PurchaseRequest> & {
    /** The first ones of the list, for the home screen. */
    widgetRequests: PurchaseRequest[] | null;
    /**
     * Set from a failure until the next request. While widgetRequests is null, it tells a failed
     * load from one still under way.
     */
    isWidgetServiceError: boolean;
  };

/**
 * Adds this slice's key to the shared StoreState by declaration merging, so that selectors
 * elsewhere are typed for it.
 */
declare module '../../../core/store/StoreState' {
  interface StoreState {
    purchaseRequests: PurchaseRequestsState;
  }
}

export const purchaseRequestsSlice = defineSlice(
  'purchaseRequests',
  {
    ...requests.INITIAL_STATE,
    ...lookups.INITIAL_STATE,
    ...narrowing.INITIAL_STATE,
    ...record.INITIAL_STATE,
    widgetRequests: null,
    isWidgetServiceError: false,
  },
  {
    ...requests.creators,
    ...lookups.creators,
    ...narrowing.creators,
    ...record.creators,
    purchaseRequestsWidgetRequest: () => ({}),
    purchaseRequestsWidgetSuccess: (purchaseRequests: PurchaseRequest[]) => ({ purchaseRequests }),
    purchaseRequestsWidgetFailure: (error: string) => ({ error }),
  },
  {
    ...requests.handlers,
    ...lookups.handlers,
    ...narrowing.handlers,
    ...record.handlers,
    // Clears the error but keeps widgetRequests, so cards already loaded stay on screen during a
    // renewal.
    purchaseRequestsWidgetRequest: () => ({ isWidgetServiceError: false }),
    purchaseRequestsWidgetSuccess: (_state, { purchaseRequests }) => ({ widgetRequests: purchaseRequests }),
    // The earlier list is kept here too, so a failed renewal doesn't empty the widget.
    purchaseRequestsWidgetFailure: () => ({ isWidgetServiceError: true }),
  },
);

export const { Types: PurchaseRequestsTypes, Actions: PurchaseRequestsActions } = purchaseRequestsSlice;
export default PurchaseRequestsActions;
