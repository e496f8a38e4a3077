import { expect, test, vi } from 'vitest';
import type { FieldDefinition, FormValues } from './fieldDefinition';
import { contactFields, familyDetailsFields, onboardingFields, worksPlaceFields } from './onboardingFields';
import { required } from './validation';

/** The fields that keep a form from being sent. */
const missing = (fields: object, values: FormValues) =>
  Object.entries(fields as Record<string, FieldDefinition>)
    .filter(([, field]) => !(Array.isArray(field) || field.title || field.line))
    .filter(([name, { validate = [required] }]) => validate.some((check) => check(values[name], values)))
    .map(([name]) => name);

const { children: _, ...spouse } = familyDetailsFields;
const company = { companyName: 'A', companyAddress1: '1', companySubDistrict: 'B' };

test.each<[string, object, FormValues, string[]]>([
  ['contact address, the same', contactFields, { sameAddress: true }, []],
  [
    'contact address, another',
    contactFields,
    { sameAddress: false, contactCountry: { code: '77' }, contactAddress1: '1' },
    ['contactSubDistrict', 'contactProvince', 'contactDistrict', 'contactZipCode'],
  ],
  [
    'workplace in Thailand',
    worksPlaceFields,
    { ...company, companyCountry: { code: '77' } },
    ['companyProvince', 'companyDistrict', 'companyZipCode'],
  ],
  ['workplace abroad', worksPlaceFields, { ...company, companyCountry: { code: '44' } }, []],
  ['no spouse', spouse, {}, []],
  ['half a spouse', spouse, { spouseFirstName: 'A' }, ['spouseLastName', 'spouseIdentificationNo']],
])('%s', (_name, fields, values, names) => {
  expect(missing(fields, values)).toEqual(names);
});

test('the bounds of a date follow the calendar while the app stays open', () => {
  const { birthday, expireDate } = onboardingFields['Personal Details'];
  vi.useFakeTimers({ now: new Date(2024, 1, 29, 23, 59) });
  expect(birthday.maximumDate).toEqual(new Date(2024, 1, 29));
  vi.setSystemTime(new Date(2024, 2, 1, 0, 1));
  expect([birthday.minimumDate, birthday.maximumDate, expireDate.minimumDate]).toEqual([
    new Date(1925, 2, 1),
    new Date(2024, 2, 1),
    new Date(2024, 2, 1),
  ]);
  vi.useRealTimers();
});
