/** A country in which the customer pays taxes. Reason "A": the number is given; "B": there is none, for the reason described. */
export interface TaxResidence {
  CRS_Tax_Country: string;
  CRS_TIN: string;
  CRS_No_TIN_Reason: 'A' | 'B';
  CRS_No_TIN_Desc: string;
}

/** What a customer certifies of their taxes. The service has more fields: they go back as they came. */
export interface TaxRecord {
  /** The first one is the main one. */
  CRS_Tax_Residence?: TaxResidence[] | null;
  /** "Y": there are residences in other countries than the U.S. */
  CRS_US_Flag?: string;
  readonly [field: string]: unknown;
}

const noFlags = Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map((number) => [`FATCA${number}_Flag`, 'N']));

/** Of somebody who has not certified anything yet. */
export const freshTaxRecord = (): TaxRecord => ({
  CRS_Tax_Residence: [],
  CRS_US_Flag: 'N',
  ...noFlags,
  FATCA_CityofBirth: '',
  FATCA_CountryofBirth: '',
  FATCA_US_TaxID: '',
});

export const residencesIn = ({ CRS_Tax_Residence }: TaxRecord) => CRS_Tax_Residence ?? [];

/** The paper that somebody comes with: 1 is a Thai ID card. */
interface Paper {
  typeCode?: string | number;
  no?: string;
}
const thailand = (no: string): TaxResidence => ({
  CRS_Tax_Country: 'TH',
  CRS_TIN: no,
  CRS_No_TIN_Reason: 'A',
  CRS_No_TIN_Desc: '',
});

/** Whoever has a Thai ID card pays taxes in Thailand under its number, unless they have said otherwise. */
export function withThaiResidence(record: TaxRecord, { typeCode, no = '' }: Paper = {}): TaxRecord {
  if (Number(typeCode) !== 1 || residencesIn(record).length > 0) return record;
  return { ...record, CRS_Tax_Residence: [thailand(no)], ...noFlags };
}

/** Puts a residence in the place of another one, or behind the last. */
export const withResidence = (record: TaxRecord, residence: TaxResidence, index = residencesIn(record).length) => {
  const residences = [...residencesIn(record)];
  residences[index] = residence;
  return { ...record, CRS_Tax_Residence: residences };
};

/** An applicant may have corrected the number of their card since. Nobody else can correct it where it is the main one. */
export function withCardNumber(record: TaxRecord, { typeCode, no }: Paper = {}): TaxRecord {
  const [first] = residencesIn(record);
  const isOther = first?.CRS_Tax_Country === 'TH' && first.CRS_TIN !== no;
  return Number(typeCode) === 1 && no && isOther ? withResidence(record, thailand(no), 0) : record;
}

export const withoutResidence = (record: TaxRecord, index: number): TaxRecord => ({
  ...record,
  CRS_Tax_Residence: residencesIn(record).filter((_, place) => place !== index),
});

/** As it is sent. Only the service sets the days of its tests; an applicant has no account yet. */
export function taxRequest(record: TaxRecord, unitholderId?: string): TaxRecord {
  const { CRS_TestDate: _, FATCA_TestDate: __, UnitholderID: ___, ...rest } = record;
  return unitholderId === undefined ? rest : { ...rest, UnitholderID: unitholderId };
}
