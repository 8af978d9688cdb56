import { BuildConfig } from '../../platform/BuildConfig';
import type { PublicContact } from '../config/ContactsApi';
import { defineSlice } from '../store/defineSlice';

export const ACTIVE_EXTRA_ROLES = 'ACTIVE_EXTRA_ROLES';

export interface Notice {
  nid: string | number;
  title?: string;
  description?: string;
  /** The label of the notice's button. */
  text?: string;
  /** What the button opens. */
  text_clave?: string;
  /** "false" marks a notice for after sign-in. */
  before_login?: string;
  start_date?: string;
  end_date?: string;
}

export interface CodeInfo {
  nombre?: string;
  primer_apellido?: string;
  /** Many people have none. */
  segundo_apellido?: string | null;
  documento_identificacion?: string | number;
  email?: string;
  /** "on" lets the person edit the names. */
  editable?: string;
}

/** What belongs to one person's session; nothing of it outlives a sign-out. */
export interface UserSession {
  username: string | null;
  name: string | null;
  fullName: string | null;
  idgriu: string | null;
  iddk: string | null;
  /** The version of the terms that the person accepted. */
  userLegal: string | null;
  isGuest: boolean;
  isPublicAccess: boolean;
  publicRol: string | null;
  publicContactData: PublicContact | null;
  roles: string[] | null;
  activeExtraRoles: string[] | null;
  availableScreens: string[] | null;
  availableWidgets: string[] | null;
  showRatingCard: boolean;
}

interface UserZone {
  /** IANA zone name; 0 until the first session. */
  timeZone: string | 0;
  /** Hours from UTC. */
  timeZoneOld: number;
}

export interface UserState extends UserSession, UserZone {
  loading: boolean;
  loadingCPass: boolean;
  isSuccessCPass: boolean;
  loadingCMail: boolean;
  isSuccessCMail: boolean;
  /** The last failure: a text, the back end's texts by field, a record with `catchError`, or an exception. */
  error: unknown;
  /** Why the sign-in has failed during which the screens were taken away; the next login screen tells it. */
  signInError: unknown;
  isRegisterUserSuccess: boolean;
  isRecoveryPasswordSuccess: boolean;
  isLoggedIn: boolean;
  isSigningOut: boolean;
  onboardingCompleted: boolean;
  /** The session check has ended, with or without a session. */
  userChecked: boolean;
  sdkLoginTries: boolean;
  campusError: boolean;
  isSuccessCampusLegal: boolean;
  codeInfo: CodeInfo | null;
  codeInfoUpdated: boolean;
  lastVersion: boolean | null;
  typeVersion: string | null;
  beforeNotice: Notice[] | null;
  afterNotice: Notice[] | null;
  webviewLoading: boolean;
  isWebviewServiceError: boolean;
  /** What couldn't be had of the roles and the menu is asked for again. */
  loadingMenu: boolean;
  /** The failure that stops start-up. */
  initialError: unknown;
  loaderSpinner: boolean;
  loadingPublicContact: boolean;
}

declare module '../store/StoreState' {
  interface StoreState {
    user: UserState;
  }
}

const NO_SESSION: UserSession = {
  username: null,
  name: null,
  fullName: null,
  idgriu: null,
  iddk: null,
  userLegal: null,
  isGuest: false,
  isPublicAccess: false,
  publicRol: null,
  publicContactData: null,
  roles: null,
  activeExtraRoles: null,
  availableScreens: null,
  availableWidgets: null,
  showRatingCard: false,
};

const INITIAL_STATE: UserState = {
  ...NO_SESSION,
  timeZone: 0,
  timeZoneOld: 0,
  loading: false,
  loadingCPass: false,
  isSuccessCPass: false,
  loadingCMail: false,
  isSuccessCMail: false,
  error: null,
  signInError: null,
  isRegisterUserSuccess: false,
  isRecoveryPasswordSuccess: false,
  isLoggedIn: false,
  isSigningOut: false,
  onboardingCompleted: false,
  userChecked: false,
  sdkLoginTries: false,
  campusError: false,
  isSuccessCampusLegal: false,
  codeInfo: null,
  codeInfoUpdated: false,
  lastVersion: null,
  typeVersion: null,
  beforeNotice: null,
  afterNotice: null,
  webviewLoading: false,
  isWebviewServiceError: false,
  loadingMenu: false,
  initialError: null,
  loaderSpinner: false,
  loadingPublicContact: false,
};

// Nothing survives a restart here: each start checks the session anew, and the person's choices are preferences.
export const userSlice = defineSlice(
  'user',
  INITIAL_STATE,
  {
    userRequest: (
      isGuest?: boolean,
      isPublicAccess?: boolean,
      publicRol?: string,
      refreshSession?: boolean,
      sdkDk?: boolean,
      jweToken?: string,
    ) => ({ isGuest, isPublicAccess, publicRol, refreshSession, sdkDk, jweToken }),
    userSuccess: (session: UserSession & UserZone) => session,
    userFailure: (error: unknown, campusError?: boolean) => ({ error, campusError }),
    signInFailure: (error: unknown) => ({ error }),
    campusCheckStarted: () => ({}),
    startAgain: () => ({}),
    campusAndLegalSuccess: () => ({}),
    samlLoginRequest: () => ({}),
    signInRequest: (username: string, password: string, authType?: string, sdkDk?: boolean) => ({
      username,
      password,
      authType,
      sdkDk,
    }),
    sdkLoginRequest: (jweToken?: string) => ({ jweToken }),
    logoutRequest: () => ({}),
    logoutSuccess: () => ({}),
    logoutFailure: (error: string) => ({ error }),
    guestLoginRequest: (rol: string) => ({ rol }),
    cleanError: () => ({}),
    completeOnboarding: () => ({}),
    skipOnboarding: () => ({}),
    invitationCodeCheckRequest: (code?: string) => ({ code }),
    invitationCodeCheckSuccess: (codeInfo: CodeInfo) => ({ codeInfo }),
    invitationCodeCheckFailure: (error: string) => ({ error }),
    registerDkUserRequest: (
      name?: string,
      surname1?: string,
      surname2?: string,
      password?: string,
      email?: string,
      dni?: string | number,
      code?: string,
    ) => ({ name, surname1, surname2, password, email, dni, code }),
    registerDkUserSuccess: () => ({}),
    registerDkUserFailure: (error: unknown) => ({ error }),
    recoveryPasswordDkRequest: (mail?: string) => ({ mail }),
    recoveryPasswordDkSuccess: () => ({}),
    recoveryPasswordDkFailure: (error?: string) => ({ error }),
    checkVersionRequest: (versionDevice: string) => ({ versionDevice }),
    checkVersionSuccess: (lastVersion: boolean, typeVersion?: string) => ({ lastVersion, typeVersion }),
    changePasswordRequest: (currentPassword?: string, newPassword?: string) => ({ currentPassword, newPassword }),
    changePasswordSuccess: () => ({}),
    changePasswordFailure: (error?: string) => ({ error }),
    changeMailRequest: (newMail?: string) => ({ newMail }),
    changeMailSuccess: () => ({}),
    changeMailFailure: (error?: string) => ({ error }),
    checkNoticeRequest: () => ({}),
    checkNoticeSuccess: (beforeNotice: Notice[] | null, afterNotice: Notice[] | null) => ({
      beforeNotice,
      afterNotice,
    }),
    checkNoticeFailure: (error: string) => ({ error }),
    dismissRating: () => ({}),
    extraRolesRefreshRequest: (extraRoles: string[]) => ({ extraRoles }),
    extraRolesRefreshSuccess: (availableScreens: string[], availableWidgets: string[]) => ({
      availableScreens,
      availableWidgets,
    }),
    extraRolesRefreshFailure: (error: string) => ({ error }),
    repairMenuRequest: () => ({}),
    setLoadingMenu: (loadingMenu: boolean) => ({ loadingMenu }),
    checkRolesRequest: (userName?: string) => ({ userName }),
    checkRolesSuccess: (roles: string[]) => ({ roles }),
    checkRolesFailure: (error: unknown) => ({ error }),
    setSdkLoginTries: (tries: boolean) => ({ tries }),
    setLoaderSpinner: () => ({}),
    publicContactRequest: () => ({}),
    publicContactAnswer: (publicContactData: PublicContact | null) => ({ publicContactData }),
  },
  {
    // Whoever looked round as a guest before still has the first steps to do.
    userRequest: () => ({ loading: true, userChecked: false, onboardingCompleted: false }),
    userSuccess: ({ campusError }, { type: _type, ...session }) => ({
      ...session,
      loading: false,
      isLoggedIn: true,
      signInError: null,
      userChecked: true,
      loaderSpinner: false,
      isWebviewServiceError: false,
      webviewLoading: !campusError,
    }),
    // A failed session must not hide that the campus check has failed: without it no menu would ever be built.
    userFailure: (state, { error, campusError = state.campusError }) => ({
      loading: false,
      isLoggedIn: false,
      error,
      campusError,
      initialError: campusError || BuildConfig.SDK ? error : null,
      userChecked: true,
    }),
    signInFailure: (_state, { error }) => ({ signInError: error }),
    // The menu and the terms wait for the new check, also when an earlier one had succeeded.
    campusCheckStarted: () => ({ initialError: null, campusError: false, isSuccessCampusLegal: false }),
    campusAndLegalSuccess: () => ({ isSuccessCampusLegal: true }),
    // Or the sign-in screen would stand there until the session is looked at again, also over a host app.
    startAgain: () => ({ initialError: null, userChecked: false }),
    signInRequest: () => ({ loading: true }),
    sdkLoginRequest: () => ({ loading: true }),
    // The platform may take its time: meanwhile the loader stands in the place of the person's screens.
    logoutRequest: () => ({ isSigningOut: true, loaderSpinner: true }),
    logoutSuccess: () => ({
      ...NO_SESSION,
      isLoggedIn: false,
      isSigningOut: false,
      webviewLoading: false,
      loadingPublicContact: false,
      // Changes that still run go on, but the next person's forms don't wait for them.
      loadingCPass: false,
      loadingCMail: false,
      codeInfo: null,
      codeInfoUpdated: false,
    }),
    logoutFailure: (_state, { error }) => ({ error, isSigningOut: false }),
    guestLoginRequest: () => ({ loading: true }),
    cleanError: () => ({ error: null, signInError: null }),
    completeOnboarding: () => ({ onboardingCompleted: true }),
    skipOnboarding: () => ({ onboardingCompleted: true }),
    invitationCodeCheckRequest: () => ({ loading: true, codeInfoUpdated: false }),
    invitationCodeCheckSuccess: (_state, { codeInfo }) => ({ codeInfo, loading: false, codeInfoUpdated: true }),
    invitationCodeCheckFailure: (_state, { error }) => ({ error, loading: false }),
    registerDkUserRequest: () => ({ loading: true, isRegisterUserSuccess: false }),
    registerDkUserSuccess: () => ({ loading: false, isRegisterUserSuccess: true, error: null }),
    registerDkUserFailure: (_state, { error }) => ({ error, loading: false }),
    recoveryPasswordDkRequest: () => ({ loading: true, isRecoveryPasswordSuccess: false }),
    recoveryPasswordDkSuccess: () => ({ loading: false, isRecoveryPasswordSuccess: true }),
    recoveryPasswordDkFailure: (_state, { error }) => ({ error, loading: false }),
    checkVersionRequest: () => ({ loading: true }),
    checkVersionSuccess: (_state, { lastVersion, typeVersion = null }) => ({
      loading: false,
      lastVersion,
      typeVersion,
    }),
    changePasswordRequest: () => ({ loadingCPass: true, isSuccessCPass: false }),
    changePasswordSuccess: () => ({ loadingCPass: false, isSuccessCPass: true }),
    changePasswordFailure: (_state, { error }) => ({ error, loadingCPass: false }),
    changeMailRequest: () => ({ loadingCMail: true, isSuccessCMail: false }),
    changeMailSuccess: () => ({ loadingCMail: false, isSuccessCMail: true }),
    changeMailFailure: (_state, { error }) => ({ error, loadingCMail: false }),
    // Nobody waits for notices: the loader would cover the sign-in, and later the home screen.
    checkNoticeSuccess: (_state, { beforeNotice, afterNotice }) => ({ beforeNotice, afterNotice }),
    checkNoticeFailure: () => ({ beforeNotice: null, afterNotice: null }),
    dismissRating: () => ({ showRatingCard: false }),
    extraRolesRefreshRequest: (_state, { extraRoles }) => ({
      activeExtraRoles: extraRoles,
      webviewLoading: true,
      isWebviewServiceError: false,
    }),
    extraRolesRefreshSuccess: (_state, { availableScreens, availableWidgets }) => ({
      webviewLoading: false,
      isWebviewServiceError: false,
      availableScreens,
      availableWidgets,
    }),
    extraRolesRefreshFailure: () => ({ webviewLoading: false, isWebviewServiceError: true }),
    setLoadingMenu: (_state, { loadingMenu }) => ({ loadingMenu }),
    checkRolesSuccess: (_state, { roles }) => ({ roles }),
    checkRolesFailure: (_state, { error }) => ({ error }),
    setSdkLoginTries: (_state, { tries }) => ({ sdkLoginTries: tries }),
    setLoaderSpinner: () => ({ loaderSpinner: true }),
    publicContactRequest: () => ({ loadingPublicContact: true }),
    publicContactAnswer: (_state, { publicContactData }) => ({ publicContactData, loadingPublicContact: false }),
  },
);

export const { Types: UserTypes, Actions: UserActions } = userSlice;
export default UserActions;
