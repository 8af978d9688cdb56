import { BuildConfig } from './BuildConfig';

const SCHEMES = ['http', 'https', 'mailto', 'tel', 'sms', 'geo', 'whatsapp', 'app-settings'];

/**
 * The address to open for a link text, completed where it names no scheme. Texts of outside content come here, so
 * a scheme that could run something in the app or in another one is refused.
 */
export function allowedLink(link: string): string {
  const address = link.trim();
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(address)?.[1]?.toLowerCase();
  // Some phones call no number with blanks in it.
  if (scheme === 'tel') return address.replace(/\s/g, '');
  if (scheme && [...SCHEMES, BuildConfig.APP_DOMAIN].includes(scheme)) return address;
  const isPort = /^[^:/]+:\d/.test(address);
  if (!address || (scheme && !isPort)) throw new Error('This link cannot be opened');
  return `http://${address}`;
}

/**
 * The address that the app itself loads: phones refuse it what comes without encryption. A machine that serves a
 * development build has none, and is reached by a number or a bare name.
 */
export const secureAddress = (address: string): string =>
  address.trim().replace(/^http:(?=\/\/[^/?#]*\.[a-z])/i, 'https:');
