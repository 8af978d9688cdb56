import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { checkWebview } from '../../navigation/menu/menuBuilding';
import { root } from '../store/root';
import { createRootReducer } from '../store/rootReducer';
import { userSlice } from '../user/userSlice';
import ConfigActions from './configSlice';
import { createConfigFeature } from './index';

jest.mock('../../navigation/menu/menuBuilding', () => ({ checkWebview: jest.fn() }));
jest.mock('../../platform/push', () => ({}));
jest.mock('../api/API', () => ({ API: {} }));

test('a campus change loads until the menu of the last choice is there, or has failed', async () => {
  const answers: ((menu?: [[], []]) => void)[] = [];
  jest.mocked(checkWebview).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const feature = createConfigFeature(() => []);
  const sagas = createSagaMiddleware();
  const store = legacy_createStore(createRootReducer([...feature.slices, userSlice]), applyMiddleware(sagas));
  sagas.run(root, [feature]);
  const state = async () => {
    await new Promise((resolve) => setTimeout(resolve, 10));
    const { config, user } = store.getState();
    return { isLoading: config.loadingCampus, hasFailed: user.isWebviewServiceError };
  };

  store.dispatch(ConfigActions.editCampusPreferences('1'));
  await state();
  store.dispatch(ConfigActions.editCampusPreferences('2'));
  expect(await state()).toEqual({ isLoading: true, hasFailed: false });
  answers[1]?.();
  expect(await state()).toEqual({ isLoading: false, hasFailed: true });

  store.dispatch(ConfigActions.editCampusPreferences('1'));
  await state();
  answers[2]?.([[], []]);
  expect(await state()).toEqual({ isLoading: false, hasFailed: false });
});
