import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import * as Device from 'expo-device';
import { getIpAddressAsync } from 'expo-network';
import { Platform } from 'react-native';

/** This phone and the app on it, as the back end records them. */
export const device = {
  appVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  systemName: Device.osName ?? Platform.OS,
  systemVersion: Device.osVersion ?? '',
  deviceName: Device.deviceName ?? Device.modelName ?? '',
  ipAddress: getIpAddressAsync,
};
