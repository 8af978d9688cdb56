import Constants from 'expo-constants';
import { getLocales } from 'expo-localization';

export const appVersion = (): string => Constants.expoConfig?.version ?? '';

/** The language and region that the person chose for the phone, such as "es-ES". */
export const deviceLocale = (): string => getLocales()[0]?.languageTag ?? 'en';
