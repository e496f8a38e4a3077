/*
 * Tests the report routes over HTTP against one running server. The helper ask registers a token
 * for the named person, sends the request and returns either the data or the status, so one
 * expectation can cover both. The tests share the server's world, and its inbox shows what was
 * mailed: the first test needs it empty, and the table of orders clears it before each row.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Person } from './person';
import { startServer } from './server';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());

const person = (name: string) => server.world.person(name);
const referenceOf = ({ id }: Person) => `PVD${id.slice(0, 8)}`;

/** Asks for a report, or for what its form offers, as a member of the fund. */
async function ask(name: string, call: string, fields: object = {}, token = `token of ${name}`) {
  // Only this token is registered, so passing another, such as none, leads to the 401. The fields
  // are spread after userRefno, which lets a test replace it with somebody else's.
  server.world.fundTokens.set(`token of ${name}`, person(name));
  const response = await fetch(`${server.url}/pvd/api/v1/B2cPvd/inquiryReport/${call}`, {
    method: 'PUT',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
    body: JSON.stringify({ userRefno: referenceOf(person(name)), ...fields }),
  });
  return response.ok ? (await response.json()).data : response.status;
}

const always = { startDate: '20240229', endDate: '29991231' };

test('members order reports about themselves alone', async () => {
  const foreign = { userRefno: referenceOf(person('Ploy')) };
  expect(await ask('Anan', 'inquiryRebalanceReport', always, 'none')).toBe(401);
  expect(await ask('Anan', 'inquiryRebalanceReport', { ...always, ...foreign })).toBe(403);
  expect(await ask('Anan', 'inquiryRebalanceReport', { ...always, memberId: '7981311-0157' })).toBe(403);
  expect(await ask('Ploy', 'inquiryFinTransactionReport', { ...always, fund_No: '102' })).toBe(403);
  expect(await ask('Ploy', 'inquiryFinTransactionReport/inquirySubFund', { fund_No: '102' })).toBe(403);
  expect(server.world.inbox).toEqual([]);
});

// The year 2025 has no 29 February, hence the 400, and 1999 lies before the day on which all
// members joined. A report on policies is never undefined, so the ERR for Hansa can only come from
// a missing address.
test.each([
  ['Anan', 'inquiryRebalanceReport', always, 'SUC'],
  ['Anan', 'inquiryRebalanceReport', { startDate: '19990101', endDate: '19991231' }, 'NO_DATA'],
  ['Anan', 'inquiryRebalanceReport', { startDate: '20250229', endDate: '20250301' }, 400],
  ['Ubon', 'inquiryFinTransactionReport', { ...always, fund_No: '102', subfund_No: '4' }, 'SUC'],
  ['Ubon', 'inquiryFinTransactionReport', { ...always, fund_No: '102', subfund_No: '3' }, 'ERR'],
  ['Hansa', 'inquiryRebalanceReport', always, 'ERR'],
])('%s orders %s with %j: %s', async (name, call, fields, said) => {
  server.world.inbox = [];
  const answer = await ask(name, call, { ...fields, email: 'somebody@example.com' });
  expect(answer.resultSatus ?? answer).toBe(said);
  // The address in the request must have no effect: mail goes to the one on record, and only after
  // SUC.
  expect(server.world.inbox.map(({ to }) => to)).toEqual(said === 'SUC' ? [person(name).email] : []);
});

test('the statements that are offered can be had, but for one', async () => {
  const halves = (await ask('Anan', 'inquiryStatement6M/monthYear')) as { year: number; month: string }[];
  // The form offers "06" and the request sends "6", so this also covers the padding of the month.
  const said = await Promise.all(
    halves.map(({ year, month }) => ask('Anan', 'inquiryStatement6M', { year: String(year), month: String(+month) })),
  );
  // The list runs from the newest to the oldest, so the one that can't be had is the oldest.
  expect(said.map(({ resultSatus }) => resultSatus)).toEqual([...halves.slice(1).map(() => 'SUC'), 'ERR']);
});
