/*
 * Carries out the work behind the notification actions: registering the device and its topics,
 * forgetting topics, deleting an outdated token and loading the messages. Subscriptions and topic
 * creations pass through one channel and are served one by one, because each creation reads the
 * list of topics that the one before has written. A sign-out cancels the running request and
 * empties the channel. Errors are logged where they occur, so a failed call doesn't end the queue.
 */
import type { Channel } from 'redux-saga';
import { actionChannel, call, flush, put, race, select, take } from 'typed-redux-saga';
import { BuildConfig } from '../../platform/BuildConfig';
import { DevicePreferences } from '../../platform/preferences';
import { errorMessage } from '../api/failure';
import type { ConfigActions } from '../config/configSlice';
import { errorLog, infoLog, serviceErrorLog } from '../logs';
import type { StoreState } from '../store/StoreState';
import { UserTypes } from '../user/userSlice';
import { messagingToken, repeatDeletion } from './messagingToken';
import { NotificationsApi } from './NotificationsApi';
import NotificationsActions, { NotificationsTypes } from './notificationsSlice';

type Api = typeof NotificationsApi;
type ActionFor<Name extends keyof typeof NotificationsActions> = ReturnType<(typeof NotificationsActions)[Name]>;

const WRONG_LIST = 'Wrong data received after notifications api call';

const selectTopics = (state: StoreState) => state.notifications.topics;

/**
 * Asks for the token before the call: if the last person's token can't be deleted,
 * `messagingToken` throws and nothing is subscribed. An embedded build sends no token but its
 * stored device id.
 */
function* subscribeNotificationTopics(api: Api) {
  try {
    const userName = yield* call(DevicePreferences.getItem, 'full_username');
    const deviceId = BuildConfig.SDK ? yield* call(DevicePreferences.getItem, 'device_id') : undefined;
    const token = yield* call(messagingToken);
    const { data } = yield* call(api.subscribe, userName, token, deviceId);
    console.log(`Subscribe to notifications: ${data.message}`);
  } catch (error) {
    serviceErrorLog(error);
  }
}

function* createNotificationTopic(api: Api, { name }: ActionFor<'createTopicRequest'>) {
  try {
    // A name that is already stored costs no call. A failed creation stores nothing, so the same
    // name can be requested again later.
    if ((yield* select(selectTopics)).includes(name)) return;
    const deviceId = yield* select((state: StoreState) => state.config.deviceId);
    const userName = yield* call(DevicePreferences.getItem, 'full_username');
    const token = yield* call(messagingToken);
    const { data } = yield* call(api.createTopic, name, userName, token, deviceId);
    // Topics may have been forgotten during the call.
    yield* put(NotificationsActions.setTopics([...(yield* select(selectTopics)), name]));
    console.log(`Topic "${name}" created: ${data.message}`);
  } catch (error) {
    infoLog(`Error creating topic "${name}"`);
    serviceErrorLog(error);
  }
}

type TopicRequest = ActionFor<'subscribeTopicsRequest'> | ActionFor<'createTopicRequest'>;

/** The next request must see what the last one has stored. */
function* serveInTurn(requests: Channel<TopicRequest>) {
  // Has no end of its own: it stops only when the race in `notificationTopicsQueue` cancels it.
  while (true) {
    const request = yield* take(requests);
    if (request.type === NotificationsTypes.CREATE_TOPIC_REQUEST) {
      yield* call(createNotificationTopic, NotificationsApi, request);
    } else {
      yield* call(subscribeNotificationTopics, NotificationsApi);
    }
  }
}

/** Serves the topic requests one at a time, until the person signs out. */
export function* notificationTopicsQueue() {
  // Opened once, before the loop, so that requests dispatched during a running call wait here and
  // aren't lost.
  const requests = yield* actionChannel<TopicRequest>([
    NotificationsTypes.SUBSCRIBE_TOPICS_REQUEST,
    NotificationsTypes.CREATE_TOPIC_REQUEST,
  ]);
  while (true) {
    // The sign-out wins the race and cancels the call in progress: an answer that still arrives is
    // not stored for the next person.
    yield* race([call(serveInTurn, requests), take(UserTypes.LOGOUT_SUCCESS)]);
    // What is left was asked for the person who has gone.
    yield* flush(requests);
  }
}

/** Forgets the topic names of a kind, or all, so that they are created anew. The back end is not told. */
export function* unsubscribeTopics(_: undefined, { prefix = '' }: ActionFor<'unsubscribeTopicsRequest'>) {
  // With ['CMP1', 'CNT7', 'DK9'] and the prefix 'CMP', the list becomes ['CNT7', 'DK9'].
  const topics = yield* select(selectTopics);
  yield* put(NotificationsActions.setTopics(topics.filter((name) => !name.startsWith(prefix))));
}

/** Without a connection a sign-out leaves the phone with the person's messages: they end once there is one. */
export function* endMessages(_: undefined, { isConnected }: ReturnType<typeof ConfigActions.setInternetConnection>) {
  try {
    // Costs little on each reconnection: without a pending deletion, `repeatDeletion` returns
    // after one look at the storage.
    if (isConnected) yield* call(repeatDeletion);
  } catch (error) {
    serviceErrorLog(error);
  }
}

export function* getNotifications(api: Api) {
  try {
    const userName = yield* call(DevicePreferences.getItem, 'full_username');
    const { data } = yield* call(api.getNotifications, userName);
    if (Array.isArray(data.Items)) {
      infoLog('Notificaciones OK');
      // Seconds become milliseconds: a datestamp of "1700000000" gives 1700000000000. A missing or
      // unreadable one gives NaN, which `|| 0` turns into 0.
      const notifications = data.Items.map((item) => ({ ...item, messageId: Number(item.datestamp) * 1000 || 0 }));
      yield* put(NotificationsActions.notificationsSuccess(notifications));
    } else {
      errorLog('Notifications', WRONG_LIST);
      // An answer without a list counts as a failure, which also ends the loading state.
      yield* put(NotificationsActions.notificationsFailure(WRONG_LIST));
    }
  } catch (error) {
    serviceErrorLog(error);
    yield* put(NotificationsActions.notificationsFailure(errorMessage(error)));
  }
}
