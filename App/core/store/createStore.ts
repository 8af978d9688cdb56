import { applyMiddleware, legacy_createStore, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';
import type { Action } from './action';
import { changeAnswers } from './changes';
import type { StoreFeature } from './feature';
import { persistence, restoreState } from './persistence';
import { root } from './root';
import { createRootReducer } from './rootReducer';
import type { StoreState } from './StoreState';
import { provideStore } from './storeAccess';

export type AppStore = Store<StoreState, Action>;

/** Start-up begins on what the last run kept, so the store is there once that is read. */
export async function createStore(features: readonly StoreFeature[]): Promise<AppStore> {
  const slices = features.flatMap((feature) => feature.slices);
  const restored = await restoreState(slices);

  const sagas = createSagaMiddleware();
  const store: AppStore = legacy_createStore(
    createRootReducer(slices),
    restored as Partial<StoreState> as StoreState,
    applyMiddleware(persistence(slices), changeAnswers, sagas),
  );
  provideStore(store);
  sagas.run(root, features);
  return store;
}
