import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { PublishedDetail } from '../../shared/PublishedDetail';
import { EventDetail } from '../components/EventDetail';
import EventsActions from '../eventsSlice';

export function EventsDetailScreen() {
  const dispatch = useAppDispatch();
  const { id } = useRoute<RouteProp<{ screen: { id: string | number } }>>().params;
  const { detail, loadingDetail, isDetailServiceError } = useSlice(
    'events',
    'detail',
    'loadingDetail',
    'isDetailServiceError',
  );
  return (
    <PublishedDetail
      id={id}
      request={() => dispatch(EventsActions.eventsDetailRequest(id))}
      detail={detail}
      isLoading={loadingDetail}
      isServiceError={isDetailServiceError}
      sharePath="events"
    >
      {(event) => <EventDetail event={event} id={id} />}
    </PublishedDetail>
  );
}
