import { applyMiddleware, isAction, legacy_createStore, type Middleware, type Store } from 'redux';
import createSagaMiddleware, { type Task } from 'redux-saga';
import type { Action } from './action';
import { changeAnswers } from './changes';
import type { StoreFeature } from './feature';
import { persistence, readState, restoreState } from './persistence';
import { root } from './root';
import { createRootReducer } from './rootReducer';
import type { StoreState } from './StoreState';
import { provideStore } from './storeAccess';

export type AppStore = Store<StoreState, Action>;

/** The workflows of the last opening: the script may go on after the app is closed. */
const running: Task[] = [];

/**
 * Start-up begins on what the last run kept, so the store is there once that is read. The later features join it when the
 * app asks for them, or when an action comes that may be theirs.
 */
export async function createStore(
  features: readonly StoreFeature[],
  later: () => readonly StoreFeature[] = () => [],
): Promise<AppStore> {
  const slices = features.flatMap((feature) => feature.slices);
  const lasting = features.flatMap(({ outlivesSignOut, bindings }) =>
    outlivesSignOut ? bindings.map(({ type }) => type) : [],
  );
  const types = new Set(slices.flatMap((slice) => Object.keys(slice.Types)));
  // A late answer to them would act on this opening's session, and write what its store no longer holds.
  for (const task of running.splice(0)) task.cancel();
  const stored = await readState();
  let isComplete = false;

  const joinLater = () => {
    if (isComplete) return;
    isComplete = true;
    const joining = later();
    const theirs = joining.flatMap((feature) => feature.slices);
    slices.push(...theirs);
    store.replaceReducer(createRootReducer(slices, restoreState(theirs, stored)));
    running.push(sagas.run(root, joining));
    stored.clear();
  };
  const joinInTime: Middleware = () => (next) => (action) => {
    // At sign-out each feature has something to forget.
    if (isAction(action) && (!types.has(action.type) || action.type === 'LOGOUT_SUCCESS')) joinLater();
    return next(action);
  };

  const sagas = createSagaMiddleware();
  const store: AppStore = legacy_createStore(
    createRootReducer(slices),
    restoreState(slices, stored) as Partial<StoreState> as StoreState,
    applyMiddleware(joinInTime, persistence(slices), changeAnswers(lasting), sagas),
  );
  provideStore({ getState: store.getState, joinLater });
  running.push(sagas.run(root, features));
  return store;
}
