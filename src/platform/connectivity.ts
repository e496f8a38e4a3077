import NetInfo from '@react-native-community/netinfo';
import { config } from './config';

/** Any answer of our own back end means that the network is there. */
NetInfo.configure({
  reachabilityUrl: `${config.ENDPOINT}/`,
  reachabilityTest: async () => true,
  // Android would otherwise go by its own test, which asks somebody else.
  useNativeReachability: false,
});

/** Tells whether the internet can be reached, at once and with every change: null while nobody knows. */
export const watchConnectivity = (tell: (reachable: boolean | null) => void) =>
  NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    tell(isConnected === false ? false : isInternetReachable),
  );
