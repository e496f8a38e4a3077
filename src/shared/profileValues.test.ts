import { expect, test } from 'vitest';
import { mapIdentityDetailsData, mapPersonalDetailsData, mapProfileDataToValues, normalizeData } from './profileValues';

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
  const [thailand, district, bank] = [{ code: '77' }, { code: '1001' }, { code: '14' }];
  const lists = { country: [thailand], district: [], province: [], globalDistricts: [district], bank: [bank] };
  const values = {
    contactCountry: '77',
    district: '1001',
    province: '99',
    sourceOfFund: 'SG',
    name: 'Mali',
    bank: '014',
  };
  expect(mapProfileDataToValues(values, lists, 'thai')).toEqual({
    contactCountry: thailand,
    district,
    sourceOfFund: { code: 'OTH', name: 'นอกประเทศ', value: 'นอกประเทศ' },
    name: 'Mali',
    bank,
  });
});

const applicant = {
  valueTitle: '01',
  birthday: '1990-05-17',
  expireDate: null,
  expiryFlag: 'Y',
  lazerCode: 'JT0-1234567-89',
  phone: '081-234-5678',
  typeId: '1',
  gender: { code: 'M' },
  maritalStatus: { code: 'S' },
  nationality: { code: '0' },
  address1: '1',
  country: { code: '77', value: 'ไทย' },
  province: { code: '10', value: 'กรุงเทพมหานคร' },
  district: { code: '1001', value: 'พระนคร' },
  subDistrict: 'ตลาดยอด',
  zipCode: { code: '10200', value: '10200' },
};

test('an applicant is sent with both addresses: codes at home, names abroad', () => {
  const abroad = {
    contactAddress1: '2 Main Street',
    contactCountry: { code: '10', value: 'Australia' },
    contactProvince: 'Victoria',
    contactDistrict: 'Melbourne',
    contactSubDistrict: 'Carlton',
    contactZipCode: '3053',
  };
  const home = {
    countryCode: '77',
    provinceCode: '10',
    districtCode: '1001',
    postCode: '10200',
    subDistrict: 'ตลาดยอด',
  };
  expect(mapPersonalDetailsData({ ...applicant, ...abroad })).toMatchObject({
    detail: {
      birthDate: '1990-05-17',
      identificationExpireDate: null,
      identificationExpiryFlag: 'Y',
      identificationTypeCode: '1',
      lazerCode: 'JT0123456789',
      mobile: '0812345678',
    },
    residentialAddress: home,
    contactAddress: { countryCode: '10', provinceCode: 'Victoria', districtCode: 'Melbourne', postCode: '3053' },
  });
  expect(mapPersonalDetailsData({ ...applicant, sameAddress: true })).toMatchObject({ contactAddress: home });
  expect(mapPersonalDetailsData({ ...applicant, gender: undefined })).toEqual({});
});

test('the card of an applicant is sent before anything else is known, and takes nothing off a record', () => {
  const card = { birthday: '05 มกราคม 2533', numberId: '1', lazerCode: 'JT0-1234567-89' };
  expect(mapIdentityDetailsData(card)).toMatchObject({ birthDate: '1990-01-05', lazerCode: 'JT0123456789' });
  expect(mapIdentityDetailsData({ ...card, birthday: '' })).toEqual({});
  const known = { firstName: 'Somchai', maritalStatusCode: 'M', identification: { expireDate: '2031-08-15' } };
  expect(mapIdentityDetailsData(card, known)).toMatchObject({ ...known, genderCode: 'M' });
});
