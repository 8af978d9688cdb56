/*
 * Shows a purchase's state, using the same text as the key into the themed status map and as the
 * label.
 */
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { Status } from '../../../../ui/indicators/Status';
import type { PurchaseRequest } from '../PurchaseRequestsApi';
import { PurchaseRequestStatusMap } from '../purchaseStatusMaps';

export const PurchaseStatus = ({ data: { estado } }: { data: PurchaseRequest }) => (
  <Status status={{ codigo: estado, nombre: estado }} statusMap={PurchaseRequestStatusMap(useTheme().theme)} />
);
