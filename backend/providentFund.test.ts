import { afterAll, beforeAll, expect, test } from 'vitest';
import type { FundQuestion } from '../src/services/types';
import { membershipOf } from './memberships';
import type { Person } from './person';
import { startServer } from './server';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());

const fund = '/pvd/api/v1/B2cPvd';
const person = (name: string) => server.world.person(name);
const bearer = (of: Person) => ({ Authorization: `Bearer ${server.world.grant(of).access_token}` });

async function put(path: string, body: object, headers: Record<string, string> = {}) {
  const init = {
    method: 'PUT',
    headers: { 'Content-Type': 'application/json', ...headers },
    body: JSON.stringify(body),
  };
  const response = await fetch(server.url + path, init);
  return { status: response.status, body: JSON.parse((await response.text()) || '{}') };
}

test('the fund tells each member only of themselves', async () => {
  const referenceOf = ({ id }: Person) => `PVD${id.slice(0, 8)}`;
  const [anan, ploy] = [person('Anan'), person('Ploy')];
  const token = await put(`${fund}/token`, {
    username: referenceOf(anan),
    password: server.world.grant(anan).access_token,
  });
  const { access_token } = token.body.data;
  const ask = (of: Person) => put(`${fund}/portfolio_V2`, { userRefno: referenceOf(of), access_token });
  expect((await ask(anan)).status).toBe(200);
  expect(await ask(ploy)).toEqual({ status: 403, body: {} });
});

test('a membership is taken once, by its own member, with a code that came back from the new number', async () => {
  const member = { InvestorCode: 'DEMO', EmployeeId: '1001', ReferenceNumber: 'R1001' };
  expect((await put(`${fund}/Member/Verify`, { member })).status).toBe(401);

  const [nalin, niran] = [person('Nalin'), person('Niran')];
  const birth = { birthDate: '2000-02-29', firstName: 'นลิน', lastName: 'สุขสวัสดิ์' };
  const passes = (of: Person, no: string) =>
    put('/customer/api/v1/me/dopa', { ...birth, identification: { no }, lazerCode: 'JT0123456789' }, bearer(of));
  const register = async (of: Person, more: object = {}, digits?: string) => {
    const headers = bearer(of);
    const request = { method: 'POST', headers, body: JSON.stringify({ mobile: '66871112222' }) };
    const { token, referenceCode } = await (await fetch(`${server.url}/otp/api/v2/sms/request`, request)).json();
    const own = { DOPA_CardNo: '1100000000164', DOPA_BirthDate: '25430229', Mobile: '0871112222', ...more };
    const otp_auth = { token, referenceCode, OTP: digits ?? server.world.codes.at(-1)?.digits };
    const { body } = await put(`${fund}/Member/Register`, { member: { ...member, ...own }, otp_auth }, headers);
    return body.errorCode ?? body.data.Register_Member_PVDResult;
  };
  // Somebody else's card, one that nobody has looked up, and a birthday in other years.
  await passes(nalin, '1100000000172');
  expect(await register(nalin, { DOPA_CardNo: '1100000000172' })).toMatchObject({ ResultSatus: 'ERR' });
  expect(await register(nalin)).toMatchObject({ ResultSatus: 'ERR' });
  await passes(nalin, '1100000000164');
  expect(await register(nalin, { DOPA_BirthDate: '20000229' })).toMatchObject({ ResultSatus: 'ERR' });
  expect(await register(nalin, {}, 'wrong')).toBe('EO001');
  expect(nalin.providentFund).toBe(false);

  const joined = await register(nalin);
  expect(joined).toMatchObject({ ResultSatus: 'SUC', ResultValue2: '7981001-0157' });
  expect(nalin.mobile).toBe('0871112222');
  expect(await register(nalin, {}, 'used')).toEqual(joined);
  await passes(niran, '1100000000164');
  expect(await register(niran)).toMatchObject({ ResultSatus: 'ERR', ErrorDetails: [{ ErrorCode: 'REGISTERED' }] });
});

test.each([
  ['Anan', '5'],
  ['Ploy', undefined],
])('the fund scores what %s answers, and an accepted level is that of who holds nothing else', async (name, level) => {
  const member = person(name);
  const before = member.riskLevel;
  const userRefno = `PVD${member.id.slice(0, 8)}`;
  const token = await put(`${fund}/token`, { username: userRefno, password: server.world.grant(member).access_token });
  const ask = (path: string, more?: object) =>
    put(`${fund}/riskProfile/${path}`, { userRefno, access_token: token.body.data.access_token, ...more });
  const accept = async (UnitholderNo?: string) =>
    (
      await put(
        '/customer/api/v1/me/convertCustomerComplete',
        { unitholders: [{ UnitholderNo, RiskLevel: '1' }] },
        bearer(member),
      )
    ).body.data;
  const own = membershipOf(member)?.unitholderNo;
  expect(await accept(own)).toEqual([{ status: 'Fail' }]);

  const questions: FundQuestion[] = (await ask('riskQuestionNaire')).body.data;
  const riskquestionnaire = questions.map(({ questionId, riskAnswerChoices }) => ({
    questionId,
    riskAnswer: [{ answerId: String(riskAnswerChoices.length), answerFlag: 'Y' }],
  }));
  const refused = await ask('saveRiskProfile', { riskquestionnaire: riskquestionnaire.slice(1) });
  expect(refused.body.data).toEqual({ riskSatus: 'ERR' });
  const saved = await ask('saveRiskProfile', { riskquestionnaire });
  expect(saved.body.data).toMatchObject({ riskSatus: 'SUC', score: 40, investorRisklevel: 5 });
  expect(await accept('7981001-0157')).toEqual([{ status: 'Fail' }]);
  expect(member.riskLevel).toBe(before);
  expect(await accept(own)).toEqual([{ status: 'Success' }]);
  expect(member.riskLevel).toBe(level ?? before);
  // The plans go by what was answered last for the fund, whatever else its member holds.
  expect((await ask('inquiryRiskInvestement')).body.data).toMatchObject({ riskDesc_EN: 'Very high' });
});
