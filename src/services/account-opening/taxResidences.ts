import { type TaxRecord, taxRequest, withCardNumber, withThaiResidence } from '@/shared/taxRecord';
import { store } from '@/store';
import { get, post } from '../http';
import { customerPaths } from '../paths/customerPaths';
import { profilePaths } from '../paths/profilePaths';
import type { Answer, PersonalDetails } from '../types';
import { whileConnected } from '../whileConnected';
import { storedSection } from './applicationRecords';
import { verdictOf } from './verdict';

/** What the owner of an account has certified. Undefined when the service doesn't tell. */
export const unitholderTaxRecord = async (unitholderId: string) =>
  (await get<{ FATCA_CRS_InquiryResult: TaxRecord }>(customerPaths.fatcaInquiry + encodeURIComponent(unitholderId)))
    .FATCA_CRS_InquiryResult;

/** The same of an applicant. */
export const applicantTaxRecord = async () =>
  (await get<{ inquiryFATCA_CRSResult: TaxRecord }>(customerPaths.fatcaOfApplicant)).inquiryFATCA_CRSResult;

/** Who the customer is, by the document on record. Undefined when nobody tells. */
export async function knownPerson() {
  const { personalDetails } = store.getState().profileReducer;
  if (personalDetails?.identification?.no) return personalDetails;
  return (await get<Answer<PersonalDetails>>(profilePaths.getPersonalDetails)).data;
}

/** The paper that an applicant comes with, as the first step has it now. */
async function ownPaper() {
  const { typeId, numberId } = (await storedSection<{ typeId: string; numberId: string }>('personal_detail')) ?? {};
  return { typeCode: typeId, no: numberId };
}

/** What the customer has certified, for their application or for the account that is named, to look at and to change. */
export async function ownTaxRecord(unitholderId?: string) {
  const [record, person] = await Promise.all([
    unitholderId === undefined ? applicantTaxRecord() : unitholderTaxRecord(unitholderId),
    knownPerson(),
  ]);
  if (!record || !person) return undefined;
  const certified = withThaiResidence(record, person.identification);
  return unitholderId === undefined ? withCardNumber(certified, await ownPaper()) : certified;
}

/** After a correction of their card, an applicant is certified under its new number. False when that can't be told or saved. */
export async function keepCardNumber() {
  const paper = await ownPaper();
  if (Number(paper.typeCode) !== 1) return true;
  const record = await applicantTaxRecord();
  const right = record && withCardNumber(record, paper);
  return right !== undefined && (right === record || saveTaxRecord(right));
}

/** The countries in which the owner of an account pays taxes. */
export async function taxResidencesOf(unitholderId: string) {
  const record = await unitholderTaxRecord(unitholderId);
  return record && (record.CRS_Tax_Residence ?? []);
}

interface Nationality {
  Nationality_Code: string;
  Country_Code: string;
}
/** The code of the country to which a nationality belongs: null when there is none, undefined when the service doesn't tell. */
export async function countryOfNationality(code?: string) {
  const { data } = await get<Answer<{ getNationalityResult: Nationality[] }>>(customerPaths.getNationalityCountries);
  if (!data?.getNationalityResult) return undefined;
  return data.getNationalityResult.find(({ Nationality_Code }) => Nationality_Code === code)?.Country_Code ?? null;
}

/** Saves what somebody certifies: for their application, or for the account that is named. */
export async function saveTaxRecord(record: TaxRecord, unitholderId?: string) {
  const path = unitholderId === undefined ? customerPaths.saveFatca : customerPaths.updateFatca;
  const request = post(path, { params: { fatca_crs: taxRequest(record, unitholderId) } });
  return verdictOf((await whileConnected(request)) ?? {}) === 'saved';
}
