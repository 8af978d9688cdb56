import { call, fork, put, select } from 'typed-redux-saga';
import { isRecord } from '../api/failure';
import { getPublicContactData } from '../config/ContactsApi';
import { errorLog, infoLog, serviceErrorLog } from '../logs';
import { checkWebview } from '../menu/menuBuilding';
import WebViewActions from '../menu/webviewSlice';
import type { StoreState } from '../store/StoreState';
import { getAvailableScreens } from './availableScreens';
import type { UserApi } from './UserApi';
import { readPreferences, writePreferences } from './userPreferences';
import UserActions, { ACTIVE_EXTRA_ROLES } from './userSlice';

type Api = typeof UserApi;

function* requestRoleCheck(api: Api) {
  const login = yield* select((state: StoreState) => state.config.appConfig?.login);
  const [fullUsername, dkToken, authType] = yield* call(readPreferences, 'full_username', 'dk_token', 'auth_type');
  const { data } = yield* call(api.checkRoles, fullUsername, dkToken, authType, login?.loginSaaS);
  if (!isRecord(data)) throw new Error('Wrong data received after role check api call');
  return { roles: data.roles ?? [], updated: data.updated };
}

/** The roles that the back end holds now; null when the check fails. */
export function* getRoles(api: Api) {
  try {
    const { roles } = yield* requestRoleCheck(api);
    infoLog('Roles OK');
    return roles;
  } catch (error) {
    serviceErrorLog(error);
    return null;
  }
}

let lastBuild = 0;
let lastAnswered = 0;

/** The screens, the widgets and the menu for the person's roles and profiles and the chosen campus. */
export function* rebuildMenu() {
  lastBuild += 1;
  const build = lastBuild;
  try {
    const { username, roles, activeExtraRoles } = yield* select((state: StoreState) => state.user);
    const appConfig = yield* select((state: StoreState) => state.config.appConfig);
    const [screens, widgets] = getAvailableScreens(roles, appConfig?.enabled, appConfig);
    const menu = yield* call(checkWebview, [...(roles ?? []), ...(activeExtraRoles ?? [])], screens);
    const latest = yield* select((state: StoreState) => state.user.username);
    // The answer to a former choice, such as that of another campus, may be the later one, also after a sign-out.
    if (build < lastAnswered || latest !== username) return;
    lastAnswered = build;
    if (menu) {
      yield* put(WebViewActions.setWebviewScreens(menu[0], menu[1]));
      yield* put(UserActions.extraRolesRefreshSuccess(screens, widgets));
      return;
    }
  } catch (error) {
    errorLog('MenuRefresh', error);
  }
  yield* put(WebViewActions.setWebviewScreens());
  yield* put(UserActions.extraRolesRefreshFailure('Menu not available'));
}

/** True when the person has other roles now. To someone without any, for want of an answer, each answer is a change. */
function* renewRoles(api: Api) {
  try {
    const { roles, updated } = yield* requestRoleCheck(api);
    if (!updated && (yield* select((state: StoreState) => state.user.roles))) return false;
    yield* put(UserActions.checkRolesSuccess(roles));
    return true;
  } catch (error) {
    errorLog('Checking roles', error);
    yield* put(UserActions.checkRolesFailure(error));
    return false;
  }
}

/** The periodic check: only changed roles rebuild the screens and the menu. */
export function* checkRoles(api: Api, _action: unknown) {
  if (yield* renewRoles(api)) yield* rebuildMenu();
}

/** Asks once more for roles and a menu that couldn't be had before, such as the menu of a campus chosen offline. */
export function* repairMenu(api: Api, { isConnected = true }: { isConnected?: boolean | null }) {
  const { user, config } = yield* select((state: StoreState) => state);
  const { roles, isWebviewServiceError } = user;
  const canAsk = isConnected && config.internetConnection !== false && user.isLoggedIn && !user.webviewLoading;
  if (!canAsk || (roles && !isWebviewServiceError)) return;
  try {
    yield* put(UserActions.setLoadingMenu(true));
    const hasRoles = !roles && (yield* renewRoles(api));
    if (hasRoles || isWebviewServiceError) yield* rebuildMenu();
  } finally {
    yield* put(UserActions.setLoadingMenu(false));
  }
}

function* storeChoice(key: string, value: string) {
  try {
    yield* call(writePreferences, { [key]: value });
  } catch (error) {
    errorLog('StoreChoice', error);
  }
}

/** Remembers for the next starts that the person is done with something. */
export function* rememberDone(key: string, _action: unknown) {
  yield* storeChoice(key, 'true');
}

export function* refreshMenu(_: undefined, { extraRoles }: ReturnType<typeof UserActions.extraRolesRefreshRequest>) {
  yield* fork(storeChoice, ACTIVE_EXTRA_ROLES, JSON.stringify(extraRoles));
  yield* rebuildMenu();
}

/** Asks again for the contact of a visitor's profile, which could not be had when they signed in. */
export function* getPublicContact() {
  const role = yield* select((state: StoreState) => state.user.publicRol);
  yield* put(UserActions.publicContactAnswer(role ? yield* call(getPublicContactData, role) : null));
}
