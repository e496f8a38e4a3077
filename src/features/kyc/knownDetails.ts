import { fitPicture, uploadSize } from '@/platform/pictures';
import { storage } from '@/platform/storage';
import { storedSection } from '@/services/applicationRecords';
import { storePicture } from '@/services/documentPictures';
import { get } from '@/services/http';
import { type IdentityRecord, identityRecord } from '@/services/identityRecord';
import { type IdentityDetail, identityDetailKey } from '@/services/ndid';
import { storedRecord } from '@/services/onboardingStorage';
import { profilePaths } from '@/services/profilePaths';
import type { Answer, PersonalDetails } from '@/services/types';
import {
  type ApplicantDetails,
  type DetailField,
  genderFrom,
  noDetails,
  thaiNationality,
  titleFrom,
} from '@/shared/applicantDetails';
import { calendarDay } from '@/shared/dates';
import { isRealNumber, localNumber } from '@/shared/mobileNumber';
import { store } from '@/store';

type Some = Partial<ApplicantDetails>;

const phoneOf = (number?: string | null) => (number && isRealNumber(number) ? localNumber(number) : '');

async function profile(): Promise<PersonalDetails> {
  const known = store.getState().profileReducer.personalDetails;
  return known ?? (await get<Answer<PersonalDetails>>(profilePaths.getPersonalDetails)).data ?? {};
}

/** Its name follows from the list. */
const maritalStatusOf = ({ maritalStatusCode: code }: PersonalDetails) => (code ? { code, value: '' } : null);

const fromProfile = ({ identification, ...record }: PersonalDetails): Some => ({
  firstNameTh: record.firstNameTh,
  lastNameTh: record.lastNameTh,
  firstName: record.firstName,
  lastName: record.lastName,
  numberId: identification?.no,
  expireDate: calendarDay(identification?.expireDate),
  birthday: calendarDay(record.birthDate),
  lazerCode: record.lazerCode,
  maritalStatus: maritalStatusOf(record),
});

const fromIdentity = (record: IdentityRecord): Some => ({
  ...titleFrom(record.customerInfoTh?.thaiTitle),
  firstNameTh: record.customerInfoTh?.thaiFirstName,
  lastNameTh: record.customerInfoTh?.thaiLastName,
  firstName: record.customerInfoEn?.enFirstName,
  lastName: record.customerInfoEn?.enLastName,
  numberId: record.identifier?.cardNumber,
  expireDate: calendarDay(record.identifier?.cardExpiryDate),
  birthday: calendarDay(record.birthDate),
  gender: genderFrom(record.customerContact?.gender),
  phone: phoneOf(record.customerContact?.mobileTelNo),
});

/** The card that was compared with the official register. */
const fromCard = ({ firstNameTh, lastNameTh, numberId, lazerCode, birth_date }: Partial<IdentityDetail>): Some => ({
  firstNameTh,
  lastNameTh,
  numberId,
  lazerCode,
  birthday: calendarDay(birth_date),
});

/** The first source that knows a value counts. */
function merged(...sources: Some[]): ApplicantDetails {
  const details = { ...noDetails };
  for (const source of sources.reverse()) {
    const known = Object.entries(source).filter(([, value]) => value);
    Object.assign(details, Object.fromEntries(known));
  }
  return details;
}

/** A foreigner has told a date of birth while signing up, as "05-03-1990", and a number that took a code. */
async function fromSignUp(): Promise<Some> {
  const [birthDate, mobile] = await Promise.all([storage.read('birthDate'), storage.read('GET_MOBILE')]);
  return { birthday: calendarDay(birthDate?.split('-').reverse().join('-')), phone: phoneOf(mobile) };
}

interface Known {
  details: ApplicantDetails;
  /** What was filled in here. */
  fields: DetailField[];
  /** A photograph of the face, from whoever verified the identity. */
  face?: string;
  /** The shop keeps what it has read for a while only: the identity has to be proven anew. */
  hasExpired?: boolean;
}

const pictureOf = (data?: string) => (data ? `data:image/jpeg;base64,${data}` : undefined);

/** Keeps the photograph on the card, which is sent with those that the customer takes. */
async function keepCardPicture(record: IdentityRecord) {
  const picture = pictureOf(record.customerIdCardImage?.idCardImageData);
  if (picture) await storePicture('_image_on_id_card', (await fitPicture(picture, uploadSize)).uri);
}

const known = (details: ApplicantDetails, more: Partial<Known> = {}): Known => {
  const fields = (Object.keys(details) as DetailField[]).filter((field) => details[field]);
  return { details, fields, ...more };
};

/** What the first step begins with: what was filled in before, else what others know of the applicant. */
export async function knownDetails(): Promise<Known> {
  const { onboardingReducer } = store.getState();
  const { progress, identityData } = onboardingReducer;
  const details = await profile();
  const before = await storedSection<ApplicantDetails>('personal_detail');
  if (before) {
    const { birthday, expireDate, phone, lazerCode = details.lazerCode ?? '' } = before;
    const own = { ...before, lazerCode, phone: localNumber(phone) };
    const days = { birthday: calendarDay(birthday), expireDate: calendarDay(expireDate) };
    const { customerBiometric } = identityData as IdentityRecord;
    return known(merged({ ...own, ...days }), { face: pictureOf(customerBiometric?.biometricData) });
  }
  const phone = { phone: phoneOf(details.mobile) };
  if (progress.channel === 'foreigner') {
    const { firstName, lastName } = details;
    return known(merged(phone, { firstName, lastName }, await fromSignUp()));
  }
  const nationality = { nationality: thaiNationality };
  const { code, ...record } = await identityRecord();
  const face = pictureOf(record.customerBiometric?.biometricData);
  const told = fromIdentity(record);
  if (progress.channel === 'counter_service') {
    if (code === 'QR_ERR_014') return known(merged(nationality), { hasExpired: true });
    if (code === 'QR_ERR_015') return known(merged(nationality));
    await keepCardPicture(record).catch((error) => console.warn('The picture of the card was not kept.', error));
    return known(merged(phone, told, nationality, { maritalStatus: maritalStatusOf(details) }), { face });
  }
  const card = (await storedRecord<IdentityDetail>(identityDetailKey())) ?? {};
  const all = merged(phone, fromProfile(details), told, fromCard(card), nationality);
  const result = known(all, { face });
  // A card has to have a date, or none at all.
  return { ...result, fields: [...result.fields, 'expireDate'] };
}
