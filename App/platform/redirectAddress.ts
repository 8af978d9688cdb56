import { BuildConfig } from './BuildConfig';

/** Where the hosted sign-in page sends the person back to. */
export const redirectAddress = (path: string) => `${BuildConfig.APP_DOMAIN}://${path}`;
