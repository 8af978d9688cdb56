import { Dimensions, Platform } from 'react-native';

const DESIGN_WIDTH = 360;
// In a browser the app runs in a window of a phone's size; the screen there is the whole desktop.
const { width, height } = Dimensions.get(Platform.OS === 'web' ? 'window' : 'screen');
// An app that starts on a phone held sideways has no larger phone.
const widthRatio = Math.min(width, height) / DESIGN_WIDTH;

/** The size on this phone for a size of the design. */
export const scaleSize = (size: number): number => size * widthRatio * 0.9;
