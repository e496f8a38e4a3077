/*
 * Checks how an applicant's details are put together from what was filled in, the identity record
 * and the company's profile, and which source wins. The tests share one demo server, store and
 * storage: each signs in a customer first, then prepares the server or the stored sections and
 * compares what comes back. One of them asks `applicant` instead of `knownDetails`.
 */
import { expect, test, vi } from 'vitest';
import { laserCodes } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { applicant, sectionKey } from '@/services/account-opening/applicationRecords';
import { storeRecord, toldBirthDateKey } from '@/services/account-opening/onboardingStorage';
import { noDetails } from '@/shared/applicantDetails';
import { store } from '@/store';
import { setRegistrationChannel } from '@/store/slices/onboarding';
import { setConvertedCustomer, setCustomerType } from '@/store/slices/session';
import { fillApplication } from '../../../backend/filledApplication';
import { inFiveYears } from '../../../backend/wallTime';
import { demo } from '../../../tests/demo';
import { knownDetails } from './knownDetails';

// Vitest lifts this above the imports, so that the modules loaded there get the stub and no test
// navigates.
vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

const server = demo();

// The first case lacks the title, the second has broken JSON in the log. Both still leave the
// phone, which comes from the profile, and the fixed nationality.
test.each([
  ['a bank that names no title', [{ data: { customerInfoTh: { thaiTitle: null, thaiFirstName: 'มานพ' } } }], '{}'],
  ['a record that can’t be read', null, '{'],
])('%s leaves the rest filled in', async (_, dataItems, registerLog) => {
  server.signIn('manop');
  const answers = { identityData: { dataItems }, log: { registerLog } };
  server.world.troubles = Object.entries(answers).map(([path, data]) => ({
    path: `GET /customer/api/v1/me/ndid/${path}`,
    how: 'answer',
    times: 1,
    body: { data },
  }));
  const { details } = await knownDetails();
  expect(details).toMatchObject({ valueTitle: '', nationality: { code: '0' } });
  expect(details.phone).not.toBe('');
});

test('a bank knows more of an applicant than the check of their card has left on record', async () => {
  const manop = server.signIn('manop');
  fillApplication(server.world, manop, '1');
  // This date marks a profile that holds a card check alone. Its English name, marital status and
  // date are passed over, and '-' for the Thai name counts as unknown, so names and date come from
  // the bank.
  const identification = { expireDate: '1900-01-01', no: '1100000000172', typeCode: '1' };
  const checked = {
    firstName: 'มานพ',
    lastName: 'เดชา',
    firstNameTh: '-',
    maritalStatusCode: 'S',
    genderCode: 'M',
    identification,
  };
  manop.profile.personalDetails = { ...manop.profile.personalDetails, ...checked };
  const { details, knowsGender } = await knownDetails();
  expect(details).toMatchObject({
    firstName: 'Manop',
    firstNameTh: 'มานพ',
    expireDate: inFiveYears('08-15'),
    maritalStatus: null,
    valueTitle: '01',
  });
  expect(knowsGender).toBe(true);
  // What was chosen with another title doesn't count against it.
  const gender = { code: 'F', value: 'หญิง' };
  // The stored gender is F, but the one from the identity record comes earlier in the merge, so M
  // is expected.
  await storeRecord(sectionKey('personal_detail'), JSON.stringify({ ...details, valueTitle: '99', gender }));
  expect((await knownDetails()).details.gender?.code).toBe('M');
});

test.each([
  ['only knows that they are married', { typeId: '1', maritalStatus: { code: 'M', value: '' } }],
  ['has what the check of a card left', { typeId: '1', firstName: 'ลลิตา', firstNameTh: 'X', expireDate: '1900-01-01' }],
])('the shop fills in what is missing where the company %s', async (_, copied) => {
  const lalita = server.signIn('lalita');
  fillApplication(server.world, lalita, '1');
  store.dispatch(setRegistrationChannel('counter_service'));
  // Without the section, `all` holds what the shop and the company know, and becomes the yardstick
  // for the second call.
  await storage.remove(sectionKey('personal_detail'));
  const { details: all } = await knownDetails();
  // In the second case the date makes the whole section be passed over, so 'X' must not show up.
  await storeRecord(sectionKey('personal_detail'), JSON.stringify({ ...noDetails, ...copied }));
  expect((await knownDetails()).details).toMatchObject(all);
});

test('the code on the back of a card goes along after a browser has forgotten it', async () => {
  server.signIn('manop');
  const record = { typeId: '1', firstName: 'Manop', lazerCode: 'JT0123456789' };
  await storeRecord(sectionKey('personal_detail'), JSON.stringify(record));
  // The record expected below includes the code, so it has to survive the emptying of this store.
  await laserCodes.clear();
  expect(await applicant()).toMatchObject(record);
});

test('a date of birth is filled in for the address that it was told with alone', async () => {
  const { email } = server.signIn('sakda');
  store.dispatch(setRegistrationChannel('foreigner'));
  // A date under the plain key belongs to no address and is ignored. The later key carries the
  // address, in capitals to show that case doesn't matter; 05-03-1990 reads day first and becomes
  // 1990-03-05.
  await storage.write('birthDate', '01-02-1980');
  expect((await knownDetails()).details.birthday).toBe('');
  await storage.write(toldBirthDateKey(email.toUpperCase()), '05-03-1990');
  expect((await knownDetails()).details.birthday).toBe('1990-03-05');
});

test('what a shop has read counts for a while only, also for whoever had filled in the page by then', async () => {
  const lalita = server.signIn('lalita');
  fillApplication(server.world, lalita, '1');
  store.dispatch(setRegistrationChannel('counter_service'));
  const tell = vi.fn();
  const { details } = await knownDetails(tell);
  await storeRecord(sectionKey('personal_detail'), JSON.stringify({ ...details, typeId: '1' }));
  expect(tell).not.toHaveBeenCalled();
  // Ends the time of the shop's record. The stored details are complete, so they are returned at
  // once while the shop is asked in the background; hence the wait for `tell`.
  lalita.counterRecordUntil = 0;
  expect((await knownDetails(tell)).details.firstName).toBe(details.firstName);
  await vi.waitFor(() => expect(tell).toHaveBeenCalled());
});

test('an investor from the earlier systems tells who they are anew, and only once', async () => {
  server.signIn('kwan');
  store.dispatch(setConvertedCustomer(true));
  store.dispatch(setCustomerType('MF'));
  const { details, fields } = await knownDetails();
  expect(fields).toEqual(['expiryFlag', 'nationality']);
  // Once stored, these details take over from the nearly empty ones: 66845550237 comes back in
  // local form as 0845550237.
  const typed = { ...details, firstName: 'Kwan', phone: '66845550237', typeId: '1' };
  await storeRecord(sectionKey('personal_detail'), JSON.stringify(typed));
  expect((await knownDetails()).details).toMatchObject({ firstName: 'Kwan', phone: '0845550237' });
});
