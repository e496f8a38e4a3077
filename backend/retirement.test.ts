// @vitest-environment node
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { inputOf, resultOf } from '@/services/retirementPlan';
import type { RetirementCalculationInput } from '@/services/types';
import { startServer } from './server';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
});
// The server's close call is handed back to the runner, so whatever it returns is waited for
// before the file ends.
afterAll(() => server.close());
// One server serves the whole file, and a remembered plan would be the starting point of the next
// planner. Clearing the plans makes the tests independent of their order.
beforeEach(() => server.world.plans.clear());

const person = (name: string) => server.world.person(name);
const me = '/pvd/api/v1/me';

/**
 * Gives back the status along with the parsed body, so refusals can be checked too. A refusal
 * therefore needs a JSON body as well, if only {}.
 */
async function send(path: string, body: object, token: string) {
  const response = await fetch(`${server.url}${me}/${path}`, {
    method: 'PUT',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
  return { status: response.status, body: await response.json() };
}

/** The planner as one customer uses it. */
async function planner(name: string) {
  // Two tokens are needed: the customer's login token buys the planner's own token, and the calls
  // made through ask carry the second one.
  const { access_token } = server.world.grant(person(name));
  const { body } = await send('Token_GetNew', { P_API_Password: 'demo' }, access_token);
  const token: string = body.data.Data[0].TokenID_Access;
  // P_MemberID stands before the spread so that a test can put another customer's id in its place
  // and provoke the 403.
  const ask = (path: string, more: object = {}) => send(path, { P_MemberID: person(name).id, ...more }, token);
  // Undefined when the service remembers nothing, since Data is then an empty list. The plan below
  // falls back to an empty object in that case.
  const last = async () => (await ask('TSN_Last_Parameter')).body.data.Data[0];
  return { ask, last, plan: inputOf((await last()) ?? {}) };
}

type Changes = Partial<RetirementCalculationInput>;
/**
 * S changes nothing. The other sets rates, state pension and further savings to zero, but leaves
 * both contribution rates as they are, so 10 percent of the salary is still saved.
 */
const [S, nothing]: [Changes, Changes] = [
  {},
  Object.fromEntries(
    'Salary_PercentUp PrePVD_Percent PostReturn_Percent Pension_SSO RMF_Balance Annual_Amount PreINV_Percent'
      .split(' ')
      .map((name) => [`P_${name}`, '0']),
  ),
];
const ages = (start: number, retire: number, end: number): Changes => ({
  P_Age_Start: String(start),
  P_Age_Retire: String(retire),
  P_Age_End: String(end),
});
/**
 * Small enough to check by pen. 100,000 + 10% of 120,000 = 112,000 at 60, or 110,891 in prices of
 * 59. The need is 60,600 + 61,206 = 121,806, or 120,600 in those prices. 112,000 / 121,806 gives
 * 91.95, and without inflation 112,000 / 120,000 gives 93.33.
 */
const byHand = {
  ...nothing,
  ...ages(59, 60, 62),
  P_Salary_PerYear: '120000',
  P_PVD_Balance: '100000',
  P_Inflation_Percent: '1',
  P_Want_Use: '5000',
};
/**
 * Return and inflation are both 3 percent and cancel out, so twenty years at 180,000 need exactly
 * the 3,600,000 that are there: a score of 100.
 */
const retired = {
  ...nothing,
  ...ages(65, 65, 85),
  P_PVD_Balance: '3600000',
  P_PostReturn_Percent: '3',
  P_Want_Use: '15000',
};

test.each<[string, Changes, number[], string]>([
  ['the sample plan', S, [1_855_858, 6_000_000, 2_626_809, 43.78], '127.77'],
  ['spending 8,000', { P_Want_Use: '8000' }, [1_855_858, 2_400_000, 2_626_809, 109.45], '319.43'],
  ['one year of work, two of retirement', byHand, [110_891, 120_600, 110_891, 91.95], '93.33'],
  ['already retired', retired, [3_600_000, 3_600_000, 3_600_000, 100], '130.52'],
  ['no spending', { P_Want_Use: '0' }, [1_855_858, 0, 2_626_809, 0], ''],
  ['no years', ages(90, 90, 90), [300_000, 0, 300_000, 0], ''],
])('%s comes to its savings, need, means and score, and to another score without inflation', async (...row) => {
  // The first element is the title, which the %s has used already.
  const [, changes, figures, without] = row;
  const { ask, plan } = await planner('Mali');
  const input = { ...plan, ...changes };
  const rowsOf = async (more: Changes = {}) => (await ask('TSN_Calculate', { ...input, ...more })).body.data.Retirement;
  const { wellnessScore, wealthAfterRetirement } = resultOf(await rowsOf(), input);
  const { AfIncomeNeed, EstYouHave, EstShortFall, EstScoreRatio } = wealthAfterRetirement;
  const found = [wellnessScore.actualBalRetAllYear, AfIncomeNeed, EstYouHave].map(Math.round);
  expect([...found, EstScoreRatio]).toEqual(figures);
  // The three amounts are rounded to two decimals one by one, so their difference may be off by a
  // hundredth or so.
  expect(EstShortFall).toBeCloseTo(Math.max(0, AfIncomeNeed - EstYouHave), 1);
  const summary = (await rowsOf({ P_Inflation_Percent: '0' })).find(
    ({ Age }: { Age: string }) => Age === input.P_Age_Retire,
  );
  expect(summary.Est_Score_Ratio).toBe(without);
});

test('each input arrives where it belongs', async () => {
  const { ask, plan } = await planner('Mali');
  // One input changes at a time against a plan that scores 43.78. Spending 21,000 raises the need
  // from 6,000,000 to 6,300,000, and 2,626,809 / 6,300,000 gives 41.70. Pairs with equal scores
  // enter the same sum: both contribution rates, and the two pensions of 1,000.
  const scores: [Changes, string][] = [
    [{ P_Age_Start: '36' }, '43.04'],
    [{ P_Age_Retire: '61' }, '46.04'],
    [{ P_Age_End: '86' }, '42.43'],
    [{ P_Salary_PerYear: '372000' }, '44.33'],
    [{ P_Salary_PercentUp: '4' }, '45.75'],
    [{ P_CON_MBR_Percent: '6' }, '45.42'],
    [{ P_CON_EMP_Percent: '6' }, '45.42'],
    [{ P_PrePVD_Percent: '5' }, '47.05'],
    [{ P_PostReturn_Percent: '4' }, '47.69'],
    [{ P_Inflation_Percent: '4' }, '30.55'],
    [{ P_Want_Use: '21000' }, '41.70'],
    [{ P_PVD_Balance: '300000' }, '45.90'],
    [{ P_Pension_SSO: '6500' }, '42.07'],
    [{ P_Pension_OTH: '1000' }, '45.49'],
    [{ P_Pension_INS: '1000' }, '45.49'],
    [{ P_RMF_Balance: '200000' }, '46.48'],
    [{ P_Annual_Amount: '30000' }, '47.58'],
    [{ P_PreINV_Percent: '6' }, '45.64'],
  ];
  const found = [];
  // The scores are gathered first and compared together, so a failure shows which inputs moved.
  // The row of retirement is found by its AF_IncomeNeed, which is empty text in the others.
  for (const [changes] of scores) {
    const { body } = await ask('TSN_Calculate', { ...plan, ...changes });
    found.push([
      changes,
      body.data.Retirement.find((row: { AF_IncomeNeed: string }) => row.AF_IncomeNeed).Est_Score_Ratio,
    ]);
  }
  expect(found).toEqual(scores);
});

test('only a whole plan is remembered, and each customer learns of their own alone', async () => {
  const { ask, last } = await planner('Jintana');
  const { plan } = await planner('Mali');
  const calculate = (changes: Changes & { P_MemberID?: string }) => ask('TSN_Calculate', { ...plan, ...changes });
  await calculate({ P_Inflation_Percent: '0' });
  // Written '0.00' and not '0', because the rule must go by the number and not by the text.
  await calculate({ P_Withdrawl_Percent: '0.00' });
  // The first breaks the order of the ages, as work starts at 35; the second has a comma. Both
  // come back as a message inside a good answer, and neither may be remembered.
  for (const wrong of [{ P_Age_Retire: '30' }, { P_Want_Use: '1,000' }]) {
    expect((await calculate(wrong)).body).toEqual({ data: { Data: [{ Real_Error: expect.any(String) }] } });
  }
  expect(await last()).toBeUndefined();
  await calculate({});
  // The record holds the salary by the month: 360,000 a year becomes 30000.00.
  expect(await last()).toMatchObject({
    CalType: 'Y',
    MemberID: person('Jintana').id,
    Age_Curr: '35',
    Salary: '30000.00',
  });
  expect(await calculate({ P_MemberID: person('Ploy').id })).toEqual({ status: 403, body: {} });
  server.world.expireTokens();
  expect((await calculate({})).status).toBe(401);
});
