import { within } from '@/shared/within';
import { store } from '@/store';
import { isByPassport } from '@/store/selectors';
import { receiveNDIDIdentityData } from '@/store/slices/onboarding';
import { get, put } from '../http';
import { feedsFundsPaths } from '../paths/feedPaths';
import { profilePaths } from '../paths/profilePaths';
import { noteCustomer } from '../perCustomer';
import type { Answer } from '../types';

type Group<Names extends string> = Partial<Record<Names, string>>;

/** What whoever has verified the identity knows of the applicant; it fills in the forms. */
export interface IdentityRecord {
  customerInfoTh?: Group<'thaiTitle' | 'thaiFirstName' | 'thaiLastName'>;
  customerInfoEn?: Group<'enFirstName' | 'enLastName'>;
  birthDate?: string;
  identifier?: Group<'cardNumber' | 'cardExpiryDate'>;
  customerAddressIdCard?: Group<
    | 'idCardStreetAddress1'
    | 'idCardStreetAddress2'
    | 'idCardAddressSubdistrict'
    | 'idCardAddressDistrict'
    | 'idCardAddressProvince'
    | 'idCardAddressZipcode'
  >;
  customerContact?: Group<'mobileTelNo' | 'gender'>;
  customerOccupation?: Group<'officeName'>;
  officeAddress?: Group<
    | 'officeStreetAddress1'
    | 'officeStreetAddress2'
    | 'officeAddressSubdistrict'
    | 'officeAddressDistrict'
    | 'officeAddressProvince'
    | 'officeAddressZipcode'
  >;
  /** A photograph of the face, as the text of a JPEG. */
  customerBiometric?: Group<'biometricData'>;
  /** That on the card. */
  customerIdCardImage?: Group<'idCardImageData'>;
}

/** What was logged of the customer the last time, with the picture that is kept beside it. */
async function loggedIdentity(): Promise<IdentityRecord | undefined> {
  const { data } = await get<Answer<{ registerLog?: string; registerImage?: string }>>(
    profilePaths.getMeNDIDIdentityDataLog,
  );
  if (!data?.registerLog) return undefined;
  try {
    const record: IdentityRecord = JSON.parse(data.registerLog);
    if (record.customerBiometric) record.customerBiometric.biometricData = data.registerImage;
    return record;
  } catch {
    return undefined;
  }
}

/**
 * Asks for what the identity provider has told. `errorCode` says why there is nothing. An answer that comes too late is not
 * kept for whoever signs in next.
 */
export async function askProviderRecord() {
  const isHere = noteCustomer();
  const { data, errorCode } = await get<Answer<{ dataItems?: { data: IdentityRecord }[] | null }>>(
    profilePaths.getMeNDIDIdentityData,
  );
  if (!data || !isHere()) return { errorCode };
  const told = data.dataItems?.[0]?.data;
  if (told) {
    const params = { registrationType: 'NDID', registrationLog: JSON.stringify(told) };
    await put(profilePaths.putNDIDLog, { params });
  }
  const record = told ?? (await loggedIdentity());
  if (record && isHere()) store.dispatch(receiveNDIDIdentityData(record as Record<string, unknown>));
  return { record };
}

/** Whoever fills in the forms by hand has typed much by then. */
const patience = 8000;

/**
 * The shop's record may have expired, or be refused: then there is only its `code`. One that gets lost is asked for once more,
 * and nobody waits long for it.
 */
async function askShopRecord(id: string) {
  const ask = () => within(patience, get<IdentityRecord & { code: string }>(feedsFundsPaths.getCounterRecord + id));
  const record = await ask();
  return record?.code || record?.customerInfoTh ? record : ((await ask()) ?? {});
}

/** What is known of the applicant by the way in which they have proven who they are. */
export async function identityRecord(): Promise<IdentityRecord & { code?: string }> {
  const { auth, onboardingReducer } = store.getState();
  const { progress, identityData } = onboardingReducer;
  if (progress.channel === 'counter_service') return askShopRecord(auth.id);
  if (isByPassport(progress)) return {};
  return Object.keys(identityData).length > 0 ? identityData : ((await askProviderRecord()).record ?? {});
}
