import { BuildConfig } from './BuildConfig';
import { redirectAddress } from './redirectAddress';
import { signOutAddress } from './signOutAddress';

const SOMEBODY = 'signInPageKnowsSomebody';

// A sign-out leads here once the page has forgotten the person. A step back in the history says nothing of the kind.
const [arrival] = performance.getEntriesByType('navigation');
const hasArrived = arrival instanceof PerformanceNavigationTiming && arrival.type === 'navigate';
if (hasArrived && location.href === redirectAddress(BuildConfig.SAML_LOGOUT)) localStorage.removeItem(SOMEBODY);

/** Opens the hosted sign-in page, after its sign-out where that wasn't reached since the last sign-in. */
export async function openSignInPage(address: string): Promise<undefined> {
  const isKnown = localStorage.getItem(SOMEBODY) !== null;
  localStorage.setItem(SOMEBODY, 'true');
  // The page of the app (public/index.html) goes on from the one address to the other.
  if (isKnown) sessionStorage.setItem(redirectAddress(BuildConfig.SAML_LOGOUT), address);
  location.href = isKnown ? signOutAddress(address) : address;
}
