/*
 * Checks which page or refusal leaveFund gives for a fund, and how leavingLines tells the amounts
 * that leave. Requests are answered from a table by path, which each test adjusts before it calls.
 * Fund 102 is the one that money leaves throughout, with 101 as the other.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { pvdRequest } from '@/services/pvd/pvdRequest';
import type { HeldLine, PvdPortfolio } from '@/services/types';
import { leaveFund, leavingLines } from './leaving';

// Just pvdRequest is replaced, and the rest of its module stays real.
vi.mock('@/services/pvd/pvdRequest', async (original) => ({ ...(await original<object>()), pvdRequest: vi.fn() }));

const { switchingFund, rebalance } = pvdChangePaths;
const fund = (fund_No: number) => ({
  fund_No,
  fund_Code: '',
  fund_Name_TH: `ก${fund_No}`,
  fund_Name_EN: `F${fund_No}`,
});
const held = (fund_No: number, subFund_No: number, subFund_CurrentPercent: number) => ({
  fund_No,
  subFund_No,
  subFund_CurrentPercent,
});
// Its lists name the funds in another order than the choice does.
const portfolio = {
  planDetails: [{ fund_No: 102 }, { fund_No: 101 }],
  policy_Current: [held(101, 1, 100), held(102, 1, 40), held(102, 2, 0), held(102, 4, 60)],
} as unknown as PvdPortfolio;

const yes = { validateSatus: 'SUC' };
const no = (errorCode: string) => ({ validateSatus: 'ERR', errorDetails: [{ errorCode }] });
const waiting = (totalRecord: number) => ({ ...yes, inquiryResult: { totalRecord } });
const asked = vi.mocked(pvdRequest);
let answers: Record<string, object>;
// The table is built anew for each test, so changes do not leak into the next. The mock looks a
// path up when it is called, which lets a test alter an answer midway. There is no default for
// validateSwitching.
beforeEach(() => {
  answers = {
    [switchingFund.inquirySwitchingFund_Pending]: waiting(0),
    [switchingFund.validateBalance]: yes,
    [rebalance.inquiryRebalanceAndReallocate_Pending]: waiting(0),
  };
  asked.mockReset().mockImplementation(async (path) => ({ data: answers[path] }) as never);
});

const step = 'PVD_Change_Investment_Transfer_step_1';
const step2 = 'PVD_Change_Investment_Transfer_step_2';
const pending = 'PVD_Change_Investment_Transfer_Transaction_Pending';
const leave = () => leaveFund(fund(102), [fund(101), fund(102)], portfolio);

// One waiting plan does not hinder a fund that is free, but it stops one that must move as a
// whole. After TransPending the count decides: 0 lets the transfer go on with Both, and 2 leads to
// the pending page.
test.each([
  ['is free', yes, 'N', 1, 'Both'],
  ['moves as a whole', yes, 'Y', 0, 'Transfer_All_Amount_Only'],
  ['moves as a whole, and a plan waits', yes, 'Y', 1, undefined],
  ['has an order that is not in the way', no('TransPending'), 'N', 0, 'Both'],
  ['has one that is', no('TransPending'), 'N', 2, undefined],
])('a fund that %s', async (_what, verdict, fund_TransferAll, orders, message) => {
  // Fund 101 gets the opposite flag and stands first, so reading the wrong entry would fail the
  // test.
  answers[switchingFund.validateSwitching] = {
    ...verdict,
    mainFundName: [
      { fund_No: 101, fund_TransferAll: fund_TransferAll === 'Y' ? 'N' : 'Y' },
      { fund_No: 102, fund_TransferAll },
    ],
  };
  answers[rebalance.inquiryRebalanceAndReallocate_Pending] = waiting(orders);
  // Sub-fund 2 holds 0 percent and is left out, as is the line of fund 101. The receiver is the
  // other fund of the two, with its Thai name.
  const leaving = {
    dataStep2Edit: [held(102, 1, 40), held(102, 4, 60)],
    planDetails_A: { fund_No: 102 },
    from_fund_No: 102,
    to_fund_No: 101,
    to_fund_Name: 'ก101',
  };
  expect(await leave()).toMatchObject(
    message
      ? [step2, { ...leaving, message }]
      : {
          order: [
            pending,
            { fromPage: `${step}_inquiryRebalanceAndReallocate_Pending`, dataToContinue: { infoToContinue: leaving } },
          ],
        },
  );
});

test('nothing more is asked while a transfer waits, or where there is no money', async () => {
  answers[switchingFund.validateBalance] = no('OverBalance');
  expect(await leave()).toMatchObject({ sentence: { english: 'You do not have investment amount in\nF102' } });
  // The balance is still refused here, so the pending page shows that waiting transfers are looked
  // at first. Clearing the mock drops the earlier calls but keeps its answers, and the single call
  // proves that nothing else was asked.
  answers[switchingFund.inquirySwitchingFund_Pending] = waiting(1);
  asked.mockClear();
  expect(await leave()).toMatchObject({ order: [pending, { fromPage: step }] });
  expect(asked).toHaveBeenCalledTimes(1);
});

test('what leaves a sub-fund is told with its share of what is there', () => {
  const lines = [400, 600, 0].map((totalAmount) => ({ totalAmount, subFund_InvestPercent: 30 }) as HeldLine);
  const told = (typed?: string[]) =>
    leavingLines(lines, typed).map((line) => [line.subFund_InvestPercent, line.subFund_TotalAmount]);
  // Taking 100 out of 400 gives 25 percent, in place of the 30 that the line had. The last line
  // holds nothing, and its share must be 0 rather than the NaN of 0 divided by 0.
  expect(told(['100.00', '0.00', '0.00'])).toEqual([
    [25, 100],
    [0, 0],
    [0, 0],
  ]);
  // Without typed amounts the stored 30 percent and the full totals stay.
  expect(told()).toEqual([
    [30, 400],
    [30, 600],
    [30, 0],
  ]);
});
