import { all, call, fork, join, put, select } from 'typed-redux-saga';
import { BuildConfig } from '../../platform/BuildConfig';
import { setAttributes, setUserId } from '../../platform/crashReports';
import { removeDocuments } from '../../platform/files';
import { limitTime } from '../../platform/timers';
import { clearWebData } from '../../platform/webData';
import { areTokensRefused, errorMessage } from '../api/failure';
import { phoneZone } from '../clock';
import { getPublicContactData } from '../config/ContactsApi';
import ConfigActions, { firstScreenOf } from '../config/configSlice';
import { errorLog, infoLog, serviceErrorLog } from '../logs';
import { dropMessagingToken } from '../notifications/messagingToken';
import { TopicPrefixes } from '../notifications/NotificationsApi';
import NotificationsActions from '../notifications/notificationsSlice';
import { renewTopics } from '../notifications/renewTopics';
import { readStoredList } from '../readStoredList';
import { ScreenCodes } from '../screenCodes';
import type { StoreState } from '../store/StoreState';
import { getAvailableScreens } from './availableScreens';
import { getRoles } from './roleWorkflows';
import { readClaims } from './tokenClaims';
import type { UserApi } from './UserApi';
import { forgetPerson, readPreferences, setPublicUser, writePreferences } from './userPreferences';
import UserActions, { ACTIVE_EXTRA_ROLES } from './userSlice';
import { fetchDokaroToken } from './withDokaroToken';

type Api = typeof UserApi;
type Claims = ReturnType<typeof readClaims>;

const RATING_VISITS = 10;
const TRACES_TIMEOUT = 3_000;
/** The platform's words for a session that is gone; an embedded start may then sign in once more. */
const NO_CURRENT_USER = 'No current user';

const selectConfig = (state: StoreState) => state.config;

/** Writes what the back-end calls of this session send along. */
function* storeIdentity(claims: Claims, isPublic: boolean, refreshSession: boolean | undefined) {
  const { appConfig } = yield* select(selectConfig);
  const { credentials, login } = appConfig ?? {};
  const [knownToken] = yield* call(readPreferences, 'dk_token');
  yield* call(writePreferences, {
    access_key: credentials?.access_key,
    secret_key: credentials?.secret_key,
    user_identity: isPublic ? null : claims.userIdentity,
    idgriu: isPublic ? null : claims.idgriu,
    full_username: claims.fullUsername,
    preferred_username: claims.username,
    user_card: claims.userCard,
    ...(claims.timeZone && { zonename: claims.timeZone }),
    // A restored session keeps its tokens: they may have been renewed since this claim was issued. It has none yet where
    // the app was closed during the sign-in.
    ...(!(refreshSession && knownToken) && { dk_token: claims.dkToken, dk_refresh: claims.dkRefresh }),
  });
  if (claims.dkToken) return;
  try {
    yield* call(fetchDokaroToken, claims.idgriu, login);
  } catch (error) {
    // What needs the token asks for it again.
    serviceErrorLog(error);
  }
}

/** Counts a session; true at every tenth one, until the person has answered the rating card. */
async function countVisit(): Promise<boolean> {
  const [answered, visits] = await readPreferences('rating_completed', 'visits_counter');
  if (answered === 'true') return false;
  const count = (Number(visits) || 0) + 1;
  const isDue = count >= RATING_VISITS;
  await writePreferences({ visits_counter: String(isDue ? 0 : count) });
  return isDue;
}

function labelCrashReports({ username, idgriu, iddk, idndi }: Claims, roles: string[] | null, university = '') {
  if (BuildConfig.HUAWEI) return;
  if (idgriu) setUserId(idgriu);
  setAttributes({
    username: username ?? '',
    iddk: iddk ?? '',
    idndi: idndi ?? '',
    roles: (roles ?? []).join(','),
    environment: BuildConfig.ENVIRONMENT,
    sdk: String(BuildConfig.SDK),
    university,
  });
}

/** Removes what the phone keeps of a person beside the app: crash reports, web pages, documents and messages. */
async function clearTraces(): Promise<void> {
  if (!BuildConfig.HUAWEI) {
    setUserId('');
    setAttributes({ username: '', iddk: '', idndi: '', roles: '' });
  }
  // The host app's own web pages keep their sign-ins where those of an embedded build do.
  const clearingPages = BuildConfig.SDK ? Promise.resolve() : clearWebData();
  const clearing = [clearingPages, removeDocuments(), dropMessagingToken()].map((work) =>
    limitTime(work, TRACES_TIMEOUT, 'What the last person left could not be cleared in time').catch((error) =>
      errorLog('Logout', error),
    ),
  );
  await Promise.all(clearing);
}

/** Removes what is left of a session that has ended without a sign-out. */
function* clearLeftovers(...kept: string[]) {
  yield* fork(clearTraces);
  yield* call(forgetPerson, ...kept);
  yield* put(UserActions.logoutSuccess());
}

function* openUser(
  api: Api,
  claims: Claims,
  { isGuest = false, isPublicAccess = false, publicRol, refreshSession }: ReturnType<typeof UserActions.userRequest>,
) {
  const isPublic = isGuest || isPublicAccess;
  yield* storeIdentity(claims, isPublic, refreshSession);

  const roleCheck = yield* fork(getRoles, api);
  const { roles, publicContactData, isRatingDue, extraRoles, stored } = yield* all({
    // The token of a new session has them; a restored one waits for those that the back end holds now.
    roles: refreshSession ? join(roleCheck) : call(() => claims.roles),
    publicContactData: call(async () => (isPublicAccess && publicRol ? getPublicContactData(publicRol) : null)),
    isRatingDue: call(async () => !isPublic && countVisit()),
    extraRoles: call(readStoredList, ACTIVE_EXTRA_ROLES, []),
    stored: call(readPreferences, 'zonename', 'onboarding_completed'),
  });
  const [timeZone, onboardingCompleted] = stored;
  const { appConfig, notificationScreen } = yield* select(selectConfig);
  const hasFirstSteps = yield* select(({ webview }: StoreState) => webview.onboardingSlides?.length !== 0);
  const [availableScreens, availableWidgets] = getAvailableScreens(
    roles && [...roles, ...extraRoles],
    appConfig?.enabled,
    appConfig,
  );
  const firstScreen = isPublicAccess ? ScreenCodes.core.menu : (notificationScreen ?? firstScreenOf(appConfig));

  if (isPublic || onboardingCompleted || !hasFirstSteps) yield* put(UserActions.skipOnboarding());
  yield* put(ConfigActions.setInitialScreen(firstScreen));
  yield* put(
    UserActions.userSuccess({
      username: claims.username,
      name: claims.name,
      fullName: claims.fullName,
      idgriu: claims.idgriu,
      iddk: claims.iddk,
      userLegal: claims.userLegal,
      isGuest,
      isPublicAccess,
      publicRol: publicRol ?? null,
      publicContactData,
      roles,
      activeExtraRoles: extraRoles,
      availableScreens,
      availableWidgets,
      timeZone: timeZone ?? phoneZone(),
      timeZoneOld: claims.timeZoneOld,
      showRatingCard: isRatingDue && Boolean(appConfig?.rateAndShare?.shareAndRate),
    }),
  );
  labelCrashReports(claims, roles, appConfig?.identifiers?.universityShort);
  infoLog('Usuario logado OK');
  const { campusPreference } = yield* select(selectConfig);
  yield* renewTopics([TopicPrefixes.campus], [[TopicPrefixes.campus, campusPreference]]);
  yield* put(NotificationsActions.subscribeTopicsRequest());
}

function* checkSession(api: Api, action: ReturnType<typeof UserActions.userRequest>) {
  const { isGuest, isPublicAccess, refreshSession, sdkDk, jweToken } = action;
  const login = yield* select((state: StoreState) => state.config.appConfig?.login);
  const [wasPublic, lastLoginIsSaas, lastUsername] = yield* call(
    readPreferences,
    'current_session_public_access',
    'lastSdkLoginIsSaas',
    'full_username',
  );
  const canUseHostToken = BuildConfig.SDK && !sdkDk;

  if (canUseHostToken && lastUsername && (lastLoginIsSaas === 'true') !== Boolean(login?.loginSaaS)) {
    yield* call(api.logout);
    yield* put(UserActions.sdkLoginRequest(jweToken));
    return;
  }
  if (refreshSession && wasPublic === 'true') {
    // Waits for the end: a sign-out still under way would also end the session that is opened next.
    yield* logout(api);
    yield* put(UserActions.userFailure('Logout previous guest session'));
    return;
  }

  // Whoever closes the app while the session is read would otherwise stay signed in to a visitors' account.
  yield* call(setPublicUser, Boolean(isGuest || isPublicAccess));
  const session = yield* call(api.getCurrentUser);
  const payload = session.tokens?.idToken?.payload;
  if (!payload) {
    if (canUseHostToken) {
      yield* put(UserActions.sdkLoginRequest(jweToken));
      return;
    }
    if (lastUsername) yield* clearLeftovers();
    yield* put(UserActions.userFailure('Session expired'));
    return;
  }

  const claims = readClaims(payload, login);
  if (lastUsername && lastUsername !== claims.fullUsername) {
    // The sign-in has stored its type already.
    yield* clearLeftovers('auth_type');
  }
  yield* openUser(api, claims, action);
}

/** Turns the platform's session into the signed-in user. */
export function* getCurrentUser(api: Api, action: ReturnType<typeof UserActions.userRequest>) {
  try {
    yield* checkSession(api, action);
  } catch (error) {
    const hasTriedAgain = yield* select((state: StoreState) => state.user.sdkLoginTries);
    if (BuildConfig.SDK && !action.sdkDk && !hasTriedAgain && errorMessage(error) === NO_CURRENT_USER) {
      yield* put(UserActions.setSdkLoginTries(true));
      yield* put(UserActions.sdkLoginRequest(action.jweToken));
      infoLog('Reintento de login en SDK');
      return;
    }
    errorLog('UserCheck', error);
    // Whoever sees the login screen again walks away; the next start must not open the account.
    if (!action.refreshSession) yield* logout(api);
    // The next start may still restore a session that couldn't be checked, but not one that was ended.
    if (!action.refreshSession || !areTokensRefused(error)) yield* put(UserActions.signInFailure(error));
    yield* put(UserActions.userFailure(error));
  }
}

export function* logout(api: Api, _action?: unknown) {
  try {
    // In a browser the university's sign-out page may take the app's place: the next start then does what is left.
    if (!BuildConfig.SDK) yield* call(setPublicUser, true);
    const { internetConnection } = yield* select(selectConfig);
    yield* call(api.logout, internetConnection !== false);
    yield* all([call(forgetPerson), call(clearTraces)]);
    yield* put(UserActions.logoutSuccess());
    yield* call(setPublicUser, false);
  } catch (error) {
    serviceErrorLog(error);
    yield* put(UserActions.logoutFailure(errorMessage(error)));
  }
}
