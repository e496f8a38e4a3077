import { config } from '@/platform/config';
import { device } from '@/platform/device';
import { connectionError } from '@/shared/texts/errors';
import { within } from '@/shared/within';
import { post, statusOf } from './http';
import { outcomeOf, whyNot } from './outcome';
import { authPaths } from './paths/authPaths';

/** A name that somebody else has given, in a mail: these are written in HTML. */
export const inMail = (name: string) => name.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** What a mail tells of this phone. */
export const phoneFields = async () => ({
  applicationName: encodeURIComponent(config.APP_NAME),
  appVersion: encodeURIComponent(device.appVersion),
  appPlatform: encodeURIComponent(device.systemName),
  deviceName: encodeURIComponent(device.deviceName),
  registerIpAddress: encodeURIComponent(await device.ipAddress()),
});

/** Stands on the page as well as in the mail, so that a customer can tell which mail belongs to it. */
export const referenceCode = () => Array.from({ length: 4 }, () => Math.floor(Math.random() * 10)).join('');

/** The service writes most mails behind the address of the web, and these behind the common one. */
const atCommonAddress: readonly string[] = [
  authPaths.sendNewAddress,
  authPaths.sendPasswordChanged,
  authPaths.sendPasswordChangedMigrate,
];

/** The service may take a mail without a word, or with one that nobody can read. The status tells then. */
const isTaken = (answer: { error?: string }) =>
  (statusOf(answer) ?? 500) < 300 && Object.values(connectionError).some((words) => words === answer.error);

/** Asks the notification service for a mail. Only what it has taken counts as sent, and it may say no with a good status. */
export async function askForMail(path: string, fields: object) {
  const params = { from: config.NOTIFICATION_SENDER, ...fields };
  const host = atCommonAddress.includes(path) ? config.ENDPOINT : config.ENDPOINT_WEB;
  const answer = (await within(15_000, post(path, { host, params }))) ?? {};
  const isSent = outcomeOf(answer, () => true) === 'saved' || isTaken(answer);
  return { status: statusOf(answer), isSent, why: whyNot(answer) };
}

/** True once the mail is on its way. */
export const sendMail = async (path: string, fields: object) => (await askForMail(path, fields)).isSent;
