/*
 * Two records go through `fromPlatform`: one has only the platform's own names, number and codes,
 * the other already has company fields, which must win over them.
 */
import { expect, test } from 'vitest';
import { fromPlatform } from './fromPlatform';

test('the web platform’s names and codes become the company’s own, and fill only what is empty', () => {
  const paper = { identificationNo: '1100000000067', identificationExpireDate: '2031-08-15' };
  const told = fromPlatform({
    detail: { firstName: 'สมชาย', lastName: 'Kittisak', ...paper, lazerCode: null } as object,
    occupation: { sourceOfFundCode: '0' },
    contactAddress: null,
    children: null,
  });
  // `toEqual` overlooks undefined fields but not null ones, so a `lazerCode` or `contactAddress`
  // that came through as null would fail here.
  expect(told).toEqual({
    detail: {
      ...{ firstName: '', firstNameTh: 'สมชาย', lastName: 'Kittisak', lastNameTh: '', nationalityCode: '0' },
      identification: { no: '1100000000067', typeCode: '1', expireDate: '2031-08-15' },
    },
    occupation: { sourceOfFundCode: '77' },
    children: [],
  });
  // This number isn't thirteen digits, so the type becomes '2', although `paper` brings a card
  // number as well.
  const known = { firstNameTh: 'ชาย', nationalityCode: '96', identification: { no: 'PA04173926' } };
  expect(
    fromPlatform({ detail: { firstName: 'สมชาย', ...paper, ...known }, occupation: { sourceOfFundCode: '1' } }),
  ).toMatchObject({
    detail: { ...known, firstName: '', identification: { no: 'PA04173926', typeCode: '2' } },
    occupation: { sourceOfFundCode: 'OTH' },
  });
});
