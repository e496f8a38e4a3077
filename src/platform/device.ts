import { nativeApplicationVersion } from 'expo-application';
import * as Device from 'expo-device';
import { getIpAddressAsync } from 'expo-network';
import { Platform } from 'react-native';

/** This phone and the app on it, as the back end records them. */
export const device = {
  appVersion: nativeApplicationVersion ?? '',
  systemName: Device.osName ?? Platform.OS,
  systemVersion: Device.osVersion ?? '',
  deviceName: Device.deviceName ?? Device.modelName ?? '',
  ipAddress: getIpAddressAsync,
};
