import { ScrollView } from 'react-native';
import { sameValue } from '../../../../core/menu/sameValue';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import { Header } from '../../../../ui/headers/Header';
import { useParameters } from '../../../../ui/hooks/useParameters';
import { BouncesView } from '../../../../ui/lists/BouncesView';
import { Loading } from '../../../../ui/messages/Loading';
import { ScreenView } from '../../../../ui/screens/ScreenView';
import { ContentOrMessage } from '../../../shared/details/ContentOrMessage';
import { useDetailRequest } from '../../../shared/details/useDetailRequest';
import { PurchaseRequestDetail } from '../components/PurchaseRequestDetail';
import PurchaseRequestsActions from '../purchaseRequestsSlice';

export function PurchaseRequestsDetailScreen() {
  const dispatch = useAppDispatch();
  const { id, webview } = useParameters<'PURCHASES_DTL'>();
  const { detail, detailId, loadingDetail, isDetailServiceError } = useSlice(
    'purchaseRequests',
    'detail',
    'detailId',
    'loadingDetail',
    'isDetailServiceError',
  );
  const data = sameValue(detailId, id) ? detail : null;
  const connection = useDetailRequest(id, {
    isHere: !!data,
    request: () => dispatch(PurchaseRequestsActions.purchaseRequestsDetailRequest(id)),
  });
  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false}>
        <BouncesView />
        <Header title={webview?.title ?? undefined} />
        <ContentOrMessage {...connection} isLoading={loadingDetail} isServiceError={isDetailServiceError}>
          {data && <PurchaseRequestDetail data={data} />}
        </ContentOrMessage>
      </ScrollView>
      {(loadingDetail || connection.isWaiting) && <Loading />}
    </ScreenView>
  );
}
