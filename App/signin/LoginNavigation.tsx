/*
 * Builds the stack of the signed-out part of the app and decides where it starts. The store says
 * whether the start has failed and whether first steps are due; together with the build and the
 * module parameter this gives the first route. That choice is made once, at the first render.
 * Later changes of the store move the stack in one case alone, when an error turns up.
 */
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { type InitialParams, SdkModuleType } from '../core/initialParams';
import { ScreenCodes } from '../core/screenCodes';
import { useAppSelector } from '../core/store/hooks';
import type { Feature } from '../navigation/feature';
import { lazyScreen } from '../navigation/lazyScreen';
import { screenOf } from '../navigation/screenOf';
import { BuildConfig } from '../platform/BuildConfig';
import { BehindSheet } from '../ui/sheets/BehindSheet';

const { login, services } = ScreenCodes;
/**
 * Renamed because the component below has an initialError of its own, the error itself.
 */
const { dk, onboarding, initialError: errorRoute } = login;

export const LoginScreen = lazyScreen(() => import('./login/LoginScreen'), 'LoginScreen');

const routes: NonNullable<Feature['routes']> = {
  [login.login]: LoginScreen,
  [login.userPassLogin]: lazyScreen(() => import('./login/UserPassLoginScreen'), 'UserPassLoginScreen'),
  [dk.DKUserPassLogin]: lazyScreen(() => import('./dokaro/DKUserPassLoginScreen'), 'DKUserPassLoginScreen'),
  [dk.DKCheckCode]: lazyScreen(() => import('./dokaro/DKCheckCodeScreen'), 'DKCheckCodeScreen'),
  [dk.DKRegisterUser]: lazyScreen(() => import('./dokaro/DKRegisterUserScreen'), 'DKRegisterUserScreen'),
  [dk.DKWelcomeRegisterUserScreen]: lazyScreen(
    () => import('./dokaro/DKWelcomeRegisterUserScreen'),
    'DKWelcomeRegisterUserScreen',
  ),
  [dk.DKRecoverPassword]: lazyScreen(() => import('./dokaro/DKRecoverPasswordScreen'), 'DKRecoverPasswordScreen'),
  [login.loginInformation]: lazyScreen(
    () => import('./loginInformation/LoginInformationScreen'),
    'LoginInformationScreen',
  ),
  [onboarding.welcome]: lazyScreen(() => import('./onboarding/OnboardingWelcomeScreen'), 'OnboardingWelcomeScreen'),
  [onboarding.slides]: lazyScreen(() => import('./onboarding/OnboardingSwiperScreen'), 'OnboardingSwiperScreen'),
  [onboarding.final]: lazyScreen(() => import('./onboarding/OnboardingFinalScreen'), 'OnboardingFinalScreen'),
  [errorRoute]: lazyScreen(() => import('./InitialErrorScreen'), 'InitialErrorScreen'),
};

/** Screens of the settings that the first steps lead to. */
const settings = [services.widgets, services.campus];

const Stack = createNativeStackNavigator<ParamListBase>();

/**
 * The order of the checks is the priority: a failure beats everything, and the code check of the
 * dk module beats the onboarding. With SDK set, slides due and module 'QUMO', the second check
 * fails and the third gives onboarding.slides; with 'DK' the slides are never asked about.
 */
function firstRoute(hasFailed: boolean, isOnboardingDue: boolean, module?: string): string {
  if (hasFailed) return errorRoute;
  if (BuildConfig.SDK && module === SdkModuleType.dk) return dk.DKCheckCode;
  if (isOnboardingDue) return BuildConfig.SDK ? onboarding.slides : onboarding.welcome;
  return login.login;
}

/** What is on show until someone is in: the ways to sign in and the first steps. */
export function LoginNavigation({ initialParams }: { initialParams: InitialParams }) {
  const navigation = useNavigation();
  const initialError = useAppSelector(({ user, config }) => user.initialError || config.initialError);
  // Both conditions must hold: slides alone leave a signed-out person on the login screen. An
  // absent or empty slide list counts as not due.
  const isOnboardingDue = useAppSelector(({ user, webview }) =>
    Boolean(user.isLoggedIn && webview.onboardingSlides?.length),
  );
  // Kept in state so that the route stays what it was at the first render, for example when
  // someone signs in while the login screen is open.
  const [initialRoute] = useState(() => firstRoute(Boolean(initialError), isOnboardingDue, initialParams.MODULO));

  // Covers an error that comes after the first render, when initialRouteName no longer has an
  // effect. An error that goes away again moves nothing, so leaving the error screen is up to
  // others.
  useEffect(() => {
    if (initialError) navigation.navigate(errorRoute);
  }, [initialError, navigation]);

  return (
    <Stack.Navigator
      initialRouteName={initialRoute}
      screenOptions={{ headerShown: false, statusBarStyle: 'light' }}
      layout={({ children }) => <BehindSheet>{children}</BehindSheet>}
    >
      {Object.entries(routes).map(([name, screen]) => (
        <Stack.Screen key={name} name={name} component={screen} />
      ))}
      {settings.map((name) => (
        <Stack.Screen key={name} name={name} component={screenOf(name)} />
      ))}
    </Stack.Navigator>
  );
}
