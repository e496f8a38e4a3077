import { analytics } from '@/platform/analytics';
import { config } from '@/platform/config';
import { device } from '@/platform/device';
import { sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { within } from '@/shared/within';
import { store } from '@/store';
import { framePaths } from './paths/authPaths';
import { identity } from './session/identity';

/** This installation and its customer, as every record of the activity log begins. */
export async function activityRecord(activityType: string, activityData: unknown, mobile: string) {
  const [firebaseFID, ipAddress] = await Promise.all([storage.read('FID'), device.ipAddress()]);
  return {
    firebaseFID,
    appPlatform: device.systemName,
    appVersion: device.appVersion,
    deviceName: device.deviceName,
    ipAddress,
    userType: 'user',
    email: store.getState().auth.email,
    mobile,
    activityType,
    activityData: JSON.stringify(activityData),
  };
}

async function sendActivity(activityType: string, activityData: unknown) {
  const { auth } = store.getState();
  const userName = identity.claims()?.preferred_username;
  if (!userName) return false;
  const [name, lastName, number] = await Promise.all(['NAME', 'LASTNAME', 'MOBILE'].map(storage.read));
  const mobile = (number === '' ? auth.unitholders[0]?.Mobile : number) || '-';
  const firstName = name === '-' ? ((await sessionCredentials.get())?.username ?? name) : name;
  const answer = await fetch(config.ENDPOINT + framePaths.activityLog, {
    method: 'PUT',
    headers: {
      'Content-Type': 'application/json',
      userId: auth.userId ?? '',
      Authorization: `Bearer ${auth.access_token ?? ''}`,
    },
    body: JSON.stringify({
      ...(await activityRecord(activityType, activityData, mobile)),
      firstName,
      lastName,
      userName,
    }),
  });
  return answer.ok;
}

/** The same for what the customer wants to be known. True once the back end has it. */
export const reportActivity = async (activityType: string, activityData?: unknown) =>
  (await within(
    15_000,
    sendActivity(activityType, activityData).catch(() => false),
  )) === true;

/** Tells the back end what the customer does. Nobody waits for it, and a record that fails is dropped. */
export function activityLog(activityType: string, activityData?: unknown) {
  sendActivity(activityType, activityData).catch(() => {});
}

export interface Tap {
  /** The flow, the page and the control, as the analytics know them. */
  section: string;
  screen: string;
  element: string;
  location?: string;
  type?: string;
  status?: string | boolean;
  more?: Readonly<Record<string, unknown>>;
  /** Sent also where the build has the events switched off. */
  always?: boolean;
}

/** An event of product analytics. */
export function tapEvent(event: string, { section, screen, element, location, type, status, more, always }: Tap) {
  analytics[always ? 'sale' : 'event'](event, {
    element_name: element,
    screen_section: section,
    screen_name: screen,
    element_location: location ?? 'on screen',
    element_type: type ?? 'primary btn',
    element_status: status ?? 'enable',
    ...more,
  });
}

/** A tap, for analytics and for the activity log. */
export function recordTap(tap: Tap, event = 'tap_button') {
  tapEvent(event, tap);
  activityLog(`${tap.screen} : ${tap.element}`, '');
}

/** A page has been opened. Some have another name in the activity log. */
export function recordScreen(section: string, screen: string, logged = screen) {
  analytics.screenView(section, screen);
  analytics.tagScreenName(logged);
  activityLog(logged, section);
}
