import { BackHandler, Platform } from 'react-native';

/** Neither an iPhone nor a browser lets an app close itself. */
export const canExitApp = (): boolean => Platform.OS === 'android';

export const exitApp = (): void => BackHandler.exitApp();
