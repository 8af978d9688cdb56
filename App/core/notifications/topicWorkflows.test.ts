/*
 * Runs the real sagas and reducers of the notifications feature against back-end calls that the
 * test answers by hand. `start` builds a store and records each call by its topic name, or as
 * 'device' for a subscription. A test dispatches actions, lets the sagas settle, answers a call
 * and then looks at the calls made and the topics stored.
 */
import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { notifications } from '../../navigation/notifications/index';
import { root } from '../store/root';
import { createRootReducer } from '../store/rootReducer';
import UserActions from '../user/userSlice';
import { NotificationsApi } from './NotificationsApi';
import NotificationsActions from './notificationsSlice';

jest.mock('../api/API', () => ({ API: {} }));
jest.mock('../../platform/preferences', () => ({ DevicePreferences: { getItem: async () => 'campus-ana' } }));
jest.mock('./messagingToken', () => ({ messagingToken: async () => 'token' }));

const { createTopicRequest, subscribeTopicsRequest, unsubscribeTopicsRequest } = NotificationsActions;

/** The feature in a store of its own; each call waits until the test answers it. */
function start() {
  const calls: { name: string; answer: (fails?: boolean) => Promise<void> }[] = [];
  const call = (name: string) =>
    new Promise<{ data: object; headers: Record<string, string> }>((resolve, reject) => {
      // Waits after answering, so that the sagas have stored the outcome and sent the next call
      // before the test goes on.
      const answer = async (fails = false) => {
        if (fails) reject(new Error('refused'));
        else resolve({ data: {}, headers: {} });
        await settle();
      };
      calls.push({ name, answer });
    });
  // The topic's name is the first argument of `createTopic`, so `call` records it. A later `start`
  // puts its own list in place of the former one.
  jest.spyOn(NotificationsApi, 'createTopic').mockImplementation(call);
  jest.spyOn(NotificationsApi, 'subscribe').mockImplementation(() => call('device'));

  const sagas = createSagaMiddleware();
  const store = legacy_createStore(createRootReducer(notifications.slices), applyMiddleware(sagas));
  sagas.run(root, [notifications]);
  return {
    store,
    calls,
    names: () => calls.map(({ name }) => name),
    topics: () => store.getState().notifications.topics,
  };
}

/**
 * A timer fires only after the pending promise callbacks have run, which lets the sagas get
 * through their mocked lookups to the next call.
 */
const settle = () => new Promise<void>((resolve) => setTimeout(resolve, 0));

test('topics are created one after another, each name once', async () => {
  const { store, calls, names, topics } = start();
  for (const name of ['CNT7', 'PLN100', 'CNT7']) store.dispatch(createTopicRequest(name));
  store.dispatch(subscribeTopicsRequest());
  await settle();
  expect(names()).toEqual(['CNT7']);

  await calls[0]?.answer();
  expect(names()).toEqual(['CNT7', 'PLN100']);
  // PLN100 is refused and therefore not stored, but the queue goes on. The second CNT7 finds its
  // name in the list and makes no call, so 'device' comes next.
  await calls[1]?.answer(true);
  expect(names()).toEqual(['CNT7', 'PLN100', 'device']);
  await calls[2]?.answer();
  expect(topics()).toEqual(['CNT7']);

  // A refused name can be asked for again, since only created ones are skipped.
  store.dispatch(createTopicRequest('PLN100'));
  await settle();
  await calls[3]?.answer();
  expect(topics()).toEqual(['CNT7', 'PLN100']);
});

test('a sign-out drops the requests that still wait, and the next person starts anew', async () => {
  const { store, calls, names, topics } = start();
  for (const name of ['CNT7', 'PLN100']) store.dispatch(createTopicRequest(name));
  await settle();
  store.dispatch(UserActions.logoutSuccess());
  // The sign-out has cancelled the saga that waited for this answer, so CNT7 isn't stored. PLN100
  // was flushed from the channel and never appears among the calls.
  await calls[0]?.answer();
  expect(topics()).toEqual([]);

  store.dispatch(createTopicRequest('CNT7'));
  await settle();
  expect(names()).toEqual(['CNT7', 'CNT7']);
});

test('topics forgotten while another is created stay forgotten', async () => {
  const { store, calls, topics } = start();
  store.dispatch(NotificationsActions.setTopics(['CMP1', 'CNT7', 'DK9']));
  store.dispatch(createTopicRequest('PLN100'));
  await settle();
  store.dispatch(unsubscribeTopicsRequest('CMP'));
  expect(topics()).toEqual(['CNT7', 'DK9']);
  store.dispatch(unsubscribeTopicsRequest());
  // The list is read again after the answer: PLN100 is added to the emptied list, not to the three
  // names from before the call.
  await calls[0]?.answer();
  expect(topics()).toEqual(['PLN100']);
});
