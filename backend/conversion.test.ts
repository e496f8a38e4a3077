// @vitest-environment node
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { castOfPeople } from './people.ts';
import type { Person } from './person.ts';
import { startServer } from './server.ts';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());
beforeEach(() => {
  server.world.people = castOfPeople();
  server.world.inbox = [];
  server.world.codes = [];
  server.world.isLimited = false;
});

const me = '/customer/api/v1/me';
const own = (name: string) => server.world.person(name);

/** One sign-in of somebody, with all that it can ask. */
function signIn(name: string) {
  const person = own(name);
  const { access_token } = server.world.grant(person);
  const ask = async (method: string, path: string, body?: object) => {
    const headers = { Authorization: `Bearer ${access_token}`, 'Content-Type': 'application/json' };
    const answer = await fetch(server.url + path, { method, headers, body: JSON.stringify(body) });
    return { status: answer.status, body: await answer.json() };
  };
  const acts = {
    async code(mobile: string) {
      await ask('POST', '/otp/api/OtpService/requestOTPVerifyAccount', { mobile, refId: person.id });
      const { reference, digits } = server.world.codes.at(-1) ?? {};
      await ask('POST', `/otp/api/OtpService/validateOTP/${reference}/${digits}/${person.id}`);
    },
    card: (no: string) => {
      const card = { birthDate: '1984-03-21', firstName: 'ก', lastName: 'ข', lazerCode: 'JT0123456789' };
      return ask('PUT', `${me}/dopa`, { ...card, identification: { no } });
    },
    passport: (no: string) =>
      ask('PUT', `${me}/foreignCustomerDetails`, { birthDate: '1984-03-21', identification: { no, typeCode: '2' } }),
    mail: async (to: string) =>
      (
        await ask('POST', '/email/api/emailNotifications/user/verifyEmailForConvertCustomer', {
          to,
          subject: 'Confirm (VR1234)',
          token: 'phone',
          deviceName: 'Phone',
        })
      ).status,
  };
  return { ask, ...acts };
}
const press = async () => {
  const url = server.world.inbox.find(({ link }) => link)?.link?.url ?? '';
  expect(await (await fetch(url)).text()).toContain('<button');
  expect(own('Jakkrit').earlier?.isConverted).toBeUndefined();
  await fetch(url, { method: 'POST' });
};

const record = '0845550229';
const others = '0899999999';
type Act = (it: ReturnType<typeof signIn>) => unknown;
const codeHere: Act = (it) => it.code(record);
const codeElsewhere: Act = (it) => it.code(others);
const ownCard: Act = (it) => it.card('1100000000229');
const ownPassport: Act = (it) => it.passport('AA7302194');

test.each<[what: string, lacks: Partial<Person>, acts: Act[], to: string, status: number, mobile?: string]>([
  ['the address on record', {}, [], 'jakkrit@example.com', 200, record],
  ['another address without a proof', {}, [], 'new@example.com', 403],
  ['another address after a code that went elsewhere', {}, [codeElsewhere], 'new@example.com', 403],
  ['another address after a code', {}, [codeHere], 'new@example.com', 200, record],
  ['the address of somebody else', {}, [codeHere], 'mali@example.com', 409],
  [
    'the address on record, without a number there',
    { mobile: '' },
    [codeElsewhere],
    'jakkrit@example.com',
    200,
    others,
  ],
  ['another address, without a number', { mobile: '' }, [codeElsewhere], 'new@example.com', 403],
  ['a new address after the own card alone', { email: '' }, [ownCard], 'new@example.com', 403],
  ['a new address after card and code', { email: '' }, [ownCard, codeElsewhere], 'new@example.com', 200, others],
  [
    'a new address after passport and code',
    { email: '' },
    [ownPassport, codeElsewhere],
    'new@example.com',
    200,
    others,
  ],
  [
    'a new address after the card of another',
    {},
    [(it) => it.card('1100000000016'), codeElsewhere],
    'new@example.com',
    403,
  ],
  [
    'a new address after another passport',
    {},
    [(it) => it.passport('210441753'), codeElsewhere],
    'new@example.com',
    403,
  ],
])('a link to %s', async (_, lacks, acts, to, status, mobile) => {
  const jakkrit = Object.assign(own('Jakkrit'), lacks);
  const before = { mobile: jakkrit.mobile, email: jakkrit.email };
  const it = signIn('Jakkrit');
  for (const act of acts) await act(it);
  expect(await it.mail(to)).toBe(status);
  // Nothing changes before the button.
  expect(jakkrit).toMatchObject({ ...before, providentFund: false, devices: [] });
  if (!mobile) return;
  await press();
  expect(jakkrit).toMatchObject({ mobile, email: to, providentFund: true, devices: [{ firebaseFid: 'phone' }] });
  const { data } = (await it.ask('GET', `${me}/customerUnitholders`)).body;
  expect(data.map(({ unitholderId }: { unitholderId: string }) => unitholderId).sort()).toEqual([
    '7981601',
    '7981602',
    '7981603',
  ]);
});

test('a stolen password opens nothing', async () => {
  const thief = signIn('Jakkrit');
  const { id, username } = own('Jakkrit');
  const UserRefNo = `PVD${id.slice(0, 8)}`;
  const asks: [method: string, path: string, body?: object][] = [
    [
      'PUT',
      `${me}/Users/Email/Update`,
      { upd_email: { UserRefNo, UserName: username, NewEmail: 'thief@example.com' } },
    ],
    ['PUT', '/customer/api/v1/admin/customer/updateClientUser', { hasConverted: true, email: username }],
    ['PUT', `${me}/convertCustomerComplete`, { unitholders: [{ UnitholderId: '7981603' }] }],
    ['PUT', `${me}/registerDevice`, { firebaseFID: 'thief' }],
  ];
  const refused = async () => {
    for (const [method, path, body] of asks) expect((await thief.ask(method, path, body)).status, path).not.toBe(200);
  };
  await refused();
  // What the owner proves in another sign-in is no proof of this one.
  const owner = signIn('Jakkrit');
  await owner.code(record);
  await refused();
  expect(await thief.mail('thief@example.com')).toBe(403);
  expect((await thief.ask('PUT', `${me}/updateMobileNumber`, { mobileNumber: others })).body.status).toBe(false);
  const token = { username: UserRefNo, password: 'nothing' };
  expect((await thief.ask('PUT', '/pvd/api/v1/B2cPvd/token', token)).body.data).toBeNull();
  // Nor does the owner's code let another phone in once they have come along.
  await owner.mail('jakkrit@example.com');
  await press();
  expect((await thief.ask('PUT', `${me}/registerDevice`, { firebaseFID: 'thief' })).status).toBe(403);
});

test('mutual funds come along at the end of the steps, with the levels on record', async () => {
  const it = signIn('Kwan');
  const complete = (RiskLevel: string | null) => {
    const unitholders = own('Kwan').earlier?.accounts.map((account) => ({ ...account, RiskLevel }));
    return it.ask('PUT', `${me}/convertCustomerComplete`, { unitholders });
  };
  const acknowledge = () => it.ask('PUT', `${me}/personalDetailsAcknowledgement`, { acknowledge: 'Y' });
  await it.code('0845550237');
  expect([(await complete(null)).status, (await acknowledge()).status]).toEqual([400, 400]);
  own('Kwan').profile = own('Mali').profile;
  const names = { firstName: 'Kwan', lastName: 'Intara' };
  const codes = { genderCode: 'F', maritalStatusCode: 'S', nationalityCode: '0' };
  const tell = (no: string) =>
    it.ask('PUT', `${me}/personalDetails`, { ...names, ...codes, birthDate: '1987-03-21', identification: { no } });
  expect([(await tell('1100000000016')).body.errorCode, (await tell('1100000000237')).status]).toEqual(['EDOPAF', 200]);
  expect((await acknowledge()).status).toBe(200);
  expect((await complete('5')).status).toBe(400);
  expect(own('Kwan').unitholderId).toBe('');
  for (const _ of ['once', 'again']) {
    expect((await complete(null)).body.data.map(({ status }: { status: string }) => status)).toEqual(
      Array(3).fill('Success'),
    );
  }
  expect(own('Kwan')).toMatchObject({ unitholderId: '1100958832', providentFund: true, record: { statusCode: '2' } });
});
