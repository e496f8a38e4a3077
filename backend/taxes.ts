/*
 * Serves and stores what customers declare for FATCA and CRS. Both reads build their answer in
 * recordOf: defaults first, the stored taxRecord over them, then the account number and test
 * dates, which no stored value can replace. Both writes check the account number in their own way,
 * then share keepRecord.
 */
import type { TaxRecord } from '../src/shared/taxRecord.ts';
import type { Person } from './person.ts';
import { nationalityCountries } from './reference.ts';
import { listOf, open, own, Refusal } from './service.ts';

const service = '/customer/api/v2';

/**
 * FATCA1_Flag to FATCA8_Flag, each 'N' until a stored record says otherwise.
 */
const flags = Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map((number) => [`FATCA${number}_Flag`, 'N']));

/** What a customer has certified. Some of it only this service knows. */
const recordOf = ({ unitholderId, taxResidences, taxRecord }: Person): TaxRecord => ({
  CRS_Tax_Residence: taxResidences,
  CRS_US_Flag: taxResidences.length > 0 ? 'Y' : '',
  ...flags,
  FATCA_CityofBirth: '',
  FATCA_CountryofBirth: '',
  FATCA_US_TaxID: '',
  CRS_Form_Version: '2023-1',
  ...taxRecord,
  UnitholderID: unitholderId,
  CRS_TestDate: '2026-12-27',
  FATCA_TestDate: '2026-12-27',
});

/** Whatever the app must not decide is refused, and so is a record that has lost something on its way. */
function keepRecord(person: Person, record: TaxRecord = {}) {
  const { CRS_Tax_Residence, CRS_TestDate, FATCA_TestDate } = record;
  // Null or an empty string counts as sent too; recordOf sets both dates itself.
  if (CRS_TestDate !== undefined || FATCA_TestDate !== undefined)
    throw new Refusal(400, { message: 'Unknown fields.' });
  listOf(CRS_Tax_Residence);
  // Nothing is merged: a flag left out this time falls back to its default in recordOf.
  person.taxRecord = record;
  return {};
}

export const taxRoutes = [
  own(`GET ${service}/get-data/FATCA_CRS_B2C`, ({ person }) => ({ inquiryFATCA_CRSResult: recordOf(person) })),
  own(`GET ${service}/CreateAccount/FATCA_CRS_Inquiry/:unitholderId`, ({ person, part }) => {
    if (!person.unitholderId || person.unitholderId !== part.unitholderId) throw new Refusal(403);
    return { FATCA_CRS_InquiryResult: recordOf(person) };
  }),
  own(`POST ${service}/CreateAccount/SaveFATCA_CRS_B2C`, ({ person, body }) => {
    if (body.fatca_crs?.UnitholderID !== undefined) throw new Refusal(400, { message: 'An applicant has no account.' });
    return keepRecord(person, body.fatca_crs);
  }),
  own(`POST ${service}/CreateAccount/UpdateFATCA_CRS`, ({ person, body }) => {
    // Without fatca_crs the right side is undefined, which equals no account number, so that is
    // refused as well.
    if (!person.unitholderId || body.fatca_crs?.UnitholderID !== person.unitholderId) throw new Refusal(403);
    return keepRecord(person, body.fatca_crs);
  }),
  open(`GET ${service}/nationalities`, () => ({ data: { getNationalityResult: nationalityCountries } })),
];
