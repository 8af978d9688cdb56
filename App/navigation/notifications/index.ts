import type { Feature } from '../../core/feature';
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import { lazyScreen } from '../lazyScreen';
import { NotificationsApi } from './NotificationsApi';
import { NotificationsTypes, notificationsSlice } from './notificationsSlice';
import { getNotifications, notificationTopicsQueue, unsubscribeTopics } from './topicWorkflows';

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
