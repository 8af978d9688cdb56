/*
 * Shows one purchase, named by the id in the route's parameters. The stored record is drawn when
 * it belongs to that id, and useDetailRequest is given the means to ask for it; loading and error
 * flags come from the slice.
 */
import { sameValue } from '../../../../core/sameValue';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import { useParameters } from '../../../../ui/hooks/useParameters';
import { DetailScreen } from '../../../shared/details/DetailScreen';
import { DETAIL_FIELDS } from '../../../shared/details/storedDetail';
import { useDetailRequest } from '../../../shared/details/useDetailRequest';
import { PurchaseRequestDetail } from '../components/PurchaseRequestDetail';
import PurchaseRequestsActions from '../purchaseRequestsSlice';

export function PurchaseRequestsDetailScreen() {
  const dispatch = useAppDispatch();
  const { id, webview } = useParameters<'PURCHASES_DTL'>();
  const { detail, detailId, loadingDetail, isDetailServiceError } = useSlice('purchaseRequests', ...DETAIL_FIELDS);
  // The store holds one record at a time. With purchase 1 stored and id 2 opened, data is null, so
  // the wrong purchase is never drawn and isHere is false.
  const data = sameValue(detailId, id) ? detail : null;
  const connection = useDetailRequest(id, {
    isHere: !!data,
    request: () => dispatch(PurchaseRequestsActions.purchaseRequestsDetailRequest(id)),
    isRenewed: true,
  });
  return (
    <DetailScreen
      {...connection}
      title={webview?.title}
      isLoading={loadingDetail}
      isServiceError={isDetailServiceError}
    >
      {data && <PurchaseRequestDetail data={data} />}
    </DetailScreen>
  );
}
