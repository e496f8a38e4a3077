import { maxSize, minSize } from './appConstants';
import { dayFromIso, formatToIso, wholeYears } from './dates';
import type { FormValues, Validator } from './fieldDefinition';
import { type Language, text } from './language';
import { signUpTexts } from './texts/signUp';

type Entry = keyof typeof signUpTexts;

const say = (entry: Entry) => text(signUpTexts[entry]);

/** A validator that gives the entry's text unless the value passes. */
const check =
  (entry: Entry, passes: (value: unknown, values: FormValues) => unknown): Validator =>
  (value, values = {}) =>
    passes(value, values) ? undefined : say(entry);

/** The first complaint of several validators. */
const inTurn =
  (...validators: Validator[]): Validator =>
  (value, values) => {
    for (const validator of validators) {
      const complaint = validator(value, values);
      if (complaint) return complaint;
    }
  };

const matches = (pattern: RegExp) => (value: unknown) => pattern.test(String(value));
const emptyOr = (pattern: RegExp) => (value: unknown) => !value || matches(pattern)(value);
const codeOf = (item: unknown) => (item as { code?: string } | undefined)?.code;

const filled = check(17, Boolean);
const onlyDigits = /^\d+$/;

export const required = check(17, (value) => value || value === false || value === null);

export const email = check(16, emptyOr(/^[A-Z\d._%+-]+@[A-Z\d.-]+\.[A-Z]{2,4}$/i));
export const emailRequired = inTurn(filled, email);
/** Not everybody signs in with an address: what holds no "@" may be any name. */
export const loginName = inTurn(filled, (name) => (String(name).includes('@') ? email(name) : undefined));

export const password = check(18, emptyOr(/^(?=.*[A-Za-z])(?=.*\d)\S{8,12}$/));
export const numCasePassword = check(18, emptyOr(/\d/));
export const lowerCasePassword = check(18, emptyOr(/[a-z]/));
export const upperCasePassword = check(18, emptyOr(/[A-Z]/));
export const equalPassword = check(19, (value, values) => value && value === values.password);

/** Required of an address in Thailand. */
export const thailandCountry = check(
  17,
  (value, { country, companyCountry }) => value || ![country, companyCountry].some((item) => codeOf(item) === '77'),
);
/** Required unless the contact address is the same as the other one. */
export const contactValidation = check(17, (value, { sameAddress }) => value || sameAddress);

const spouseFields = ['firstName', 'lastName', 'id', 'spouseFirstName', 'spouseLastName', 'spouseIdentificationNo'];
/** Required as soon as anything is told of the spouse. */
export const spouseValidation = check(17, (value, values) => value || !spouseFields.some((field) => values[field]));

const onlyCountryCode = /^\+\d{0,2}$|\)$/;
const startsWithZero = /^(\+\(66\)- ?0|0|\+\(0)/;
export const phoneValidation = inTurn(
  check(17, (value) => value && !matches(onlyCountryCode)(value)),
  check(33, (value) => !matches(startsWithZero)(value)),
);

export const birthdayValidation = inTurn(
  check(17, formatToIso),
  check(21, (value) => wholeYears(dayFromIso(formatToIso(value))) >= 20),
);
/** A card is refused on the day of its expiry already. */
export const expireDateValidation = check(38, (value) => dayFromIso(formatToIso(value)) > new Date());

const ofThaiCard = (passes: (value: unknown) => boolean) => (value: unknown, values: FormValues) =>
  codeOf(values.typeId) !== '1' || passes(value);
export const thaiId = inTurn(
  filled,
  check(22, ofThaiCard(matches(onlyDigits))),
  check(23, ofThaiCard(matches(/^.{13}$/))),
);

export const accountNameValidation = inTurn(
  filled,
  check(24, matches(/^[\u0E00-\u0E7FA-Za-z\d -]+$/)),
  check(25, matches(/[^ ]/)),
);
export const accountNumberValidation = inTurn(filled, check(24, matches(onlyDigits)));

/** These three give a verdict in any case; the pages compare it with the texts. */
export const changeUsername = (name: string) => say(!name || /^(?=.*[a-z])[a-z\d@._+…-]{1,100}$/.test(name) ? 34 : 35);
export const checkChangeUserName = (name: string) => say(!name || /[a-z]/.test(name) ? 34 : 35);
/** Nothing for a number that does not start with 0. */
export const mobileValidation = (mobile: string) =>
  /^(0|\+\(0)/.test(mobile) ? say(/\d{10}|0\d\d \d{3} \d{4}|0\d\d \d{7}/.test(mobile) ? 36 : 37) : undefined;

const sizeNotices: Record<'large' | 'small', Record<Language, readonly [title: string, message: string]>> = {
  large: {
    english: ['Image is too large', `Image size should be less than ${maxSize / 1024 / 1024}MB`],
    thai: ['ภาพใหญ่เกินไป', `ขนาดภาพควรน้อยกว่า ${maxSize / 1024 / 1024}MB`],
  },
  small: {
    english: ['Image is too small', 'Image size should be more than 1KB'],
    thai: ['ภาพเล็กเกินไป', 'ขนาดภาพควรมากกว่า 1KB'],
  },
};

/** Title and text of the alert about a picture of a size that cannot be sent. An unknown size counts as fit. */
export function imageSizeNotice(bytes = minSize, language: Language = 'english') {
  if (bytes > maxSize) return sizeNotices.large[language];
  if (bytes < minSize) return sizeNotices.small[language];
}
