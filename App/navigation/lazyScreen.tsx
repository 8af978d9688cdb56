import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { lazyComponent } from '../ui/lazyComponent';
import { ScreenErrorBoundary } from '../ui/screens/ScreenErrorBoundary';

/** A screen whose module is loaded when it is first opened: `lazyScreen(() => import('./NewsScreen'), 'NewsScreen')`. */
export function lazyScreen<Name extends string>(load: () => Promise<Record<Name, ComponentType>>, name: Name) {
  const Screen = lazyComponent(load, name);
  return Object.assign(
    ({ navigation }: { navigation: NavigationProp<ParamListBase> }) => (
      <ScreenErrorBoundary navigation={navigation}>
        <Screen />
      </ScreenErrorBoundary>
    ),
    { preload: Screen.preload },
  );
}
