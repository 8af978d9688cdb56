/*
 * Offers each scene as a component that takes a size, a colour and a style, in one set for light
 * and one for dark screens. A component reserves its box at once and leaves the drawing to the
 * lazy `Scene`, which all of them share. From the drawing modules only types are imported here; an
 * ordinary import would pull the drawings into the first load.
 */
import { type ComponentType, lazy, Suspense } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import type { SceneProps } from './Scene';
import type { SceneName } from './scenes';

export interface IllustrationProps {
  width?: number;
  height?: number;
  fill?: string;
  style?: StyleProp<TextStyle>;
}

/** A browser that can't fetch the drawings shows the screen without them. */
const Scene = lazy<ComponentType<SceneProps>>(() => import('./Scene').catch(() => ({ default: () => null })));

/** The drawings are large and no first screen shows one, so they load with the first that is drawn. */
function illustration(name: SceneName, isDark: boolean) {
  // The outer box has its full size while the drawing loads, so the layout doesn't jump. Without a
  // height it is square: a width of 160 gives 160 by 160. A size in `style` changes the box but
  // not the drawing.
  return ({ width = 220, height = width, fill, style }: IllustrationProps) => (
    <View aria-hidden style={[{ width, height }, style]}>
      <Suspense>
        <Scene name={name} isDark={isDark} width={width} height={height} color={fill} />
      </Suspense>
    </View>
  );
}

/**
 * Names with a `Dark` twin are fixed: `campus` stays light even in the dark set. Names without a
 * twin follow `isDark`.
 */
const set = (isDark: boolean) => ({
  beach: illustration('beach', isDark),
  campus: illustration('campus', false),
  campusDark: illustration('campus', true),
  configuration: illustration('configuration', false),
  configurationDark: illustration('configuration', true),
  family: illustration('family', isDark),
  favorites: illustration('favorites', false),
  favoritesDark: illustration('favorites', true),
  final: illustration('final', false),
  finalDark: illustration('final', true),
  friends: illustration('friends', isDark),
  graduation: illustration('graduation', false),
  graduationDark: illustration('graduation', true),
  motivation: illustration('motivation', false),
  motivationDark: illustration('motivation', true),
  nature: illustration('nature', isDark),
  notice: illustration('notice', isDark),
  notificationsOnboarding: illustration('notificationsOnboarding', false),
  notificationsOnboardingDark: illustration('notificationsOnboarding', true),
  officeWork: illustration('officeWork', false),
  officeWorkDark: illustration('officeWork', true),
  party: illustration('party', isDark),
  rocket: illustration('rocket', isDark),
  sdkServicesNotFound: illustration('sdkServicesNotFound', isDark),
  spaces: illustration('spaces', isDark),
  trip: illustration('trip', isDark),
  updateApp: illustration('updateApp', isDark),
  welcome: illustration('welcome', false),
  welcomeDark: illustration('welcome', true),
});

/**
 * Both sets are made once, at load. Components made during a render would be new types each time,
 * and React would mount them afresh.
 */
export const illustrations = set(false);
export const illustrationsDark = set(true);
export type Illustrations = typeof illustrations;
