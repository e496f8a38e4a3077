import { randomInt, randomUUID } from 'node:crypto';
import type { CodeChecked, CodeSent } from '../src/services/types.ts';
import { isRealNumber, localNumber } from '../src/shared/mobileNumber.ts';
import { acceptCode, isConverting } from './earlier.ts';
import type { Person } from './person.ts';
import { askerOf, atMostTen, kindOf, prove } from './proofs.ts';
import { type Call, open, own, Refusal } from './service.ts';
import type { Code, World } from './world.ts';

const minute = 60_000;
const life = 3 * minute;
const draw = (signs: string, count: number) =>
  Array.from({ length: count }, () => signs[randomInt(signs.length)]).join('');
const digitsOf = (mobile: unknown) => String(mobile).replace(/\D/g, '').replace(/^0/, '66');

/**
 * Whose code it is. A token must be good and belong to whom the request names: nobody but its owner, if it names none. Who
 * forgot the password names somebody without one.
 */
function ownerOf(call: Call, named: string) {
  const asker = call.headers.authorization ? askerOf(call) : undefined;
  if (asker && !/^[0-]*$/.test(named) && asker.person.id !== named) throw new Refusal(403);
  return { ...asker, person: asker?.person ?? call.world.people.find(({ id }) => id && id === named) };
}

/** Codes that the customer had sent to the number on record. One that went elsewhere proves that number alone. */
const ownCodes = (world: World, person: Person) =>
  world.codes.filter(({ refId, mobile }) => refId === person.id && mobile === digitsOf(person.mobile));

/** Whether the customer has just given a right code, or the one of this reference: it confirms one thing. */
export function takeConfirmation(world: World, person: Person, named?: string) {
  const code = ownCodes(world, person).find(
    ({ used, sentAt, reference }) =>
      used && Date.now() - sentAt < 2 * life && (named === undefined || reference === named),
  );
  world.codes = world.codes.filter((each) => each !== code);
  return code !== undefined;
}

/** Sends a code by SMS. Its reference tells it from others. */
export function sendCode(world: World, mobile: string, refId: string, inEnglish: boolean, minutes = life / minute) {
  const reference = draw('ABCDEFGHJKLMNPQRSTUVWXYZ23456789', 8);
  const digits = draw('0123456789', 6);
  world.codes.push({ reference, digits, mobile, refId, sentAt: Date.now(), life: minutes * minute, wrong: 0 });
  const text = inEnglish
    ? `${digits} is your OTP (Ref. ${reference}). It is valid for ${minutes} minutes. Never tell it to anyone.`
    : `${digits} คือรหัส OTP ของท่าน (รหัสอ้างอิง ${reference}) ใช้ได้ภายใน ${minutes} นาที ห้ามบอกรหัสนี้แก่ผู้อื่น`;
  world.send({ kind: 'sms', to: mobile.replace(/^66/, '0'), title: 'VARNEL', text });
  return reference;
}

/** A code is right once, as long as it lasts, and not after five wrong ones. */
export function isRight(code: Code | undefined, digits = '') {
  const right = Boolean(
    code && !code.used && code.wrong < 5 && Date.now() - code.sentAt < code.life && code.digits === digits,
  );
  if (right && code) code.used = true;
  else if (code) code.wrong++;
  return right;
}

/** Whether these are the digits of the last code that went to the customer's own number. */
export const isLastCode = (world: World, person: Person, digits = '') =>
  isRight(ownCodes(world, person).at(-1), digits);

/** The same for a code with a token of its own. Where it has to have gone to a certain number, it confirms that one alone. */
export function isRightWith(
  world: World,
  person: Person,
  { token, OTP, referenceCode }: Record<'token' | 'OTP' | 'referenceCode', unknown>,
  mobile?: unknown,
) {
  const code = world.codes.find((each) => each.token !== undefined && each.token === token);
  const isMeant = code?.refId === person.id && code.reference === referenceCode;
  if (!isMeant || (mobile !== undefined && code.mobile !== digitsOf(mobile)) || !isRight(code, String(OTP)))
    return false;
  if (mobile !== undefined) world.codes = world.codes.filter((each) => each !== code);
  return true;
}

/** Who has an account changes a number that works only with the password, a code and the link in a mail. */
export const keepsNumber = ({ unitholderId, providentFund, mobile }: Person) =>
  (unitholderId !== '' || providentFund) && isRealNumber(mobile);

/** A new number has proved itself by a code that went there. That is all the code confirms. */
function takeNumber(world: World, person: Person, code?: Code) {
  if (!code || !person.newMobile || keepsNumber(person) || code.mobile !== digitsOf(person.newMobile)) return;
  person.mobile = person.newMobile;
  person.newMobile = undefined;
  world.codes = world.codes.filter((each) => each !== code);
}

export const otpRoutes = [
  /** For changes that a signed-in customer makes, and for orders on a provident fund. */
  own('POST /otp/api/v2/sms/request', (call) => {
    const { world, person, body } = call;
    const mobile = digitsOf(body.mobile);
    if (!/^66\d{9}$/.test(mobile)) throw new Refusal(400, { error: [{ message: 'Invalid mobile number.' }] });
    atMostTen(call, person, 'codes');
    // Only the last one counts.
    world.codes = world.codes.filter((code) => code.used || code.refId !== person.id || code.token === undefined);
    const referenceCode = sendCode(world, mobile, person.id, body.langCode === 'EN');
    const token = randomUUID();
    Object.assign(world.codes.at(-1) ?? {}, { token });
    return { token, referenceCode };
  }),
  own('POST /otp/internal/api/v2/sms/authenticate', ({ world, person, body }) => ({
    success: isRightWith(world, person, body),
  })),

  /** Without a session the code goes to the number on record, whatever number the request names. */
  open('POST /otp/api/OtpService/requestOTPVerifyAccount', (call): CodeSent => {
    const { world, body } = call;
    const { person } = ownerOf(call, String(body.refId));
    const mobile = digitsOf(call.person ? body.mobile : person?.mobile);
    const answer = (code: string, reference = '') => ({
      res: { strResponseCode: [code], strTransactionID: [reference] },
    });
    if (!person || !isRealNumber(mobile) || !/^66\d{9}$/.test(mobile)) return answer('301');
    // All know a number by the code of the country.
    if (!call.person && /^0/.test(String(body.mobile))) return answer('301');
    const last = world.codes.find((code) => code.mobile === mobile && code.refId === person.id && !code.used);
    if (last && Date.now() - last.sentAt < 5000) return answer('302', last.reference);
    atMostTen(call, person, 'codes');

    world.codes = world.codes.filter((code) => code !== last);
    return answer('300', sendCode(world, mobile, person.id, body.LangCode === 'EN'));
  }),

  /** A right code that went to the number on record vouches for the token it comes with, and for a new password. */
  open('POST /otp/api/OtpService/validateOTP/:reference/:code/:refId', (call): CodeChecked => {
    const { world, part } = call;
    const { person, proof } = ownerOf(call, part.refId ?? '');
    const code = world.codes.find(({ reference, refId }) => reference === part.reference && refId === person?.id);
    const right = isRight(code, part.code);
    const isOwn = right && code?.mobile === digitsOf(person?.mobile);
    if (isOwn && proof) proof.confirmed = true;
    // Who holds no fund has a link for the first step, and the code for the second.
    const mayReset = isOwn && person && (call.person || /MF|BOTH/.test(kindOf(person)));
    if (right && code && call.person) {
      acceptCode(call, localNumber(code.mobile));
      takeNumber(world, call.person, code);
      // Who comes along has spent it on that: it lets no other phone in afterwards.
      if (isConverting(call.person)) world.codes = world.codes.filter((each) => each !== code);
    }
    return {
      res: [{ fncValidateOTPResult: [String(right)], strResponseCode: [right ? '200' : '400'] }],
      ...(mayReset && { userToken: prove(world, person, 'code') }),
    };
  }),
];
