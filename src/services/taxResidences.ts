import { customerPaths } from './customerPaths';
import { get } from './http';
import type { TaxResidence } from './types';

type Inquiry = { FATCA_CRS_InquiryResult: { CRS_Tax_Residence?: TaxResidence[] | null } };

/** The countries in which the owner of an account pays taxes. Undefined when the service doesn't tell. */
export async function taxResidencesOf(unitholderId: string) {
  const answer = await get<Inquiry>(customerPaths.fatcaInquiry + encodeURIComponent(unitholderId));
  const record = answer.FATCA_CRS_InquiryResult;
  return record && (record.CRS_Tax_Residence ?? []);
}
