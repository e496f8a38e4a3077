/*
 * Leads a customer through three open calls: the first compares three facts and answers with hints
 * of mobile and mail, the second sends a code and hands out a token, the third takes token, facts,
 * password and code and makes the person ACTIVE. The entry in world.codes ties the last two
 * together: its token finds the code, its refId the person. Whoever is ACTIVE already is turned
 * away at each step. Apart from these, one route hands out what onPlatform holds, reshaped by
 * knownOf.
 */
import { randomUUID } from 'node:crypto';
import type { PlatformProfile } from '../src/services/conversion/fromPlatform.ts';
import { isRealNumber } from '../src/shared/mobileNumber.ts';
import { isRight, sendCode } from './otp.ts';
import type { Person } from './person.ts';
import { atMostTen, hintAt } from './proofs.ts';
import { type Call, open, own, Refusal } from './service.ts';

/** A code is read here before the terms are. */
const minutesToRead = 15;

/**
 * Keeps the first two characters and all from the @ on: the name "somchai" becomes "so***". The
 * three stars don't tell how long the name is.
 */
const hiddenAddress = (email: string) => email.replace(/(?<=^.{2}).+(?=@)/, '***');

const reasons = {
  NOT_FOUND: {
    th: 'ข้อมูลไม่ตรงกับที่มีอยู่ในระบบ กรุณาตรวจสอบอีกครั้ง',
    en: 'These details match no customer. Please check them.',
  },
  USER_EXISTS: { th: 'ท่านมีบัญชีผู้ใช้งานแล้ว กรุณาเข้าสู่ระบบ', en: 'You already have an account. Please log in.' },
  NO_MOBILE: { th: 'ไม่พบหมายเลขโทรศัพท์ของท่าน', en: 'There is no mobile number.' },
  PASSWORD: { th: 'รหัสผ่านนี้ใช้ไม่ได้', en: 'This password is not allowed.' },
  INVALID_OTP: { th: 'รหัส OTP ไม่ถูกต้อง', en: 'The code is wrong.' },
};
/**
 * The result serves as the body of a Refusal, or is taken apart where verifyCustomer answers
 * without throwing.
 */
const reason = ({ language }: Call, errorCode: keyof typeof reasons) => ({
  errorCode,
  message: reasons[errorCode][language],
});

type Facts = Record<'unitholderId' | 'identificationNo' | 'birthDate', unknown>;
/**
 * The comparison is strict and converts nothing: an account number sent as a JSON number doesn't
 * match the same digits in a string. An empty unitholderId on record belongs to nobody.
 */
const isOwner = ({ unitholderId, profile: { personalDetails } }: Person, told: Facts) =>
  unitholderId !== '' &&
  unitholderId === told.unitholderId &&
  personalDetails?.identification?.no === told.identificationNo &&
  personalDetails?.birthDate === told.birthDate;

/** Whose account it is, if all three facts are right. Nobody tries them out one after the other. */
function ownerOf(call: Call<Facts>, counted: 'papers' | 'codes') {
  // Looks by account number alone, so that an attempt with the other facts wrong can still be
  // counted against the customer it aims at.
  const named = call.world.people.find(({ unitholderId }) => unitholderId && unitholderId === call.body.unitholderId);
  // Has to come before isOwner: right and wrong attempts count alike, under the name that the
  // calling route gives.
  if (named) atMostTen(call, named, counted);
  return named && isOwner(named, call.body) ? named : undefined;
}

/** All that the platform knows of its customer, in its own words. */
function knownOf({ idType, firstName, lastName, firstNameTh, lastNameTh, mobile, riskLevel, profile }: Person) {
  // A missing spouse or missing children become null, not undefined, so JSON keeps both fields.
  const { contactAddress, residentialAddress, workplaceAddress, spouse = null, children = null } = profile;
  // The empty defaults let the next two lines take fields from a profile that has no such part
  // yet.
  const { personalDetails = {}, occupationDetails = {}, bankDetails: bank } = profile;
  const { identification, lazerCode, birthDate, genderCode, maritalStatusCode } = personalDetails;
  const { occupationCode, incomeCode, sourceOfIncomeCode, sourceOfFundCode } = occupationDetails;
  // Names are the Thai ones for idType 'thai' and the others for everybody else. sourceOfFundCode
  // is reduced to two values: '77' gives '0', and anything else, also a missing code, gives '1'.
  const known: PlatformProfile = {
    ...{ contactAddress, residentialAddress, workplaceAddress, spouse, children, bank },
    detail: {
      ...(idType === 'thai' ? { firstName: firstNameTh, lastName: lastNameTh } : { firstName, lastName }),
      ...{ mobile, lazerCode, birthDate, genderCode, maritalStatusCode },
      identificationNo: identification?.no,
      identificationExpireDate: identification?.expireDate,
    },
    occupation: {
      ...{ occupationCode, incomeCode, sourceOfIncomeCode },
      sourceOfFundCode: sourceOfFundCode === '77' ? '0' : '1',
    },
    risk: { level: riskLevel },
  };
  return known;
}

/** Customers of the earlier web platform get an account of the app: by what they know, and a code to the number on record. */
export const webPlatformRoutes = [
  own('GET /customer/api/v1/me/existingPersonalDetails', ({ person: { onPlatform } }) =>
    onPlatform ? { data: knownOf(onPlatform) } : {},
  ),
  open('PUT /customer/api/v1/verifyCustomer', (call) => {
    const person = ownerOf(call, 'papers');
    // USER_EXISTS is told only to those whose facts were right; an unknown number and a wrong fact
    // both end in NOT_FOUND.
    if (!person || person.status === 'ACTIVE') {
      const { errorCode, message: errorDesc } = reason(call, person ? 'USER_EXISTS' : 'NOT_FOUND');
      return {
        data: { valid: false, detail: null, errorDetails: [{ errorCode, errorDesc }], errorDesc: { lang: '' } },
      };
    }
    const detail = { mobile: hintAt(person.mobile), email: hiddenAddress(person.email) };
    return { data: { valid: true, detail, errorDetails: [], errorDesc: { lang: '' } } };
  }),

  open('POST /gateway/api/user/generateOTPToConvertCustomer', (call) => {
    const { world, body } = call;
    const person = ownerOf(call, 'codes');
    if (!person || person.status === 'ACTIVE')
      throw new Refusal(400, reason(call, person ? 'USER_EXISTS' : 'NOT_FOUND'));
    // Checked before the older codes are dropped, so a refusal here leaves them as they were.
    if (!isRealNumber(person.mobile)) throw new Refusal(400, reason(call, 'NO_MOBILE'));
    // Only the last one counts.
    world.codes = world.codes.filter(({ refId }) => refId !== person.id);
    // From the local to the international form: 0812345678 becomes 66812345678. A number without a
    // leading 0 stays as it is.
    const mobile = person.mobile.replace(/^0/, '66');
    sendCode(world, mobile, person.id, body.lang === 'en', minutesToRead);
    const token = randomUUID();
    // Relies on sendCode having put the new code at the end of the list; nothing may be added
    // between the two calls.
    Object.assign(world.codes.at(-1) ?? {}, { token });
    return { response: { transactionId: [token] } };
  }),

  open('POST /gateway/api/user', (call) => {
    const { world, body } = call;
    // Codes sent for other purposes may have no token. Without the first test, a request that
    // lacks its transactionId would match one of those.
    const code = world.codes.find(({ token }) => token !== undefined && token === body.transactionId);
    const person = world.people.find(({ id }) => id && id === code?.refId);
    // The token alone is not enough: the three facts have to come again, in the payload.
    if (!person || !isOwner(person, body.payload ?? {})) throw new Refusal(400, reason(call, 'NOT_FOUND'));
    // The answer to the request that made it may have been lost.
    if (person.status === 'ACTIVE') throw new Refusal(409, reason(call, 'USER_EXISTS'));
    const password = String(body.password);
    // Eight to twelve characters without white space. A password refused here never gets as far as
    // isRight, so the code isn't tried.
    if (!/^\S{8,12}$/.test(password)) throw new Refusal(400, reason(call, 'PASSWORD'));
    if (!isRight(code, String(body.otp))) throw new Refusal(400, reason(call, 'INVALID_OTP'));
    // Whatever address the request names: the account belongs to the one on record.
    Object.assign(person, { password, status: 'ACTIVE', emailVerified: true });
    world.send({
      kind: 'mail',
      to: person.email,
      title: 'Your account has been created',
      text: 'บัญชีของท่านพร้อมใช้งานแล้ว หากท่านไม่ได้ดำเนินการ กรุณาติดต่อฝ่ายบริการลูกค้าทันที · Your account is ready. If this was not you, please call us at once.',
    });
    // No session is granted here, only the id is told.
    return { payload: { id: person.id } };
  }),
];
