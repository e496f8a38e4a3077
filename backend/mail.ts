import type { Call } from './service.ts';
import { own } from './service.ts';

const mails = '/email/api/emailNotifications/user';

/** Writes to the address on record, whatever receiver the request names. */
const write = (
  { world, person }: Call,
  title: string,
  text: string,
  link?: Parameters<typeof world.send>[0]['link'],
) => {
  world.send({ kind: 'mail', to: person.email, title, text, link });
  return { success: true };
};

export const mailRoutes = [
  own(`POST ${mails}/login`, (call) => write(call, String(call.body.subject), `${call.body.loginTime}`)),
  /** The link confirms the phone at the service, and only then opens the app. */
  own(`POST ${mails}/verifyEmail`, (call) => {
    const { body, person } = call;
    const phone = new URLSearchParams({ deviceName: body.deviceName, registerIpAddress: body.registerIpAddress });
    return write(call, String(body.subject), decodeURIComponent(String(body.deviceName)), {
      label: 'ยืนยันตัวตน · Confirm',
      url: `zolmapp://verifyEmail?${phone}`,
      confirm: () => {
        if (!person.devices.includes(body.token)) person.devices.push(body.token);
      },
    });
  }),
  own(`POST ${mails}/accountNotification`, (call) =>
    write(call, String(call.body.subject), `${call.body.informMessageTH}\n${call.body.informMessageEN}`),
  ),
];
