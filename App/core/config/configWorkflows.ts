import { all, call, put, select, take } from 'typed-redux-saga';
import WebViewActions, { WebViewTypes } from '../../navigation/menu/webviewSlice';
import { TopicPrefixes } from '../../navigation/notifications/NotificationsApi';
import NotificationsActions from '../../navigation/notifications/notificationsSlice';
import { BuildConfig } from '../../platform/BuildConfig';
import { DevicePreferences } from '../../platform/preferences';
import { getOnboardingSlides } from '../../signin/onboarding/getOnboardingSlides';
import TermsAndConditionsActions, { TermsAndConditionsTypes } from '../../signin/terms/termsAndConditionsSlice';
import { ScreenCodes } from '../screenCodes';
import type { Action } from '../store/action';
import type { StoreState } from '../store/StoreState';
import { readStoredList } from '../storedList';
import { errorLog, infoLog, serviceErrorLog } from '../Utils';
import { getAvailableScreens } from '../user/availableScreens';
import { rebuildMenu } from '../user/roleWorkflows';
import UserActions, { UserTypes } from '../user/userSlice';
import type { AppConfigApi } from './AppConfigApi';
import type { CampusLegalApi } from './CampusLegalApi';
import ConfigActions, { ConfigTypes } from './configSlice';

export function* getAuthConfig(
  api: typeof AppConfigApi,
  { appConfigKey, appConfigSecretKey, deviceId }: ReturnType<typeof ConfigActions.authConfigRequest>,
) {
  try {
    if (BuildConfig.SDK) yield* call(DevicePreferences.setItem, 'device_id', deviceId);
    const { data } = yield* call(api.getAuthConfig, appConfigKey, appConfigSecretKey);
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
    const token = yield* select((state: StoreState) => state.config.authConfigToken);
    const { data } = yield* call(api.getAppConfig, token, jweToken);
    if (typeof data !== 'object') throw new Error('Wrong data received after app config api call');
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

export function* editCampus(_: undefined, { campus }: ReturnType<typeof ConfigActions.editCampusPreferences>) {
  try {
    yield* put(NotificationsActions.unsubscribeTopicsRequest(TopicPrefixes.campus));
    yield* put(NotificationsActions.createTopicRequest(`${TopicPrefixes.campus}${campus}`));
    yield* call(DevicePreferences.setItem, 'CAMPUS_PREFERENCE', campus);
    yield* rebuildMenu(yield* select((state: StoreState) => state.user.activeExtraRoles ?? []));
  } catch (error) {
    errorLog('EditCampus', error);
    yield* put(UserActions.extraRolesRefreshFailure('Campus not changed'));
  }
  // Not reached by a run that a newer choice has ended: that one is still loading.
  yield* put(ConfigActions.editCampusPreferencesSuccess());
}

export function* checkCampusAndLegal(
  api: typeof CampusLegalApi,
  { theme, isDark }: ReturnType<typeof ConfigActions.campusLegalRequest>,
) {
  try {
    yield* put(UserActions.campusCheckStarted());
    const { appConfig, authConfigToken } = yield* select((state: StoreState) => state.config);
    const { data } = yield* call(api.checkCampusAndLegal, authConfigToken);
    if (typeof data !== 'object') throw new Error('Wrong data received after campus and legal api call');
    yield* put(TermsAndConditionsActions.setPendingTerms(data.terms?.[0]));

    const campusList = data.campus ?? [];
    if (data.campus) {
      infoLog('Campus legal OK');
      let campus = yield* call(DevicePreferences.getItem, 'CAMPUS_PREFERENCE');
      if (!campus && campusList[0]) {
        campus = campusList[0].nid;
        yield* call(DevicePreferences.setItem, 'CAMPUS_PREFERENCE', campus);
      }
      yield* put(ConfigActions.setCampus(campusList, campus));
    }

    const [screens] = getAvailableScreens(null, appConfig?.enabled, appConfig);
    const slides = getOnboardingSlides(theme, isDark).filter(
      ({ button }) =>
        screens.includes(button.screen) && (button.screen !== ScreenCodes.services.campus || campusList.length > 1),
    );
    if (slides.length === 0) yield* put(UserActions.skipOnboarding());
    yield* put(WebViewActions.setOnboardingSlides(slides));
    yield* put(UserActions.campusAndLegalSuccess());
    infoLog('Campus/Legal OK');
  } catch (error) {
    serviceErrorLog(error);
    yield* put(UserActions.userFailure(error, true));
  }
}

/** Signing out empties the slices of the pending terms and the onboarding slides, which the next person needs too. */
export function* keepCampusCheckAtSignOut() {
  const results = new Map<string, Action>();
  while (true) {
    const action = yield* take<Action>([
      TermsAndConditionsTypes.SET_PENDING_TERMS,
      WebViewTypes.SET_ONBOARDING_SLIDES,
      UserTypes.LOGOUT_SUCCESS,
    ]);
    if (action.type !== UserTypes.LOGOUT_SUCCESS) results.set(action.type, action);
    else for (const result of results.values()) yield* put(result);
  }
}

/** Without the campus check a sign-in leads nowhere: where it has failed it is made again. */
export function* repeatFailedCampusCheck() {
  let lastCheck: Action | undefined;
  while (true) {
    const action = yield* take<Action>([
      ConfigTypes.CAMPUS_LEGAL_REQUEST,
      UserTypes.SIGN_IN_REQUEST,
      UserTypes.GUEST_LOGIN_REQUEST,
      UserTypes.SAML_LOGIN_REQUEST,
    ]);
    if (action.type === ConfigTypes.CAMPUS_LEGAL_REQUEST) lastCheck = action;
    else if (lastCheck && (yield* select((state: StoreState) => state.user.campusError))) yield* put(lastCheck);
  }
}
