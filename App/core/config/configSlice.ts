/*
 * Holds the configuration part of the store: the state, the actions that change it and the
 * reducers that answer them. An action creator in the first table shapes the payload, and the
 * reducer under the same key in the second table returns just the fields that change. Requests
 * start workflows elsewhere, whose success and failure actions come back here. The token has to be
 * in the state before the app configuration is requested, because that workflow reads it from
 * here. Colours and the fallback screen are worked out from the app configuration held at the
 * moment of the action.
 */
import type { InitialParams } from '../initialParams';
import { ScreenCodes } from '../screenCodes';
import { defineSlice } from '../store/defineSlice';
import type { Theme } from '../theme/Theme';
import type { AppConfig, ConfiguredColors } from './appConfig';
import type { RootModalHandle } from './rootModalHandle';

export interface Campus {
  nid: string;
  title: string;
  image?: string;
}

export interface MapData {
  tags: string[];
}

export interface ConfigState {
  favoriteWidgets: string[];
  mapData: MapData | null;
  favorites: string[];
  /**
   * Filled from `newsFavoriteTags` on loading and from `favorites` on editing; the payload names
   * differ from this field.
   */
  newsFavoriteTagKeys: string[];
  /**
   * Null until `setCampus` brings a list, so an empty list and "not loaded yet" can be told apart.
   */
  availableCampus: Campus[] | null;
  campusPreference: string | null;
  /** Absent while the platform cannot yet tell. */
  internetConnection: boolean | null | undefined;
  initialScreen: string | null;
  notificationScreen: string | null;
  /**
   * Two things can be null here: the ref itself before `setModalRef`, and its `current` while no
   * sheet is mounted. Check both before calling the handle.
   */
  modalRef: { current: RootModalHandle | null } | null;
  isOpenModal: boolean | null;
  /** The open sheet leaves nothing of the screen to use. */
  isScreenCovered: boolean;
  /**
   * True from the choice of a campus until its workflow has finished, also when that workflow
   * failed.
   */
  loadingCampus: boolean;
  appConfig: AppConfig | null;
  authConfigToken: string | null;
  deviceId: string | null | undefined;
  /**
   * Null before the first request and after a restart, false once `configRequest` is sent, true
   * after a failure of the token, the app configuration or the stored settings.
   */
  initialError: boolean | null;
  /** How often the user asked to restart the start-up sequence. */
  refreshApp: number | null;
  /**
   * Absent until `setColors` has run, as the initial state gives no colours.
   */
  colors?: ConfiguredColors;
}

declare module '../store/StoreState' {
  interface StoreState {
    config: ConfigState;
  }
}

/**
 * Hex values without a leading "#", used one by one for whichever colour neither the host nor the
 * configuration gives.
 */
const DefaultColors: ConfiguredColors = {
  primary: '006fa2',
  secondary: 'd44200',
  tertiary: '006fa2',
  primaryDark: '2B2F34',
  secondaryDark: 'E95224',
  tertiaryDark: '14A9EE',
  secondaryLight: false,
};

const LIGHT_BUTTONS_TEXT_COLOR = '343539';

/**
 * Decides each colour on its own: host app first, then the university, then the default. `||` lets
 * an empty text fall through too: a host value '' with 'aa0000' configured gives 'aa0000', and
 * with nothing configured the primary becomes '006fa2'. For `secondaryLight` the host can only
 * switch it on; another text colour from the host leaves a configured true as it is.
 */
function chooseColors(configured: AppConfig['colors'], host: InitialParams | undefined): ConfiguredColors {
  return {
    primary: host?.PRIMARY_COLOR || configured?.primary || DefaultColors.primary,
    secondary: host?.SECONDARY_COLOR || configured?.secondary || DefaultColors.secondary,
    tertiary: host?.TERTIARY_COLOR || configured?.tertiary || DefaultColors.tertiary,
    primaryDark: host?.PRIMARY_DARK_COLOR || configured?.primaryDark || DefaultColors.primaryDark,
    secondaryDark: host?.SECONDARY_DARK_COLOR || configured?.secondaryDark || DefaultColors.secondaryDark,
    tertiaryDark: host?.TERTIARY_DARK_COLOR || configured?.tertiaryDark || DefaultColors.tertiaryDark,
    secondaryLight: host?.BUTTONS_TEXT_COLOR === LIGHT_BUTTONS_TEXT_COLOR || Boolean(configured?.secondaryLight),
  };
}

/** What texts call the university: by its full name where it goes by no shorter one. */
export const universityName = (appConfig: AppConfig | null): string =>
  appConfig?.identifiers?.universityShort || appConfig?.identifiers?.university || '';

/** Where the university lets the app open. */
export const firstScreenOf = (appConfig: AppConfig | null): string =>
  appConfig?.homePage?.homepage === 'menu' ? ScreenCodes.core.menu : ScreenCodes.core.home;

/**
 * The connection starts as true, so that screens don't count as offline before the first report.
 */
const INITIAL_STATE: ConfigState = {
  favoriteWidgets: [],
  mapData: null,
  favorites: [],
  newsFavoriteTagKeys: [],
  availableCampus: null,
  campusPreference: null,
  internetConnection: true,
  initialScreen: null,
  notificationScreen: null,
  modalRef: null,
  isOpenModal: null,
  isScreenCovered: false,
  loadingCampus: false,
  appConfig: null,
  authConfigToken: null,
  deviceId: null,
  initialError: null,
  refreshApp: null,
};

export const configSlice = defineSlice(
  'config',
  INITIAL_STATE,
  {
    configRequest: (theme?: Theme) => ({ theme }),
    configSuccess: (
      favoriteWidgets: string[],
      mapData: MapData | null,
      favorites: string[],
      newsFavoriteTags: string[],
    ) => ({ favoriteWidgets, mapData, favorites, newsFavoriteTags }),
    configFailure: () => ({}),
    editFavoriteWidgets: (favoriteWidgets: string[]) => ({ favoriteWidgets }),
    editFavorites: (favorites: string[]) => ({ favorites }),
    // The payload has the same shape as that of `editFavorites`, but its reducer writes the news
    // tags.
    editNewsFavorites: (favorites: string[]) => ({ favorites }),
    editCampusPreferences: (campus: string) => ({ campus }),
    editCampusPreferencesSuccess: () => ({}),
    campusLegalRequest: (theme: Theme, isDark: boolean) => ({ theme, isDark }),
    setCampus: (availableCampus: Campus[], campusPreference: string | null) => ({ availableCampus, campusPreference }),
    setInternetConnection: (isConnected?: boolean | null) => ({ isConnected }),
    setInitialScreen: (screen: string) => ({ screen }),
    setNotificationScreen: (screen?: string) => ({ screen }),
    setModalRef: (modalRef: ConfigState['modalRef']) => ({ modalRef }),
    // Closing with `false` alone also resets `isScreenCovered`, thanks to the default.
    setIsOpenModal: (isOpen: boolean, coversScreen = false) => ({ isOpen, coversScreen }),
    setDeviceId: (deviceId?: string) => ({ deviceId }),
    setColors: (sdkColors?: InitialParams) => ({ sdkColors }),
    setRefreshApp: () => ({}),
    appConfigRequest: (jweToken?: string) => ({ jweToken }),
    appConfigSuccess: (appConfig: AppConfig) => ({ appConfig }),
    appConfigFailure: (error: unknown) => ({ error }),
    authConfigRequest: (appConfigKey?: string, appConfigSecretKey?: string, deviceId?: string) => ({
      appConfigKey,
      appConfigSecretKey,
      deviceId,
    }),
    authConfigSuccess: (authConfigToken: string) => ({ authConfigToken }),
    authConfigFailure: (error: unknown) => ({ error }),
  },
  {
    configRequest: () => ({ initialError: false }),
    configSuccess: (_state, { favoriteWidgets, mapData, favorites, newsFavoriteTags }) => ({
      favoriteWidgets,
      mapData,
      favorites,
      newsFavoriteTagKeys: newsFavoriteTags,
    }),
    configFailure: () => ({ initialError: true }),
    editFavoriteWidgets: (_state, { favoriteWidgets }) => ({ favoriteWidgets }),
    editFavorites: (_state, { favorites }) => ({ favorites }),
    editNewsFavorites: (_state, { favorites }) => ({ newsFavoriteTagKeys: favorites }),
    editCampusPreferences: (_state, { campus }) => ({ campusPreference: campus, loadingCampus: true }),
    editCampusPreferencesSuccess: () => ({ loadingCampus: false }),
    setCampus: (_state, { availableCampus, campusPreference }) => ({ availableCampus, campusPreference }),
    // Null and undefined both mean "unknown" and count as equal, so a report of null over
    // undefined changes nothing, while true followed by false is written.
    setInternetConnection: (state, { isConnected }) =>
      (isConnected ?? null) === (state.internetConnection ?? null) ? undefined : { internetConnection: isConnected },
    setInitialScreen: (_state, { screen }) => ({ initialScreen: screen }),
    // Without a screen in the action this falls back to the menu or the home screen, and to home
    // while no configuration is loaded.
    setNotificationScreen: ({ appConfig }, { screen }) => ({
      notificationScreen: screen ?? firstScreenOf(appConfig),
    }),
    setModalRef: (_state, { modalRef }) => ({ modalRef }),
    setIsOpenModal: (_state, { isOpen, coversScreen }) => ({ isOpenModal: isOpen, isScreenCovered: coversScreen }),
    setDeviceId: (_state, { deviceId }) => ({ deviceId }),
    // Reads the configuration as it is now. A configuration that arrives later doesn't recompute
    // the colours, so `setColors` has to follow it.
    setColors: ({ appConfig }, { sdkColors }) => ({ colors: chooseColors(appConfig?.colors, sdkColors) }),
    // Counting up gives each restart a new value that can be noticed: null becomes 1, then 2. The
    // old error and configuration go at the same time, so that the new start doesn't begin with
    // them.
    setRefreshApp: ({ refreshApp }) => ({ refreshApp: (refreshApp ?? 0) + 1, initialError: null, appConfig: null }),
    appConfigSuccess: (_state, { appConfig }) => ({ appConfig }),
    appConfigFailure: () => ({ initialError: true, appConfig: null }),
    // Start-up goes on when a token arrives, also when it is the same one again.
    authConfigRequest: () => ({ authConfigToken: null }),
    authConfigSuccess: (_state, { authConfigToken }) => ({ authConfigToken }),
    authConfigFailure: () => ({ initialError: true, authConfigToken: null }),
  },
  ['favoriteWidgets', 'favorites', 'newsFavoriteTagKeys', 'availableCampus', 'campusPreference', 'colors'],
);

export const { Types: ConfigTypes, Actions: ConfigActions } = configSlice;
export default ConfigActions;
