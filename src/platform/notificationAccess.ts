import { IosAuthorizationStatus, requestPermissionsAsync } from 'expo-notifications';

let asking: Promise<boolean> | undefined;

async function ask() {
  const { granted, ios } = await requestPermissionsAsync();
  return granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;
}

/**
 * Whether notifications may be shown. The phone asks where that is still open: all who want to know it meanwhile share one
 * question, since Android drops a second one, and whoever waits for its answer waits for ever.
 */
export function mayNotify() {
  asking ??= ask().finally(() => {
    asking = undefined;
  });
  return asking;
}
