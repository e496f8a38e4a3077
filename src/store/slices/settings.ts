/*
 * Holds the time of the previous sign-in and the customer's registered devices. The sign-in time
 * has its own actions and two separate flags, while the device list relies on a request family and
 * can also be shortened locally.
 */
import type { Device } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { payload, requestFamily, signal, slice } from '../slice';

export interface SettingsState {
  /** Time of the sign-in before this one; empty text until it is known. */
  lastLogin: '' | TextEntry;
  requestingLastLogin: boolean;
  loadingLastLogin: boolean;
  deviceRegister: Device[];
  requestingDevices: boolean;
}

const settings = slice<SettingsState>({
  lastLogin: '',
  requestingLastLogin: false,
  loadingLastLogin: false,
  deviceRegister: [],
  requestingDevices: false,
});
const { reducer, on } = settings;

export { reducer as settingsReducer };

export const requestLastLogin = on(
  'REQUEST_LAST_LOGIN',
  () => ({ requestingLastLogin: true }),
  (_, { requestingLastLogin }) => ({ requestingLastLogin }),
);
export const failedLastLogin = signal('FAILED_LAST_LOGIN');
export const receiveLastLogin = on(
  'RECEIVE_LAST_LOGIN',
  (lastLogin: TextEntry) => ({ requestingLastLogin: true, lastLogin }),
  (_, { requestingLastLogin, lastLogin }) => ({ requestingLastLogin, lastLogin }),
);
/**
 * Sets `loadingLastLogin` only; `requestingLastLogin` is moved by the request and receive actions.
 */
export const toggleLastLoginLoader = on(
  'TOGGLE_LAST_LOGIN_LOADER',
  (loading: boolean) => ({ loading }),
  (_, { loading }) => ({ loadingLastLogin: loading }),
);
/**
 * The empty tuple means that the request takes no arguments.
 */
export const {
  request: requestDeviceRegister,
  receive: receiveDeviceRegister,
  failed: failedDeviceRegister,
} = requestFamily<SettingsState, Device[], []>(
  settings,
  'DEVICE_REGISTER',
  'requestingDevices',
  'deviceRegister',
  () => ({}),
);
/**
 * The payload is the `firebaseFid` of the device to drop. Every entry with that id goes, and an
 * unknown id leaves all entries in place.
 */
export const deleteDeviceRegister = on('DELETE_DEVICE_REGISTER', payload<string>, ({ deviceRegister }, action) => ({
  deviceRegister: deviceRegister.filter((device) => device.firebaseFid !== action.payload),
}));
