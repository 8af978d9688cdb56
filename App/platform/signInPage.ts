import { requireNativeModule } from 'expo';
import { AppState, Linking, Platform } from 'react-native';
import { BuildConfig } from './BuildConfig';
import { redirectAddress } from './redirectAddress';
import { signOutAddress } from './signOutAddress';

interface Tabs {
  /** Whether the phone's browser has tabs that keep nothing of what they showed. */
  hasPrivateTabs(): Promise<boolean>;
  /** Opens such a tab, or an ordinary one where there is none. */
  openPrivateTab(address: string): Promise<void>;
}

interface Return {
  type: 'success' | 'canceled' | 'error';
  url?: string;
  error?: unknown;
}

type PageOpener = (address: string, returnAddresses: string[]) => Promise<Return | undefined>;

/** Shows a page over the app until the person comes back: with one of the addresses, or with none by closing it. */
async function visit(tabs: Tabs, address: string, returnAddresses: string[]): Promise<string | undefined> {
  const listeners: { remove(): void }[] = [];
  // A report of the return from the page before may still be on its way.
  let hasLeft = false;
  const comingBack = new Promise<string | undefined>((resolve) => {
    listeners.push(
      Linking.addEventListener('url', ({ url }) => {
        if (returnAddresses.some((start) => url.startsWith(start))) resolve(url);
      }),
      AppState.addEventListener('change', (state) => {
        if (state !== 'active') hasLeft = true;
        else if (hasLeft) resolve(undefined);
      }),
    );
  });
  try {
    await tabs.openPrivateTab(address);
    return await comingBack;
  } finally {
    for (const listener of listeners) listener.remove();
  }
}

async function openPrivately(address: string, returnAddresses: string[]): Promise<Return> {
  try {
    const tabs = requireNativeModule<Tabs>('Traces');
    // The page may still know the last person, whose sign-out perhaps never reached it.
    if (!(await tabs.hasPrivateTabs())) {
      const hasForgotten = await visit(tabs, signOutAddress(address), [redirectAddress(BuildConfig.SAML_LOGOUT)]);
      if (!hasForgotten) return { type: 'canceled' };
    }
    const url = await visit(tabs, address, returnAddresses);
    return url ? { type: 'success', url } : { type: 'canceled' };
  } catch (error) {
    return { type: 'error', error };
  }
}

/** Opens the hosted sign-in page so that it knows nobody. On iOS the sign-in platform does so by itself. */
export const openSignInPage: PageOpener | undefined = Platform.OS === 'android' ? openPrivately : undefined;
