/*
 * Shows one job offer in full and lets the person ask for it. The offer comes with the route
 * parameters; its code asks for the detail, which arrives through the jobOffers slice. Whether it
 * has been asked for is read from the route's copy of the offer, not from the detail, so a
 * successful subscription has to rewrite that parameter for the screen to change.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useParameters } from '../../../ui/hooks/useParameters';
import { DetailScreen } from '../../shared/details/DetailScreen';
import { DETAIL_FIELDS } from '../../shared/details/storedDetail';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { JobOffersDetail } from '../components/JobOffersDetail';
import JobOffersActions, { JobOffersTypes } from '../jobOffersSlice';
import { useSubscription } from '../useSubscription';

export function JobOffersDetailScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { offer, webview } = useParameters<'JOB_DTL'>();
  const { detail, detailId, loadingDetail, isDetailServiceError } = useSlice('jobOffers', ...DETAIL_FIELDS);
  const id = offer.codigo_oferta ?? '';
  // The slice keeps a detail together with the id it belongs to. With 'A' stored and 'B' open this
  // gives null, so neither the screen nor `isHere` takes another offer's detail for this one.
  const data = detailId === id ? detail : null;
  const connection = useDetailRequest(id, {
    isHere: !!data,
    request: () => dispatch(JobOffersActions.jobOffersDetailRequest(id)),
    isRenewed: true,
  });
  const { subscribe, isRunning } = useSubscription({
    // It may have been sent from the offer's card.
    requests: [{ type: JobOffersTypes.JOB_OFFERS_SUBSCRIBE_REQUEST, offerCode: offer.codigo_oferta }],
    onSuccess: () => navigation.setParams({ offer: { ...offer, inscrito: 'S' } }),
    // Only the list tells whether the offer has been asked for.
    onDoubt: navigation.goBack,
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
