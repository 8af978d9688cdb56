/*
 * Sets up the tab navigator that holds the app's screens and draws the bar beneath them. The route
 * names come from tabRoutes, while the menu in the store supplies the title and id that a screen
 * starts with. The first screen is settled once, at mount. openingRouter and openedScreen work as
 * a pair: the one numbers openings in the parameters, the other turns that number into a React
 * key. Notices and the features' overlays are mounted beside the navigator after the first paint.
 */
import { type BottomTabScreenProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ParamListBase, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { useAppSelector } from '../../core/store/hooks';
import { useAfterPaint } from '../../ui/hooks/useAfterPaint';
import { ErrorBoundary } from '../../ui/messages/ErrorBoundary';
import { extraParameters, tabRoutes } from '../appRoutes';
import { frameFeatures } from '../frameFeatures';
import { AfterLoginNotices } from '../notices/AfterLoginNotices';
import { resumePress } from '../notifications/pushNotifications';
import { screenOf } from '../screenOf';
import { BottomTabs } from './BottomTabs';
import { hiddenTab } from './hiddenTab';
import { openedScreen, openingRouter } from './openedAnew';

export interface AppParameters {
  initialArea?: string;
  sdkPath?: string;
}

const Tabs = createBottomTabNavigator();

/** A tab stays on show under a screen that lies over the tabs; it has no focus then. */
function screenOptions({ route, navigation }: BottomTabScreenProps<ParamListBase>) {
  const { routes, index } = navigation.getState();
  return { headerShown: false, sceneStyle: routes[index]?.key === route.key ? undefined : hiddenTab };
}

function OverTabs({ firstTab }: { firstTab?: string }) {
  const navigation = useNavigation();
  // Collected at the first render and then fixed, which is why the index will do as a key below.
  // Each component has its own boundary with an empty fallback, so one that throws while rendering
  // disappears without taking the others along.
  const [overTabs] = useState(() => frameFeatures.flatMap((feature) => feature.overTabs ?? []));
  return (
    <>
      <AfterLoginNotices navigation={navigation} firstTab={firstTab} />
      {overTabs.map((Component, index) => (
        <ErrorBoundary key={index} navigation={navigation} fallback={() => null}>
          <Component navigation={navigation} />
        </ErrorBoundary>
      ))}
    </>
  );
}

/** Holds every screen that keeps the tab bar. A screen is built at its first visit and then stays. */
export function BottomTabsNavigation() {
  // This component stands outside Tabs, so the hook gives the surrounding screen's navigation. The
  // tab bar, the overlays' notices and the resumed press get this one or their own from the same
  // place.
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ APP: AppParameters | undefined }>>();
  const webviewScreensFlat = useAppSelector((state) => state.webview.webviewScreensFlat);
  const initialScreen = useAppSelector((state) => state.config.initialScreen);
  // The first candidate that is a known route wins: the area from the parameters, then the SDK
  // path, then the configured screen. An unknown name is passed over, and with none left the first
  // of tabRoutes is taken. Kept in state, so a later change of configuration doesn't alter it.
  const [firstRoute] = useState(() =>
    [params?.initialArea, params?.sdkPath, initialScreen, ...tabRoutes].find(
      (name) => name && tabRoutes.includes(name),
    ),
  );

  // Runs once after mounting, with the menu as it was at that render; a menu that arrives later
  // doesn't run it again.
  useEffect(() => resumePress(navigation, webviewScreensFlat), []);

  const isPainted = useAfterPaint();
  // The list is copied first, because reverse works in place and would turn round the store's own
  // array. A Map keeps the last value set for a key, so after reversing, the earlier entry
  // overwrites the later one.
  const screens = useMemo(() => {
    // Of entries that open the same screen the first one counts.
    const entries = new Map([...(webviewScreensFlat ?? [])].reverse().map((entry) => [entry.key, entry]));
    return tabRoutes.map((name) => {
      // A route without a menu entry still gets a `webview` object, with undefined title and id,
      // so that screens can read from it without checking.
      const { title, id } = entries.get(name) ?? {};
      const initialParams = { ...extraParameters[name], webview: { title, id } };
      return <Tabs.Screen key={name} name={name} component={screenOf(name)} initialParams={initialParams} />;
    });
  }, [webviewScreensFlat]);
  return (
    <>
      <Tabs.Navigator
        initialRouteName={firstRoute ?? undefined}
        // The history that also keeps the parameters; the router keeps each screen in it once.
        backBehavior="fullHistory"
        UNSTABLE_router={openingRouter}
        screenLayout={openedScreen}
        screenOptions={screenOptions}
        tabBar={({ state }) => <BottomTabs focusedKey={state.routes[state.index]?.name} navigation={navigation} />}
      >
        {screens}
      </Tabs.Navigator>
      {isPainted && <OverTabs firstTab={firstRoute ?? undefined} />}
    </>
  );
}
