/*
 * Fits one purchase into the shared `RequestCard`, with its status, description, short facts and
 * total.
 */
import { RequestCard } from '../../../shared/requests/RequestCard';
import type { PurchaseRequest } from '../PurchaseRequestsApi';
import { PurchaseRequestFacts } from './PurchaseRequestFacts';
import { PurchaseStatus } from './PurchaseStatus';
import { TotalAmount } from './TotalAmount';

/**
 * Without `isDetailed`, the facts stay at the short set; `isFooter` puts the total under a
 * dividing line.
 */
export const PurchaseRequestsCard = ({ data, onPress }: { data: PurchaseRequest; onPress?: () => void }) => (
  <RequestCard
    status={<PurchaseStatus data={data} />}
    title={data.descripcion}
    onPress={onPress}
    testID="PurchaseRequestsCard"
  >
    <PurchaseRequestFacts data={data} />
    <TotalAmount amount={data.importe_total} isFooter />
  </RequestCard>
);
