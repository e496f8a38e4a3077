import { expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { mailSourceKey, sectionKey } from '@/services/account-opening/applicationRecords';
import { runWorkers, store } from '@/store';
import { receiveData } from '@/store/slices/profile';
import { demo } from '../../tests/demo';
import { occupationDetailsSaga } from './occupation';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), goToTab: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const server = demo();

const entry = (code: string, value = code) => ({ code, value });
const company = {
  companyName: 'บริษัท ตัวอย่าง จำกัด',
  companyAddress1: '999 ถนนพระราม 4',
  companyProvince: entry('10'),
  companyDistrict: entry('1004'),
  companySubDistrict: 'สีลม',
  companyZipCode: entry('10500'),
  companyCountry: entry('77'),
};
const none = Object.fromEntries(Object.keys(company).map((name) => [name, '']));
const engineer = {
  occupation: entry('010'),
  businessType: entry('04'),
  position: 'วิศวกร',
  monthlyIncome: entry('304'),
  sourceOfIncome: entry('201'),
  sourceOfFund: entry('77'),
  asset_value: '1,234,567.5',
  purpose_of_investment: { value: '401', label: 'เพื่อการลงทุน' },
  numberId: '1100000000172',
  ...company,
};
const iran = entry('82');

const signIn = () => server.signIn('manop');
const send = (payload: object, key?: string) =>
  runWorkers(occupationDetailsSaga as (action: object) => Generator, { payload, key }).toPromise();

test('occupation and workplace are kept as they were typed; who has no workplace sends none', async () => {
  const person = signIn();
  await send(engineer);
  expect(go).toHaveBeenCalledExactlyOnceWith('PersonalAddforDoc', { message: '', type: '' });
  expect(person.profile).toMatchObject({
    occupationDetails: { occupationCode: '010', totalAssetValue: '1,234,567.5', objectiveInvestmentCode: '401' },
    workplaceAddress: { name: 'บริษัท ตัวอย่าง จำกัด', districtCode: '1004', subDistrict: 'สีลม', countryCode: '77' },
  });
  await send({ ...engineer, occupation: entry('003'), ...none });
  expect(person.profile.workplaceAddress).toMatchObject({ name: '', address1: '', districtCode: '', postCode: '' });
});

const exit = ['UnableToProceed', { error: 'ERROR', step: '3' }] as const;
const notice = ['Modal', { errorCode: 'APIERROR', errorMessage: 'APIERROR' }] as const;

test.each([
  ['money from Iran', { sourceOfFund: iran }, undefined, exit],
  ['a workplace in Iran, after an edit', { companyCountry: iran, companyZipCode: '1' }, 'editing', exit],
  ['an occupation that is not taken', { occupationOther: 'refuse' }, undefined, notice],
])('%s leads no further', async (_, change, key, page) => {
  signIn();
  await send({ ...engineer, ...change }, key);
  expect(go).toHaveBeenCalledExactlyOnceWith(...page);
});

test.each(['/occupation?', '/me/occupationDetails', '/me/workplaceAddress', '/amlaCountryValidation'])(
  'without an answer to %s the page stays, and says so',
  async (path) => {
    signIn();
    server.world.troubles = [{ path, how: 'cut', times: 1 }];
    await send(engineer, 'editing');
    expect(go).toHaveBeenCalledExactlyOnceWith(...notice);
    expect(store.getState().onboardingReducer.loading).toBe(false);
  },
);

test('a form without the kind of business has the occupation checked with the one on record', async () => {
  signIn();
  store.dispatch(receiveData({ name: 'occupationDetails', data: { businessType: '08' } }));
  const asked = vi.spyOn(globalThis, 'fetch');
  await send({ ...engineer, businessType: undefined });
  const [, check] = asked.mock.calls.find(([address]) => String(address).includes('/occupation?')) ?? [];
  expect(JSON.parse(String(check?.body))).toMatchObject({ occupation: '010', businessType: '08' });
});

test('after an edit, mail to a workplace that is gone needs another address', async () => {
  signIn();
  await storage.write(mailSourceKey(), '3');
  await storage.write(sectionKey('workplace_address'), JSON.stringify(none));
  await send({ ...engineer, occupation: entry('003'), ...none }, 'editing');
  expect(go).toHaveBeenCalledExactlyOnceWith('PersonalAddforDoc', { message: 'editing', type: '' });
});
