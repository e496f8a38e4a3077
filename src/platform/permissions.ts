import { requestPermissionsAsync } from 'expo-media-library';
// biome-ignore lint/correctness/useReactNativePlatformComponents: iOS never reaches the call.
import { Alert, PermissionsAndroid, Platform } from 'react-native';

export type Permission = 'camera' | 'photo';

/**
 * Asks only for what the phone leaves to the app. Android's photo picker needs no permission, and on iOS the camera asks
 * by itself when it opens.
 */
async function askFor(permission: Permission): Promise<'granted' | 'denied' | 'never_ask_again'> {
  if (Platform.OS === 'ios' && permission === 'photo')
    return (await requestPermissionsAsync()).granted ? 'granted' : 'denied';
  if (Platform.OS !== 'android' || permission === 'photo') return 'granted';
  return PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA);
}

/** Goes on with `granted` once the app may use the camera or the photos. */
export async function requestPermission(
  permission: Permission,
  granted: () => void,
  failed?: (error: unknown) => void,
): Promise<void> {
  let answer: Awaited<ReturnType<typeof askFor>>;
  try {
    answer = await askFor(permission);
  } catch (error) {
    return failed?.(error);
  }
  if (answer === 'granted') granted();
  // Android asks no more: only its settings help.
  else if (Platform.OS === 'ios' || answer === 'never_ask_again') {
    Alert.alert(`Access to ${permission} denied`, `Please, allow ${permission} usage for this app in phone settings`);
  }
}
