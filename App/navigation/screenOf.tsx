import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { Feature } from './feature';
import { frameFeatures } from './frameFeatures';
import type { lazyScreen } from './lazyScreen';
import { loadFeatures, useFeatures } from './useFeatures';

type Screen = ReturnType<typeof lazyScreen>;
interface ScreenProps {
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

/** Looks a screen up by its route; the table is made when it is first needed. */
function screensOf(load: () => readonly Feature[]) {
  let screens: ReadonlyMap<string, Screen> | undefined;
  return (name: string) => {
    screens ??= new Map(load().flatMap(({ routes = {} }) => Object.entries(routes)));
    return screens.get(name);
  };
}

const frameScreen = screensOf(() => frameFeatures);
const featureScreen = screensOf(loadFeatures);

/** The screen that a feature brings for the route. */
function FeatureScreen({ navigation, route }: ScreenProps) {
  const isLoaded = useFeatures() !== undefined;
  if (!isLoaded) return null;
  const Screen = featureScreen(route.name);
  return Screen && <Screen navigation={navigation} />;
}

export const screenOf = (name: string): ComponentType<ScreenProps> => frameScreen(name) ?? FeatureScreen;

/** Loads the module of a screen that will be the first one on show. */
export const preloadScreen = (name: string): Promise<void> | undefined =>
  (frameScreen(name) ?? featureScreen(name))?.preload();
