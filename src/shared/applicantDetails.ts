import { cardChecks } from './cardChecks';
import { calendarDay } from './dates';
import type { Entry } from './fieldDefinition';
import type { TextEntry } from './language';
import { isDialled } from './mobileNumber';
import { isLatinName, pattern_passport, pattern_thai, pattern_thaiSurname } from './patterns';
import { textTable } from './textTable';

/** What the first step asks of an applicant. Days are written as "2020-03-05", a chosen entry is kept whole. */
export interface ApplicantDetails {
  /** "01" Mr., "02" Miss, "03" Mrs.; "99" is another one, which stands beside it. */
  valueTitle: string;
  titleNameThOther: string;
  firstNameTh: string;
  lastNameTh: string;
  firstName: string;
  lastName: string;
  /** Of the ID card, or of the passport. */
  numberId: string;
  lazerCode: string;
  birthday: string;
  expireDate: string;
  /** "Y": the card never expires. */
  expiryFlag: 'Y' | 'N';
  gender: Entry | null;
  phone: string;
  maritalStatus: Entry | null;
  nationality: Entry | null;
  issuingCountry: Entry | null;
}

export const thaiNationality: Entry = { code: '0', value: 'ไทย' };

export const noDetails: ApplicantDetails = {
  valueTitle: '',
  titleNameThOther: '',
  firstNameTh: '',
  lastNameTh: '',
  firstName: '',
  lastName: '',
  numberId: '',
  lazerCode: '',
  birthday: '',
  expireDate: '',
  expiryFlag: 'N',
  gender: null,
  phone: '',
  maritalStatus: null,
  nationality: null,
  issuingCountry: null,
};

interface Title {
  code: string;
  name: TextEntry;
  gender?: 'M' | 'F';
}
export const otherTitle: Title = { code: '99', name: { english: 'Other', thai: 'อื่นๆ' } };
export const titles: readonly Title[] = [
  { code: '01', name: { english: 'Mr.', thai: 'นาย' }, gender: 'M' },
  { code: '03', name: { english: 'Mrs.', thai: 'นาง' }, gender: 'F' },
  { code: '02', name: { english: 'Miss', thai: 'นางสาว' }, gender: 'F' },
  otherTitle,
];
export const hasOwnTitle = ({ valueTitle }: Pick<ApplicantDetails, 'valueTitle'>) => valueTitle === otherTitle.code;

/** The title that a word means: one of the list, or another one with the word beside it. */
export function titleFrom(word?: string | null): Pick<ApplicantDetails, 'valueTitle' | 'titleNameThOther'> {
  const plain = (word ?? '').trim().replace('น.ส.', 'นางสาว');
  const { code } = titles.find(({ name }) => name.thai === plain || name.english === plain) ?? {};
  if (!plain || code) return { valueTitle: code ?? '', titleNameThOther: '' };
  return { valueTitle: otherTitle.code, titleNameThOther: plain };
}

const genders = { M: { code: 'M', value: 'ชาย' }, F: { code: 'F', value: 'หญิง' } };
/** Most titles tell it. With another one it is what whoever verified the identity says, or what was chosen. */
export function genderOf({ valueTitle, gender }: Pick<ApplicantDetails, 'valueTitle' | 'gender'>): Entry | null {
  const told = titles.find(({ code }) => code === valueTitle)?.gender;
  return told ? genders[told] : gender;
}
export const genderFrom = (code?: string) => (code === 'M' || code === 'F' ? genders[code] : null);

/** Records name the status in the language in which it was chosen. */
export const isMarried = (status?: Partial<Entry> | null) =>
  status?.code === 'M' || ['สมรส', 'Married'].includes(status?.value ?? '');

const texts = textTable({
  title: ['Please choose your title', 'กรุณาเลือกคำนำหน้าชื่อ'],
  ownTitle: ['Please fill in your title', 'กรุณาระบุคำนำหน้าชื่อ'],
  firstNameTh: ['Please fill in the name in Thai language.', 'กรุณากรอกชื่อเป็นภาษาไทย'],
  lastNameTh: ['Please fill in the last name in Thai language.', 'กรุณากรอกนามสกุลเป็นภาษาไทย'],
  firstName: ['Please fill in the name in English.', 'กรุณากรอกชื่อเป็นภาษาอังกฤษ'],
  lastName: ['Please fill in the last name in English.', 'กรุณากรอกนามสกุลเป็นภาษาอังกฤษ'],
  numberId: ['Please fill in the corrective ID card no.', 'กรุณากรอกเลขบัตรประชาชนให้ถูกต้อง'],
  passport: ['Please fill in the passport number without spaces.', 'กรุณากรอกเลขหนังสือเดินทาง โดยไม่ต้องเว้นวรรค'],
  expiry: ['Incorrect Date of Expiry', 'วันหมดอายุบัตรไม่ถูกต้อง'],
  gender: ['Please choose your gender', 'กรุณาเลือกเพศ'],
  phone: ['Please fill in the correct mobile no.', 'กรุณากรอกหมายเลขโทรศัพท์ให้ถูกต้อง'],
  marital: ['Please choose your marital status', 'กรุณาระบุสถานภาพ'],
  nationality: ['Please choose your nationality', 'กรุณาเลือกสัญชาติ'],
  issuingCountry: ['Please choose the issuing country', 'กรุณาเลือกประเทศที่ออกหนังสือเดินทาง'],
});

/** A paper that expired yesterday still passes. */
function hasExpired(day: string) {
  const yesterday = new Date(Date.now() - 24 * 3_600_000).toISOString();
  return calendarDay(day) < calendarDay(yesterday);
}

type Check = (details: ApplicantDetails) => TextEntry | undefined;
export type DetailField = keyof ApplicantDetails;

const anyone: Partial<Record<DetailField, Check>> = {
  valueTitle: ({ valueTitle }) => (valueTitle ? undefined : texts.title),
  titleNameThOther: (details) =>
    hasOwnTitle(details) && !details.titleNameThOther.trim() ? texts.ownTitle : undefined,
};
const names: Partial<Record<DetailField, Check>> = {
  firstName: ({ firstName }) => (isLatinName(firstName) ? undefined : texts.firstName),
  lastName: ({ lastName }) => (isLatinName(lastName) ? undefined : texts.lastName),
};
const rest: Partial<Record<DetailField, Check>> = {
  birthday: ({ birthday }) => cardChecks.birthday(birthday),
  expireDate: ({ expireDate, expiryFlag }) =>
    expiryFlag !== 'Y' && (!expireDate || hasExpired(expireDate)) ? texts.expiry : undefined,
  gender: (details) => (genderOf(details) ? undefined : texts.gender),
  phone: ({ phone }) => (isDialled(phone) ? undefined : texts.phone),
  maritalStatus: ({ maritalStatus }) => (maritalStatus ? undefined : texts.marital),
};

/** The checks of the fields that each applicant sees, in their order. */
const ofThaiCard: Partial<Record<DetailField, Check>> = {
  ...anyone,
  firstNameTh: ({ firstNameTh }) => (pattern_thai.test(firstNameTh.trim()) ? undefined : texts.firstNameTh),
  lastNameTh: ({ lastNameTh }) => (pattern_thaiSurname.test(lastNameTh.trim()) ? undefined : texts.lastNameTh),
  ...names,
  numberId: ({ numberId }) => cardChecks.numberId(numberId, texts.numberId),
  ...rest,
};
const nationality: Check = (details) => (details.nationality ? undefined : texts.nationality);
const ofWholeCard: typeof ofThaiCard = {
  ...ofThaiCard,
  nationality,
  lazerCode: ({ lazerCode }) => cardChecks.lazerCode(lazerCode),
};
const ofPassport: Partial<Record<DetailField, Check>> = {
  ...anyone,
  ...names,
  numberId: ({ numberId }) => (numberId && !pattern_passport.test(numberId) ? undefined : texts.passport),
  issuingCountry: ({ issuingCountry }) => (issuingCountry ? undefined : texts.issuingCountry),
  nationality,
  ...rest,
};

/** What is wrong with the details, by their fields; empty when they are complete. */
export function detailComplaints(details: ApplicantDetails, isForeigner: boolean, tellsAll = false) {
  const ofCard = tellsAll ? ofWholeCard : ofThaiCard;
  const checks = Object.entries(isForeigner ? ofPassport : ofCard) as [DetailField, Check][];
  const found = checks.map(([field, check]) => [field, check(details)] as const).filter(([, words]) => words);
  return Object.fromEntries(found) as Partial<Record<DetailField, TextEntry>>;
}

const corrigible: readonly DetailField[] = [
  'valueTitle',
  'titleNameThOther',
  'firstName',
  'lastName',
  'nationality',
  'maritalStatus',
];

/** What is wrong with a correction. Nobody has to mend what can't be changed, or what they have left as it was. */
export function correctionComplaint(details: ApplicantDetails, before: ApplicantDetails, isForeigner: boolean) {
  const checked = [...corrigible, ...(isForeigner ? (['numberId'] as const) : [])];
  const hasNewDate = details.expireDate !== before.expireDate;
  if (hasNewDate) checked.push('expireDate');
  const found = detailComplaints(details, isForeigner, true);
  // Nobody corrects it to a day that is over.
  if (hasNewDate && calendarDay(details.expireDate) < calendarDay(new Date().toISOString())) {
    found.expireDate = texts.expiry;
  }
  return checked.map((field) => found[field]).find(Boolean);
}
