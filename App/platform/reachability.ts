import NetInfo from '@react-native-community/netinfo';

/** Tells whether the internet can be reached, now and at each change; null while the phone can't yet tell. */
export const onReachabilityChange = (listener: (isReachable: boolean | null) => void): (() => void) =>
  NetInfo.addEventListener(({ isInternetReachable }) => listener(isInternetReachable));
