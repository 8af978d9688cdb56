/*
 * Connects the detail of an event to the store: takes the id from the route, gives PublishedDetail
 * the request to dispatch, and draws the event that it hands back. The loading flag is also passed
 * to the event, which may already be on show while it is renewed.
 */
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { useParameters } from '../../../ui/hooks/useParameters';
import { PublishedDetail } from '../../shared/details/PublishedDetail';
import { EventDetail } from '../components/EventDetail';
import EventsActions from '../eventsSlice';

export function EventsDetailScreen() {
  const dispatch = useAppDispatch();
  const { id } = useParameters<'EVENTS_DTL'>();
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
      {(event) => <EventDetail event={event} id={id} isRenewing={loadingDetail} />}
    </PublishedDetail>
  );
}
