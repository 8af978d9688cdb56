import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';
import { BuildConfig } from './BuildConfig';
import { limitRequest, startTimeout } from './timers';

const ANSWER_TIMEOUT = 15_000;
/** Each phone has its own, or after an outage all of them would come back at once. */
const NEXT_TRY = 5_000 + Math.random() * 10_000;

// The back end tells as well as a stranger whether there is a connection: any answer of it does.
NetInfo.configure({
  reachabilityUrl: BuildConfig.API_ENDPOINT,
  reachabilityTest: async () => true,
  reachabilityShortTimeout: NEXT_TRY,
});

const askBackEnd = (): Promise<boolean> =>
  limitRequest((signal) => fetch(BuildConfig.API_ENDPOINT, { method: 'HEAD', signal }), ANSWER_TIMEOUT).then(
    () => true,
    () => false,
  );

/**
 * Tells whether the internet can be reached, now and at each change; null while the phone can't yet tell.
 *
 * What a phone says of a network that leads nowhere is only a reason to ask: Android says so of a VPN whose bandwidth it
 * doesn't know, where its own test is blocked, and for good where it refuses to tell about its network; an iPhone, when
 * one comes back to the app.
 */
export function onReachabilityChange(listener: (isReachable: boolean | null) => void): () => void {
  let doubted: string | undefined;
  let stopAsking = () => {};

  function ask(): void {
    let isOutdated = false;
    stopAsking = () => {
      isOutdated = true;
    };
    askBackEnd().then((isReachable) => {
      if (isOutdated) return;
      // Android doesn't report again while its opinion stays the same. On an iPhone the library goes on asking.
      if (!isReachable && Platform.OS === 'android') stopAsking = startTimeout(ask, NEXT_TRY);
      listener(isReachable);
    });
  }

  const unsubscribe = NetInfo.addEventListener(({ type, isInternetReachable }) => {
    const network = type !== 'none' && isInternetReachable === false ? type : undefined;
    // The library says everything several times at the start.
    if (network && network === doubted) return;
    doubted = network;
    stopAsking();
    if (network) ask();
    else listener(isInternetReachable);
  });
  return () => {
    unsubscribe();
    stopAsking();
  };
}
