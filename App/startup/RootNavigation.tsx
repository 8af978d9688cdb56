import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useSamlEvents } from '../core/api/authPlatform';
import { hasSession } from '../core/api/tokenStorage';
import { openStore } from '../core/appShop';
import ConfigActions from '../core/config/configSlice';
import { prepareTexts } from '../core/i18n/Translator';
import { type InitialParams, SdkModuleType } from '../core/initialParams';
import { sameValue } from '../core/sameValue';
import { useAppDispatch, useAppSelector, useSlice } from '../core/store/hooks';
import type { StoreState } from '../core/store/StoreState';
import { currentState } from '../core/store/storeAccess';
import { useFontsReady } from '../core/theme/loadFonts';
import { useTheme } from '../core/theme/ThemeProvider';
import UserActions from '../core/user/userSlice';
import { getLinks, type LinkedRoutes } from '../navigation/getLinks';
import MenuDetailActions from '../navigation/menu/menuDetailSlice';
import { setNavigatorPressNotification, setupNotifications } from '../navigation/notifications/pushNotifications';
import { preloadScreen } from '../navigation/screenOf';
import { BuildConfig } from '../platform/BuildConfig';
import { hideSplash } from '../platform/splash';
import { startInterval, startTimeout } from '../platform/timers';
import TermsAndConditionsActions from '../signin/terms/termsAndConditionsSlice';
import { InitialLoader } from './InitialLoader';
import { areaScreen, isObsoleVersion, loginCheck } from './loginCheck';
import { loadSignIn, loadTabs, NavigatorComponent } from './NavigatorComponent';
import { getContainerStyle, getNavigationTheme } from './navigationStyles';
import { requestConfiguration } from './requestConfiguration';
import { UpdateAppModal } from './UpdateAppModal';

const LOADER_DELAY = 300;
/** Some phones keep the launch picture for good when one leaves the app under it, so it never waits for a slow call. */
const LONGEST_SPLASH = 1000;
const ROLE_CHECK_PERIOD = 2_160_000;

/** Start-up has ended, with an error or with everything loaded. */
const isAppReady = ({ user, config, termsAndConditions }: StoreState): boolean =>
  Boolean(user.initialError || config.initialError) ||
  Boolean(
    user.userChecked &&
      config.appConfig &&
      !user.webviewLoading &&
      !termsAndConditions.loadingTerms &&
      !user.isSigningOut,
  );

const isLoginCompleted = ({ user, termsAndConditions }: StoreState): boolean =>
  user.isLoggedIn && user.onboardingCompleted && termsAndConditions.termsChecked;

const sessionOf = ({ user }: StoreState) => ({
  isLoggedIn: user.isLoggedIn,
  activeExtraRoles: user.activeExtraRoles,
  loaderSpinner: user.loaderSpinner,
  menuIsDue: user.isSuccessCampusLegal && user.isLoggedIn && user.webviewLoading,
});

const configurationOf = ({ config }: StoreState) => ({
  appConfig: config.appConfig,
  authConfigToken: config.authConfigToken,
  refreshApp: config.refreshApp,
});

/** Its modules run while the answers are on their way, in a task of their own: the call for them goes first. */
async function loadFirstScreen(): Promise<void> {
  const isSignedIn = await hasSession().catch(() => false);
  startTimeout(() => {
    prepareTexts();
    if (isSignedIn) loadTabs();
    else loadSignIn().LoginScreen.preload();
  }, 0);
}

/** Carries the app from launch to its first screen and keeps the navigation in step with the session. */
export function RootNavigation({ initialParams }: { initialParams: InitialParams }) {
  const dispatch = useAppDispatch();
  const { theme, isDark } = useTheme();
  const navigation = useNavigationContainerRef<LinkedRoutes>();

  const appReady = useAppSelector(isAppReady);
  const loginCompleted = useAppSelector(isLoginCompleted);
  const { isLoggedIn, activeExtraRoles, loaderSpinner, menuIsDue } = useAppSelector(sessionOf, shallowEqual);
  const { appConfig, authConfigToken, refreshApp } = useAppSelector(configurationOf, shallowEqual);
  const { menuData, webviewScreensFlat } = useSlice('webview', 'menuData', 'webviewScreensFlat');
  const initialScreen = useAppSelector((state) => state.config.initialScreen);
  const hasRoles = useAppSelector((state) => Boolean(state.user.roles));
  const termsAccepted = useAppSelector((state) => state.termsAndConditions.termsAccepted);

  const [showLoader, setShowLoader] = useState(false);

  const isDkModule = initialParams.MODULO === SdkModuleType.dk;
  const jweToken = BuildConfig.SDK && !isDkModule ? initialParams.USER_JWE : undefined;
  const fontsReady = useFontsReady();
  const canRender = fontsReady && (isDkModule || appReady);

  useSamlEvents();

  const isPushSetUp = useRef(false);
  useEffect(() => {
    if (!refreshApp) return;
    isPushSetUp.current = false;
    setShowLoader(true);
    requestConfiguration(dispatch, initialParams);
  }, [refreshApp]);

  useEffect(() => {
    if (!authConfigToken) return;
    dispatch(ConfigActions.appConfigRequest(jweToken));
    loadFirstScreen();
  }, [authConfigToken]);

  // In a task of its own: the call for the menu goes first.
  useEffect(() => (initialScreen ? startTimeout(() => preloadScreen(initialScreen), 0) : undefined), [initialScreen]);

  useEffect(() => {
    if (!appConfig) return;
    dispatch(ConfigActions.configRequest(theme));
    dispatch(ConfigActions.setColors(BuildConfig.SDK ? initialParams : undefined));
    dispatch(ConfigActions.setNotificationScreen());
    loginCheck(dispatch, { isDkModule, theme, isDark, appConfig, jweToken, isRetry: Boolean(refreshApp) });
  }, [appConfig]);

  useEffect(() => startTimeout(() => setShowLoader(true), appConfig ? LOADER_DELAY : LONGEST_SPLASH), [appConfig]);

  useEffect(() => {
    if (!menuIsDue) return;
    dispatch(TermsAndConditionsActions.checkTerms());
    dispatch(UserActions.extraRolesRefreshRequest(activeExtraRoles ?? []));
  }, [menuIsDue]);

  const area = useMemo(() => areaScreen(initialParams.AREA, menuData), [menuData]);
  // An area may only seem to hold nothing for want of the person's roles.
  const initialArea = area && (area.section || hasRoles) ? area.screen : undefined;
  // The area's screen renders beside this, and is on show with the next painting.
  useLayoutEffect(() => {
    if (!area?.section) return;
    // Whoever has gone on to another area stays there when the menu is built anew.
    const opened = currentState().menuDetail.section;
    if (!opened || sameValue(opened.value, area.section.value)) {
      dispatch(MenuDetailActions.setMenuDetailData(area.section, null));
    }
  }, [area]);

  useEffect(() => {
    if (!loginCompleted) return undefined;
    return startInterval(() => dispatch(UserActions.checkRolesRequest()), ROLE_CHECK_PERIOD);
  }, [loginCompleted]);

  // Without entries a pressed message opens no screen: none may lie over the terms that are still to be accepted.
  const pushEntries = loginCompleted && termsAccepted ? webviewScreensFlat : null;
  useEffect(() => {
    if (isPushSetUp.current) setNavigatorPressNotification(navigation, pushEntries);
  }, [pushEntries]);

  useEffect(() => {
    if (showLoader) hideSplash();
  }, [showLoader]);

  const startNavigation = () => {
    hideSplash();
    if (isPushSetUp.current || BuildConfig.SDK || BuildConfig.HUAWEI) return;
    isPushSetUp.current = true;
    setupNotifications(navigation, pushEntries, theme);
  };

  const loader = showLoader && <InitialLoader showSpinner={loaderSpinner} />;
  return (
    <View style={getContainerStyle(theme).getContainer(BuildConfig.SDK || isLoggedIn)}>
      {canRender && (
        <NavigationContainer<LinkedRoutes>
          // After a restart the navigators start again from their first routes.
          key={refreshApp}
          ref={navigation}
          // A phone renders the navigators once it has told which link launched the app.
          fallback={loader}
          onReady={startNavigation}
          navigationInChildEnabled
          linking={getLinks(loginCompleted, termsAccepted)}
          theme={getNavigationTheme(theme)}
          // Or the routes' codes would be the page's titles.
          documentTitle={{ enabled: false }}
        >
          <NavigatorComponent loginCompleted={loginCompleted} initialParams={initialParams} initialArea={initialArea} />
        </NavigationContainer>
      )}
      {!canRender && loader}
      {appConfig && isObsoleVersion(appConfig) && <UpdateAppModal onPress={() => openStore(appConfig)} />}
    </View>
  );
}
