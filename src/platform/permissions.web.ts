export type Permission = 'camera' | 'photo';

/** A browser asks when the camera is opened, so it is opened for a moment. Choosing a file needs no permission. */
async function askFor(permission: Permission) {
  if (permission === 'photo') return true;
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    return true;
  } catch (error) {
    if ((error as Error).name === 'NotAllowedError') return false;
    throw error;
  }
}

/** Goes on with `granted` once the app may use the camera or the photos. */
export async function requestPermission(
  permission: Permission,
  granted: () => void,
  failed?: (error: unknown) => void,
): Promise<void> {
  let allowed: boolean;
  try {
    allowed = await askFor(permission);
  } catch (error) {
    return failed?.(error);
  }
  if (allowed) granted();
  else {
    window.alert(`Access to ${permission} denied\nPlease, allow ${permission} usage for this app in phone settings`);
  }
}

/** A browser gets no notifications, so nobody is asked for them. */
export async function askForNotifications() {}
