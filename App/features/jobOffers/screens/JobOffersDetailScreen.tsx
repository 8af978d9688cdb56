import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { Header } from '../../../ui/headers/Header';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { useParameters } from '../../../ui/hooks/useParameters';
import { BouncesView } from '../../../ui/lists/BouncesView';
import { Loading } from '../../../ui/messages/Loading';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { JobOffersDetail } from '../components/JobOffersDetail';
import JobOffersActions from '../jobOffersSlice';
import { useSubscription } from '../useSubscription';

export function JobOffersDetailScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { offer, webview } = useParameters<'JOB_DTL'>();
  const { detail, detailCode, loadingDetail, isDetailServiceError, requestCode, acceptedRequests } = useSlice(
    'jobOffers',
    'detail',
    'detailCode',
    'loadingDetail',
    'isDetailServiceError',
    'requestCode',
    'acceptedRequests',
  );
  const data = detailCode === offer.codigo_oferta ? detail : null;
  const connection = useDetailRequest(String(offer.codigo_oferta), {
    isHere: !!data,
    request: () => dispatch(JobOffersActions.jobOffersDetailRequest(offer.codigo_oferta)),
  });
  const { subscribe, isRunning } = useSubscription();
  // The request may have been sent from the offer's card.
  useOnChange(acceptedRequests, () => {
    if (requestCode === offer.codigo_oferta) navigation.setParams({ offer: { ...offer, inscrito: 'S' } });
  });
  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false}>
        <BouncesView />
        <Header title={webview?.title ?? undefined} />
        <ContentOrMessage {...connection} isLoading={loadingDetail} isServiceError={isDetailServiceError}>
          {data && (
            <JobOffersDetail data={data} isSubscribed={offer.inscrito === 'S'} onPress={() => subscribe(offer)} />
          )}
        </ContentOrMessage>
      </ScrollView>
      {(loadingDetail || isRunning || connection.isWaiting) && <Loading />}
    </ScreenView>
  );
}
