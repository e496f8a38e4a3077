import type { Device } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { payload, slice } from '../slice';

export interface SettingsState {
  /** Time of the sign-in before this one; empty text until it is known. */
  lastLogin: '' | TextEntry;
  requestingLastLogin: boolean;
  loadingLastLogin: boolean;
  deviceRegister: Device[];
}

const { reducer, on } = slice<SettingsState>({
  lastLogin: '',
  requestingLastLogin: false,
  loadingLastLogin: false,
  deviceRegister: [],
});

export { reducer as settingsReducer };

export const receiveLastLogin = on(
  'RECEIVE_LAST_LOGIN',
  (lastLogin: TextEntry) => ({ requestingLastLogin: true, lastLogin }),
  (_, { requestingLastLogin, lastLogin }) => ({ requestingLastLogin, lastLogin }),
);
export const toggleLastLoginLoader = on(
  'TOGGLE_LAST_LOGIN_LOADER',
  (loading: boolean) => ({ loading }),
  (_, { loading }) => ({ loadingLastLogin: loading }),
);
export const deleteDeviceRegister = on('DELETE_DEVICE_REGISTER', payload<string>, ({ deviceRegister }, action) => ({
  deviceRegister: deviceRegister.filter((device) => device.firebaseFid !== action.payload),
}));
