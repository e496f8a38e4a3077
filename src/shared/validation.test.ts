/*
 * A table of calls to the form validators, in which a row gives the validator's name, its value,
 * the expected entry of signUpTexts and the other form values it reads. The rows run through one
 * test body, once in Thai and once in English. Clock and language are shared state: the hooks
 * freeze the first and put back both, so that a row doesn't depend on the one before it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { FormValues, Validator } from './fieldDefinition';
import { followLanguage } from './language';
import { signUpTexts } from './texts/signUp';
import * as validation from './validation';

beforeEach(() => {
  // Months count from zero, so this is noon on 1 March 2024. The date rows depend on it: a
  // birthday on 1 March 2004 makes exactly 20 years and passes, 2 March 2004 falls a day short and
  // gives 21.
  vi.useFakeTimers({ now: new Date(2024, 2, 1, 12) });
});
afterEach(() => {
  followLanguage('thai');
  vi.useRealTimers();
});

const thailand = { country: { code: '77' } };
/**
 * Code '1' turns on the digit and length rules of thaiId; with '2' the value 'AB12' passes.
 */
const idCard = { typeId: { code: '1' } };

/**
 * The spread makes a plain record that a name can index. Its values are unknown because the
 * exports differ in signature, hence the cast in the test.
 */
const validators = { ...validation } as Readonly<Record<string, unknown>>;
type Case = [name: keyof typeof validation, value: unknown, complaint?: keyof typeof signUpTexts, values?: FormValues];
// Where several rules apply, a row also pins their order: '12345678901a3' has 13 characters but
// gives 22 for its letter, while '123456789012' is all digits and gives 23 for its length.
test.each<Case>([
  ['required', 0, 17],
  ['required', false],
  ['required', null],
  ['email', 'a.b+c@example.co.th'],
  ['email', 'a@example', 16],
  ['emailRequired', '', 17],
  ['loginName', '', 17],
  ['loginName', 'somchai77'],
  ['loginName', 'a@example', 16],
  ['password', 'abcdefg1'],
  ['password', 'abcdefgh', 18],
  ['password', 'abc 12345', 18],
  ['password', 'abcdefghijkl1', 18],
  ['equalPassword', '', 19, { password: '' }],

  ['phoneValidation', '', 17],
  ['phoneValidation', '+(66)', 17],
  ['phoneValidation', '+66', 17],
  ['phoneValidation', '+(66)-0812-', 33],
  ['phoneValidation', '+(66)- 0812', 33],
  ['phoneValidation', '0812345678', 33],
  ['phoneValidation', '+(66)-8123-45678'],

  ['birthdayValidation', '01 มีนาคม 2547'],
  ['birthdayValidation', '01 March 2004'],
  ['birthdayValidation', '02 มีนาคม 2547', 21],
  ['birthdayValidation', '02 March 2004', 21],
  ['birthdayValidation', '01 March 2030', 21],
  ['birthdayValidation', 'yesterday', 17],
  ['expireDateValidation', '02 มีนาคม 2567'],
  ['expireDateValidation', '02 March 2024'],
  ['expireDateValidation', '29 กุมภาพันธ์ 2567', 38],
  ['expireDateValidation', '29 กุมภาพันธ์ 2024', 38],
  ['expireDateValidation', '01 March 2024', 38],
  ['expireDateValidation', 'some day', 38],
  ['expireDateValidation', '', 38],

  ['thaiId', '1234567890123', undefined, idCard],
  ['thaiId', '123456789012', 23, idCard],
  ['thaiId', '12345678901a3', 22, idCard],
  ['thaiId', 'AB12', undefined, { typeId: { code: '2' } }],
  ['thaiId', '', 17, idCard],

  ['thailandCountry', undefined, 17, thailand],
  ['thailandCountry', undefined, 17, { companyCountry: { code: '77' } }],
  ['thailandCountry', undefined, undefined, { country: { code: '44' } }],
  ['contactValidation', '', 17, { sameAddress: false }],
  ['contactValidation', '', undefined, { sameAddress: true }],
  ['spouseValidation', '', undefined, { spouseFirstName: '', spouseLastName: '' }],
  ['spouseValidation', '', 17, { spouseFirstName: 'Somchai' }],

  ['accountNameValidation', 'สมชาย Lee-2'],
  ['accountNameValidation', 'Lee.', 24],
  ['accountNameValidation', '  ', 25],
  ['accountNumberValidation', '12-3', 24],

  ['changeUsername', '', 34],
  ['changeUsername', 'somchai@x.th', 34],
  ['changeUsername', 'Somchai', 35],
  ['checkChangeUserName', '12345', 35],
  ['mobileValidation', '0812345678', 36],
  ['mobileValidation', '081 234 5678', 36],
  ['mobileValidation', '081234567', 37],
  ['mobileValidation', '812345678'],
])('%s of %j gives %j', (name, value, complaint, values) => {
  const validate = validators[name] as Validator;
  for (const language of ['thai', 'english'] as const) {
    // The language must be set before the call, since a validator looks up its text while it runs.
    followLanguage(language);
    // Without a complaint the expectation is undefined, which is how a validator reports a pass.
    expect(validate(value, values)).toBe(complaint && signUpTexts[complaint][language]);
  }
});
