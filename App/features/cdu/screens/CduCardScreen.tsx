/*
 * Requests the card's tokens and draws the card once there is at least one. The request goes
 * through the cdu slice, whose tokens and loading flag decide between card, message and spinner.
 */
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { Loading } from '../../../ui/messages/Loading';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { ServiceHeader } from '../../shared/menuEntry';
import { CduActions } from '../cduSlices';
import { CduCard } from '../components/CduCard';

/** The card vendor's digital card. */
export function CduCardScreen() {
  const dispatch = useAppDispatch();
  const { tokens, loading } = useSlice('cdu', 'tokens', 'loading');
  // An empty list counts as not here, just like null, so a successful answer without tokens shows
  // no card.
  const connection = useDetailRequest('', {
    isHere: !!tokens?.length,
    request: () => dispatch(CduActions.tokensRequest()),
  });
  return (
    <ScreenView>
      <ServiceHeader />
      <ContentOrMessage {...connection} isLoading={loading} isServiceError>
        {!!tokens?.length && <CduCard tokens={tokens} />}
      </ContentOrMessage>
      {(loading || connection.isWaiting) && <Loading />}
    </ScreenView>
  );
}
