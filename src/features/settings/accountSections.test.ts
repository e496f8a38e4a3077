/*
 * Checks what accountSections makes of stored codes, for several pages and in both languages. The
 * helper shown lays a partial profile over the store's state, supplies short lists of names and
 * flattens the resulting parts into one object of labels and values. Each case names a page, a
 * profile, a language and the facts it expects.
 */
import { expect, test } from 'vitest';
import type { Language } from '@/shared/language';
import { store } from '@/store';
import type { ProfileState } from '@/store/slices/profile';
import { accountSections } from './accountSections';

const list = (...entries: [code: string, name: string][]) => entries.map(([code, name]) => ({ code, name }));

/** What a page shows of these records, by its English labels. */
function shown(page: keyof typeof accountSections, profile: Partial<ProfileState>, language: Language = 'english') {
  // Starting from the store's own state keeps a case down to the fields it is about. Lists that
  // are not replaced below stay as the store has them.
  const { profileReducer, editReducer } = store.getState();
  const lists = {
    ...editReducer,
    banks: list(['014', 'OLD NAME'], ['014', 'SAMPLE SAVINGS BANK'], ['25', 'BANK WITHOUT ZERO']),
    countries: list(['77', 'THAILAND'], ['48', 'DENMARK']),
    provinces: list(['10', 'SAMPLE PROVINCE']),
    districts: list(['010', 'FIRST DISTRICT']),
    occupations: list(['010', 'bank of the north (HEAD OFFICE)']),
  };
  // Facts of all parts are merged under their English labels, for a Thai case too. Of two facts
  // with the same label just the later one would remain.
  const parts = accountSections[page]({ profile: { ...profileReducer, ...profile }, lists, language });
  return (
    parts && Object.fromEntries(parts.flatMap(({ facts }) => facts.map(([label, value]) => [label.english, value])))
  );
}

/**
 * Both codes differ from the lists by a leading zero, '10' against '010' for the district and the
 * reverse for the province, so a match needs the comparison by number.
 */
const address = { subDistrict: '', districtCode: '10', provinceCode: '010' };

// Bank '014' is listed twice and the later name is expected, while '025' has to find '25'. The
// occupation pins down the casing: "(HEAD" becomes small as a whole because it starts with a
// bracket, and "OFFICE)" keeps its first letter.
test.each([
  [
    'IdCardAddress',
    { residentialAddress: { ...address, countryCode: '77' } },
    'english',
    {
      'District/Amphur': 'First District',
      Province: 'Sample Province',
      Country: 'Thailand',
      'Sub-district/Tambon': '',
    },
  ],
  // Names in Thai stand as the list has them, and those of other countries as the customer gave them.
  ['IdCardAddress', { residentialAddress: { ...address, countryCode: '77' } }, 'thai', { Province: 'SAMPLE PROVINCE' }],
  ['IdCardAddress', { residentialAddress: { ...address, countryCode: '48' } }, 'english', { Province: '010' }],
  ['CurrentLocation', { contactAddress: { districtCode: '10', countryCode: 77 } }, 'thai', { 'District/Amphur': '' }],
  ['BankDetailScreen', { bankDetails: { bankCode: '014' } }, 'english', { 'Bank Details': 'Sample Savings Bank' }],
  ['BankDetailScreen', { bankDetails: { bankCode: '025' } }, 'english', { 'Bank Details': 'Bank Without Zero' }],
  [
    'SourceIncome',
    { occupationDetails: { occupationCode: '010', sourceOfIncomeCode: '207', sourceOfIncomeOther: 'Rent' } },
    'english',
    {
      Occupation: 'Bank of the north (head Office)',
      'Source of Income': 'Rent',
      'Investment Objective': '',
    },
  ],
  // A list that has not come is no missing fact.
  ['SourceIncome', { occupationDetails: { incomeCode: '304' } }, 'english', { 'Monthly Income': undefined }],
  [
    'InformationScreen',
    { personalDetails: { maritalStatusCode: 'D', mobile: '0812345678' } },
    'english',
    {
      'Marital Status': 'Married',
      'Mobile Number': '+(66)-81-2345678',
    },
  ],
  [
    'InformationScreen',
    { personalDetails: { identification: { typeCode: '2', no: 'P4821736' } } },
    'english',
    { 'Passport No.': 'P4821736' },
  ],
] as const)('%s of %j in %s', (page, profile, language, facts) => {
  // toMatchObject compares the listed facts and ignores the others, so a case need not spell out
  // the whole page.
  expect(shown(page, profile as Partial<ProfileState>, language)).toMatchObject(facts);
});
