/*
 * Keeps the app's biometric flags and what the device supports, with one action for each field.
 */
import { slice } from '../slice';

export interface BiometricState {
  isBiometricEnabled: boolean;
  hasUserSelected: boolean;
  isPasswordVerified: boolean;
  supportType: { isSupported: boolean; supportType: 'FaceID' | 'TouchID' | true | null };
  /** A link has opened a page of its own since the last sign-out. */
  isDeeplink?: boolean;
}

const { reducer, initial, set, fix } = slice<BiometricState>({
  isBiometricEnabled: false,
  hasUserSelected: false,
  isPasswordVerified: false,
  supportType: { isSupported: false, supportType: null },
});

export { initial as biometricInitialState, reducer as biometricreducer };

export const setIsBiometricEnabled = set('SET_ENABLED', 'isBiometricEnabled');
/**
 * Flips nothing, despite the name: the caller passes the new value.
 */
export const toggleHasUserSelectedBiometric = set('HAS_USER_SELECTED', 'hasUserSelected');
export const toggleIsPasswordVerified = set('IS_PASSWORD_VERIFIED', 'isPasswordVerified');
/**
 * Replaces the whole object, so pass `isSupported` and the inner `supportType` together.
 */
export const toggleIsSupported = set('TOGGLE_IS_SUPPORTED', 'supportType');
/**
 * Can only turn the flag on; until then it is undefined, not false.
 */
export const setIsDeeplink = fix('SET_IS_DEEPLINK', { isDeeplink: true });
