/*
 * Runs the real store with a small feature around the notifications slice and checks how
 * workflows, storage, sign-out and late joining work together. Opening a second store stands for a
 * restart, as both read the same app storage. The test workflows wait on real timers, so the
 * pauses must outlast the workflow or the write that a test looks at.
 */
import { call, put, select } from 'typed-redux-saga';
import { appStorage } from '../../platform/appStorage';
import NotificationsActions, { notificationsSlice } from '../notifications/notificationsSlice';
import { every, latest } from './bindings';
import { sendChange } from './changes';
import { createStore } from './createStore';
import type { StoreFeature } from './feature';
import type { StoreState } from './StoreState';

const { INITIAL_STATE } = notificationsSlice;
/**
 * `wait` is in milliseconds and decides when the workflow answers, which lets a test choose the
 * order of the answers.
 */
const ask = (type: string, topic: string, wait: number) => ({ type, topic, wait });

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * The topics are read after the wait, not before, so that runs which overlap add to each other's
 * result instead of overwriting it.
 */
function* answer({ topic, wait }: ReturnType<typeof ask>) {
  yield* call(pause, wait);
  const topics = yield* select((state: StoreState) => state.notifications.topics);
  yield* put(NotificationsActions.setTopics([...topics, topic]));
}
/**
 * The pause lets the error escape after the other workflows have started, not during the dispatch.
 */
function* broken() {
  yield* call(pause, 0);
  throw new Error('escaped');
}

const feature: StoreFeature = {
  slices: [notificationsSlice],
  bindings: [latest('LATEST', answer), every('EVERY', answer), latest('BROKEN', broken)],
};

// Storage outlives a single test, so what one test kept would otherwise be restored in the next.
beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  await appStorage.remove([...(await appStorage.readAll('')).keys()]);
});

test('a newer request replaces the last, every-time requests all answer, and a broken workflow ends no other', async () => {
  const store = await createStore([feature]);
  store.dispatch({ type: 'BROKEN' });
  store.dispatch(ask('LATEST', 'first', 100));
  store.dispatch(ask('LATEST', 'second', 100));
  store.dispatch(ask('EVERY', 'slow', 200));
  store.dispatch(ask('EVERY', 'quick', 0));
  await pause(300);
  // The answers come in order of their waits: 'quick' after 0 ms, 'second' after 100 and 'slow'
  // after 200. 'first' was cancelled by 'second', while the two `every` runs both finish.
  expect(store.getState().notifications.topics).toEqual(['quick', 'second', 'slow']);
});

test('a restart brings back the kept fields and no flag; signing out leaves nothing, late answers included', async () => {
  const store = await createStore([feature]);
  store.dispatch(NotificationsActions.setTopics(['kept']));
  store.dispatch(NotificationsActions.notificationsRequest());
  // Gives the store time to write before the next opening reads.
  await pause(500);
  const restarted = await createStore([feature]);
  expect(restarted.getState().notifications).toEqual({ ...INITIAL_STATE, topics: ['kept'] });

  restarted.dispatch(ask('LATEST', 'late', 20));
  restarted.dispatch({ type: 'LOGOUT_SUCCESS' });
  // The late answer would be due after 20 ms, so by now it would have shown in the state.
  await pause(50);
  expect(restarted.getState().notifications).toEqual(INITIAL_STATE);
  // A further opening shows that storage was emptied too, and not just the state in memory.
  expect((await createStore([feature])).getState().notifications).toEqual(INITIAL_STATE);
});

test('who has signed out learns how a change ended whose workflow outlives that', async () => {
  // The request and success types share the name, which is how `sendChange` matches an answer to
  // its request.
  const saving = (name: string, outlivesSignOut: boolean): StoreFeature => {
    function* save() {
      yield* call(pause, 10);
      yield* put({ type: `${name}_SUCCESS` });
    }
    return { slices: [], bindings: [latest(`${name}_REQUEST`, save)], outlivesSignOut };
  };
  const store = await createStore([saving('RECORD', false), saving('ACCOUNT', true)]);
  const ends: string[] = [];
  for (const type of ['RECORD_REQUEST', 'ACCOUNT_REQUEST']) {
    sendChange(store.dispatch, { type }, (answer) => ends.push(answer.type));
  }
  // Both changes are still unanswered here. Sign-out drops the waiting RECORD change, so its
  // callback is never run, while ACCOUNT_REQUEST counts as lasting and stays until its success
  // comes 10 ms after the request.
  store.dispatch({ type: 'LOGOUT_SUCCESS' });
  await pause(50);
  expect(ends).toEqual(['ACCOUNT_SUCCESS']);
});

test('what the last opening still waits for ends with the next one', async () => {
  const last = await createStore([feature]);
  last.dispatch(ask('EVERY', 'late', 20));
  // Opening again cancels the workflows of the previous store before anything else, well within
  // the 20 ms that the late answer needs.
  await createStore([feature]);
  await pause(50);
  expect(last.getState().notifications).toEqual(INITIAL_STATE);
});

test('later features join at an action of theirs with what they kept, and at sign-out to forget it', async () => {
  (await createStore([feature])).dispatch(NotificationsActions.setTopics(['kept']));
  await pause(500);
  const store = await createStore([], () => [feature]);
  expect(store.getState().notifications).toEqual({});
  // No joined slice knows this type, so the later feature joins before the action is passed on.
  // Its workflow therefore gets this very action and adds 'new' to the restored 'kept'.
  store.dispatch(ask('LATEST', 'new', 0));
  await pause(20);
  expect(store.getState().notifications.topics).toEqual(['kept', 'new']);

  // Here sign-out is the first action, and the feature must join for it, or its kept topics would
  // stay in storage.
  (await createStore([], () => [feature])).dispatch({ type: 'LOGOUT_SUCCESS' });
  await pause(20);
  expect((await createStore([feature])).getState().notifications).toEqual(INITIAL_STATE);
});

test('an unreadable stored text counts as none', async () => {
  // The text breaks off in the middle of the JSON, so it can't be parsed.
  await appStorage.write(new Map([['qumo_app_root/notifications', '{"topics":']]));
  expect((await createStore([feature])).getState().notifications).toEqual(INITIAL_STATE);
});

test('what could not be written is written with the next change', async () => {
  const store = await createStore([feature]);
  const write = jest.spyOn(appStorage, 'write').mockRejectedValue(new Error('disk full'));
  store.dispatch(NotificationsActions.setTopics(['kept']));
  await pause(500);
  expect((await createStore([feature])).getState().notifications).toEqual(INITIAL_STATE);

  write.mockRestore();
  // This request carries no topics, yet the write that follows it must bring along those that
  // failed to be stored before.
  store.dispatch(NotificationsActions.notificationsRequest());
  await pause(500);
  expect((await createStore([feature])).getState().notifications.topics).toEqual(['kept']);
});
