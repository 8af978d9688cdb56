import { all, call, put, select, take } from 'typed-redux-saga';
import WebViewActions from '../../navigation/menu/webviewSlice';
import { TopicPrefixes } from '../../navigation/notifications/NotificationsApi';
import NotificationsActions from '../../navigation/notifications/notificationsSlice';
import { BuildConfig } from '../../platform/BuildConfig';
import { DevicePreferences } from '../../platform/preferences';
import { getOnboardingSlides } from '../../signin/onboarding/getOnboardingSlides';
import TermsAndConditionsActions from '../../signin/terms/termsAndConditionsSlice';
import { ScreenCodes } from '../screenCodes';
import type { StoreState } from '../store/StoreState';
import { readStoredList } from '../storedList';
import { errorLog, infoLog, serviceErrorLog } from '../Utils';
import { getAvailableScreens } from '../user/availableScreens';
import { rebuildMenu } from '../user/roleWorkflows';
import UserActions, { UserTypes } from '../user/userSlice';
import type { AppConfigApi } from './AppConfigApi';
import type { CampusLegalApi } from './CampusLegalApi';
import ConfigActions, { ConfigTypes } from './configSlice';

type ActionFor<Name extends keyof typeof ConfigActions> = ReturnType<(typeof ConfigActions)[Name]>;

export function* getAuthConfig(
  api: typeof AppConfigApi,
  { appConfigKey, appConfigSecretKey, deviceId }: ActionFor<'authConfigRequest'>,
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

export function* getAppConfig(api: typeof AppConfigApi, { jweToken }: ActionFor<'appConfigRequest'>) {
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

export function* getConfig(defaultWidgetKeys: () => string[], _action: ActionFor<'configRequest'>) {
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

export function* editFavorites(_: undefined, { favorites }: ActionFor<'editFavorites'>) {
  yield* storeList('FAVORITES', favorites, 'EditFavorites');
}

export function* editFavoriteWidgets(_: undefined, { favoriteWidgets }: ActionFor<'editFavoriteWidgets'>) {
  yield* storeList('FAVORITE_WIDGETS', favoriteWidgets, 'EditWidgetFavorites');
}

export function* editNewsFavoriteTags(_: undefined, { favorites }: ActionFor<'editNewsFavorites'>) {
  yield* storeList('NEWS_FAVORITE_TAGS', favorites, 'EditNewsFavorites');
}

export function* editCampus(_: undefined, { campus }: ActionFor<'editCampusPreferences'>) {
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

export function* checkCampusAndLegal(api: typeof CampusLegalApi, { theme, isDark }: ActionFor<'campusLegalRequest'>) {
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

/** Signing out drops the pending terms and the onboarding slides, which the next person must be shown too. */
export function* repeatCampusCheckAtSignOut() {
  let lastCheck: ActionFor<'campusLegalRequest'> | undefined;
  while (true) {
    const action = yield* take<ActionFor<'campusLegalRequest'> | ReturnType<typeof UserActions.logoutSuccess>>([
      ConfigTypes.CAMPUS_LEGAL_REQUEST,
      UserTypes.LOGOUT_SUCCESS,
    ]);
    if (action.type === ConfigTypes.CAMPUS_LEGAL_REQUEST) lastCheck = action;
    else if (lastCheck) yield* put(lastCheck);
  }
}
