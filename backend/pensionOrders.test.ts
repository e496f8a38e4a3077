/*
 * Plays members who order changes to their provident fund over HTTP, and checks both the answers
 * and what becomes of their orders and money. One server and its world serve the whole run: `ask`
 * sends a member's request, `code` gets the confirmation that submitting and cancelling need, and
 * `runDirectDebits` carries out what waits. Orders and money stay as a test leaves them, so the
 * order of the tests matters, above all among those that share a member.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { pvdChangePaths, pvdPaths } from '@/services/paths/pvdPaths';
import { thisYear } from '@/services/pvd/pvdOrders';
import { membershipOf } from './memberships';
import { runDirectDebits } from './payments';
import type { FundOrder } from './pension';
import { startServer } from './server';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  server.world.isLimited = false;
});
afterAll(() => server.close());

const { contributionRate, rebalance, contributionAllocation, switchingFund } = pvdChangePaths;
const person = (name: string) => server.world.person(name);
/**
 * Reads the orders straight from the world, so a test can tell whether a refused request has left
 * something behind. People without a membership have an empty list.
 */
const ordersOf = (name: string) => membershipOf(person(name))?.orders ?? [];

async function send(method: string, path: string, body: object, token = '') {
  const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
  const response = await fetch(server.url + path, { method, headers, body: JSON.stringify(body) });
  // An empty answer counts as an empty object, so that a refusal without a body still gives its
  // status.
  return { status: response.status, ...JSON.parse((await response.text()) || '{}') };
}

/** Asks the fund as a member, who may give anything else as their own. */
async function ask(name: string, path: string, body: object = {}) {
  // Getting in takes two steps: the grant's token serves as the password for the fund's own token,
  // which then travels in the body and not in the header. As `body` is spread last, a test can
  // replace even `userRefno`.
  const { id } = person(name);
  const userRefno = `PVD${id.slice(0, 8)}`;
  const { access_token: password } = server.world.grant(person(name));
  const { data } = await send('PUT', '/pvd/api/v1/B2cPvd/token', { username: userRefno, password });
  return send('PUT', path, { userRefno, access_token: data.access_token, ...body });
}

/** The reference of a code that was sent to a member, who has typed it. */
async function code(name: string, isRight = true) {
  const { id, mobile } = person(name);
  const { access_token } = server.world.grant(person(name));
  const otp = '/otp/api/OtpService';
  const sent = await send('POST', `${otp}/requestOTPVerifyAccount`, { mobile, refId: id }, access_token);
  const [reference] = sent.res.strTransactionID;
  // The digits are looked up in the world by the reference of the request. With `isRight` false
  // the reference is returned all the same, but the code behind it was typed wrong.
  const digits = isRight ? server.world.codes.find((each) => each.reference === reference)?.digits : 'wrong';
  await send('POST', `${otp}/validateOTP/${reference}/${digits}/${id}`, {}, access_token);
  return { OTPtransactionId2: reference };
}

test('nobody reaches the funds and orders of others', async () => {
  const [transfer, split, plan] = ordersOf('Veera');
  // The first body names Veera's membership outright, the next three name fund 102, and the last
  // three carry the numbers of Veera's orders.
  const others: [string, object][] = [
    [rebalance.inquirySwitchingType, { memberId: membershipOf(person('Veera'))?.unitholderNo, fund_No: 101 }],
    [rebalance.inquirySwitchingType, { fund_No: 102 }],
    [switchingFund.validateSwitching, { from_fund_No: 101, to_fund_No: 102 }],
    [contributionAllocation.contributionAllocation_Confirm, { mainFundDetails: [{ fund_No: 102 }] }],
    [switchingFund.cancel, { transNo: transfer?.no }],
    [contributionAllocation.cancel, { transNo: split?.no }],
    [rebalance.cancel, { transNo: plan?.no }],
  ];
  // Ploy's code is typed right, so the 403 can't come from a missing confirmation.
  const confirmed = await code('Ploy');
  for (const [path, body] of others)
    expect((await ask('Ploy', path, { ...body, ...confirmed })).status, path).toBe(403);
  expect(ordersOf('Veera').map(({ state }) => state)).toEqual(Array(4).fill('waiting'));
});

test('each right code confirms one order, or one cancellation', async () => {
  const past = ordersOf('Anan').length;
  const order = { newContributionRate: 7 };
  const submit = async (more: object) => (await ask('Anan', contributionRate.submit, { ...order, ...more })).status;
  // No code, a wrongly typed one and one confirmed by somebody else are refused alike, and none
  // leaves an order behind.
  expect(await submit({})).toBe(403);
  expect(await submit(await code('Anan', false))).toBe(403);
  expect(await submit(await code('Ploy'))).toBe(403);
  expect(ordersOf('Anan')).toHaveLength(past);

  const confirmed = await code('Anan');
  const { data } = await ask('Anan', contributionRate.submit, { ...order, ...confirmed });
  expect(data).toMatchObject({ resultSatus: 'SUC', effectiveDate: expect.stringMatching(/-01$/) });
  // The code was used up by the order above. It confirms neither a second order nor the
  // cancellation of the first, so the count has grown by just one.
  expect(await submit(confirmed)).toBe(403);
  const { transNo } = data;
  expect((await ask('Anan', contributionRate.cancel, { transNo, ...confirmed })).status).toBe(403);
  expect(ordersOf('Anan')).toHaveLength(past + 1);

  // Fetches a new code on each call, since a used one would be refused.
  const cancel = async () => (await ask('Anan', contributionRate.cancel, { transNo, ...(await code('Anan')) })).data;
  expect(await cancel()).toMatchObject({ resultSatus: 'SUC' });
  const transYear = thisYear();
  const listed = await ask('Anan', contributionRate.inquiryChangeContributionRate, { transYear, pageRow: '10' });
  // A cancelled order stays in the list, newest first, with the rate it asked for. Status 4 is
  // `cancelled` in `states`.
  expect(listed.data.changeContributionRateDetails[0]).toMatchObject({ transNo, statusId: 4, newRate: 7 });
});

test('what waits stands in the way until it is cancelled, and what is done can no longer be', async () => {
  const checks: [string, object][] = [
    [rebalance.validateRebalanceAndReallocate, { fund_No: 101, moneySelection: 'F' }],
    [rebalance.validateRebalanceAndReallocate, { fund_No: 102, moneySelection: 'B' }],
    [contributionAllocation.validateContributionAllocation, { mainFundDetails: [] }],
    [switchingFund.validateSwitching, { from_fund_No: 101, to_fund_No: 102 }],
  ];
  // Reduces each answer to one word: the code of its first error if it has one, otherwise the
  // result of the validation.
  const check = () =>
    Promise.all(
      checks.map(async ([path, body]) => {
        const { validateSatus, errorDetails } = (await ask('Veera', path, body)).data;
        return errorDetails?.[0].errorCode ?? validateSatus;
      }),
    );
  const inquire = async (transType: string, fund_No?: number) =>
    (await ask('Veera', rebalance.inquiryRebalanceAndReallocate_Pending, { transType, fund_No })).data.inquiryResult;
  expect(await check()).toEqual(Array(4).fill('TransPending'));
  // Differs from the first check only in `moneySelection`: for the same fund, 'F' is held up while
  // 'C' passes.
  const rebalancing = { fund_No: 101, moneySelection: 'C' };
  expect((await ask('Veera', rebalance.validateRebalanceAndReallocate, rebalancing)).data.validateSatus).toBe('SUC');
  expect([await inquire('A'), await inquire('A', 102), await inquire('R')]).toMatchObject([
    { totalRecord: 2 },
    { totalRecord: 1 },
    { totalRecord: 0, totalPage: 0 },
  ]);

  // The newest order is kept back for the run below, and the others are cancelled.
  const [transfer, ...others] = ordersOf('Veera');
  const cancel = async ({ area, no: transNo }: FundOrder) =>
    (await ask('Veera', pvdChangePaths[area].cancel, { transNo, ...(await code('Veera')) })).data.resultSatus;
  for (const order of others) expect(await cancel(order)).toBe('SUC');
  expect(await check()).toEqual(Array(4).fill('SUC'));
  runDirectDebits(server.world);
  // The run has carried the order out, so even a right code can't cancel it. The answer is an ERR
  // in the body, not a 403.
  expect(transfer && (await cancel(transfer))).toBe('ERR');
});

test('before it was confirmed, another plan can be taken back, but no other order', async () => {
  const cancel = async (area: FundOrder['area']) => {
    // Picks the order by area and state, as Yuttana has unconfirmed ones in several areas.
    const transNo = ordersOf('Yuttana').find((each) => each.area === area && each.state === 'unconfirmed')?.no;
    return (await ask('Yuttana', pvdChangePaths[area].cancel, { transNo, ...(await code('Yuttana')) })).data
      .resultSatus;
  };
  expect([await cancel('rebalance'), await cancel('contributionAllocation'), await cancel('switchingFund')]).toEqual([
    'SUC',
    'ERR',
    'ERR',
  ]);
});

/**
 * The position gives the sub-fund: `own(96.85, 0.52, 2.63)` puts 96.85 percent into number 1, 0.52
 * into 2 and 2.63 into 3. The id is that of `ownPlan`.
 */
const own = (...shares: number[]) => ({
  planId: '-1',
  subFundDetails: shares.map((subFund_InvestPercent, index) => ({ subFund_No: index + 1, subFund_InvestPercent })),
});
/**
 * Maps sub-fund numbers to one named amount and drops zeros, so lists compare equal even if just
 * one of them shows empty sub-funds. A number that occurs twice keeps its last amount, so the
 * lines must come from a single main fund.
 */
const amounts = (lines: { subFund_No: number; [amount: string]: number }[], name: string) =>
  Object.fromEntries(lines.flatMap((line) => (line[name] ? [[line.subFund_No, line[name]]] : [])));
/**
 * Names fund 102 first, while the portfolio lists 101 first: the shares have to be matched by
 * number, not by position.
 */
const split = (first: object, second: object) => ({
  mainFundDetails: [
    { fund_No: 102, ...first },
    { fund_No: 101, ...second },
  ],
});
/**
 * Takes 1200 baht out of sub-fund 4. Plan 5 spreads it 45 to 55, so 540 arrives in sub-fund 2 and
 * 660 in sub-fund 3.
 */
const partly = {
  transferType: 'AMT',
  from_fund_No: 102,
  to_fund_No: 101,
  to_planId: 5,
  from_subFundDetails: [{ subFund_No: 4, subFund_TotalAmount: 1200 }],
  to_subFundDetails: [],
};

test('a transfer leaves what its preview has shown, and tells what else it changes', async () => {
  const preview = (await ask('Ubon', switchingFund.switchingFund_Confirm, partly)).data;
  expect(preview.from_SubFundDetails).toContainEqual(
    expect.objectContaining({ subFund_TotalAmount: 5000, subFund_ChangeAmount: -1200 }),
  );
  const shares = split({ contribution_Allocation_Rate: 60 }, { contribution_Allocation_Rate: 40 });
  const order = { ...partly, ...shares, change_ContributionAllocation: 'Y' };
  const placed = await ask('Ubon', switchingFund.submit, { ...order, ...(await code('Ubon')) });
  expect(placed.data).toMatchObject({ change_Contribution_Allocation: 'Y', changeReallocate_Plan: 'N' });
  expect(placed.data.effectiveDate).toBe(preview.effectiveDate);

  // Read after the order was placed but before the run. Moving money between funds must not change
  // the total.
  const before = (await ask('Ubon', pvdPaths.portfolio)).data;
  runDirectDebits(server.world);
  const { policy_Current, planDetails, totalAmount } = (await ask('Ubon', pvdPaths.portfolio)).data;
  // Both main funds can hold the same sub-fund, so the lines are narrowed to one fund before
  // `amounts` keys them by number.
  const held = (fund: number) =>
    amounts(
      policy_Current.filter(({ fund_No }: { fund_No: number }) => fund_No === fund),
      'totalAmount',
    );
  expect(totalAmount).toBe(before.totalAmount);
  // 5000 less the 1200 taken, as the preview announced.
  expect(held(102)[4]).toBe(3800);
  expect(held(101)).toEqual(amounts(preview.to_SubFundDetails, 'subFund_TotalAmount'));
  expect(planDetails).toMatchObject([{ fund_InvestPercent_New: 40 }, { fund_InvestPercent_New: 60 }]);
});

test('own percentages spread the money to the last satang, as previewed', async () => {
  // The percentages make exactly 100. `spread` rounds the running totals 96.85, 97.37 and 100 and
  // gives each sub-fund the difference to the one before, so the last takes up what rounding
  // leaves.
  const choice = { fund_No: 101, moneySelection: 'C', ...own(96.85, 0.52, 2.63) };
  const { current_Balance, new_Balance } = (await ask('Ploy', rebalance.reBalance, choice)).data;
  expect(new_Balance.totalAmount).toBe(current_Balance.totalAmount);
  await ask('Ploy', rebalance.submit, { ...choice, ...(await code('Ploy')) });
  runDirectDebits(server.world);
  const { policy_Current, totalAmount } = (await ask('Ploy', pvdPaths.portfolio)).data;
  expect(totalAmount).toBe(current_Balance.totalAmount);
  const shown = amounts(new_Balance.policy_Current, 'subFund_ChangeAmount');
  expect(amounts(policy_Current, 'totalAmount')).toEqual(shown);
  // The first percentage is the plan's, the second is worked out from the money that really lies
  // there.
  expect(policy_Current[0]).toMatchObject({ subFund_InvestPercent: 96.85, subFund_CurrentPercent: 96.85 });
});

test('where only one fund is allowed, new contributions follow the money', async () => {
  // Turns `partly` round and takes everything. The 1200 is still in the body but has no effect, as
  // fund 101 ends at 0.
  const all = { ...partly, transferType: 'ALL', from_fund_No: 101, to_fund_No: 102 };
  expect((await ask('Wilai', switchingFund.validateSwitching_Confirm, partly)).data.validateSatus).toBe('ERR');
  const { mainFundDetails } = (await ask('Wilai', switchingFund.reAllocate_Confirm, all)).data;
  expect(mainFundDetails).toMatchObject([{ new: { contribution_Allocation_Rate: 0 } }, { new: { planCode: 'P5' } }]);
  await ask('Wilai', switchingFund.submit, { ...all, ...(await code('Wilai')) });
  runDirectDebits(server.world);
  // The order named no split, yet the shares have become 0 and 100, and plan 5 also applies to
  // what comes in.
  expect((await ask('Wilai', pvdPaths.portfolio)).data.planDetails).toMatchObject([
    { totalAmount: 0, fund_InvestPercent_New: 0 },
    { fund_InvestPercent_New: 100, planCode_New_EN: 'P5' },
  ]);
});

/**
 * Gives a share but no plan, so the fund keeps the plan it has. Two of these make 100, while one
 * with a 60 makes the refused 110.
 */
const kept = { contribution_Allocation_Rate: 50 };
// The rows run in order and build on each other: the split that succeeds is still waiting when the
// last row sends it again, which is why that one fails. The 5000.01 is a satang above what Ubon's
// sub-fund held at first, and the transfer above has since left 3800.
test.each<[string, string, string, object, string]>([
  ['the rate beyond its limits', 'Ploy', contributionRate.submit, { newContributionRate: 15.01 }, 'ERR'],
  ['own percentages of 99.99', 'Ploy', rebalance.submit, { fund_No: 101, moneySelection: 'F', ...own(99.99) }, 'ERR'],
  ['a split of 110', 'Ubon', contributionAllocation.submit, split(kept, { contribution_Allocation_Rate: 60 }), 'ERR'],
  [
    'more than there is',
    'Ubon',
    switchingFund.submit,
    { ...partly, from_subFundDetails: [{ subFund_No: 4, subFund_TotalAmount: 5000.01 }] },
    'ERR',
  ],
  ['a split with its plans kept', 'Ubon', contributionAllocation.submit, split(kept, kept), 'SUC'],
  ['another split before that one is through', 'Ubon', contributionAllocation.submit, split(kept, kept), 'ERR'],
])('%s: %s', async (_, name, path, order, result) => {
  // Counted anew for each row, as earlier orders stay in the list. A right code goes with each
  // order, so an ERR comes from the order itself, and then nothing may have been added.
  const count = ordersOf(name).length;
  expect((await ask(name, path, { ...order, ...(await code(name)) })).data.resultSatus).toBe(result);
  expect(ordersOf(name)).toHaveLength(count + (result === 'SUC' ? 1 : 0));
});
