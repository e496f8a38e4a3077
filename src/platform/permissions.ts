import { Camera } from 'expo-camera';
import { requestPermissionsAsync } from 'expo-media-library';
// biome-ignore lint/correctness/useReactNativePlatformComponents: iOS never reaches the call.
import { Alert, Linking, PermissionsAndroid, Platform } from 'react-native';
import { mayNotify } from './notificationAccess';

export type Permission = 'camera' | 'photo';

/** Asks only for what the phone leaves to the app: Android's photo picker needs no permission. */
async function askFor(permission: Permission): Promise<'granted' | 'denied' | 'never_ask_again'> {
  if (Platform.OS === 'ios') {
    const ask = permission === 'camera' ? Camera.requestCameraPermissionsAsync : requestPermissionsAsync;
    return (await ask()).granted ? 'granted' : 'denied';
  }
  if (permission === 'photo') return 'granted';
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

/** Results of payments come as notifications: who has refused them on Android is shown the way to its settings. */
export async function askForNotifications() {
  // Before version 13, which is level 33, Android allows them unasked.
  if (Platform.OS !== 'android' || Platform.Version < 33) return;
  if (await mayNotify()) return;
  Alert.alert(
    '"Varnel TH" Would Like to Send You Notification',
    'Notifications may include alerts, sounds, and icon badges. Theres can be configured in Settings',
    [
      { text: 'Close', style: 'cancel' },
      { text: 'setting', onPress: () => Linking.openSettings() },
    ],
  );
}
