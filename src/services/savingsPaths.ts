import { again, once } from './paths';

const savings = '/rsp/api/v1';

/** The paths of savings plans and direct debit. The customer's id follows those that end in a stroke. */
export const savingsPaths = {
  getBanks: again('/customer/api/v1/banks?fields=abbr%2Ccode%2Cname', 'list'),
  getAllATSAccountsForTopupTransaction: again(`${savings}/getAllATSAccountsForTopupTransaction/`, 'list'),
  getApprovedATSAccountsForTopupTransaction: again(`${savings}/getApprovedATSAccountsForTopupTransaction/`),
  createATSAccount: once(`${savings}/createATSAccount/`),
  uploadDocForCreateATSAccount: once(`${savings}/uploadDocForCreateATSAccount/`),

  getActiveRSPAccounts: again(`${savings}/getAllRSPAccounts/`, 'list'),
  getFundEffectiveDate: again(`${savings}/getFundEffectiveDate`),
  validateRiskLevel: again(`${savings}/validateRiskLevel`, 'record'),
  createRSPTopUp: once(`${savings}/createRSPTopUp/`),
  cancelRSPTopUp: once(`${savings}/cancelRSPTopUp/`),
} as const;
