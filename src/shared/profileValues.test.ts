import { expect, test } from 'vitest';
import { mapProfileDataToValues, normalizeData } from './profileValues';

test('a section becomes flat values of a form, and its children stay a list', () => {
  const personal = { fullName: 'Mali', identification: { no: '1', expireDate: null } };
  expect(normalizeData(personal, 'personalDetails')).toEqual({ name: 'Mali', numberId: '1', expireDate: null });
  const children = [{ firstName: 'Nok' }];
  expect(normalizeData({ spouse: { firstName: 'Anan' }, children }, 'familyDetails')).toEqual({
    spouseFirstName: 'Anan',
    children,
  });
});

test('codes become their entries, also from another province; an unknown one is left out', () => {
  const [thailand, district] = [{ code: '77' }, { code: '1001' }];
  const lists = { country: [thailand], district: [], province: [], globalDistricts: [district] };
  const values = { contactCountry: '77', district: '1001', province: '99', sourceOfFund: 'SG', name: 'Mali' };
  expect(mapProfileDataToValues(values, lists, 'thai')).toEqual({
    contactCountry: thailand,
    district,
    sourceOfFund: { code: 'OTH', name: 'นอกประเทศ', value: 'นอกประเทศ' },
    name: 'Mali',
  });
});
