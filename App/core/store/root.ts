import { all, call, race, spawn, take, takeEvery, takeLatest } from 'redux-saga/effects';
import { errorLog } from '../logs';
import type { Action } from './action';
import type { StoreFeature } from './feature';

/** A workflow catches its own failures; one that escapes all the same must not end the others. */
function* guarded(run: () => Generator) {
  try {
    yield call(run);
  } catch (error) {
    errorLog('Workflow', error);
  }
}

/** An answer that arrives after the sign-out belongs to the person who has left. */
function* untilSignOut(run: () => Generator) {
  yield race([call(guarded, run), take('LOGOUT_SUCCESS')]);
}

/** The root table: ties every request action to the workflow that answers it. */
export function* root(features: readonly StoreFeature[]) {
  const bindings = features.flatMap((feature) => {
    const start = feature.outlivesSignOut ? guarded : untilSignOut;
    return feature.bindings.map(({ kind, type, run }) =>
      (kind === 'latest' ? takeLatest : takeEvery)(type, (action: Action) => start(() => run(action as never))),
    );
  });
  const workflows = features.flatMap((feature) => feature.workflows ?? []);
  yield all([...bindings, ...workflows.map((workflow) => spawn(guarded, workflow))]);
}
