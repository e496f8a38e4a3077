import { fitPicture, uploadSize } from '@/platform/pictures';
import { storage } from '@/platform/storage';
import { storePicture } from '@/services/account-opening/applicationPictures';
import { storedSection } from '@/services/account-opening/applicationRecords';
import { type IdentityRecord, identityRecord } from '@/services/account-opening/identityRecord';
import { type IdentityDetail, identityDetailKey } from '@/services/account-opening/ndid';
import { storedRecord, toldBirthday } from '@/services/account-opening/onboardingStorage';
import { ownDetails } from '@/services/account-opening/ownDetails';
import type { PersonalDetails } from '@/services/types';
import {
  type ApplicantDetails,
  type DetailField,
  detailComplaints,
  genderFrom,
  noDetails,
  thaiNationality,
  titleFrom,
} from '@/shared/applicantDetails';
import { calendarDay } from '@/shared/dates';
import { isRealNumber, localNumber } from '@/shared/mobileNumber';
import { store } from '@/store';
import { bringsFunds, isByPassport } from '@/store/selectors';

type Some = Partial<ApplicantDetails>;

const phoneOf = (number?: string | null) => (number && isRealNumber(number) ? localNumber(number) : '');

/** Its name follows from the list. */
const maritalStatusOf = ({ maritalStatusCode: code }: PersonalDetails) => (code ? { code, value: '' } : null);

/** What stands on a Thai card. */
const cardIn = ({ firstNameTh, lastNameTh, lazerCode }: PersonalDetails): Some => ({
  firstNameTh,
  lastNameTh,
  lazerCode,
});

/** The check of a card leaves this date on record, and holds the places of what it doesn't know by other values. */
const unknownExpiry = '1900-01-01';

function fromProfile({ identification, ...record }: PersonalDetails): Some {
  const own = { ...cardIn(record), numberId: identification?.no, birthday: calendarDay(record.birthDate) };
  const expireDate = calendarDay(identification?.expireDate);
  if (expireDate === unknownExpiry) return own;
  const { firstName, lastName } = record;
  return { ...own, firstName, lastName, expireDate, maritalStatus: maritalStatusOf(record) };
}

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

/** An account made in the app has this for a name until its owner tells it. */
const unnamed = '-';

/** The first source that knows a value counts. */
function merged(...sources: Some[]): ApplicantDetails {
  const details = { ...noDetails };
  for (const source of sources.reverse()) {
    const known = Object.entries(source).filter(([, value]) => value && value !== unnamed);
    Object.assign(details, Object.fromEntries(known));
  }
  return details;
}

/** A foreigner has told a date of birth while signing up, and a number that took a code. */
async function fromSignUp(): Promise<Some> {
  const [birthday, mobile] = await Promise.all([toldBirthday(), storage.read('GET_MOBILE')]);
  return { birthday, phone: phoneOf(mobile) };
}

interface Known {
  details: ApplicantDetails;
  /** What was filled in here. */
  fields: DetailField[];
  /** A photograph of the face, from whoever verified the identity. */
  face?: string;
  /** Whoever verified the identity has said it, so that nobody is asked. */
  knowsGender?: boolean;
}

const pictureOf = (data?: string) => (data ? `data:image/jpeg;base64,${data}` : undefined);

/** Keeps the photograph on the card, which is sent with those that the customer takes. */
async function keepCardPicture(record: IdentityRecord) {
  const picture = pictureOf(record.customerIdCardImage?.idCardImageData);
  if (picture) await storePicture('_image_on_id_card', (await fitPicture(picture, uploadSize)).uri);
}

type Told = Awaited<ReturnType<typeof identityRecord>>;

/** What else the record of the identity tells. */
const toldBy = ({ customerBiometric, customerContact }: IdentityRecord) => ({
  face: pictureOf(customerBiometric?.biometricData),
  knowsGender: !!genderFrom(customerContact?.gender),
});

const known = (details: ApplicantDetails, more: Partial<Known> = {}): Known => {
  const fields = (Object.keys(details) as DetailField[]).filter((field) => details[field]);
  return { details, fields, ...more };
};

/** What whoever verified the identity and the company know of the applicant. */
async function toldByOthers(details: PersonalDetails, fromShop?: () => Promise<Told>): Promise<Known> {
  const { progress } = store.getState().onboardingReducer;
  const nationality = { nationality: thaiNationality };
  // Customers of the earlier systems tell who they are anew.
  if (bringsFunds(store.getState())) return known(merged(nationality));
  const phone = { phone: phoneOf(details.mobile) };
  if (isByPassport(progress)) {
    const { firstName, lastName } = details;
    return known(merged(phone, { firstName, lastName }, await fromSignUp()));
  }
  const { code = '', ...record } = await (fromShop ?? identityRecord)();
  const told = fromIdentity(record);
  if (fromShop) {
    if (['QR_ERR_014', 'QR_ERR_015'].includes(code)) return known(merged(nationality));
    await keepCardPicture(record).catch((error) => console.warn('The picture of the card was not kept.', error));
    const { maritalStatus } = fromProfile(details);
    return known(merged(phone, told, nationality, { maritalStatus }, cardIn(details)), toldBy(record));
  }
  const card = (await storedRecord<IdentityDetail>(identityDetailKey())) ?? {};
  const all = merged(phone, fromProfile(details), told, fromCard(card), nationality);
  const result = known(all, toldBy(record));
  // A card has to have a date, or none at all.
  return { ...result, fields: [...result.fields, 'expireDate'] };
}

/**
 * What the first step begins with: what was filled in before, and where that lacks something, what others know of the
 * applicant. A shop keeps what it has read for a while only: after that `onExpired` tells, perhaps later, that the identity has
 * to be proven anew.
 */
export async function knownDetails(onExpired?: () => void): Promise<Known> {
  const { progress, identityData } = store.getState().onboardingReducer;
  const isForeigner = isByPassport(progress);
  const askShop = async () => {
    const record = await identityRecord();
    if (record.code === 'QR_ERR_014') onExpired?.();
    return record;
  };
  const fromShop = progress.channel === 'counter_service' ? askShop : undefined;
  const details = await ownDetails();
  const before = await storedSection<ApplicantDetails & { typeId?: string }>('personal_detail');
  const expireDate = calendarDay(before?.expireDate);
  // Details of a passport say nothing of a Thai card, nor the other way round. After its check alone, others know more.
  if (!before || (before.typeId === '2') !== isForeigner || expireDate === unknownExpiry) {
    return toldByOthers(details, fromShop);
  }
  const { birthday, phone, lazerCode = '' } = before;
  const own = { ...before, lazerCode, phone: localNumber(phone), birthday: calendarDay(birthday), expireDate };
  const told = { gender: genderFrom((identityData as IdentityRecord).customerContact?.gender) };
  const filledIn = merged(told, own);
  if (Object.keys(detailComplaints(filledIn, isForeigner)).length === 0) {
    if (onExpired) fromShop?.().catch(() => {});
    return known(filledIn, toldBy(identityData));
  }
  const others = await toldByOthers(details, fromShop);
  const rest: Some = { ...others.details };
  // A title comes whole, and a card for life has no date.
  if (filledIn.valueTitle) rest.titleNameThOther = '';
  if (filledIn.expiryFlag === 'Y') rest.expireDate = '';
  return { ...others, ...known(merged(told, own, rest)) };
}
