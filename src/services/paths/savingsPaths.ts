import { again, insisted, once } from './paths';

const savings = '/rsp/api/v1';

/** The paths of savings plans and direct debit. The customer's id follows those that end in a stroke. */
export const savingsPaths = {
  getBanks: again('/customer/api/v1/banks?fields=abbr%2Ccode%2Cname', 'list'),
  getAllATSAccountsForTopupTransaction: insisted(`${savings}/getAllATSAccountsForTopupTransaction/`, 'data', {
    least: { data: [{ BankShortName: '', BankAccountName: '' }] },
  }),
  getApprovedATSAccountsForTopupTransaction: again(`${savings}/getApprovedATSAccountsForTopupTransaction/`),
  createATSAccount: once(`${savings}/createATSAccount/`),
  uploadDocForCreateATSAccount: once(`${savings}/uploadDocForCreateATSAccount/`),

  getActiveRSPAccounts: insisted(`${savings}/getAllRSPAccounts/`, 'data', {
    refusesNone: true,
    // Who ends a plan sends it back as it came.
    isVerbatim: true,
  }),
  getFundEffectiveDate: again(`${savings}/getFundEffectiveDate`),
  validateRiskLevel: again(`${savings}/validateRiskLevel`, 'record'),
  createRSPTopUp: once(`${savings}/createRSPTopUp/`),
  cancelRSPTopUp: once(`${savings}/cancelRSPTopUp/`),
} as const;
