/*
 * Registers purchase requests with the store and with navigation. Five request types are each
 * bound to a workflow that works on `PurchaseRequestsApi`, and they share a single slice. The
 * list, detail and filter screens and the widget are loaded through dynamic imports.
 */
import { ScreenCodes } from '../../../core/screenCodes';
import { latest } from '../../../core/store/bindings';
import type { Feature } from '../../../navigation/feature';
import { lazyScreen } from '../../../navigation/lazyScreen';
import { lazyWidget } from '../../../navigation/widgets/lazyWidget';
import { PurchaseRequestsApi } from './PurchaseRequestsApi';
import { PurchaseRequestsTypes, purchaseRequestsSlice } from './purchaseRequestsSlice';
import {
  getPurchaseRequests,
  getPurchaseRequestsDetail,
  getPurchaseRequestsStatus,
  getPurchaseRequestsTypes,
  getPurchaseRequestsWidget,
} from './purchaseRequestsWorkflows';

/**
 * The codes are nested under `purchaseRequests`, so these short names are unique only within this
 * group; they become the keys of `routes`.
 */
const { main, detail, filters } = ScreenCodes.economic.purchaseRequests;

/**
 * A new request needs its type, its workflow and a binding here, since the binding is what links
 * the dispatched action to the workflow.
 */
export const purchaseRequests: Feature = {
  slices: [purchaseRequestsSlice],
  bindings: [
    latest(PurchaseRequestsTypes.PURCHASE_REQUESTS_REQUEST, getPurchaseRequests, PurchaseRequestsApi),
    latest(PurchaseRequestsTypes.PURCHASE_REQUESTS_DETAIL_REQUEST, getPurchaseRequestsDetail, PurchaseRequestsApi),
    latest(PurchaseRequestsTypes.PURCHASE_REQUESTS_STATUS_REQUEST, getPurchaseRequestsStatus, PurchaseRequestsApi),
    latest(PurchaseRequestsTypes.PURCHASE_REQUESTS_TYPES_REQUEST, getPurchaseRequestsTypes, PurchaseRequestsApi),
    latest(PurchaseRequestsTypes.PURCHASE_REQUESTS_WIDGET_REQUEST, getPurchaseRequestsWidget, PurchaseRequestsApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/PurchaseRequestsScreen'), 'PurchaseRequestsScreen'),
    [detail]: lazyScreen(() => import('./screens/PurchaseRequestsDetailScreen'), 'PurchaseRequestsDetailScreen'),
    [filters]: lazyScreen(() => import('./screens/PurchaseRequestsFilterScreen'), 'PurchaseRequestsFilterScreen'),
  },
  widgets: { purchaseRequests: lazyWidget(() => import('./widgets/PurchaseRequests'), 'PurchaseRequests') },
};
