/*
 * Lets customers set up regular fund purchases that are paid by direct debit from a bank account.
 * Accounts and plans live in each customer's book and are changed in place. An account is
 * registered as waiting and must be approved at the desk before a plan can use it; the plan then
 * waits for a decision of its own. Approved plans are what buyInstalments turns into purchases.
 * Most refusals come back as value 400 inside a normal answer, while a wrong id or a failed
 * decision is thrown.
 */
import type { Answer, AtsAccount, PlanRiskCheck, SavingsPlan } from '../src/services/types.ts';
import { today } from './book.ts';
import { productOf } from './catalogue.ts';
import { bookOf, buyNow, effectiveDate, riskOf, satang, verdictOf } from './orders.ts';
import type { Person } from './person.ts';
import { banks } from './referenceData/lists.ts';
import { type Call, own, Refusal } from './service.ts';
import { wallTime } from './wallTime.ts';
import type { World } from './world.ts';

const savings = '/rsp/api/v1';

/** Each frequency: its names, and how many months lie between two purchases. */
const frequencies: Readonly<Record<string, [en: string, th: string, months: number]>> = {
  MTH: ['Every month', 'ทุกเดือน', 1],
  QUA: ['Every 3 months', 'ทุก 3 เดือน', 3],
  MDY: ['Every 6 months', 'ทุก 6 เดือน', 6],
  YEA: ['Every year', 'ทุกปี', 12],
};

/**
 * English stands first and Thai second, the order that say relies on.
 */
const texts = {
  fund: ['This fund takes no savings plan.', 'กองทุนนี้ไม่รับแผนลงทุนประจำ'],
  plan: ['This plan is not valid. Please check it.', 'แผนลงทุนประจำไม่ถูกต้อง กรุณาตรวจสอบ'],
  risk: ['The risk of this fund has to be accepted.', 'กรุณายอมรับความเสี่ยงของกองทุน'],
  account: ['This account is not approved for direct debit.', 'บัญชีนี้ยังไม่ได้รับอนุมัติให้หักบัญชีอัตโนมัติ'],
  none: ['You have no account that is approved for direct debit.', 'ท่านยังไม่มีบัญชีที่ได้รับอนุมัติให้หักบัญชีอัตโนมัติ'],
  known: ['This account is approved already.', 'บัญชีนี้ได้รับอนุมัติแล้ว'],
  details: ['The bank account is not complete.', 'ข้อมูลบัญชีธนาคารไม่ครบถ้วน'],
  picture: ['No picture has arrived.', 'ไม่พบรูปภาพ'],
  ended: ['This plan has ended already.', 'แผนนี้สิ้นสุดแล้ว'],
} as const;
/**
 * Any language other than 'en' gets the Thai text.
 */
const say = ({ language }: Call, text: keyof typeof texts) => texts[text][language === 'en' ? 0 : 1];
/** This service refuses in the body of a good answer. */
const refuse = (call: Call, text: keyof typeof texts): Answer => ({ value: 400, message: [say(call, text)] });

/** What belongs to the customer whose id ends the path, and to nobody else. */
const mine = (method: string, name: string, answer: (call: Call) => unknown) =>
  own(`${method} ${savings}/${name}/:id`, (call) => {
    // Runs before the answer, so the handlers below can work on the caller's book without checking
    // again.
    if (call.part.id !== call.person.id) throw new Refusal(403);
    return answer(call);
  });

const inMonths = (day: string, months: number) => {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  // Day 0 of a month is the last day of the month before it, and Date.UTC counts months from 0, so
  // this is the length of the target month. 2026-01-31 plus one month has 28 days to fit in and
  // becomes 2026-02-28. Months past December roll into the next year.
  const last = new Date(Date.UTC(year, month + months, 0)).getUTCDate();
  return new Date(Date.UTC(year, month - 1 + months, Math.min(date, last))).toISOString().slice(0, 10);
};

/** The first day on which a plan can buy: it needs the time of one instalment to begin. */
function firstDay(fundNo: unknown, frequency: unknown) {
  const product = productOf(fundNo);
  const months = frequencies[String(frequency)]?.[2];
  // An unknown fund, an unknown frequency and a fund marked fixed all give undefined, which both
  // callers turn into the same refusal.
  if (!product || !months || product.marks.includes('fixed')) return undefined;
  return inMonths(effectiveDate(product), months);
}

/**
 * One counter for all customers, held in memory: the first plan made after a start is 41001.
 */
let lastPlan = 41_000;
function create(call: Call) {
  const { body, person } = call;
  const { FundNo, TimeFreqCode, EveryDate, StartDate, BankAccountNo, BankCode } = body;
  const product = productOf(FundNo);
  const [en = '', th = ''] = frequencies[TimeFreqCode] ?? [];
  const amount = Number(body.Amount);
  // The checks from here on change nothing, so a refused request leaves the book as it was and
  // uses up no number.
  if (!product || !firstDay(FundNo, TimeFreqCode)) return refuse(call, 'fund');
  const day = Number(EveryDate);
  // The start must fall on the day of the month that the plan names: 2026-12-15 goes with 15. A
  // missing date fails the pattern first, so slice is not reached.
  const isDated = /^\d{4}-\d\d-\d\d$/.test(StartDate) && Number(StartDate.slice(8)) === day && day > 0 && day < 32;
  const verdict = verdictOf(call, person, { fundNo: FundNo, amount });
  if (!isDated || !en || !verdict.valid) return refuse(call, 'plan');
  const risk = riskOf(call, FundNo);
  // The customer is asked to accept the risk just where riskOf demands it.
  if (risk.acceptRiskLevelStatus === 'Y' && body.AcceptRiskLevel !== 'Y') return refuse(call, 'risk');
  // Number and bank have to match together, since two banks may use the same number.
  const account = bookOf(person).accounts.find(
    (each) => each.BankAccountNo === BankAccountNo && each.BankCode === BankCode,
  );
  // An account that isn't in the book is refused like one that still waits or was rejected.
  if (account?.ApproveCode !== 'A') return refuse(call, 'account');
  const plan: SavingsPlan = {
    TransNo: ++lastPlan,
    TransCode: 'SUB',
    TransDate: wallTime().slice(0, 19),
    TransType_EN: 'Buy',
    TransType_TH: 'ซื้อ',
    FundNo: product.no,
    Fund_Code: product.code,
    StartDate: `${StartDate}T00:00:00`,
    TimeFreqCode,
    Frequency_EN: en,
    Frequency_TH: th,
    EveryDate: String(day),
    Amount: satang(amount),
    BankCode,
    BankAccountNo,
    StatusDesc: 'Waiting',
  };
  // The newest plan comes first in the customer's list.
  bookOf(person).plans.unshift(plan);
  return { description: 'Success', value: plan.TransNo } satisfies Answer;
}

/**
 * Trimming keeps a blank first or last line from becoming a bank with an empty code.
 */
const bankNames = new Map(
  banks
    .trim()
    .split('\n')
    .map((row) => row.split('|') as [string, string]),
);

/** One account for each bank and number: what is sent again takes the place of what waits. */
function register(call: Call) {
  const { BankCode, BankShortName, BankAccountNo, BankAccountName } = call.body;
  if (!bankNames.has(BankCode) || !/^\d{1,20}$/.test(BankAccountNo) || !BankAccountName) return refuse(call, 'details');
  const { accounts } = bookOf(call.person);
  const isSame = (each: AtsAccount) => each.BankCode === BankCode && each.BankAccountNo === BankAccountNo;
  // An approved account is never put back to waiting by sending it again.
  if (accounts.some((each) => isSame(each) && each.ApproveCode === 'A')) return refuse(call, 'known');
  const account: AtsAccount = {
    UnitholderId: call.person.unitholderId,
    BankCode,
    BankShortName,
    BankAccountNo,
    BankAccountName,
    ApproveCode: 'W',
    ApproveDesc: 'Waiting',
  };
  // What is replaced here may be waiting or rejected, so a rejected account can be sent in again
  // and gets a new decision.
  const place = accounts.findIndex(isSame);
  if (place < 0) accounts.push(account);
  else accounts[place] = account;
  return { value: 200, message: 'Success' } satisfies Answer;
}

export const savingsRoutes = [
  mine('GET', 'getAllRSPAccounts', ({ person }) => ({ data: bookOf(person).plans })),
  mine('GET', 'getAllATSAccountsForTopupTransaction', ({ person }) => ({ data: bookOf(person).accounts })),
  mine('GET', 'getApprovedATSAccountsForTopupTransaction', (call) => {
    const data = bookOf(call.person).accounts.filter(({ ApproveCode }) => ApproveCode === 'A');
    // An empty list is reported as a refusal. The message is a plain text here, not a list as in
    // refuse.
    return data.length ? { data } : { value: 400, message: say(call, 'none') };
  }),
  own(`POST ${savings}/getFundEffectiveDate`, (call) => {
    const value = firstDay(call.body.FundNo, call.body.TimeFreqCode);
    return value ? { value } : refuse(call, 'fund');
  }),
  own(`POST ${savings}/validateRiskLevel`, (call): { data: PlanRiskCheck } => {
    // The risk is asked for twice with the call's language replaced, because the answer carries
    // both languages at once. The statuses are taken from the English one.
    const [english, thai] = (['en', 'th'] as const).map((language) => riskOf({ ...call, language }, call.body.FundNo));
    return {
      data: {
        AcceptRiskLevel_Status: english?.acceptRiskLevelStatus,
        AcceptRiskLevel_DescEN: english?.acceptRiskLevelDesc,
        AcceptRiskLevel_DescTH: thai?.acceptRiskLevelDesc,
        AcceptRiskFX_Status: english?.acceptRiskFxStatus,
        AcceptRiskFX_DescEN: english?.acceptRiskFxDesc,
        AcceptRiskFX_DescTH: thai?.acceptRiskFxDesc,
      },
    };
  }),
  mine('POST', 'createRSPTopUp', create),
  mine('POST', 'cancelRSPTopUp', (call) => {
    // Compared as text, so the number may arrive as a number or as a string.
    const plan = bookOf(call.person).plans.find(({ TransNo }) => String(TransNo) === String(call.body.TransNo));
    // An unknown number gets the same answer as a plan that was cancelled before.
    if (!plan || plan.StatusDesc === 'Cancel') return refuse(call, 'ended');
    // The plan stays in the list. Its status alone keeps it from buying, since buyInstalments
    // picks approved plans.
    plan.StatusDesc = 'Cancel';
    return { description: 'Success', value: plan.TransNo } satisfies Answer;
  }),
  mine('POST', 'createATSAccount', register),
  mine('POST', 'uploadDocForCreateATSAccount', async (call) => {
    // The body is a form just when it was sent as one. A text field under the same name, a missing
    // file and an empty one are all refused.
    const file = call.body instanceof FormData && call.body.get('file');
    if (!(file instanceof Blob) || file.size === 0) return refuse(call, 'picture');
    const picture = Buffer.from(await file.arrayBuffer());
    call.world.uploads.push({
      key: crypto.randomUUID(),
      person: call.person,
      paper: 'directDebit',
      id: crypto.randomUUID(),
      picture,
      isNoted: true,
    });
    return { value: 200, message: 'Success' } satisfies Answer;
  }),
];

// At the desk of the company

/** What waits for its decision: accounts for direct debit by their number, plans by theirs. */
export const waitingSavings = ({ people }: World) =>
  people.flatMap((person) => {
    const { accounts, plans } = bookOf(person);
    // The key and the number together are what decideOnSavings needs to find the entry again.
    const whose = { key: person.key, firstName: person.firstName };
    return [
      ...accounts
        .filter(({ ApproveCode }) => ApproveCode === 'W')
        .map((each) => ({ ...whose, no: each.BankAccountNo, about: `Direct debit from ${each.BankShortName}` })),
      ...plans
        .filter(({ StatusDesc }) => StatusDesc === 'Waiting')
        .map((each) => ({ ...whose, no: String(each.TransNo), about: `Savings plan for ${each.Fund_Code}` })),
    ];
  });

export function decideOnSavings(world: World, key = '', no = '', how = '') {
  const person = world.people.find((each) => each.key === key);
  // An unknown customer yields two empty lists and so ends in the 404 below.
  const { accounts = [], plans = [] } = person ? bookOf(person) : {};
  const account = accounts.find((each) => each.BankAccountNo === no && each.ApproveCode === 'W');
  const plan = plans.find((each) => String(each.TransNo) === no && each.StatusDesc === 'Waiting');
  // Anything already decided is no longer found, so a decision can't be made twice. An unknown
  // word for the decision is refused before anything changes.
  if (!(account || plan) || !['approve', 'refuse'].includes(how)) throw new Refusal(404);
  const decision = how === 'approve' ? 'Approved' : 'Rejected';
  // The code is the first letter of the description: 'Approved' gives the 'A' that create and the
  // account list look for. Another wording would change the code.
  if (account) Object.assign(account, { ApproveCode: decision.charAt(0), ApproveDesc: decision });
  if (plan) plan.StatusDesc = decision;
}

/** When each plan buys next. What was due before the bench was started has been bought. */
const next = new WeakMap<SavingsPlan, string>();
/**
 * The stored day hangs on the plan object itself, so plans must be changed in place; a copy would
 * start again from its StartDate.
 */
function nextDay(plan: SavingsPlan) {
  const months = frequencies[plan.TimeFreqCode]?.[2] ?? 1;
  let day = next.get(plan) ?? plan.StartDate.slice(0, 10);
  // Days gone by are skipped, not bought, and today still counts as due. A monthly plan from
  // 2026-01-15 comes to 2026-04-15 when today is 2026-03-20. Dates in this form compare correctly
  // as text.
  while (day < today()) day = inMonths(day, months);
  return day;
}

/** The bench doesn't wait for the day: what falls due within a month is bought, once. */
export function buyInstalments(person: Person) {
  const soon = inMonths(today(), 1);
  for (const plan of bookOf(person).plans.filter(({ StatusDesc }) => StatusDesc === 'Approved')) {
    const day = nextDay(plan);
    // On 2026-03-20 the limit is 2026-04-20: a monthly plan due on 2026-04-15 buys, moves on to
    // 2026-05-15, and is passed over by a second run that day.
    if (day > soon) continue;
    // The purchase is dated to the day it falls due. The next day is stored after it, so an
    // instalment whose purchase throws remains due.
    buyNow(person, { fundNo: Number(plan.FundNo), amount: plan.Amount, effectiveDate: day });
    next.set(plan, inMonths(day, frequencies[plan.TimeFreqCode]?.[2] ?? 1));
  }
}
