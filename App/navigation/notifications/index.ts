/*
 * Gathers what notifications add to the app into one Feature: the slice, the action types bound to
 * their workflows, a workflow of its own and the route of the list. It only declares these parts;
 * whoever reads the Feature puts them to work.
 */
import { ConfigTypes } from '../../core/config/configSlice';
import { NotificationsApi } from '../../core/notifications/NotificationsApi';
import { NotificationsTypes, notificationsSlice } from '../../core/notifications/notificationsSlice';
import {
  endMessages,
  getNotifications,
  notificationTopicsQueue,
  unsubscribeTopics,
} from '../../core/notifications/topicWorkflows';
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../feature';
import { lazyScreen } from '../lazyScreen';

/**
 * The third argument of a binding goes with its workflow, and only getNotifications is given an
 * API here. The screen sits behind a dynamic import, so loading this Feature doesn't load it.
 */
export const notifications: Feature = {
  slices: [notificationsSlice],
  bindings: [
    latest(NotificationsTypes.NOTIFICATIONS_REQUEST, getNotifications, NotificationsApi),
    latest(NotificationsTypes.UNSUBSCRIBE_TOPICS_REQUEST, unsubscribeTopics, undefined),
    latest(ConfigTypes.SET_INTERNET_CONNECTION, endMessages, undefined),
  ],
  workflows: [notificationTopicsQueue],
  routes: {
    [ScreenCodes.services.notifications]: lazyScreen(
      () => import('./ReceivedNotificationsScreen'),
      'ReceivedNotificationsScreen',
    ),
  },
};
