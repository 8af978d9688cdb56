/*
 * Assembles the events feature: its slice, the workflow that answers each request action, its two
 * screens and its widget. An action dispatched by a screen reaches its workflow through the
 * bindings, and the outcome returns through the slice. Screens and widget are given as import
 * functions, so they need not load with the feature.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { EventsApi } from './EventsApi';
import { EventTypes, eventsSlice } from './eventsSlice';
import { getEvents, getEventsDetail, getEventsWidget } from './eventsWorkflows';

const { main, detail } = ScreenCodes.services.events;

export const events: Feature = {
  slices: [eventsSlice],
  bindings: [
    latest(EventTypes.EVENTS_REQUEST, getEvents, EventsApi),
    latest(EventTypes.EVENTS_DETAIL_REQUEST, getEventsDetail, EventsApi),
    latest(EventTypes.EVENTS_WIDGET_REQUEST, getEventsWidget, EventsApi),
  ],
  routes: {
    [main]: lazyScreen(() => import('./screens/EventsScreen'), 'EventsScreen'),
    [detail]: lazyScreen(() => import('./screens/EventsDetailScreen'), 'EventsDetailScreen'),
  },
  widgets: { events: lazyWidget(() => import('./widgets/Events'), 'Events') },
};
