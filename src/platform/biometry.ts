import * as Local from 'expo-local-authentication';

export type Sensor = 'FaceID' | 'TouchID' | true | null;

export const biometry = {
  /** What the phone offers: null without a sensor, or when nobody has been enrolled. */
  async sensor(): Promise<Sensor> {
    if (!(await Local.hasHardwareAsync()) || !(await Local.isEnrolledAsync())) return null;
    const kinds = await Local.supportedAuthenticationTypesAsync();
    if (kinds.includes(Local.AuthenticationType.FACIAL_RECOGNITION)) return 'FaceID';
    return kinds.includes(Local.AuthenticationType.FINGERPRINT) ? 'TouchID' : true;
  },
  /** True only when the phone recognised its owner. */
  confirm: async (reason: string, cancel: string) =>
    (await Local.authenticateAsync({ promptMessage: reason, cancelLabel: cancel, disableDeviceFallback: true }))
      .success,
};
