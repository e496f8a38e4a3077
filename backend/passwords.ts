import { pattern_password } from '../src/shared/patterns.ts';
import { isLastCode, sendCode, takeConfirmation } from './otp.ts';
import type { Person } from './person.ts';
import {
  askerOf,
  atMostTen,
  hintAt,
  isGood,
  kindOf,
  lacksCode,
  prove,
  referenceIn,
  tokenOf,
  tooLate,
} from './proofs.ts';
import { type Call, open, own, Refusal } from './service.ts';
import type { Proof, World } from './world.ts';

const me = '/customer/api/v1/me';
const fromBase64 = (text = '') => Buffer.from(decodeURIComponent(text), 'base64').toString();
export const byAddress = (world: World, address: unknown) =>
  world.people.find(({ email }) => email !== '' && email === String(address).trim().toLowerCase());

/** A customer of the web platform who has yet to get an account of the app: there is no password that could be forgotten. */
const hasNoAccount = ({ status, unitholderId }: Person) => status === 'User not found' && unitholderId !== '';

const notAllowed = { code: 'PASSWORD', message: 'This password is not allowed.' };
const isPassword = (text: unknown) => /^(?=.*[a-z])(?=.*\d)[a-z\d]{8,12}$/i.test(String(text));

/** Whoever asks for another one's code or password is refused. */
function isOwn(person: Person, id?: string) {
  if (person.id !== id) throw new Refusal(403);
}

/** Ends whatever else could still open the account, but for the session that asked. The customer is told by mail. */
function change(call: Call, person: Person, password: string, proof?: Proof) {
  const { world } = call;
  const isNew = person.password !== password;
  person.password = password;
  person.passwordChangedAt = Date.now();
  if (proof) proof.used = true;
  world.endOthers(person, tokenOf(call));
  for (const each of world.proofs.values()) if (each.person === person && each !== proof) each.until = 0;
  world.codes = world.codes.filter(({ refId }) => refId !== person.id);
  world.addresses.delete(person);
  for (const [key, each] of world.changes) if (each.person === person) world.changes.delete(key);
  if (!isNew || !person.email) return;
  world.send({
    kind: 'mail',
    to: person.email,
    title: 'Successfully changed password',
    text: 'รหัสผ่านของท่านถูกเปลี่ยนแล้ว หากท่านไม่ได้ดำเนินการ กรุณาติดต่อฝ่ายบริการลูกค้าทันที · Your password has been changed. If this was not you, please call us at once.',
  });
}

/** What the company sends to a customer of its earlier platform, who has no password here yet. */
export function mailMigrationLink(world: World, person: Person) {
  const token = prove(world, person, 'migration');
  world.send({
    kind: 'mail',
    to: person.email,
    title: 'Welcome to Varnel TH',
    text: 'กรุณาตั้งรหัสผ่านของท่าน · Please set your password',
    link: {
      label: 'ตั้งรหัสผ่าน · Set password',
      url: `zolmapp://resetpasswordmigrate?token=${token}${person.providentFund ? '&pvd=true' : ''}`,
    },
  });
}

/** Whose link or code it is, as long as it is good. */
const resetOf = (world: World, token: unknown) => {
  const proof = world.proofs.get(String(token));
  return isGood(proof) && proof.from !== 'papers' && proof.from !== 'change' ? proof : undefined;
};

/** Passwords that are forgotten or changed. Who only names a customer changes nothing. */
export const passwordRoutes = [
  open(`PUT ${me}/checkmobile`, ({ world, body }) => {
    const person = byAddress(world, body.email);
    if (!person?.id || hasNoAccount(person)) return { status: 'not found' };
    const { username, mobile, id } = person;
    return { status: 'success', type: kindOf(person), username, mobile: hintAt(mobile), uuid: id };
  }),
  open(`GET ${me}/usernameByEmail/:address`, ({ world, part }) => {
    const person = byAddress(world, fromBase64(part.address));
    return person ? { username: person.username, customerId: person.id } : {};
  }),
  /** The link goes to the address on record, whoever asks for it. */
  open('POST /thB2C/CreateTokenForResetPassword', (call) => {
    const { world, body } = call;
    const person = world.people.find(({ id }) => id && id === body.customerId);
    if (!person?.email || hasNoAccount(person)) return { status: 'Customer Not Found' };
    atMostTen(call, person, 'mails');
    world.send({
      kind: 'mail',
      to: person.email,
      title: `Reset password (Reference Code : VR${referenceIn(body.subject)})`,
      text: 'กรุณายืนยันการเปลี่ยนรหัสผ่าน · Please confirm the change of your password',
      link: {
        label: 'เปลี่ยนรหัสผ่าน · Change password',
        url: `zolmapp://resetPassword?access_token=${prove(world, person, 'link')}`,
      },
    });
    return { status: 'Token Inserted Succesfully' };
  }),
  /** Told only while a reset of the password is under way. */
  open(`GET ${me}/mobileNumber/:email`, ({ world, part }) => {
    const person = byAddress(world, fromBase64(part.email));
    const isUnderWay = [...world.proofs.values()].some((proof) => proof.person === person && isGood(proof));
    const mobile = person && isUnderWay ? hintAt(person.mobile) : '';
    return mobile ? { status: true, data: { mobile } } : { status: false };
  }),
  open(`PUT ${me}/checkUserType`, ({ world, body }) => {
    const person = resetOf(world, body.access_token)?.person;
    return person ? { type: kindOf(person) === 'PVD' ? 'PVD' : 'MF' } : tooLate;
  }),
  open(`PUT ${me}/putSearchEmailByAccessToken`, ({ world, body }) => {
    const person = resetOf(world, body.AccessToken)?.person;
    return person ? { username: person.username, email: person.email } : tooLate;
  }),

  own('POST /gateway/api/user/getOTPToken/:id', (call) => {
    const { world, person, part, query } = call;
    isOwn(person, part.id);
    if (!person.mobile) throw new Refusal(400);
    atMostTen(call, person, 'codes');
    sendCode(world, person.mobile.replace(/^0/, '66'), person.id, query.get('lang') === 'EN');
    return {};
  }),
  own('POST /gateway/api/user/resetPasswordWithMobile/:id/:code/1', ({ world, person, part }) => {
    isOwn(person, part.id);
    if (!isLastCode(world, person, part.code)) throw new Refusal(400);
    return { response: { access_token: prove(world, person, 'code') } };
  }),

  /** A token changes one password. */
  open('POST /thB2C/VerifyTokenForResetPassword', (call) => {
    const { world, body } = call;
    if (!world.proofs.has(String(body.token))) return { status: 'Token Not Match' };
    const reset = resetOf(world, body.token);
    if (!reset) return tooLate;
    const { person, from } = reset;
    if (from === 'link' && kindOf(person) !== 'PVD' && lacksCode(reset)) {
      throw new Refusal(403, { error: { code: 'OTP', message: 'Please confirm the code of the SMS first.' } });
    }
    if (!isPassword(body.password)) return { error: notAllowed };
    change(call, person, body.password, reset);
    // The company's own link begins an account, where there was none.
    if (from === 'migration' && hasNoAccount(person)) Object.assign(person, { status: 'ACTIVE', emailVerified: true });
    return { status: 'Record updated  Succesfully', userToken: prove(world, person, 'change') };
  }),
  open('POST /sdkService/changeUserPassword', (call) => {
    const { world, body } = call;
    const { person, proof } = askerOf(call);
    if (body.username !== person.username) throw new Refusal(403);
    if (proof?.used) throw new Refusal(401, tooLate);
    // What belongs to a change is a copy of it.
    const isCopy = proof?.from === 'change' && body.password === person.password;
    if (proof && proof.from !== 'code' && !isCopy) throw new Refusal(403);
    if (!pattern_password.test(body.password) || body.password.length > 12) {
      throw new Refusal(400, { status: 'error', ...notAllowed });
    }
    if (!proof && !takeConfirmation(world, person)) throw new Refusal(403);
    change(call, person, body.password, proof);
    return { status: 'success' };
  }),
  /** The customer database only follows what the identity provider has accepted. */
  open(`PUT ${me}/customer/updatePassword/clientUser`, (call) => {
    const { person, proof } = askerOf(call);
    const isFresh = Date.now() - (person.passwordChangedAt ?? 0) < 10 * 60_000;
    if (call.body.username !== person.username || !isFresh || proof?.from === 'papers') throw new Refusal(403);
    return person.password === fromBase64(call.body.password) ? { status: 'success' } : tooLate;
  }),

  /** The customer has the notice from the change itself. */
  ...['changePassword', 'changeUsernameSuccessMigrate'].map((name) =>
    open(`POST /email/api/emailNotifications/user/${name}`, () => ({ success: true })),
  ),
];
