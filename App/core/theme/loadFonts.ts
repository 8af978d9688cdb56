import { Lato_400Regular } from '@expo-google-fonts/lato/400Regular';
import { Lato_700Bold } from '@expo-google-fonts/lato/700Bold';
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { TitilliumWeb_400Regular } from '@expo-google-fonts/titillium-web/400Regular';
import { TitilliumWeb_600SemiBold } from '@expo-google-fonts/titillium-web/600SemiBold';
import { TitilliumWeb_700Bold } from '@expo-google-fonts/titillium-web/700Bold';
import { type FontSource, isLoaded, loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';
import { BuildConfig } from '../../platform/BuildConfig';
import { errorLog } from '../logs';
import { timeout } from '../timeout';

/** Late fonts, as over a slow connection in the browser, are drawn when they come. */
const LONGEST_WAIT = 1000;

const FONTS = {
  'Roboto-Regular': Roboto_400Regular,
  'Roboto-Medium': Roboto_500Medium,
  'Roboto-Bold': Roboto_700Bold,
  'TitilliumWeb-Regular': TitilliumWeb_400Regular,
  'TitilliumWeb-SemiBold': TitilliumWeb_600SemiBold,
  'TitilliumWeb-Bold': TitilliumWeb_700Bold,
};

// The family has no weights of 500 and 600: the nearest ones stand in.
const EMBEDDED = {
  'Lato-Regular': Lato_400Regular,
  'Lato-Medium': Lato_400Regular,
  'Lato-Semibold': Lato_700Bold,
  'Lato-Bold': Lato_700Bold,
};

const register = (fonts: Record<string, FontSource>): Promise<void> =>
  loadAsync(fonts).catch((error: unknown) => errorLog('Fonts', error));

/** Registers the fonts that texts use. Resolves when the first screen can render, also after a failure. */
async function loadFonts(): Promise<void> {
  await Promise.race([register(BuildConfig.SDK ? EMBEDDED : FONTS), timeout(LONGEST_WAIT)]);
}

/** A phone build holds them (app.config.ts), a browser loads them. */
const areInstalled = () => !BuildConfig.SDK && Object.keys(FONTS).every(isLoaded);

/** Loads the fonts, and tells when texts can render. */
export function useFontsReady(): boolean {
  const [ready, setReady] = useState(areInstalled);
  useEffect(() => {
    loadFonts().then(() => setReady(true));
  }, []);
  return ready;
}
