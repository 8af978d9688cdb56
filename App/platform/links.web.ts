import { allowedLink } from './allowedLink';
import { record } from './recorder.web';

export const isWebAddress = (address: string) => /^https?:/i.test(address);

export async function openLink(link: string): Promise<void> {
  const address = allowedLink(link);
  record('openLink', address);
  if (isWebAddress(address)) window.open(address, '_blank', 'noopener');
  else window.location.href = address;
}

export const canOpenLink = async (link: string): Promise<boolean> => isWebAddress(allowedLink(link));

export const openAppSettings = async (): Promise<void> => record('openAppSettings');

/** Each link starts the app anew. */
export const onLink = (_listener: (link: string) => void) => (): void => undefined;

export const beginLaunch = (): void => undefined;

/** The address bar holds it, which the navigation library reads itself. */
export const takeLaunchLink = async (): Promise<string | null> => null;
