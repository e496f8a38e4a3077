import { type TaxRecord, taxRequest } from '@/shared/taxRecord';
import { customerPaths } from './customerPaths';
import { get, post } from './http';
import { outcomeOf } from './outcome';
import type { Answer } from './types';

/** What the owner of an account has certified. Undefined when the service doesn't tell. */
export const unitholderTaxRecord = async (unitholderId: string) =>
  (await get<{ FATCA_CRS_InquiryResult: TaxRecord }>(customerPaths.fatcaInquiry + encodeURIComponent(unitholderId)))
    .FATCA_CRS_InquiryResult;

/** The same of an applicant. */
export const applicantTaxRecord = async () =>
  (await get<{ inquiryFATCA_CRSResult: TaxRecord }>(customerPaths.fatcaOfApplicant)).inquiryFATCA_CRSResult;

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
  const path = unitholderId ? customerPaths.updateFatca : customerPaths.saveFatca;
  const answer = await post(path, { params: { fatca_crs: taxRequest(record, unitholderId) } });
  return outcomeOf(answer, () => true) === 'saved';
}
