import NetInfo from '@react-native-community/netinfo';
import { BuildConfig } from './BuildConfig';

// The back end tells as well as a stranger whether there is a connection: any answer of it does.
NetInfo.configure({ reachabilityUrl: BuildConfig.API_ENDPOINT, reachabilityTest: async () => true });

/** Tells whether the internet can be reached, now and at each change; null while the phone can't yet tell. */
export const onReachabilityChange = (listener: (isReachable: boolean | null) => void): (() => void) =>
  NetInfo.addEventListener(({ isInternetReachable }) => listener(isInternetReachable));
