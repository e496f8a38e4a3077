/*
 * Ties each named change of a provident fund membership to the worker that carries it out, the
 * `area` it concerns and the two pages that report success or refusal. `operation` is applied in
 * steps: first the worker, then the area with its pages, which gives an object of default fields
 * (`takes`) and a `carryOut` that adds the fixed part to the request. The area decides where the
 * order is sent and which history opens when the result stays unknown; the pages only decide how
 * it is told. Page pairs are shared between entries, so a change to one constant can reach orders
 * and cancellations alike.
 */
import type { RouteName } from '@/navigation/pages';
import type { PvdArea } from '@/services/pvd/pvdOrders';
import { type Confirmed, cancelChange, submitChange } from './pvdOrders';

/** What was confirmed is carried out, and one of the two pages tells of it. */
const operation =
  (carryOut: typeof submitChange) =>
  (area: PvdArea, [done, failed]: readonly [RouteName, RouteName], fromPage?: RouteName) => ({
    takes: {
      data_changeContributionRate: undefined,
      data_changeInvestment: undefined,
      otherMessage: fromPage,
      otherData: undefined,
    },
    // Both workers are generator functions, so this call only creates the run; nothing is sent
    // until a runner steps through it. The cast checks nothing: a misspelt field compiles and
    // reaches the worker as undefined.
    carryOut: (request: Record<string, unknown>) => carryOut({ area, done, failed }, request as Confirmed),
  });
/**
 * The `failed` page is for a plain refusal. An order whose fate is unknown opens the history of
 * its area instead.
 */
const submit = operation(submitChange);
const cancel = operation(cancelChange);

const failedOfOne = 'PVD_Change_Investment_Single_Transaction_Fail';
/**
 * Also ends a refused contribution allocation, not only a change of several funds.
 */
const failedOfSeveral = 'PVD_Change_Investment_Multiple_Transaction_Fail';
const failedTransfer = 'PVD_Change_Investment_Transfer_Transaction_Fail';
/**
 * Success comes first, refusal second. Both are route names, so swapping them would still compile.
 * `as const` keeps the pair a tuple of literals, where a plain array would be typed `string[]` and
 * not fit.
 */
const placedTransfer = ['PVD_Change_Investment_Transfer_Transaction_Success', failedTransfer] as const;
const cancelledOfSeveral = ['PVD_Change_Investment_Multiple_Cancel_Success', failedOfSeveral] as const;
/**
 * Serves cancellations in three areas, because a transfer can meet a waiting plan or allocation
 * too. With `rebalance`, an unknown result still opens `Switching_History`, not the history of
 * transfers.
 */
const cancelledForTransfer = ['PVD_Change_Investment_Transfer_Cancel_Success', failedTransfer] as const;

/** The changes of a membership in the provident fund. An order that is in the way is taken back under the name of the page that met it. */
export const pvdOperations = {
  changeContributionRate: submit('contributionRate', ['PVD_complete_deposit_rate', 'errorTransactionChangeCon']),
  Contribution_Rate_Change_History_Detail: cancel('contributionRate', [
    'Contribution_Rate_Change_History_Success',
    'Contribution_Rate_Change_History_Fail',
  ]),

  PVD_Change_Investment_Single_Fund: submit('rebalance', [
    'PVD_Change_Investment_Single_Transaction_Success',
    failedOfOne,
  ]),
  PVD_Change_Investment_Multiple_Fund: submit('rebalance', [
    'PVD_Change_Investment_Multiple_Transaction_Success',
    failedOfSeveral,
  ]),
  PVD_Change_Investment_Cancel_Single_Fund: cancel('rebalance', [
    'PVD_Change_Investment_Single_Cancel_Success',
    failedOfOne,
  ]),
  PVD_Change_Investment_Cancel_Multiple_Fund: cancel('rebalance', cancelledOfSeveral),

  PVD_Change_Investment_Specify_Contribution_Allocation: submit('contributionAllocation', [
    'PVD_Change_Investment_Specify_Contribution_Allocation_Success',
    failedOfSeveral,
  ]),
  PVD_Change_Investment_Specify_Contribution_Allocation_Cancel: cancel('contributionAllocation', cancelledOfSeveral),
  PVD_Change_Investment_Specify_Contribution_Allocation_step_2_investment_plan_A: cancel(
    'rebalance',
    cancelledOfSeveral,
  ),
  PVD_Change_Investment_Specify_Contribution_Allocation_step_2_investment_plan_B: cancel(
    'rebalance',
    cancelledOfSeveral,
  ),

  PVD_Change_Investment_Transfer_Fund_reAllocate: submit('switchingFund', placedTransfer),
  PVD_Change_Investment_Transfer_Fund_contributionAllocation: submit('switchingFund', placedTransfer),
  PVD_Change_Investment_Transfer_step_1: cancel('switchingFund', cancelledForTransfer),
  PVD_Change_Investment_Transfer_step_1_inquiryRebalanceAndReallocate_Pending: cancel(
    'rebalance',
    cancelledForTransfer,
  ),
  PVD_Change_Investment_Transfer_step_4_contribution_allocation: cancel('contributionAllocation', cancelledForTransfer),
  PVD_Change_Investment_Transfer_step_4_investment_plan_A: cancel('rebalance', cancelledForTransfer),
  PVD_Change_Investment_Transfer_step_4_investment_plan_B: cancel('rebalance', cancelledForTransfer),

  Transfer_Between_Funds_History_Detail: cancel(
    'switchingFund',
    cancelledForTransfer,
    'Transfer_Between_Funds_History_Detail',
  ),
  Switching_Transactions_History_Setting: cancel('rebalance', [
    'Switching_Transacctions_History_Transaction_Success',
    'Switching_Transacctions_History_Transaction_Fail',
  ]),
  Contribution_Allocation_History_Setting: cancel('contributionAllocation', [
    'Contribution_Allocation_History_Transaction_Success',
    'Contribution_Allocation_History_Transaction_Fail',
  ]),
};
