import { dayFromIso, wholeYears } from './dates';
import type { TextEntry } from './language';
import { pattern_CapEng, pattern_eng, pattern_num, pattern_specialChars, pattern_thai } from './patterns';
import { textTable } from './textTable';

const texts = textTable({
  short: ['Please fill in 13-digit ID card no.', 'กรุณาระบุเลขบัตรประชาชนให้ครบ 13 หลัก'],
  wrongNumber: ['Please fill in correct ID card no.', 'กรุณากรอกเลขบัตรประชาชนให้ถูกต้อง'],
  firstName: ['Please fill in Thai lanuage only.', 'กรุณากรอกชื่อจริง (ภาษาไทย)'],
  lastName: ['Please fill in Thai lanuage only.', 'กรุณากรอกนามสกุล (ภาษาไทย)'],
  noBirthday: ['Please fill in your date of birth.', 'กรุณาระบุวันเกิด'],
  tooYoung: ['Applicants must be at least 20 years of age.', 'ต้องมีอายุ 20 ปีบริบูรณ์ขึ้นไป'],
  laserCode: ['Please fill in correct laser code.', 'กรุณากรอก Laser Code ให้ถูกต้อง'],
});

/** The last digit follows from the twelve before it. */
function hasRightEnd(number: string) {
  const sum = [...number.slice(0, 12)].reduce((total, digit, index) => total + Number(digit) * (13 - index), 0);
  return (11 - (sum % 11)) % 10 === Number(number[12]);
}

/** Thai words, with blanks between them. */
const isLastName = (name: string) =>
  name !== '' &&
  !pattern_eng.test(name) &&
  !pattern_specialChars.test(name) &&
  /^([A-Za-z]+|[^\0-\x7f]+)$/.test(name.replace(/\s/g, ''));

/** What is wrong with each field of an ID card. The number has no blanks, the code its dashes, the day is written in ISO. */
export const cardChecks = {
  /** Forms differ in what they say of a number that can't be. */
  numberId: (number: string, wrong: TextEntry = texts.wrongNumber) =>
    number.length < 13 ? texts.short : hasRightEnd(number) ? undefined : wrong,
  firstNameTh: (name: string) => (pattern_thai.test(name.trim()) ? undefined : texts.firstName),
  lastNameTh: (name: string) => (isLastName(name) ? undefined : texts.lastName),
  birthday(day: string) {
    if (!day) return texts.noBirthday;
    return wholeYears(dayFromIso(day)) < 20 ? texts.tooYoung : undefined;
  },
  lazerCode(code: string) {
    const isWhole = code.replace(/-/g, '').length === 12;
    return isWhole && pattern_CapEng.test(code.slice(0, 2)) && pattern_num.test(code.slice(2))
      ? undefined
      : texts.laserCode;
  },
};
