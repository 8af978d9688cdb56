import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useState } from 'react';
import { appScreen, ScreenCodes } from '../core/screenCodes';
import { useAppSelector } from '../core/store/hooks';
import { BehindSheet } from '../ui/sheets/BehindSheet';
import { extraParameters, stackRoutes } from './appRoutes';
import { SinglePresses } from './SinglePresses';
import { screenOf } from './screenOf';
import { type AppParameters, BottomTabsNavigation } from './tabs/BottomTabsNavigation';

const Stack = createNativeStackNavigator();
// A swipe from the edge steps back. From iOS 26 on any other one would too, also one that moves a slider or a web page.
const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  fullScreenGestureEnabled: false,
  statusBarStyle: 'light',
};
const slideUp: NativeStackNavigationOptions = {
  animation: 'slide_from_bottom',
  gestureDirection: 'vertical',
  fullScreenGestureEnabled: true,
  // It goes down again by its head: one that moves the page below only reads on.
  gestureResponseDistance: { bottom: 135 },
};

/** What a signed-in person sees: the tabs, and the screens that open over them. */
export function AppNavigation(appParameters: AppParameters) {
  const termsAccepted = useAppSelector((state) => state.termsAndConditions.termsAccepted);
  // The terms screen itself opens the tabs once its terms are accepted.
  const [firstRoute] = useState(termsAccepted ? appScreen : ScreenCodes.core.termsAndConditions);
  return (
    <SinglePresses>
      <Stack.Navigator
        initialRouteName={firstRoute}
        screenOptions={screenOptions}
        layout={({ children }) => <BehindSheet>{children}</BehindSheet>}
      >
        <Stack.Screen name={appScreen} component={BottomTabsNavigation} initialParams={appParameters} />
        {stackRoutes.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screenOf(name)}
            initialParams={extraParameters[name]}
            options={name === ScreenCodes.webview.linkChild ? slideUp : undefined}
          />
        ))}
      </Stack.Navigator>
    </SinglePresses>
  );
}
