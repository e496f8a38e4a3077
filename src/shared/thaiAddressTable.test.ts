import { expect, test } from 'vitest';
import { placesNamed, thaiAddressTable } from './thaiAddressTable';

test('every sub-district lies in a district and a province, and has a post code', () => {
  expect(thaiAddressTable.length).toBeGreaterThan(7000);
  const broken = thaiAddressTable.filter(
    (row) => Object.values(row).some((value) => !value || value !== value.trim()) || !/^\d{5}$/.test(row.zipcode),
  );
  expect(broken).toEqual([]);
});

test('places are found by the names on a card; one that is unknown, or missing, stays empty', () => {
  const names = { province: 'กรุงเทพมหานคร', district: 'เขตพระนคร', subDistrict: 'แขวงตลาดยอด' };
  const [province, district] = [
    { code: '10', value: 'กรุงเทพมหานคร' },
    { code: '1001', value: 'พระนคร' },
  ];
  const zipCode = { code: '10200', value: '10200' };
  expect(placesNamed(names)).toEqual({ province, district, subDistrict: 'ตลาดยอด', zipCode });
  for (const district of ['ดาวอังคาร', null]) {
    expect(placesNamed({ ...names, district })).toEqual({ province, district: null, subDistrict: '', zipCode: null });
  }
});
