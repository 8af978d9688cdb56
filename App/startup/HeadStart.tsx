import { type ComponentType, useLayoutEffect, useState } from 'react';
import { sendFirstCalls } from '../core/config/firstCalls';
import { resetLanguage } from '../core/i18n/Translator';
import type { InitialParams } from '../core/initialParams';
import { readAhead } from '../core/store/keptState';
import { timeout } from '../core/timeout';
import { DevicePreferences } from '../platform/preferences';

type Start = ComponentType<{ initialParams: InitialParams }>;

/** Sends the first call, and only then runs the modules of the app: they take far longer than what the call needs. */
async function loadApp(): Promise<Start> {
  resetLanguage();
  readAhead();
  // Each call names who asks; reading one preference reads them all.
  await DevicePreferences.getItem('THEME').catch(() => undefined);
  sendFirstCalls();
  // In tasks of their own, or the call would wait for them, and the next one for the last of them.
  await timeout(0);
  require('../navigation/frameFeatures');
  await timeout(0);
  const { App }: typeof import('./App') = require('./App');
  return App;
}

/** Renders nothing until the app is there. */
export function HeadStart({ initialParams }: { initialParams: InitialParams }) {
  const [App, setApp] = useState<Start>();
  useLayoutEffect(() => {
    loadApp().then((loaded) => setApp(() => loaded));
  }, []);
  return App && <App initialParams={initialParams} />;
}
