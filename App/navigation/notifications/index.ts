import { NotificationsApi } from '../../core/notifications/NotificationsApi';
import { NotificationsTypes, notificationsSlice } from '../../core/notifications/notificationsSlice';
import { getNotifications, notificationTopicsQueue, unsubscribeTopics } from '../../core/notifications/topicWorkflows';
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../feature';
import { lazyScreen } from '../lazyScreen';

export const notifications: Feature = {
  slices: [notificationsSlice],
  bindings: [
    latest(NotificationsTypes.NOTIFICATIONS_REQUEST, getNotifications, NotificationsApi),
    latest(NotificationsTypes.UNSUBSCRIBE_TOPICS_REQUEST, unsubscribeTopics, undefined),
  ],
  workflows: [notificationTopicsQueue],
  routes: {
    [ScreenCodes.services.notifications]: lazyScreen(
      () => import('./ReceivedNotificationsScreen'),
      'ReceivedNotificationsScreen',
    ),
  },
};
