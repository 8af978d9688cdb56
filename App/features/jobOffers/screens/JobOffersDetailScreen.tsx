import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { useParameters } from '../../../ui/hooks/useParameters';
import { DetailScreen } from '../../shared/details/DetailScreen';
import { DETAIL_FIELDS } from '../../shared/details/storedDetail';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { JobOffersDetail } from '../components/JobOffersDetail';
import JobOffersActions from '../jobOffersSlice';
import { useSubscription } from '../useSubscription';

export function JobOffersDetailScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { offer, webview } = useParameters<'JOB_DTL'>();
  const { detail, detailId, loadingDetail, isDetailServiceError, requestCode, acceptedRequests } = useSlice(
    'jobOffers',
    ...DETAIL_FIELDS,
    'requestCode',
    'acceptedRequests',
  );
  const id = offer.codigo_oferta ?? '';
  const data = detailId === id ? detail : null;
  const connection = useDetailRequest(id, {
    isHere: !!data,
    request: () => dispatch(JobOffersActions.jobOffersDetailRequest(id)),
  });
  const { subscribe, isRunning } = useSubscription();
  // The request may have been sent from the offer's card.
  useOnChange(acceptedRequests, () => {
    if (requestCode === offer.codigo_oferta) navigation.setParams({ offer: { ...offer, inscrito: 'S' } });
  });
  return (
    <DetailScreen
      {...connection}
      title={webview?.title}
      isLoading={loadingDetail}
      isServiceError={isDetailServiceError}
      isBusy={isRunning}
    >
      {data && (
        <JobOffersDetail
          data={data}
          isSubscribed={offer.inscrito === 'S'}
          isActive={!isRunning}
          onPress={() => subscribe(offer)}
        />
      )}
    </DetailScreen>
  );
}
