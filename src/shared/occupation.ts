import type { Entry } from './fieldDefinition';

/** What somebody lives on. */
export interface Occupation {
  occupation: Entry | null;
  occupationOther: string;
  businessType: Entry | null;
  businessOther: string;
  position: string;
  monthlyIncome: Entry | null;
  sourceOfIncome: Entry | null;
  sourceOfIncomeOther: string;
  /** The country that it comes from. */
  sourceOfFund: Entry | null;
  /** With thousands separators. */
  asset_value: string;
  /** Its value is its code. */
  purpose_of_investment: { value: string; label: string } | null;
  purposeOther: string;
}
export type OccupationField = keyof Occupation;

export const noOccupation: Occupation = {
  occupation: null,
  occupationOther: '',
  businessType: null,
  businessOther: '',
  position: '',
  monthlyIncome: null,
  sourceOfIncome: null,
  sourceOfIncomeOther: '',
  sourceOfFund: null,
  asset_value: '',
  purpose_of_investment: null,
  purposeOther: '',
};
const fields = Object.keys(noOccupation) as OccupationField[];

/** Students, retired people and others in that row work nowhere. */
const withoutWorkplace = ['001', '002', '003', '004', '005', '006'];
export const hasWorkplace = ({ occupation }: Pick<Occupation, 'occupation'>) =>
  !!occupation?.code && !withoutWorkplace.includes(occupation.code);

/** Some fields belong to what was chosen before them. */
const conditions: Partial<Record<OccupationField, (values: Occupation) => boolean>> = {
  occupationOther: ({ occupation }) => occupation?.code === '099',
  businessOther: ({ businessType }) => businessType?.code === '199',
  position: hasWorkplace,
  sourceOfIncomeOther: ({ sourceOfIncome }) => sourceOfIncome?.code === '207',
  purposeOther: ({ purpose_of_investment }) => purpose_of_investment?.value === '404',
};
export const isAsked = (values: Occupation, field: OccupationField) => conditions[field]?.(values) ?? true;

/** The first field that still has to be filled in. */
export const missingField = (values: Occupation, optional: readonly OccupationField[] = []) =>
  fields.find((field) => {
    const value = values[field];
    return !optional.includes(field) && isAsked(values, field) && !(typeof value === 'string' ? value.trim() : value);
  });

/** What counts of it: words for an earlier choice are left behind, and the blanks around the others. */
export const settled = (values: Occupation): Occupation =>
  Object.assign(
    {},
    ...fields.map((field) => {
      const value = isAsked(values, field) ? values[field] : noOccupation[field];
      return { [field]: typeof value === 'string' ? value.trim() : value };
    }),
  );

/** The occupation in a record that may hold more than that, or less. */
export const occupationIn = (record: Partial<Occupation> = {}): Occupation =>
  Object.assign({}, ...fields.map((field) => ({ [field]: record[field] || noOccupation[field] })));
