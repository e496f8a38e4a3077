/*
 * Runs the steps of joining the provident fund against a demo backend, with the app's own store
 * and records. Entries in `server.world.troubles` name a path, how its calls go astray and how
 * many times. The store and the server are shared by all tests here, so a fresh sign-in and a
 * reset person come before each. The long test is one story: its steps build on the tries and
 * records that earlier steps left, and can't be reordered.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { sessionCredentials } from '@/platform/secrets';
import { store } from '@/store';
import { getMemberCode, getUnitholderPVD } from '@/store/selectors';
import { receiveUnitholders, setUser } from '@/store/slices/session';
import type { Trouble } from '../../../backend/world';
import { demo } from '../../../tests/demo';
import { sendPaper } from '../account-opening/ndid';
import { requestCode, type SentCode } from '../credentials/selfService';
import { signOut } from '../session/session';
import { enterFund, findMember, fundDay, joinFund, takeOverProfile } from './joining';
import { type FundMember, joiningRecords } from './joiningRecords';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), home: vi.fn() }));

const server = demo();
const card = { firstName: 'นลิน', lastName: 'สุขสวัสดิ์', birthDate: '2000-02-29' };
const [no, mobile] = ['1100000000164', '0871112222'];
const codesOf = (EmployeeId: string) => ({
  member: { InvestorCode: 'DEMO', EmployeeId, ReferenceNumber: `R${EmployeeId}` },
});
const alert = () => store.getState().globalReducer.alert;

beforeEach(async () => {
  server.world.isLimited = false;
  Object.assign(server.person('nalin'), { providentFund: false, employeeCode: undefined });
  await sessionCredentials.set(server.signIn('nalin'));
});

// 2000 is not above 2300, so 543 is added and gives 2543. A year of 2543 is taken as Buddhist
// already and stays, and the time after the day is cut off.
test.each([
  ['2000-02-29', '25430229'],
  ['2543-02-28T00:00:00.000Z', '25430228'],
])('the fund writes %s as %s', (birthDate, day) => expect(fundDay(birthDate)).toBe(day));

// A string is the outcome itself, an object a part of the member. The last two replies carry no
// error code, which `findMember` reads as "MEMBER": that they don't end as "wrong" rests on the
// verdict not being false.
test.each<[employee: string, found: unknown, trouble?: Partial<Trouble>]>([
  ['1002', { UnitholderId: '7981002', FernlinkExist: 'Y' }],
  ['9999', 'wrong'],
  ['2001', 'used'],
  ['1002', undefined, { how: 'cut' }],
  ['1002', undefined, { how: 'fail', status: 429, body: { message: 'Too many' } }],
])('the member %s is found as %j', async (employee, found, trouble) => {
  if (trouble) server.world.troubles = [{ path: 'Member/Verify', how: 'cut', times: 1, ...trouble }];
  const member = await findMember(codesOf(employee));
  if (found && typeof found === 'object') expect(member).toMatchObject(found);
  else expect(member).toBe(found);
  expect(Boolean(alert())).toBe(trouble !== undefined);
});

test('a lost answer is no lost membership, and a lost request no membership', async () => {
  await joiningRecords.keepMember((await findMember(codesOf('1001'))) as FundMember);
  const identification = { no, typeCode: '1' } as const;
  await joiningRecords.keepIdentity(store.getState().auth.id, { ...card, identification });
  const { firstName: firstNameTh, lastName: lastNameTh, birthDate: birth_date } = card;
  await sendPaper({ numberId: no, firstNameTh, lastNameTh, birth_date, lazerCode: 'JT0123456789' });
  let lag: Trouble[] = [];
  // Each try asks for a new code. `troubles` is replaced as a whole, so `lag` has to be put in
  // again or the list of accounts would answer normally.
  const join = async (how?: Trouble['how'], digits?: string, body?: object) => {
    const sent = (await requestCode(mobile)) as SentCode;
    if (how) server.world.troubles = [{ path: 'Member/Register', how, body, times: 1 }, ...lag];
    return joinFund(codesOf('1001'), mobile, sent, digits ?? server.world.codes.at(-1)?.digits ?? '');
  };
  expect(await join(undefined, 'wrong')).toBe('wrong');
  expect(await join('answer', '', { errorCode: 'EO009' })).toBe('refused');
  const taken = { ResultSatus: 'ERR', ErrorDetails: [{ ErrorCode: 'REGISTERED' }] };
  const joinTaken = () => join('answer', '', { data: { Register_Member_PVDResult: taken } });
  // The refusals before this have forgotten their tries, so taken codes can't be this customer's
  // own.
  expect(await joinTaken()).toBe('refused');
  expect(await join('cut')).toBeUndefined();
  expect(alert()).not.toBeNull();
  // Here the fund has registered the member and just its answer is lost. The number comes from the
  // list of accounts.
  const joined = await join('drop');
  // An empty reference would go out with every question that follows.
  expect(joined).toEqual({ memberId: '7981001-0157' });
  // The identity goes once a membership is found. Another `joinFund` would stop before asking the
  // register unless it is kept again.
  expect(await joiningRecords.identity(store.getState().auth.id)).toBeUndefined();

  // The list of accounts may lag behind: then the codes are taken, by the customer's own try.
  await joiningRecords.keepIdentity(store.getState().auth.id, { ...card, identification });
  lag = [{ path: 'customerUnitholders', how: 'answer', times: 9, body: { data: [] } }];
  expect(await join('drop')).toBeUndefined();
  const { id } = store.getState().auth;
  // The app is closed, and opened again.
  vi.resetModules();
  // A fresh import has a new store and no memory of the try, so what it finds can come from the
  // kept record alone.
  const { ownTry } = await import('./joining');
  const reopened = (await import('@/store')).store;
  const ownOf = async (customer: string, employee: string) => {
    reopened.dispatch(setUser({ id: customer }));
    return ownTry(codesOf(employee));
  };
  // The second codes differ in a digit that occurs twice, which shifts the remainder by 179 of
  // 251. The third customer has no record under their id.
  expect([await ownOf(id, '1001'), await ownOf(id, '1002'), await ownOf('another', '1001')]).toEqual([
    joined,
    undefined,
    undefined,
  ]);
  // The same reply was "refused" above. Now a recent try with the same codes is on record, and its
  // number stands in for the list that is still empty.
  expect(await joinTaken()).toEqual(joined);

  // The fund opens whatever becomes of the calls that follow.
  store.dispatch(receiveUnitholders([]));
  server.world.troubles = ['customerUnitholders', 'RiskPVDProfile'].map((path) => ({ path, how: 'fail', times: 9 }));
  expect(await enterFund(joined as Exclude<typeof joined, string | undefined>)).toBeUndefined();
  // `enterFund` puts the membership into the store before it asks for anything, so both failures
  // leave it there.
  expect([getUnitholderPVD, getMemberCode].map((read) => read(store.getState()))).toEqual(['7981001-0157', '7981001']);

  await joiningRecords.keepNumber(mobile);
  await joiningRecords.keepIdentity('who closed the app', { ...card, identification });
  await signOut();
  const kept = JSON.stringify(Object.entries(localStorage));
  // Keys and values are both searched. "7981001" would also be found inside "7981001-0157".
  for (const secret of [no, mobile, '7981001', 'JT0123456789']) expect(kept).not.toContain(secret);
});

test.each([
  ['nothing', {}],
  ['a yes alone', { riskSatus: 'SUC' }],
  ['a level', { riskSatus: 'SUC', investorRisklevel: '5' }],
])('a profile with %s can be confirmed only by its level', async (what, data) => {
  await sessionCredentials.set(server.signIn('ploy'));
  server.world.troubles = [{ path: 'RiskPVDProfile', how: 'answer', times: 1, body: { value: 200, data } }];
  // Undefined, not the empty string, which stands for a plain no. Without a level `Number` gives
  // NaN, while "5" gives 5 and lets the profile through.
  expect(await takeOverProfile()).toEqual(what === 'a level' ? data : undefined);
});
