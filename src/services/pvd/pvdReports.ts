import { statusOf } from '../http';
import { pvdReportKinds } from '../paths/pvdPaths';
import type { Id, PvdCheck } from '../types';
import type { Flag } from './pvdChanges';
import { pvdRequest } from './pvdRequest';

/** Where reports go, and the sentences before that address. */
export interface ReportEmailRecord {
  eMail_Send_DescTh: string;
  eMail_Send_DescEn: string;
  /** It shows only a part of itself. */
  eMail_Encode: string;
}

/** An entry of a list: a type of transaction, a main fund or one of its sub-funds. */
export interface ReportChoice {
  code: string;
  name_TH: string;
  name_EN: string;
}
/** The end of a half-year, as "06" or "12". */
export interface HalfYear {
  year: Id;
  month: Id;
}

export interface ReportReply {
  resultSatus: 'SUC' | 'NO_DATA' | 'ERR';
}

/** Days are written as "20240229". */
interface Period {
  startDate: string;
  endDate: string;
}
/** What each kind of report is asked for with. Where the fund has no field in the form, it stays empty. */
interface Asked {
  Investment_Tab1: Period & { fund_No: '' };
  Investment_Tab2: Period & { fund_No: '' };
  /** What is empty isn't filtered. */
  Financial: Period & { fund_No: string; subfund_No: string; transCode: string; consolFlag: Flag };
  Statement_of_pvd: { fund_No: ''; month: '6' | '12'; year: string };
  Statement_of_pvd_swithing: { fund_No: ''; effectiveDate: string };
}
export type Report = { [Kind in keyof Asked]: { textmenu: Kind; sendparam: Asked[Kind] } }[keyof Asked];

/** Orders a report. Only what the fund plainly says counts: whatever else comes back, or nothing, is a failure. */
export async function orderReport({ textmenu, sendparam }: Report) {
  const answer = await pvdRequest<{ data: ReportReply }>(pvdReportKinds[textmenu], sendparam);
  const said = statusOf(answer) === 200 && answer.data?.resultSatus;
  return said === 'SUC' || said === 'NO_DATA' ? said : 'ERR';
}

/**
 * What a form offers. Undefined when the fund could not say: a refusal counts as that, unless the form says what it means by
 * `refused`.
 */
export async function reportList<Entry = ReportChoice>(path: string, fields: object = {}, refused?: Entry[]) {
  const { value, data } = await pvdRequest<{ data: Entry[] | PvdCheck }>(path, fields);
  if (Number(value ?? 200) !== 200 || !data) return undefined;
  if (Array.isArray(data)) return data;
  return data.validateSatus === 'ERR' ? refused : undefined;
}
