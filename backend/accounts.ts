import { randomUUID } from 'node:crypto';
import { pattern_email, pattern_password } from '../src/shared/patterns.ts';
import { isLastCode, sendCode } from './otp.ts';
import { newcomer, type Person } from './people.ts';
import { open, own, Refusal } from './service.ts';
import type { World } from './world.ts';

const me = '/customer/api/v1/me';
const fromBase64 = (text = '') => Buffer.from(decodeURIComponent(text), 'base64').toString();
const byAddress = (world: World, address: unknown) =>
  world.people.find(({ email }) => email === String(address).trim().toLowerCase());

const tooLate = {
  error: { code: 'AUTHORIZATION_REQUIRED', message: 'Your time has run out. Please ask for a new link.' },
};
const isAccount = (email: string, password: unknown) =>
  pattern_email.test(email) && pattern_password.test(String(password)) && String(password).length <= 12;
const isPassword = (text: unknown) => /^(?=.*[a-z])(?=.*\d)[a-z\d]{8,12}$/i.test(String(text));

/** Whoever asks for another one's code or password is refused. */
function isOwn(person: Person, id?: string) {
  if (person.id !== id) throw new Refusal(403);
}

/** Accounts that are made, and passwords that are forgotten or changed. */
export const accountRoutes = [
  open('POST /thB2C/v2/CreateUserEmailNotification', ({ world, body }) => {
    const email = String(body.email).trim().toLowerCase();
    const known = byAddress(world, email);
    const isTaken = known && known.status !== 'User not found';
    if (isTaken || !isAccount(email, body.password)) throw new Refusal(400, { status: 'Not Created' });
    const lately = world.inbox.filter(({ to, at }) => to === email && Date.now() - at < 60_000);
    if (lately.length >= 5 || email.startsWith('busy')) throw new Refusal(429);
    const person = known ?? newcomer(email, body.password, String(body.firstName));
    if (!known) world.people.push(person);
    // Whoever signed up before with an address that was never theirs keeps nothing of it.
    else if (known.password !== body.password) Object.assign(known, { password: body.password, devices: [] });
    world.send({
      kind: 'mail',
      to: email,
      title: String(body.subject),
      text: 'กรุณายืนยันบัญชีของท่าน หากท่านไม่ได้สมัคร โปรดอย่ายืนยัน · Please verify your account. If you have not signed up, ignore this mail.',
      link: {
        label: 'ยืนยันบัญชี · Verify',
        url: 'zolmapp://accountCreation',
        confirm: () => {
          if (person.password === body.password) Object.assign(person, { status: 'ACTIVE', emailVerified: true });
        },
      },
    });
    return known ? { status: 'Pending_Verify' } : { id: person.id };
  }),

  open(`GET ${me}/usernameByEmail/:address`, ({ world, part }) => {
    const person = byAddress(world, fromBase64(part.address));
    return person ? { username: person.username, customerId: person.id } : {};
  }),
  /** The link goes to the address on record, whoever asks for it. */
  open('POST /thB2C/CreateTokenForResetPassword', ({ world, body }) => {
    const person = world.people.find(({ id }) => id && id === body.customerId);
    if (!person) return { status: 'Customer Not Found' };
    world.send({
      kind: 'mail',
      to: person.email,
      title: String(body.subject),
      text: 'กรุณายืนยันการเปลี่ยนรหัสผ่าน · Please confirm the change of your password',
      link: {
        label: 'เปลี่ยนรหัสผ่าน · Change password',
        url: `zolmapp://resetPassword?access_token=${world.grantReset(person)}`,
      },
    });
    return { status: 'Token Inserted Succesfully' };
  }),
  own('POST /gateway/api/user/getOTPToken/:id', ({ world, person, part, query }) => {
    isOwn(person, part.id);
    if (!person.mobile) throw new Refusal(400);
    sendCode(world, person.mobile.replace(/^0/, '66'), person.id, query.get('lang') === 'EN');
    return {};
  }),
  own('POST /gateway/api/user/resetPasswordWithMobile/:id/:code/1', ({ world, person, part }) => {
    isOwn(person, part.id);
    if (!isLastCode(world, person, part.code)) throw new Refusal(400);
    return { response: { access_token: world.grantReset(person) } };
  }),

  /** A token changes one password, and goes on telling whose it was. */
  open('POST /thB2C/VerifyTokenForResetPassword', ({ world, body }) => {
    const reset = world.resets.get(body.token);
    if (!reset) return { status: 'Token Not Match' };
    if (reset.until < Date.now()) return tooLate;
    if (!isPassword(body.password)) return { error: { code: 'PASSWORD', message: 'This password is not allowed.' } };
    reset.until = 0;
    reset.person.password = body.password;
    return { status: 'Record updated  Succesfully', userToken: randomUUID() };
  }),
  open(`PUT ${me}/putSearchEmailByAccessToken`, ({ world, body }) => {
    const person = world.resets.get(body.AccessToken)?.person;
    return person ? { username: person.username, email: person.email } : {};
  }),
  /** The customer database only follows what the identity provider has accepted. */
  open(`PUT ${me}/customer/updatePassword/clientUser`, ({ world, body }) => {
    const person = world.people.find(({ username }) => username === body.username);
    return person?.password === fromBase64(body.password) ? { status: 'success' } : tooLate;
  }),
];
