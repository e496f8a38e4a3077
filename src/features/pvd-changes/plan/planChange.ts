import type { MoneySelection } from '@/services/pvd/pvdChanges';
import type { HeldLine, PlanLine, PolicyLine, PvdPortfolio } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import type { Plan, Switching } from '../plans';

/** What the way to another plan begins with, and takes along. */
export interface Begun {
  PVD_portfolio: PvdPortfolio;
  policy_data_New: readonly PolicyLine[];
  policy_data_Current: readonly HeldLine[];
  fund_No: number;
}

/** The same once one of several funds was chosen. The lines are those of all funds. */
export interface BegunOfSeveral
  extends Pick<PlanLine, 'planCode_Current_TH' | 'planCode_Current_EN' | 'planCode_New_TH'> {
  PVD_portfolio: PvdPortfolio;
  policy_data_New1: readonly PolicyLine[];
  policy_data_Current1: readonly HeldLine[];
  fund_No: number;
  fundnameTH: string;
  fundnameEN: string;
  total: number;
}

/** What of the fund is to be switched. */
export interface Chosen extends Begun {
  message: Switching;
  moneySelection: MoneySelection;
}

/** The plan that was chosen is the only one here. */
export interface Planned extends Chosen {
  fundDetails: readonly Plan[];
}

/** The pages of this way stand twice: for members with one main fund, and with several. */
export const isOfOne = (name: string) => name.includes('Single');

const isOf = (fund_No?: number) => (each: { fund_No: number }) => Number(each.fund_No) === Number(fund_No);

/** The plans of a main fund. */
export const plansOf = (portfolio?: PvdPortfolio, fund_No?: number) => portfolio?.planDetails?.find(isOf(fund_No));

interface Held {
  name: TextEntry;
  total?: number;
  plan?: Partial<PlanLine>;
  policy_New: readonly PolicyLine[];
  policy_Current: readonly HeldLine[];
}

/** What a member has in the only main fund. */
export function heldInOne({ PVD_portfolio, policy_data_New, policy_data_Current }: Partial<Begun>): Held {
  return {
    name: { english: PVD_portfolio?.invName_EN ?? '', thai: PVD_portfolio?.invName_TH ?? '' },
    total: PVD_portfolio?.totalAmount,
    plan: PVD_portfolio?.planDetails?.[0],
    policy_New: policy_data_New ?? [],
    policy_Current: policy_data_Current ?? [],
  };
}
/** What a member has in one of several main funds. */
export function heldInOneOfSeveral(begun: Partial<BegunOfSeveral>): Held {
  const { PVD_portfolio, fund_No, policy_data_New1 = [], policy_data_Current1 = [] } = begun;
  return {
    name: { english: begun.fundnameEN ?? '', thai: begun.fundnameTH ?? '' },
    total: begun.total,
    plan: { ...begun, planCode_New_EN: plansOf(PVD_portfolio, fund_No)?.planCode_New_EN },
    policy_New: policy_data_New1.filter(isOf(fund_No)),
    policy_Current: policy_data_Current1.filter(isOf(fund_No)),
  };
}
