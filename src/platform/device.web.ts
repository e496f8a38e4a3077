import { demoOption } from './demo';

/** A browser tells little of its machine; the back end gets these in its place. */
export const device = {
  appVersion: demoOption('version') ?? '1.0.0',
  buildNumber: '1',
  systemName: 'web',
  systemVersion: '',
  deviceName: 'Browser',
  ipAddress: async () => '0.0.0.0',
};
