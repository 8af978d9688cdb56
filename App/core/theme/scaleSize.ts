import { useSyncExternalStore } from 'react';
import { Dimensions, Platform } from 'react-native';

const DESIGN_WIDTH = 360;

function measureRatio(): number {
  // The screen of a browser or an iPad may hold more than the app.
  const { width, height } = Dimensions.get(Platform.OS === 'android' ? 'screen' : 'window');
  // An app that starts on a phone held sideways has no larger phone.
  return Math.min(width, height) / DESIGN_WIDTH;
}

const firstRatio = measureRatio();
const widthRatio = () => (Platform.OS === 'ios' ? measureRatio() : firstRatio);

function onWindowChange(listener: () => void) {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
}

/** Renders anew when an iPad gives the app another part of its screen. */
export const useWidthRatio = (): number => useSyncExternalStore(onWindowChange, widthRatio);

/** The size on this phone for a size of the design. */
export const scaleSize = (size: number): number => size * widthRatio() * 0.9;
