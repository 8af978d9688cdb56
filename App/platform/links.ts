import { Linking, Platform } from 'react-native';
import { allowedLink } from './allowedLink';

/** Opens a link outside the app: web, mail, phone, message and map addresses and the app's own. Others are refused. */
export async function openLink(link: string): Promise<void> {
  await Linking.openURL(allowedLink(link));
}

/** Whether the phone has an app for the link. */
export const canOpenLink = async (link: string): Promise<boolean> =>
  Linking.canOpenURL(allowedLink(link)).catch(() => false);

/** Opens the phone's settings of this app, where its permissions are given. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();

/** Tells of each link that is opened while the app runs. */
export function onLink(listener: (link: string) => void): () => void {
  const links = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => links.remove();
}

let isLaunchLinkTaken = false;

/** Another opening on Android may have a link of its own. An iPhone goes on telling the link of the first one. */
export function beginLaunch(): void {
  if (Platform.OS === 'android') isLaunchLinkTaken = false;
}

/** The link that launched the app; it is there once, for the navigators are built anew in the course of a session. */
export async function takeLaunchLink(): Promise<string | null> {
  if (isLaunchLinkTaken) return null;
  isLaunchLinkTaken = true;
  return Linking.getInitialURL();
}
