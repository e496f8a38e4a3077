/*
 * Turns the codes stored about an account holder into labelled, readable facts, grouped in titled
 * parts. A page calls its entry in accountSections with the profile, the lists and the language;
 * the entry picks its piece of the profile and passes it to the functions that build facts, which
 * look codes up through nameOf and casedNameOf. Nothing here reads the store or changes its input,
 * so a caller has to pass new records when a list arrives. An entry returns undefined as long as
 * its piece of the profile is absent.
 */
import type { Address, Occupation, PersonalDetails } from '@/services/types';
import { formatFromIso } from '@/shared/dates';
import { isSameBank } from '@/shared/isSameBank';
import type { Language, TextEntry } from '@/shared/language';
import { isRealNumber, withCountryCode } from '@/shared/mobileNumber';
import { normalizeThousands } from '@/shared/normalizers';
import { applicationSections } from '@/shared/texts/profile';
import { textTable } from '@/shared/textTable';
import type { ProfileState } from '@/store/slices/profile';
import type { ReferenceItem, ReferenceState } from '@/store/slices/reference';

/** What is on record about the holder of an account: codes, and the lists that name them. */
interface Records {
  profile: ProfileState;
  lists: ReferenceState;
  language: Language;
}

/** A value is empty where nothing is on record, and undefined while the list that names it is missing. */
export type Fact = readonly [label: TextEntry, value: string | undefined];
/**
 * One block of a page. Most pages have a single part; InformationScreen can add a second one for
 * the family.
 */
interface Part {
  title: TextEntry;
  facts: readonly Fact[];
}

/**
 * Each entry carries both languages, and facts hold the entry itself, so the label is translated
 * where it is shown and not here. Two labels can share their English words, as bankDetails and
 * bank do.
 */
export const labels = textTable({
  personal: ['Personal Details', 'ข้อมูลส่วนตัว'],
  title: ['Title', 'คำนำหน้าชื่อ'],
  firstNameTh: ['Name in Thai', 'ชื่อภาษาไทย'],
  lastNameTh: ['Surname in Thai', 'นามสกุลภาษาไทย'],
  firstName: ['Name in English', 'ชื่อภาษาอังกฤษ'],
  lastName: ['Surname in English', 'นามสกุลภาษาอังกฤษ'],
  idNumber: ['ID Type', 'เลขบัตรประชาชน'],
  passport: ['Passport No.', 'เลขหนังสือเดินทาง'],
  expireDate: ['Expire Date', 'วันหมดอายุ'],
  birthDate: ['Date of Birth', 'วันเกิด'],
  mobile: ['Mobile Number', 'หมายเลขโทรศัพท์'],
  email: ['Email', 'อีเมล'],
  nationality: ['Nationality', 'สัญชาติ'],
  marital: ['Marital Status', 'สถานภาพการสมรส'],
  family: ['Family Details', 'ข้อมูลคู่สมรส'],
  spouseFirstName: ['Spouse First Name', 'ชื่อคู่สมรส'],
  spouseLastName: ['Spouse Last Name', 'นามสกุลคู่สมรส'],
  bankDetails: ['Bank Details', 'ข้อมูลธนาคาร'],
  bank: ['Bank Details', 'ธนาคาร'],
  accountName: ['Account Name', 'ชื่อบัญชี'],
  accountNo: ['Account No.', 'เลขที่บัญชี'],
  workplace: ['Workplace Address', 'ที่อยู่สถานที่ทำงาน'],
  idCard: ['Address on ID Card', 'ที่อยู่ตามบัตรประชาชน'],
  current: ['Current Address', 'ที่อยู่ปัจจุบัน'],
  mailing: ['Mailing Address', 'ที่อยู่ในการจัดส่งเอกสาร'],
  company: ['Company Name', 'ชื่อบริษัท'],
  address: ['Address', 'ที่อยู่'],
  subDistrict: ['Sub-district/Tambon', 'แขวง/ตำบล'],
  district: ['District/Amphur', 'เขต/อำเภอ'],
  province: ['Province', 'จังหวัด'],
  postCode: ['Postal Code', 'รหัสไปรษณีย์'],
  country: ['Country', 'ประเทศ'],
  income: ['Source of Income', 'แหล่งที่มารายได้'],
  occupation: ['Occupation', 'อาชีพ'],
  position: ['Position', 'ตำแหน่ง'],
  monthlyIncome: ['Monthly Income', 'รายได้ต่อเดือน'],
  sourceOfFund: ['Source of Fund', 'ประเทศแหล่งที่มาของรายได้/เงินทุน'],
  sourceOfIncome: ['Source of Income', 'แหล่งที่มาของรายได้'],
  assets: ['Asset Value', 'มูลค่าทรัพย์สิน'],
  objective: ['Investment Objective', 'วัตถุประสงค์ในการลงทุน'],
});

/**
 * Keyed by the title code with its leading zero. Code '99' is not listed, because personFacts then
 * takes the customer's own wording.
 */
const titles = textTable({ '01': ['Mr.', 'นาย'], '02': ['Miss', 'นางสาว'], '03': ['Mrs.', 'นาง'] });
const marital = textTable({ single: ['Single', 'โสด'], married: ['Married', 'สมรส'] });
const objectives = textTable({
  401: ['For Investment', 'เพื่อการลงทุน'],
  402: ['Retirement Investment', 'เพื่อการเกษียณ'],
  403: ['For Tax Benefits', 'เพื่อสิทธิประโยชน์ทางภาษี'],
  404: ['Other (Please specify)', 'อื่นๆ(โปรดระบุ)'],
});

/**
 * Raises the first letter and leaves the rest alone, so "de Silva" becomes "De Silva". A missing
 * name gives an empty text.
 */
const capital = (name = '') => name.charAt(0).toUpperCase() + name.slice(1);
/** Lists write in capitals: "SAMPLE BANK" reads as "Sample Bank". */
export const inCase = (name: string) => capital(name.replace(/\B\S+/g, (rest) => rest.toLowerCase()));

/**
 * Both sides go through String because a code may arrive as a number despite its type: 77 and '77'
 * are equal, '010' and '10' are not.
 */
const asText = (one: string, other: string) => String(one) === String(other);
/** Codes of places may have lost their first zero. */
const asNumber = (one: string, other: string) => Number(one) === Number(other);

/**
 * Three outcomes must stay apart: no code gives '', an empty list gives undefined, and a code that
 * a filled list does not know gives '' again. The last match wins, so of two entries for '014' the
 * later name is used.
 */
function nameOf(list: readonly ReferenceItem[], code = '', same = asText) {
  // Comes before the look at the list, so a fact without a code does not appear to be waiting for
  // one.
  if (!code) return '';
  return list.length > 0 ? (list.findLast((item) => same(item.code, code))?.name ?? '') : undefined;
}
/**
 * Takes the same arguments as nameOf, by way of its parameter types, so a change there carries
 * over.
 */
const casedNameOf = (...asked: Parameters<typeof nameOf>) => {
  const name = nameOf(...asked);
  // The && lets both '' and undefined through unchanged; calling inCase on undefined would throw.
  return name && inCase(name);
};

/**
 * The caller passes the districts, since each kind of address has its own list, while provinces
 * and countries come from the shared lists.
 */
function addressFacts(address: Address, districts: readonly ReferenceItem[], { lists, language }: Records): Fact[] {
  const { districtCode = '', provinceCode = '', countryCode } = address;
  // Number accepts 77 as well as '77'. A missing country becomes NaN and counts as foreign, so
  // district and province then show what is stored instead of a name from a list.
  const isThai = Number(countryCode) === 77;
  // In English the capitals of the lists are softened, so "SAMPLE PROVINCE" reads "Sample
  // Province". In Thai the name is shown just as the list has it.
  const place = language === 'english' ? casedNameOf : nameOf;
  return [
    [labels.address, address.address1 ?? ''],
    [labels.subDistrict, address.subDistrict ?? ''],
    // Without a province there is no list of its districts to wait for.
    [labels.district, isThai ? place(districts, provinceCode && districtCode, asNumber) : districtCode],
    [labels.province, isThai ? place(lists.provinces, provinceCode, asNumber) : provinceCode],
    [labels.postCode, address.postCode ?? ''],
    [labels.country, casedNameOf(lists.countries, countryCode)],
  ];
}

/** Whoever comes with a passport has no Thai card, nor a name in Thai. */
const hasPassport = (person?: PersonalDetails) => person?.identification?.typeCode === '2';

/**
 * A passport changes two things: both Thai names drop out, and the number gets the passport label.
 * The other facts keep their places, with '' where nothing is stored.
 */
function personFacts(person: PersonalDetails, { lists, language }: Records): Fact[] {
  const { title = '', titleOther = '', identification, mobile = '', nationalityCode, maritalStatusCode } = person;
  // Any code but 'S', even a missing one, selects the married text. InformationScreen tests the
  // same code before it adds the family part, so the two have to change together.
  const isSingle = maritalStatusCode === 'S';
  const isForeigner = hasPassport(person);
  const inThai: Fact[] = [
    [labels.firstNameTh, person.firstNameTh ?? ''],
    [labels.lastNameTh, person.lastNameTh ?? ''],
  ];
  // Title '99' takes titleOther, and a code that titles does not list gives ''. The mobile pattern
  // splits off two pairs of digits after the country code is added: 0812345678 becomes 66812345678
  // and then +(66)-81-2345678. A number that isRealNumber turns down shows as empty.
  return [
    [labels.title, title === '99' ? titleOther : (titles[title as keyof typeof titles]?.[language] ?? '')],
    ...(isForeigner ? [] : inThai),
    [labels.firstName, capital(person.firstName)],
    [labels.lastName, capital(person.lastName)],
    [isForeigner ? labels.passport : labels.idNumber, identification?.no ?? ''],
    [labels.expireDate, formatFromIso(identification?.expireDate)],
    [labels.birthDate, formatFromIso(person.birthDate)],
    [labels.mobile, isRealNumber(mobile) ? withCountryCode(mobile).replace(/^(..)(..)/, '+($1)-$2-') : ''],
    [labels.email, person.email ?? ''],
    [labels.nationality, nameOf(lists.nationalities, nationalityCode)],
    [labels.marital, marital[isSingle ? 'single' : 'married'][language]],
  ];
}

/**
 * Position is the one fact that disappears when empty; the others stay with an empty value. For
 * source 207 and objective 404 the customer's own words replace the name, and for 207 the list of
 * sources is then not needed.
 */
function incomeFacts(occupation: Occupation, { lists, language }: Records): Fact[] {
  const { position, sourceOfIncomeCode, sourceOfIncomeOther = '', objectiveInvestmentCode = '' } = occupation;
  // Property names are strings in JavaScript, so '401' and 401 find the same entry; the cast
  // merely satisfies the compiler. An unknown or empty code gives ''.
  const objective = objectives[objectiveInvestmentCode as unknown as keyof typeof objectives]?.[language] ?? '';
  return [
    [labels.occupation, casedNameOf(lists.occupations, occupation.occupationCode)],
    ...(position ? [[labels.position, position] as const] : []),
    [labels.monthlyIncome, casedNameOf(lists.monthlyIncomes, occupation.incomeCode)],
    [labels.sourceOfFund, casedNameOf(lists.countries, occupation.sourceOfFundCode)],
    [
      labels.sourceOfIncome,
      Number(sourceOfIncomeCode) === 207 ? sourceOfIncomeOther : casedNameOf(lists.incomeSources, sourceOfIncomeCode),
    ],
    [labels.assets, normalizeThousands(String(occupation.totalAssetValue ?? ''))],
    [
      labels.objective,
      Number(objectiveInvestmentCode) === 404 ? (occupation.objectiveInvestmentOther ?? '') : inCase(objective),
    ],
  ];
}

/** Undefined while a part of the profile has not been loaded. */
type Section = (records: Records) => readonly Part[] | undefined;

/**
 * Takes the title and two keys first and returns the section, so pages that differ in nothing else
 * share one function. The template types narrow the keys: name must end in Address, and districts
 * must contain "istrict", which fits both "districts" and "currentDistrict".
 */
const addressPage =
  (
    title: TextEntry,
    name: `${string}Address` & keyof ProfileState,
    districts: keyof ReferenceState & `${string}istrict${string}`,
  ): Section =>
  (records) => {
    // An address that is not loaded makes the section undefined, and the page can tell this from
    // an address with empty fields.
    const address = records.profile[name];
    return address && [{ title, facts: addressFacts(address, records.lists[districts] as ReferenceItem[], records) }];
  };

/** The pages of an account, by their names. */
export const accountSections = {
  // Waits for the personal details alone. The spouse may come later without holding back the first
  // part.
  InformationScreen: (records) => {
    const { personalDetails, spouse } = records.profile;
    const person = personalDetails && { title: labels.personal, facts: personFacts(personalDetails, records) };
    // Covers two cases in one line: without a person the result is undefined, and for a single
    // person it is the personal part alone.
    if (!person || personalDetails.maritalStatusCode === 'S') return person && [person];
    // Without a spouse record the values are undefined and count as still loading, while a spouse
    // without a name gives ''.
    const family: Fact[] = [
      [labels.spouseFirstName, spouse && capital(spouse.firstName)],
      [labels.spouseLastName, spouse && capital(spouse.lastName)],
    ];
    return [person, { title: labels.family, facts: family }];
  },
  // Banks are matched by isSameBank instead of the plain text comparison, so that '025' finds the
  // entry '25'.
  BankDetailScreen: ({ profile: { bankDetails }, lists }) =>
    bankDetails && [
      {
        title: labels.bankDetails,
        facts: [
          [labels.bank, casedNameOf(lists.banks, bankDetails.bankCode, isSameBank)],
          [labels.accountName, bankDetails.accountName ?? ''],
          [labels.accountNo, bankDetails.accountNo ?? ''],
        ],
      },
    ],
  WorkLocation: (records) => {
    // Borrows the address part and takes it out of its array. The empty array stands in for an
    // address that is not loaded, so page is then undefined and the return below passes that on.
    const [page] = addressPage(labels.workplace, 'workplaceAddress', 'workplaceDistrict')(records) ?? [];
    const company = records.profile.workplaceAddress?.name ?? '';
    // Copies the part with the company placed before the address facts, leaving the borrowed one
    // unchanged.
    return page && [{ ...page, facts: [[labels.company, company], ...page.facts] }];
  },
  // The title depends on the identification, so the section is built during the call; the two
  // address entries below have fixed titles and are built once. While the personal details are
  // missing, the title for the ID card is used.
  IdCardAddress(records) {
    const title = hasPassport(records.profile.personalDetails) ? applicationSections.passportAddress : labels.idCard;
    return addressPage(title, 'residentialAddress', 'districts')(records);
  },
  CurrentLocation: addressPage(labels.current, 'contactAddress', 'currentDistrict'),
  DocumentLocation: addressPage(labels.mailing, 'mailingAddress', 'mailingDistrict'),
  SourceIncome: (records) => {
    const { occupationDetails } = records.profile;
    return occupationDetails && [{ title: labels.income, facts: incomeFacts(occupationDetails, records) }];
  },
} satisfies Record<string, Section>;
