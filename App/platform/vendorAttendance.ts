/*
 * Starts the attendance of a native module that knows its values by position alone. Android gets
 * the look first and then the addresses, the person and the language; iOS gets the addresses and
 * the person first, then five colors, and neither the language nor the dark mode.
 */
import { Platform, type TurboModule, TurboModuleRegistry } from 'react-native';

export interface AttendanceLaunch {
  colors: { primary?: string; secondary?: string; terciary?: string; white: string; general_1: string };
  isDark: boolean;
  urlAuth: string;
  urlBackend: string;
  token: string;
  userId: string;
  language: string;
}

/**
 * The values are typed as unknown, so the type check doesn't notice two that have changed places;
 * the order is held by the test in vendorCard.test.tsx.
 */
interface AndroidModule extends TurboModule {
  launchAttendance(...values: unknown[]): void;
}

interface IosModule extends TurboModule {
  openAttendanceWithColors(...values: unknown[]): void;
}

/** Opens the card vendor's attendance over the app; false in a build without its native module. */
export function launchAttendance(launch: AttendanceLaunch): boolean {
  const { colors, isDark, urlAuth, urlBackend, token, userId, language } = launch;
  const { primary, secondary, terciary, white, general_1 } = colors;
  if (Platform.OS === 'android') {
    // A missing module gives null here instead of an error, which becomes the answer false.
    const module = TurboModuleRegistry.get<AndroidModule>('FenzoAttendanceModule');
    const look = [primary, secondary, terciary, white, general_1, secondary, isDark, false];
    module?.launchAttendance(...look, urlAuth, urlBackend, token, userId, language, false);
    return !!module;
  }
  const module = TurboModuleRegistry.get<IosModule>('AttendanceViewManager');
  const look = [primary, secondary, terciary, white, general_1];
  module?.openAttendanceWithColors(urlAuth, urlBackend, token, userId, ...look);
  return !!module;
}
