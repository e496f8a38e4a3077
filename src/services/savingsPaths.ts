import { again } from './paths';

const savings = '/rsp/api/v1';

/** The paths of savings plans and direct debit. The customer's id follows. */
export const savingsPaths = {
  getAllATSAccountsForTopupTransaction: again(`${savings}/getAllATSAccountsForTopupTransaction/`, 'list'),
  getActiveRSPAccounts: again(`${savings}/getAllRSPAccounts/`, 'list'),
} as const;
