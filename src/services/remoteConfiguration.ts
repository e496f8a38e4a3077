import { createContext } from 'react';
import { Platform } from 'react-native';
import { device } from '@/platform/device';
import { fetchRemoteConfig } from '@/platform/remoteConfig';

/** When a way to open an account is closed: always, or within hours of the day. An empty record leaves it open. */
export interface ChannelRecord {
  status?: boolean;
  maintenanceTimeFrom?: string;
  maintenanceTimeTo?: string;
}

export interface RemoteConfiguration {
  applicationMaintenanceMode: boolean;
  applicationForceUpdate: boolean;
  openAccountCounterService: ChannelRecord;
  openAccountNDID: ChannelRecord;
}

export const unconfigured: RemoteConfiguration = {
  applicationMaintenanceMode: false,
  applicationForceUpdate: false,
  openAccountCounterService: {},
  openAccountNDID: {},
};

/** What the operator has set for this start of the app; the account-opening pages read the channels from it. */
export const AppRootContext = createContext(unconfigured);

const parts = (version: string) => (/^\d+(\.\d+)*$/.test(version) ? version.split('.').map(Number) : undefined);

/** Compares part by part, a missing part being 0. A version that can't be read is never newer. */
export function isNewer(published: string, installed: string) {
  const [there, here] = [parts(published), parts(installed)];
  if (!there || !here) return false;
  for (let index = 0; index < Math.max(there.length, here.length); index++) {
    const difference = (there[index] ?? 0) - (here[index] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}

function channel(text: string): ChannelRecord {
  try {
    const record = JSON.parse(text);
    return record && typeof record === 'object' && !Array.isArray(record) ? record : {};
  } catch {
    return {};
  }
}

const age = 100;

export async function readRemoteConfiguration(): Promise<RemoteConfiguration> {
  const remote = await fetchRemoteConfig(age);
  const published = remote.text(Platform.OS === 'android' ? 'androidVersion' : 'iosVersion');
  return {
    applicationMaintenanceMode: remote.flag('applicationMaintenanceMode'),
    applicationForceUpdate: remote.flag('forceUpdateApplication') && isNewer(published, device.appVersion),
    openAccountCounterService: channel(remote.text('openAccountCounterService')),
    openAccountNDID: channel(remote.text('openAccountNDID')),
  };
}

/** When the maintenance takes place, in both languages. */
export async function readMaintenancePeriod() {
  const remote = await fetchRemoteConfig(age);
  return {
    thai: remote.text('applicationMaintenancePeriodTextThai'),
    english: remote.text('applicationMaintenancePeriodTextEnglish'),
  };
}

/** What customers may change of their account by themselves. */
const selfServices = {
  mobile: 'self_service_change_mobile_enable',
  email: 'self_service_change_username_and_email_enable',
  password: 'self_service_change_password_enable',
} as const;
export type SelfServices = Record<keyof typeof selfServices, boolean>;

/** All of them are closed where one can't be read. */
export async function readSelfServices() {
  const remote = await fetchRemoteConfig(1);
  const open = Object.entries(selfServices).map(([name, key]) => [name, Boolean(JSON.parse(remote.text(key)))]);
  return Object.fromEntries(open) as SelfServices;
}
