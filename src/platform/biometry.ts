import * as Local from 'expo-local-authentication';

export type Sensor = 'FaceID' | 'TouchID' | true | null;

/** What the phone has been built with, also where nobody is enrolled. */
async function built(): Promise<Sensor> {
  if (!(await Local.hasHardwareAsync())) return null;
  const kinds = await Local.supportedAuthenticationTypesAsync();
  if (kinds.includes(Local.AuthenticationType.FACIAL_RECOGNITION)) return 'FaceID';
  return kinds.includes(Local.AuthenticationType.FINGERPRINT) ? 'TouchID' : true;
}

export const biometry = {
  built,
  /** What the phone offers: null without a sensor, or when nobody has been enrolled. */
  sensor: async (): Promise<Sensor> => ((await Local.isEnrolledAsync()) ? built() : null),
  /** True only when the phone recognised its owner. */
  confirm: async (reason: string, cancel: string) =>
    (await Local.authenticateAsync({ promptMessage: reason, cancelLabel: cancel, disableDeviceFallback: true }))
      .success,
};
