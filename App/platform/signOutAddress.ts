import { BuildConfig } from './BuildConfig';
import { redirectAddress } from './redirectAddress';

/** Where the hosted sign-in page forgets the person; from there it leads back to the app. */
export function signOutAddress(signInAddress: string): string {
  const { origin, searchParams } = new URL(signInAddress);
  const query = new URLSearchParams({
    client_id: searchParams.get('client_id') ?? '',
    logout_uri: redirectAddress(BuildConfig.SAML_LOGOUT),
  });
  return `${origin}/logout?${query}`;
}
