/*
 * Runs the terms workflows against a real store, with only the network and the device preferences
 * replaced. The table covers which users and versions count as accepted; the last test follows one
 * user through a rejected acceptance, a successful one and a newer version.
 */
import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { root } from '../../core/store/root';
import { createRootReducer } from '../../core/store/rootReducer';
import type { StoreState } from '../../core/store/StoreState';
import { userSlice } from '../../core/user/userSlice';
import { termsAndConditions } from './index';
import { TermsApi } from './TermsApi';
import TermsAndConditionsActions, { type TermsRecord } from './termsAndConditionsSlice';

// An empty object will do, since TermsApi touches API only when one of its methods is called.
jest.mock('../../core/api/API', () => ({ API: {} }));
jest.mock('../../platform/preferences', () => ({ DevicePreferences: { getItem: async () => 'campus-ana' } }));

const { acceptTermsRequest, checkTerms, setPendingTerms } = TermsAndConditionsActions;

/**
 * The sagas must run before the first dispatch, or checkTerms would go unheard, and the record
 * must be stored before the check that reads it.
 */
function start(user: Partial<StoreState['user']>, record?: TermsRecord) {
  const sagas = createSagaMiddleware();
  const reducer = createRootReducer([userSlice, ...termsAndConditions.slices]);
  const initial = reducer(undefined, { type: 'START' });
  const store = legacy_createStore(reducer, { ...initial, user: { ...initial.user, ...user } }, applyMiddleware(sagas));
  sagas.run(root, [termsAndConditions]);
  store.dispatch(setPendingTerms(record));
  store.dispatch(checkTerms());
  return store;
}

// Two texts are compared as they stand, so '3.0' and '3' differ, while 3 and '3' are compared as
// numbers and match.
test.each<[string, Partial<StoreState['user']>, TermsRecord | undefined, boolean]>([
  ['a new version', { userLegal: '2' }, { version: '3' }, false],
  ['a version never accepted', { userLegal: null }, { version: 1 }, false],
  ['the accepted version as a number', { userLegal: '3' }, { version: 3 }, true],
  ['texts that differ', { userLegal: '3.0' }, { version: '3' }, false],
  ['terms without a version', { userLegal: null }, {}, true],
  ['a guest', { isGuest: true }, { version: '3' }, true],
  ['a public profile', { isPublicAccess: true }, { version: '3' }, true],
  ['no terms', { userLegal: '2' }, undefined, true],
])('terms check: %s', (_name, user, record, termsAccepted) => {
  // The check has no asynchronous step, so its result is in the store as soon as dispatch returns.
  expect(start(user, record).getState().termsAndConditions).toMatchObject({
    termsAccepted,
    termsChecked: true,
    loadingTerms: false,
  });
});

test('accepted terms are not asked for again when the menu is rebuilt', async () => {
  const accept = jest.spyOn(TermsApi, 'accept').mockResolvedValue({ data: { success: false }, headers: {} });
  const store = start({ userLegal: '2' }, { version: '3' });
  const terms = () => store.getState().termsAndConditions;
  const press = async () => {
    store.dispatch(acceptTermsRequest());
    // Lets the mocked promises settle, so that the acceptance is finished before the next check.
    await new Promise((resolve) => setTimeout(resolve, 0));
    store.dispatch(checkTerms());
  };

  await press();
  expect(terms()).toMatchObject({ termsAccepted: false, loading: false });
  accept.mockResolvedValue({ data: { success: true }, headers: {} });
  await press();
  expect(terms().termsAccepted).toBe(true);

  // The user's own version is still '2' and the accepted one is '3', so '4' matches neither.
  store.dispatch(setPendingTerms({ version: '4' }));
  store.dispatch(checkTerms());
  expect(terms().termsAccepted).toBe(false);
});
