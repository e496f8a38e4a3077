/*
 * Checks that the starting values of the person, family and work forms survive the way back to the
 * record. The first test signs in to a demo server, reads the application into the store and sends
 * those values through the sagas of the application's steps. The others give the helpers a known
 * person, the answer of an identity check or typed words, and compare what comes out. Store and
 * server are shared by the whole module, so a test that needs a customer calls `open` first.
 */
import { expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { storedSection } from '@/services/account-opening/applicationRecords';
import type { FormValues } from '@/shared/fieldDefinition';
import { placesNamed } from '@/shared/thaiAddressTable';
import { runWorkers, store } from '@/store';
import { earlierForm } from '@/store/slices/onboarding';
import { sendPersonalAddressesSaga } from '@/workers/applicant';
import { readApplicationSaga } from '@/workers/completion';
import { familyDetailsSaga } from '@/workers/family';
import { occupationDetailsSaga } from '@/workers/occupation';
import { demo } from '../../../tests/demo';
import {
  familyValues,
  lockedFields,
  personSaid,
  personTold,
  personValues,
  workSaid,
  workTold,
  workValues,
} from './formValues';

// The first test reads the last destination from this mock. Vitest hoists the call above the
// imports, so the sagas get the mock too.
vi.mock('@/navigation/go', () => ({ go: vi.fn(), goToTab: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const server = demo();
/**
 * The promise settles when the saga has ended, so awaiting it keeps the sends in order.
 */
const send = (worker: unknown, payload: FormValues) =>
  runWorkers(worker as (action: object) => Generator, { payload, key: earlierForm }).toPromise();

/**
 * Signing in has to come before reading. `known` is the store's state at this moment and doesn't
 * follow later reads.
 */
async function open(name: string) {
  const { profile } = server.signIn(name);
  await runWorkers(readApplicationSaga).toPromise();
  return { profile, known: store.getState().profileReducer };
}

/** Sections without their gaps, which may be written in several ways. */
const told = (sections: object) => JSON.parse(JSON.stringify(sections, (_, value) => value || undefined));

test.each([
  ['somchai', true],
  ['mayuree', false],
])('whoever sends all three forms of %s as they open takes nothing off the record', async (name, isThai) => {
  const { profile, known } = await open(name);
  // Divorced.
  profile.personalDetails = { ...profile.personalDetails, maritalStatusCode: 'D' };
  // `personValues` compares both lines with the home address, and adds the contact fields only if
  // something differs.
  profile.contactAddress = { ...profile.contactAddress, address1: '5 ถนนเจตน์จำนงค์', address2: 'ชั้น 2' };
  // The record has changed since `open`, so the person's values below come from the store and not
  // from `known`.
  await runWorkers(readApplicationSaga).toPromise();
  // The JSON round trip also copies, so nothing that the sagas change in `profile` can reach
  // `before`.
  const before = told(profile);
  await send(sendPersonalAddressesSaga, personSaid(personValues(store.getState().profileReducer, isThai)));
  if (isThai) await send(familyDetailsSaga, familyValues(known));
  await send(occupationDetailsSaga, workSaid(workValues(known, 'thai')));
  expect(vi.mocked(go).mock.lastCall?.[0]).toBe('PersonalAddforDoc');
  expect(told(profile)).toMatchObject(before);
  expect(await storedSection('contact_address')).toMatchObject({ contactAddress1: '5 ถนนเจตน์จำนงค์' });
});

test('only what passes its check is locked, and nothing once the registration office has refused the card', async () => {
  const known = personValues((await open('wichai')).known, true);
  // `lazerCode` isn't among them: the one on record fails its check and stays open.
  const locked = ['firstNameTh', 'lastNameTh', 'numberId', 'birthday'];
  expect(lockedFields(known)).toEqual(locked);
  expect(lockedFields({ ...known, numberId: '1100000000157', lazerCode: 'JT' })).not.toContain('numberId');
  expect([lockedFields(known, 'EDOPAF'), lockedFields(known, 'EV')]).toEqual([[], locked]);
});

test('who has verified the identity names places, which become those of the lists', () => {
  const told = {
    identifier: { cardExpiryDate: '2031-08-15' },
    customerContact: { mobileTelNo: '0812345678', gender: 'F' },
    customerAddressIdCard: {
      idCardStreetAddress1: '88/12',
      idCardAddressSubdistrict: 'คลองตันเหนือ',
      idCardAddressDistrict: 'วัฒนา',
      idCardAddressProvince: 'กรุงเทพมหานคร',
      idCardAddressZipcode: '10110',
    },
  };
  // The district is found by its name and becomes an entry with a code, while the sub-district
  // stays a name.
  expect(personTold(told, placesNamed)).toMatchObject({
    expireDate: '15 สิงหาคม 2031',
    phone: '+(66)-8123-45678',
    gender: { code: 'F' },
    district: { code: '1039' },
    subDistrict: 'คลองตันเหนือ',
  });
  // An empty name is dropped, so it can't replace one that is known.
  expect(workTold({ customerOccupation: { officeName: '' } }, placesNamed)).toEqual({});
});

const entry = (code: string) => ({ code, value: code });
test.each([
  ['099', { occupationOther: 'นักมายากล', businessOther: undefined, companyName: 'ก' }],
  ['060713', { occupationOther: '', businessOther: 'ค้าขาย', companyName: 'ก' }],
  ['003', { occupationOther: '', businessOther: undefined, position: '' }],
])('occupation %s is told with what belongs to it alone', (code, said) => {
  const typed = { occupationOther: 'นักมายากล', businessOther: 'ค้าขาย', companyName: 'ก' };
  const { occupation, monthlyIncome, sourceOfIncome, sourceOfFund, ...rest } = workSaid({
    occupation: entry(code),
    ...typed,
  });
  // `toEqual` ignores keys that are undefined, such as `companySubDistrict` here. For 003 the
  // company name goes too, since that occupation has no workplace.
  expect(rest).toEqual(said);
});
