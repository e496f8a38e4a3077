import { createSelector } from '@reduxjs/toolkit';
import type { Id, SavingsPlan, Transaction } from '@/services/types';
import { formatDate, formatMoney, knownMoney } from '@/shared/formats';
import type { Language, TextEntry } from '@/shared/language';
import { atsTableTexts, mapAtsSetup } from '@/shared/texts/directDebit';
import { mapRSPCreate } from '@/shared/texts/savingsPlan';
import { textTable } from '@/shared/textTable';
import type { RootState } from '.';

/** What can be done about a row: cancel the order or the plan, or wait for a cancellation that runs. */
export type RowAction =
  | { type: 'pending' }
  | { type: 'cancel'; text: string; transNo: Id; transCode: string }
  | { type: 'cancel'; text: string; item: SavingsPlan };
type Cell = Id | RowAction;

/** One column of a page: up to three records side by side. The titles are the first record of the first page. */
export interface TableColumn {
  first?: Cell;
  second?: Cell;
  third?: Cell;
}

const language = (state: RootState) => state.globalReducer.selectedLanguage;

export const inGroups = <Row>(rows: readonly Row[], size: number) =>
  Array.from({ length: Math.ceil(rows.length / size) }, (_, group) => rows.slice(group * size, (group + 1) * size));

type Titles<Column extends string> = Readonly<Record<Column, TextEntry>>;

const titleRow = <Column extends string>(titles: Titles<Column>, language: Language) =>
  Object.fromEntries(Object.entries<TextEntry>(titles).map(([column, title]) => [column, title[language]])) as Record<
    Column,
    string
  >;

function tablePages<Column extends string>(titles: Titles<Column>, language: Language, rows: Record<Column, Cell>[]) {
  return inGroups<Record<Column, Cell>>([titleRow(titles, language), ...rows], 3).map((page) =>
    (Object.keys(titles) as Column[]).map((column): TableColumn => {
      const [first, second, third] = page.map((record) => record[column] || '-');
      return { first, ...(second && { second }), ...(third && { third }) };
    }),
  );
}

export const transTypeNames: Readonly<Record<string, TextEntry>> = textTable({
  SUB: ['Buy', 'ซื้อ'],
  RED: ['Sell', 'ขาย'],
  SWI: ['Switch in', 'สลับเข้า'],
  SWO: ['Switch out', 'สลับออก'],
  TFI: ['Transfer in', 'โอนเข้า'],
  TFO: ['Transfer out', 'โอนออก'],
});

const transactionTitles = {
  effectiveDate: mapRSPCreate.createEffectiveDate,
  fundCode: mapRSPCreate.rspFundCode,
  transCode: mapRSPCreate.rspType,
  amount: mapRSPCreate.rspAmount2,
  feeCharge: mapRSPCreate.fee,
  entry: mapRSPCreate.rspEntry,
  nav: { english: 'NAV', thai: 'NAV' },
  units: mapRSPCreate.rspUnits,
  statusDesc: mapAtsSetup.status,
  action: mapRSPCreate.rspAction,
};
export const cancelled = 4;
/** Orders that can still be cancelled. */
export const cancellable = [0, 1, 6];

const figure = (value: number | null | undefined, decimals: number, missing = '0') =>
  value ? formatMoney(value, decimals) : missing;

function transactionAction({ transNo, transCode, statusCode }: Transaction, cancelling: Id, language: Language): Cell {
  if (String(transNo) === String(cancelling)) return { type: 'pending' };
  if (!cancellable.includes(Number.parseInt(String(statusCode), 10))) return '-';
  return { type: 'cancel', transNo, transCode, text: mapRSPCreate.rspCancel[language] };
}

/** The orders of one fund. */
export const getTransactionsByFundNo = (fundNo: Id) =>
  createSelector(
    [
      (state: RootState) => state.dashboardReducer.transactions[fundNo],
      (state: RootState) => state.dashboardReducer.cancellingTransactionNo,
      language,
    ],
    (orders, cancelling, language) =>
      orders
        ? tablePages(
            transactionTitles,
            language,
            orders.map((order) => ({
              effectiveDate: formatDate(order.effectiveDate),
              fundCode: order.fundCode,
              transCode: transTypeNames[order.transCode]?.[language] ?? order.transCode,
              amount: figure(order.amount, 2),
              feeCharge: figure(order.feeCharge, 2, '-'),
              entry: formatDate(order.transDatetime),
              nav: figure(order.nav, 4),
              units: figure(order.unit, 4),
              statusDesc: Number(order.statusCode) === cancelled ? 'Cancelled' : (order.statusDesc ?? '-'),
              action: transactionAction(order, cancelling, language),
            })),
          )
        : [],
  );

const planTitles = {
  StartDate: mapRSPCreate.rspEffective,
  Fund_Code: mapRSPCreate.rspFundCode,
  type: mapRSPCreate.rspType,
  frequency: mapRSPCreate.rspFrequency,
  Amount: mapRSPCreate.rspAmount2,
  TransDate: mapRSPCreate.rspEntry,
  Action: mapRSPCreate.rspAction,
};

/** The savings plans. */
export const convertRspData = createSelector(
  [(state: RootState) => state.rspReducer.rspList, language],
  (plans, language) => {
    const english = language === 'english';
    const currency = mapRSPCreate.thbDenomination[language];
    return tablePages(
      planTitles,
      language,
      plans.map((plan) => {
        const amount = knownMoney(plan.Amount);
        return {
          StartDate: formatDate(plan.StartDate),
          Fund_Code: plan.Fund_Code,
          type: english ? plan.TransType_EN : plan.TransType_TH,
          frequency: english ? plan.Frequency_EN : plan.Frequency_TH,
          Amount: english ? `${currency} ${amount}` : `${amount} ${currency}`,
          TransDate: formatDate(plan.TransDate),
          Action: { type: 'cancel', item: plan, text: mapRSPCreate.rspCancel[language] },
        };
      }),
    );
  },
);

const accountTitles = {
  no: atsTableTexts.no,
  BankShortName: atsTableTexts.bankName,
  BankAccountNo: atsTableTexts.accountNo,
  BankAccountName: atsTableTexts.accountName,
  ApproveDesc: atsTableTexts.status,
};

/** The accounts for direct debit. */
export const convertAtsData = createSelector(
  [(state: RootState) => state.atsReducer.atsList, language],
  (accounts, language) =>
    tablePages(
      accountTitles,
      language,
      accounts.map(({ BankShortName, BankAccountNo, BankAccountName, ApproveDesc }, index) => ({
        no: index + 1,
        BankShortName,
        BankAccountNo,
        BankAccountName,
        ApproveDesc: atsTableTexts[ApproveDesc]?.[language] ?? ApproveDesc,
      })),
    ),
);

const holdingTitles = textTable({
  first: ['Security', 'หลักทรัพย์'],
  second: ['% of NAV', '%ของ NAV'],
  third: ['Rating', 'การจัดอันดับ'],
});

/** What a fund holds most of, in pairs of rows. The titles are the first row. */
export const fundHoldings = createSelector(
  [(state: RootState, fundNo: Id) => state.fundsReducer.lastFundHoldings[fundNo], language],
  (holdings = [], language) =>
    inGroups<Record<keyof typeof holdingTitles, Id>>(
      [
        titleRow(holdingTitles, language),
        ...holdings.map((holding) => ({
          first: language === 'english' ? holding.List_ENG : holding.List_TH,
          second: holding.Percent_INV,
          third: holding.Amount_INV,
        })),
      ],
      2,
    ),
);
