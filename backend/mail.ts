import { pattern_email } from '../src/shared/patterns.ts';
import { notePhone } from './customer.ts';
import type { Person } from './person.ts';
import { type Call, own, Refusal } from './service.ts';
import type { World } from './world.ts';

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

/** Has an address confirmed, for whoever chose the password that the account has now. */
export function mailAccountLink(world: World, person: Person, title: string) {
  const { email, password } = person;
  world.send({
    kind: 'mail',
    to: email,
    title,
    text: 'กรุณายืนยันบัญชีของท่าน หากท่านไม่ได้สมัคร โปรดอย่ายืนยัน · Please verify your account. If you have not signed up, ignore this mail.',
    link: {
      label: 'ยืนยันบัญชี · Verify',
      url: 'zolmapp://accountCreation',
      confirm: () => {
        if (person.password === password) Object.assign(person, { status: 'ACTIVE', emailVerified: true });
      },
    },
  });
}

export const mailRoutes = [
  own(`POST ${mails}/login`, (call) => {
    const { subject, loginTime, to } = call.body;
    if (!pattern_email.test(to)) throw new Refusal(400, { message: 'This is no email address.' });
    return write(call, String(subject), `${loginTime}`);
  }),
  /** The link confirms the phone at the service, and only then opens the app. One that confirms a removal says so in words. */
  own(`POST ${mails}/verifyEmail`, (call) => {
    const { body, person } = call;
    const { deviceName, registerIpAddress, token, informMessageTH, informMessageEN } = body;
    const phone = new URLSearchParams({ deviceName, registerIpAddress, token });
    const name = decodeURIComponent(String(deviceName));
    return write(call, String(body.subject), informMessageTH ? `${informMessageTH}\n${informMessageEN}` : name, {
      label: 'ยืนยันตัวตน · Confirm',
      url: `zolmapp://verifyEmail?${phone}`,
      confirm: informMessageTH ? undefined : () => notePhone(person, token, name),
    });
  }),
  own(`POST ${mails}/accountNotification`, (call) =>
    write(call, String(call.body.subject), `${call.body.informMessageTH}\n${call.body.informMessageEN}`),
  ),
];
