/*
 * Holds the state of the push topics and the received messages, with the actions that change it or
 * ask for work. A request for messages sets `loading`, and the success or failure that follows
 * ends it. The actions about single topics change no state themselves: sagas take them and store
 * the outcome through `setTopics`.
 */
import { defineSlice } from '../store/defineSlice';

export interface ReceivedNotification {
  title?: string;
  body?: string;
  /** What a press opens: an app screen or, without one, an address. */
  control?: { path?: string; url?: string };
  /** Seconds since 1970. */
  datestamp?: number | string;
  /** Milliseconds since 1970: the list's order. A message without a date has 0. */
  messageId: number;
}

export interface NotificationsState {
  /** The topic names that this device has created. */
  topics: string[];
  notifications: ReceivedNotification[];
  loading: boolean;
  error: string | false;
  isServiceError: boolean;
}

/**
 * Adds this slice's state to the app's store type, so selectors elsewhere can read
 * `state.notifications` with its types.
 */
declare module '../store/StoreState' {
  interface StoreState {
    notifications: NotificationsState;
  }
}

const INITIAL_STATE: NotificationsState = {
  topics: [],
  notifications: [],
  loading: false,
  error: false,
  isServiceError: false,
};

export const notificationsSlice = defineSlice(
  'notifications',
  INITIAL_STATE,
  {
    notificationsRequest: () => ({}),
    notificationsSuccess: (notifications: ReceivedNotification[]) => ({ notifications }),
    notificationsFailure: (error: string) => ({ error }),
    subscribeTopicsRequest: () => ({}),
    createTopicRequest: (name: string) => ({ name }),
    unsubscribeTopicsRequest: (prefix?: string) => ({ prefix }),
    // Replaces the whole list, so whoever adds a name must pass the current ones along with it.
    setTopics: (topics: string[]) => ({ topics }),
  },
  {
    // The flag is reset here and not on success, so a success relies on the request dispatched
    // before it. A failure also empties the list.
    notificationsRequest: () => ({ loading: true, isServiceError: false }),
    notificationsSuccess: (_state, { notifications }) => ({ notifications, loading: false }),
    notificationsFailure: (_state, { error }) => ({ loading: false, notifications: [], error, isServiceError: true }),
    setTopics: (_state, { topics }) => ({ topics }),
  },
  ['topics', 'notifications'],
);

export const { Types: NotificationsTypes, Actions: NotificationsActions } = notificationsSlice;
export default NotificationsActions;
