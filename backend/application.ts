import type { Address, PersonalDetails } from '../src/services/types.ts';
import { mustComplete } from './completion.ts';
import { acceptPaper, isConverting } from './earlier.ts';
import { codeOnBack, isOnRecord } from './ndid.ts';
import type { Person, Profile } from './person.ts';
import { personalDetails } from './profile.ts';
import { isSanctioned } from './reference.ts';
import { own, Refusal } from './service.ts';

const me = '/customer/api/v1/me';
const success = { data: { success: true } };

/** Refuses what the app must never send, with the code by which it tells the customer. */
export function refuse(errorCode: string, message: string): never {
  throw new Refusal(400, { errorCode, message });
}

const areFilled = (record: Record<string, unknown> = {}, ...fields: string[]) =>
  fields.every((field) => record[field] !== undefined && record[field] !== null && record[field] !== '');

/** Places of Thailand have codes. */
export function checkAddress(address: Address) {
  if (
    !areFilled({ ...address }, 'address1', 'subDistrict', 'districtCode', 'provinceCode', 'postCode', 'countryCode')
  ) {
    refuse('EV', 'The address is not complete.');
  }
  if (address.countryCode === '77' && !/^\d{5}$/.test(address.postCode ?? '')) refuse('EV', 'There is no such place.');
}

/** Keeps one section of an application. */
export const keep = <Name extends keyof Profile>(person: Person, name: Name, value: Profile[Name]) => {
  person.profile[name] = value;
  return success;
};

const placeholders = ['', '0123456789', '66123456789'];

const differ = (one: object, other: object) =>
  Object.entries(one).some(([name, value]) => (value || '') !== (other[name as keyof typeof other] || ''));

/** Whether the registration office has what stands on the card, if that is new. */
function isFamiliar(person: Person, card: NonNullable<Person['card']>, lazerCode = '', asksRegister: boolean) {
  // A card may be genuine, and somebody else's.
  if (isConverting(person)) return [undefined, card.no].includes(person.earlier?.card);
  // The company knows them by their account, and has compared their card already.
  if (mustComplete(person)) {
    const { identification, birthDate, firstNameTh, lastNameTh, lazerCode: code } = personalDetails(person);
    const known = { no: identification?.no, birthDate, firstName: firstNameTh, lastName: lastNameTh, lazerCode: code };
    return person.idType === 'passport' || !differ({ ...card, lazerCode }, known) || lazerCode === codeOnBack;
  }
  return !asksRegister || !differ(card, person.card ?? {}) || isOnRecord(person, card.no, lazerCode);
}

/** What the applicant says of themselves. A number that has taken codes stays, whatever is sent. */
function keepDetails(person: Person, details: PersonalDetails, asksRegister: boolean) {
  const { identification, birthDate = '', firstNameTh = '', lastNameTh = '', mobile } = details;
  const needed = ['firstName', 'lastName', 'birthDate', 'genderCode', 'maritalStatusCode', 'nationalityCode'];
  const isComplete = areFilled({ ...details }, ...needed) && identification?.no;
  if (!isComplete && !mustComplete(person)) refuse('EV', 'The details are not complete.');
  const card = { no: identification?.no ?? '', birthDate, firstName: firstNameTh, lastName: lastNameTh };
  if (!isFamiliar(person, card, details.lazerCode, asksRegister)) {
    refuse('EDOPAF', 'ข้อมูลไม่ตรงกับกรมการปกครอง · The details don’t match the official register');
  }
  if (asksRegister) person.card = { ...person.card, ...card };
  if (placeholders.includes(person.mobile)) person.mobile = (mobile ?? '').replace(/^66/, '0');
  // Until now the app has had no name for whoever signed up with it.
  if (person.firstName === '-') {
    const { firstName = '', lastName = '' } = details;
    Object.assign(person, { firstName, lastName, firstNameTh, lastNameTh });
  }
  const { mobile: _, email: __, ...own } = details;
  return keep(person, 'personalDetails', { ...person.profile.personalDetails, ...own });
}

const isAtBank = ({ progress }: Person) => progress?.channel === 'ndid';

/** The same details as the combined call writes them. */
const unfolded = ({
  identificationNo: no,
  identificationTypeCode: typeCode,
  identificationExpireDate: expireDate,
  identificationIssuedCountry: identificationIssueCountry,
  ...detail
}: Record<string, string>): PersonalDetails => ({
  ...detail,
  identification: { no, typeCode, expireDate },
  identificationIssueCountry,
});

const detailsWithAddresses = (path: string, asksRegister: (person: Person) => boolean) =>
  own(`PUT ${me}/${path}`, ({ person, body }) => {
    const { detail = {}, residentialAddress = {}, contactAddress = {} } = body;
    if (!mustComplete(person)) {
      if (!areFilled(detail, 'title')) refuse('EV', 'The details are not complete.');
      for (const address of [residentialAddress, contactAddress]) checkAddress(address);
    }
    keepDetails(person, unfolded(detail), asksRegister(person));
    keep(person, 'residentialAddress', residentialAddress);
    return keep(person, 'contactAddress', contactAddress);
  });

const declarations = [
  'politicallyExposedPerson',
  'moneyLaundryInfridgement',
  'supportTerrorism',
  'deniedToProcessTransaction',
  'inOrFacingLawsuit',
  'holdUsPerson',
];

/** What an applicant lives on. */
const occupationRoutes = [
  /** Takes every occupation but one that is called "refuse". */
  own('PUT /customer/api/v1/customerProfilesValidation/occupation', ({ body, language }) => {
    if (!/refuse/i.test(body.occupationOther)) return { data: { valid: true } };
    const [resultDesc, errorDesc] =
      language === 'en'
        ? ['Your occupation could not be accepted', 'This occupation needs a visit at our office.']
        : ['ไม่สามารถรับอาชีพของท่านได้', 'ผู้มีอาชีพนี้กรุณาติดต่อที่สำนักงานของเรา'];
    return { data: { valid: false, resultDesc, errorDetails: [{ errorCode: 'EOC', errorDesc }] } };
  }),
  own('PUT /customer/api/v1/amlaCountryValidation', ({ body }) => ({
    result: { valid: !isSanctioned(body.countryCode) },
  })),
  own(`PUT ${me}/occupationDetails`, ({ person, body }) => {
    const needed = ['occupationCode', 'businessType', 'incomeCode', 'sourceOfIncomeCode', 'sourceOfFundCode'];
    const isComplete = areFilled(body, ...needed, 'totalAssetValue', 'objectiveInvestmentCode');
    if (!isComplete && !mustComplete(person)) {
      refuse('EV', 'The occupation is not complete.');
    }
    return keep(person, 'occupationDetails', body);
  }),
  /** Some have none. */
  own(`PUT ${me}/workplaceAddress`, ({ person, body }) => {
    // Corrected by itself, it comes without the occupation.
    const occupation = body.occupation === '1' ? person.profile.occupationDetails?.occupationCode : body.occupation;
    if (occupation > '006' || areFilled(body, 'address1')) checkAddress(body);
    return keep(person, 'workplaceAddress', body);
  }),
  own(`PUT ${me}/onboardingSurvey`, ({ person, body }) => {
    if (!declarations.every((name) => ['Y', 'N'].includes(body[name])))
      refuse('EV', 'Some questions are not answered.');
    return keep(person, 'onboardingSurvey', body);
  }),
];

/** What an applicant fills in, section by section. */
export const applicationRoutes = [
  ...occupationRoutes,
  own(`PUT ${me}/personalDetails`, ({ person, body }) => keepDetails(person, body, isAtBank(person))),
  detailsWithAddresses('detailResidentialAddrContactAddr', isAtBank),
  detailsWithAddresses('detailResidentialAddrContactAddr_noDopaCheck', () => false),
  ...(['residentialAddress', 'contactAddress', 'mailingAddress'] as const).map((name) =>
    own(`PUT ${me}/${name}`, ({ person, body }) => {
      checkAddress(body);
      return keep(person, name, body);
    }),
  ),
  own(`PUT ${me}/bankDetails`, ({ person, body }) => {
    if (!areFilled(body, 'accountName', 'accountNo', 'bankCode')) refuse('EV', 'The account is not complete.');
    if (/^0+$/.test(body.accountNo)) refuse('EV', 'ไม่พบเลขบัญชีนี้ · No such account');
    return keep(person, 'bankDetails', body);
  }),
  /** Who has no Thai card is compared with nothing. */
  own(`PUT ${me}/foreignCustomerDetails`, (call) => {
    const { person, body } = call;
    const { firstName, lastName, birthDate, identification } = body;
    if (isConverting(person)) {
      const { no, birthDate: born } = person.earlier?.passport ?? {};
      if (!no || identification?.no !== no || birthDate !== born) return { status: 'failed' };
      acceptPaper(call);
    }
    keep(person, 'personalDetails', {
      ...person.profile.personalDetails,
      firstName,
      lastName,
      birthDate,
      identification,
    });
    return { status: 'success' };
  }),
  own(`PUT ${me}/children`, ({ person, body }) => keep(person, 'children', body.children)),
  own(`PUT ${me}/spouse`, ({ person, body }) => keep(person, 'spouse', body)),
  own(`DELETE ${me}/spouse`, ({ person }) => {
    person.profile.spouse = undefined;
    return success;
  }),
];
