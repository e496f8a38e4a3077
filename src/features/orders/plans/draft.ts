import type { RouteName } from '@/navigation/pages';
import type { Id } from '@/services/types';
import type { Frequency } from './RspRadioList';

/** A plan while it is being set up: it travels from page to page. */
export interface Draft {
  /** From the list of funds it has a number and a name, else it is a whole record. */
  fund: { FundNo?: Id; fund_no?: Id; fundName?: string; fund_name?: string };
  /** Of one instalment: "1234.50". */
  amount?: string;
  /** The word for baht. */
  denomination?: string;
  frequency?: Frequency;
  /** Of the month, once one was chosen. */
  day?: number;
  /** When it was begun, as an ISO text. */
  orderDate?: string;
  /** The first purchase: "2027-01-05". */
  effectiveDate?: string;
  /** It began on a fund, and ends there. */
  popToFund?: boolean;
  backScreen?: RouteName;
}

export const nameOf = ({ fund }: Draft) => (fund.fundName ?? fund.fund_name ?? '').trimEnd();
