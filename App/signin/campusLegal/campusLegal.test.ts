/*
 * Runs the campus check and the campus choice through real slices and sagas, with the network call
 * and the menu loading replaced by mocks. Each test dispatches actions to a fresh store, gives the
 * sagas time to react and then reads the state. What is checked is mostly the order of events: a
 * sign-out after a check, a sign-in after a failure, and answers that come late or for someone
 * else.
 */
import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { API } from '../../core/api/API';
import ConfigActions, { configSlice } from '../../core/config/configSlice';
import { createConfigFeature } from '../../core/config/index';
import { checkWebview } from '../../core/menu/menuBuilding';
import { root } from '../../core/store/root';
import { createRootReducer } from '../../core/store/rootReducer';
import { getTheme } from '../../core/theme/Theme';
import UserActions, { userSlice } from '../../core/user/userSlice';
import { DevicePreferences } from '../../platform/preferences';
import TermsAndConditionsActions, { termsAndConditionsSlice } from '../terms/termsAndConditionsSlice';
import { campusLegal } from '.';

jest.mock('../../core/menu/menuBuilding', () => ({ checkWebview: jest.fn() }));
jest.mock('../../platform/push', () => ({}));
jest.mock('../../core/api/API', () => ({ API: { get: jest.fn() } }));

/**
 * Ten milliseconds let the pending promises and the sagas that wait for them move on before the
 * state is read.
 */
const pause = () => new Promise((resolve) => setTimeout(resolve, 10));

function openStore() {
  const features = [createConfigFeature(() => []), campusLegal];
  const sagas = createSagaMiddleware();
  const slices = [configSlice, userSlice, termsAndConditionsSlice];
  const store = legacy_createStore(createRootReducer(slices), applyMiddleware(sagas));
  // The sagas can be started only once the middleware is attached to a store, so this follows the
  // creation.
  sagas.run(root, features);
  return store;
}

test('the terms that the campus check has found are there for the next person, without another call', () => {
  const store = openStore();
  const terms = { version: '3', body: 'Terms' };
  store.dispatch(TermsAndConditionsActions.setPendingTerms(terms));
  store.dispatch(TermsAndConditionsActions.pendingTermsSuccess(true, terms));
  // The sign-out empties the slice, and the saga then dispatches the remembered terms again. The
  // acceptance is not replayed, hence termsChecked is false.
  store.dispatch(UserActions.logoutSuccess());
  expect(store.getState().termsAndConditions).toMatchObject({ termsAndConditions: terms, termsChecked: false });
});

test('a sign-in repeats a campus check that has failed', async () => {
  const store = openStore();
  const signIn = async () => {
    store.dispatch(UserActions.signInRequest('vera', 'a'));
    await pause();
    return store.getState().user;
  };
  // The first call fails and later ones succeed. An empty record passes the check of the data and
  // simply means no campuses and no terms.
  jest.mocked(API.get).mockRejectedValueOnce(new Error('down')).mockResolvedValue({ data: {}, headers: {} });
  jest.spyOn(console, 'log').mockReturnValue(undefined);
  store.dispatch(ConfigActions.campusLegalRequest(getTheme(false), false));
  await pause();
  expect(store.getState().user).toMatchObject({ campusError: true, initialError: expect.any(Error) });

  expect(await signIn()).toMatchObject({ campusError: false, initialError: null, isSuccessCampusLegal: true });
  // The second sign-in finds campusError false and asks for nothing, so the count stays at two:
  // the failed check and its one repeat.
  await signIn();
  expect(API.get).toHaveBeenCalledTimes(2);
});

test('a campus change loads until the menu of the last choice is there, or has failed, and is no matter of the next person', async () => {
  // The first use of the storage opens it, which takes longer than a pause.
  await DevicePreferences.getItem('CAMPUS_PREFERENCE');
  // Collects the resolver of each menu request in order of the requests, so that the test decides
  // when, and whether, a request is answered.
  const answers: ((menu?: [[], []]) => void)[] = [];
  jest.mocked(checkWebview).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const store = openStore();
  const state = async () => {
    await pause();
    const { config, user } = store.getState();
    return { isLoading: config.loadingCampus, hasFailed: user.isWebviewServiceError };
  };

  store.dispatch(ConfigActions.editCampusPreferences('1'));
  await state();
  store.dispatch(ConfigActions.editCampusPreferences('2'));
  expect(await state()).toEqual({ isLoading: true, hasFailed: false });
  // Answers the second choice without a menu, which counts as a failure. The request of the first
  // choice, answers[0], is left open and must not keep the loading state up.
  answers[1]?.();
  expect(await state()).toEqual({ isLoading: false, hasFailed: true });

  store.dispatch(ConfigActions.editCampusPreferences('1'));
  await state();
  // A pair of lists, even an empty one, is a menu that has arrived, and it clears the former
  // failure.
  answers[2]?.([[], []]);
  expect(await state()).toEqual({ isLoading: false, hasFailed: false });

  store.dispatch(ConfigActions.editCampusPreferences('2'));
  await state();
  // The user changes while the menu is under way, so the answer that follows must not end the
  // loading of the new person.
  store.dispatch(UserActions.userSuccess({ ...store.getState().user, username: 'otto' }));
  answers[3]?.([[], []]);
  await state();
  expect(store.getState().user.webviewLoading).toBe(true);
});
