/*
 * Runs the side effects of the configuration actions: fetching the token and the app
 * configuration, reading the stored choices and writing changed ones. The start-up workflows end
 * in a success or a failure action, and the slice turns the failures into `initialError`. The
 * workflows for edited lists only write to the device, since the reducers take the new list from
 * the same action. The API and the default widgets come in as arguments from the bindings.
 */
import { all, call, put, select } from 'typed-redux-saga';
import { BuildConfig } from '../../platform/BuildConfig';
import { DevicePreferences } from '../../platform/preferences';
import { isRecord } from '../api/failure';
import { errorLog, infoLog, serviceErrorLog } from '../logs';
import { TopicPrefixes } from '../notifications/NotificationsApi';
import { renewTopics } from '../notifications/renewTopics';
import { readStoredList } from '../readStoredList';
import type { StoreState } from '../store/StoreState';
import { rebuildMenu } from '../user/roleWorkflows';
import UserActions from '../user/userSlice';
import type { AppConfigApi } from './AppConfigApi';
import ConfigActions from './configSlice';

export function* getAuthConfig(
  api: typeof AppConfigApi,
  { appConfigKey, appConfigSecretKey, deviceId }: ReturnType<typeof ConfigActions.authConfigRequest>,
) {
  try {
    // Stored before the token is asked for; if the write throws, the call isn't made and the start
    // ends in `authConfigFailure`.
    if (BuildConfig.SDK) yield* call(DevicePreferences.setItem, 'device_id', deviceId);
    const { data } = yield* call(api.getAuthConfig, appConfigKey, appConfigSecretKey);
    // An answer without a token takes the failure path, so that `authConfigSuccess` never carries
    // an empty one.
    if (!data.access_token) throw new Error('Wrong data received after config token api call');
    yield* put(ConfigActions.authConfigSuccess(data.access_token));
    infoLog('Autenticación OK');
  } catch (error) {
    serviceErrorLog(error);
    yield* put(ConfigActions.authConfigFailure(error));
  }
}

export function* getAppConfig(
  api: typeof AppConfigApi,
  { jweToken }: ReturnType<typeof ConfigActions.appConfigRequest>,
) {
  try {
    // Taken from the state rather than the action, so `authConfigSuccess` must have been handled
    // before.
    const token = yield* select((state: StoreState) => state.config.authConfigToken);
    const { data } = yield* call(api.getAppConfig, token, jweToken);
    if (!isRecord(data)) throw new Error('Wrong data received after app config api call');
    yield* put(ConfigActions.appConfigSuccess(data));
    infoLog('Configuración OK');
  } catch (error) {
    serviceErrorLog(error);
    yield* put(ConfigActions.appConfigFailure(error));
  }
}

export function* getConfig(defaultWidgetKeys: () => string[], _action: ReturnType<typeof ConfigActions.configRequest>) {
  try {
    const appConfig = yield* select((state: StoreState) => state.config.appConfig);
    console.log(appConfig?.identifiers?.universityShort, BuildConfig.ENVIRONMENT, appConfig?.login);
    // The three lists are read side by side, and one failing read fails the whole step. The
    // default widgets are worked out here, when the request is handled, not when the binding is
    // made.
    const { favorites, newsFavoriteTags, favoriteWidgets } = yield* all({
      favorites: call(readStoredList, 'FAVORITES', []),
      newsFavoriteTags: call(readStoredList, 'NEWS_FAVORITE_TAGS', []),
      favoriteWidgets: call(readStoredList, 'FAVORITE_WIDGETS', defaultWidgetKeys()),
    });
    infoLog('Configuracion OK');
    yield* put(ConfigActions.configSuccess(favoriteWidgets, BuildConfig.MAP_DATA, favorites, newsFavoriteTags));
  } catch (error) {
    errorLog('ConfigurationCheck', error);
    yield* put(ConfigActions.configFailure());
  }
}

/**
 * A failed write is only logged: the state keeps the new list for this session, while the device
 * still holds the old one.
 */
function* storeList(key: string, list: string[], tag: string) {
  try {
    yield* call(DevicePreferences.setItem, key, JSON.stringify(list));
  } catch (error) {
    errorLog(tag, error);
  }
}

export function* editFavorites(_: undefined, { favorites }: ReturnType<typeof ConfigActions.editFavorites>) {
  yield* storeList('FAVORITES', favorites, 'EditFavorites');
}

export function* editFavoriteWidgets(
  _: undefined,
  { favoriteWidgets }: ReturnType<typeof ConfigActions.editFavoriteWidgets>,
) {
  yield* storeList('FAVORITE_WIDGETS', favoriteWidgets, 'EditWidgetFavorites');
}

export function* editNewsFavoriteTags(_: undefined, { favorites }: ReturnType<typeof ConfigActions.editNewsFavorites>) {
  yield* storeList('NEWS_FAVORITE_TAGS', favorites, 'EditNewsFavorites');
}

/**
 * The steps run in order, and a failure skips those after it: if renewing the topics throws, the
 * preference isn't stored and the menu isn't rebuilt. The final action is sent in either case,
 * because it ends `loadingCampus`.
 */
export function* editCampus(_: undefined, { campus }: ReturnType<typeof ConfigActions.editCampusPreferences>) {
  try {
    yield* renewTopics([TopicPrefixes.campus], [[TopicPrefixes.campus, campus]]);
    yield* call(DevicePreferences.setItem, 'CAMPUS_PREFERENCE', campus);
    yield* rebuildMenu();
  } catch (error) {
    errorLog('EditCampus', error);
    yield* put(UserActions.extraRolesRefreshFailure('Campus not changed'));
  }
  // Not reached by a run that a newer choice has ended: that one is still loading.
  yield* put(ConfigActions.editCampusPreferencesSuccess());
}
