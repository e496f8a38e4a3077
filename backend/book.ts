import type { AtsAccount, SavingsPlan, Transaction } from '../src/services/types.ts';
import { productOf, products } from './catalogue.ts';
import { wallTime } from './wallTime.ts';

/** A payment that was begun with a bank: its page or its app decides it. */
export interface Attempt {
  bank: 'vud' | 'kb';
  ref: string;
  state: 'open' | 'waiting' | 'paid' | 'refused';
  /** Until then the bank's app waits for the customer. */
  until: number;
}

/** Funds ordered together. They are paid together, once. */
export interface Purchase {
  orderId: string;
  placedAt: string;
  lines: Transaction[];
  /** "1" QR, "2" direct debit, "3" VUD, "4" KBank. */
  channel: '' | '1' | '2' | '3' | '4';
  account?: AtsAccount;
  attempts: Attempt[];
  /** The amount on its QR code, as it was last drawn. */
  billed?: number;
  /** The money has come. */
  paid: boolean;
  /** The order service knows it, and the funds are held. */
  booked: boolean;
}

/** What a customer holds and has ordered. */
export interface Book {
  /** Of some, the service doesn't tell the NAV. */
  holdings: { fundNo: number; unit: number; costInvest: number; firstSubscription: string; hasNoNav?: true }[];
  orders: Transaction[];
  purchases: Purchase[];
  plans: SavingsPlan[];
  accounts: AtsAccount[];
}

/** On the clock of Bangkok, as all times of the order service are. */
export const daysAgo = (days: number) => wallTime(Date.now() - days * 86_400_000).slice(0, 19);
export const today = () => daysAgo(0).slice(0, 10);
const numberOf = (name: string) => products(50).find(({ code }) => code === `VARNEL ${name}`)?.no ?? 0;

export const states = {
  0: ['Pending', 'รอดำเนินการ'],
  1: ['Processing', 'กำลังดำเนินการ'],
  2: ['Allotted', 'จัดสรรแล้ว'],
  4: ['Cancelled', 'ยกเลิก'],
} as const;
export type State = keyof typeof states;

let lastOrder = 2_612_240_100;
export function placed(transCode: string, code: string, statusCode: State, days: number, amount: number) {
  const fundNo = numberOf(code);
  const { nav = 10 } = productOf(fundNo) ?? {};
  const done = statusCode === 2;
  return {
    transNo: ++lastOrder,
    transCode,
    transDatetime: daysAgo(days),
    effectiveDate: daysAgo(days - 1).slice(0, 10),
    fundNo,
    fundCode: `VARNEL ${code}`,
    statusCode,
    statusDesc: states[statusCode][0],
    amount,
    unit: done ? Math.round((amount / nav) * 10_000) / 10_000 : null,
    nav: done ? nav : null,
    fee: null,
    feeCharge: null,
    tax: null,
    profitLoss: null,
    channel: 'MOBILE',
  } satisfies Transaction;
}
export const held = (code: string, unit: number, costInvest: number, firstSubscription: string) => ({
  fundNo: numberOf(code),
  unit,
  costInvest,
  firstSubscription,
});
interface Owner {
  unitholderId: string;
  profile: { bankDetails?: { accountName?: string } };
}
/** For direct debit. */
export const account = (owner: Owner, more?: Partial<AtsAccount>): AtsAccount => ({
  UnitholderId: owner.unitholderId,
  BankCode: '014',
  BankShortName: 'VUD',
  BankAccountNo: '4051872296',
  BankAccountName: owner.profile.bankDetails?.accountName ?? '',
  ApproveCode: 'A',
  ApproveDesc: 'Approved',
  ...more,
});
export const waits = { ApproveCode: 'W', ApproveDesc: 'Waiting' } as const;

let lastPlan = 40_117;
export const plan = (
  code: string,
  StatusDesc: SavingsPlan['StatusDesc'],
  day: number,
  Amount: number,
): SavingsPlan => ({
  TransNo: ++lastPlan,
  TransCode: 'SUB',
  TransDate: daysAgo(200),
  TransType_EN: 'Buy',
  TransType_TH: 'ซื้อ',
  FundNo: numberOf(code),
  Fund_Code: `VARNEL ${code}`,
  StartDate: daysAgo(190),
  TimeFreqCode: 'MTH',
  Frequency_EN: 'Every month',
  Frequency_TH: 'ทุกเดือน',
  EveryDate: String(day),
  Amount,
  BankCode: '014',
  BankAccountNo: '4051872296',
  StatusDesc,
});
