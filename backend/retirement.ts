/*
 * Answers the three calls of a retirement planner: one trades a customer's login for a planner
 * token, one returns the last plan, and one calculates a new plan. The last two find their
 * customer through that token, which is kept in the world with its time of expiry. A calculation
 * has its texts checked and turned into numbers, is projected year by year, and may be stored in
 * the world's plans, where the next question for the last plan finds it. Bad tokens and foreign
 * ids are thrown as refusals, while a faulty plan gets a message in a normal answer.
 */
import { randomUUID } from 'node:crypto';
import { inputFields, type RetirementProjectionRow, recordOf } from '../src/services/retirementPlan.ts';
import type { RetirementCalculation, RetirementCalculationInput } from '../src/services/types.ts';
import type { Person } from './person.ts';
import { type Call, open, own, Refusal } from './service.ts';
import { wallTime } from './wallTime.ts';

const me = '/pvd/api/v1/me';

/** Somebody of 35 who will have less than half of what they need. */
const sample: RetirementCalculationInput = {
  P_CalType: 'Y',
  P_Age_Start: '35',
  P_Age_Retire: '60',
  P_Age_End: '85',
  P_Salary_PerYear: '360000.00',
  P_Salary_PercentUp: '3.00',
  P_PrePVD_Percent: '4.00',
  P_PostReturn_Percent: '3.00',
  P_Inflation_Percent: '3.00',
  P_Want_Use: '20000.00',
  P_Withdrawl_Percent: '4.00',
  P_PVD_Balance: '200000.00',
  P_CON_MBR_Percent: '5.00',
  P_CON_EMP_Percent: '5.00',
  P_Pension_OTH: '0.00',
  P_Pension_SSO: '7500.00',
  P_Pension_INS: '0.00',
  P_OTH_Balance: '0.00',
  P_RMF_Balance: '100000.00',
  P_Annual_Amount: '20000.00',
  P_PreINV_Percent: '5.00',
  P_LTF_SSF_Balance: '0.00',
  P_INS_Balance: '0.00',
};

/** What some customers have calculated before, by their letter. */
const calculated: Record<string, RetirementCalculationInput> = {
  A: sample,
  C: { ...sample, P_Want_Use: '8000.00' },
};

/**
 * A plan stored during this run wins over the prepared one, which is turned into a record with a
 * fixed date. Customers with neither get undefined.
 */
const lastOf = ({ plans }: Call['world'], person: Person): RetirementCalculation | undefined => {
  const before = calculated[person.key];
  return plans.get(person) ?? (before && recordOf(before, person.id, '2026-11-30'));
};

/** The planner's own token names its customer. Nobody learns of another one by it. */
function customerOf({ world, headers, body }: Call) {
  // A missing header ends like an unknown token, with 401.
  const token = world.plannerTokens.get(headers.authorization?.replace('Bearer ', '') ?? '');
  if (!token) throw new Refusal(401);
  // A request without P_MemberID fails here too. The check comes before lateness matters, so a
  // foreign id gets 403 even with a token that has run out.
  if (body.P_MemberID !== token.person.id) throw new Refusal(403);
  // Lateness is reported and not thrown, because the two callers answer it differently: one with a
  // code in the body, the other with 401.
  return { person: token.person, isLate: token.until < Date.now() };
}

type Figures = Record<keyof RetirementCalculationInput, number>;

/** The figures of a request; undefined where one isn't a number, or the ages are out of order. */
function figuresIn(body: RetirementCalculationInput): Figures | undefined {
  // P_CalType is a letter and gets no figure, so nothing may read it from the result, although the
  // type lists it.
  const texts = inputFields.filter((field) => field !== 'P_CalType').map((field) => [field, body[field]] as const);
  // Plain digits with an optional fraction pass. A sign, a comma, a space, an exponent, a bare
  // '.5' or a missing field makes the whole request invalid, as does a number with more than 15
  // digits before the point.
  if (!texts.every(([, text]) => typeof text === 'string' && /^\d{1,15}(\.\d+)?$/.test(text))) return undefined;
  const figures = Object.fromEntries(texts.map(([field, text]) => [field, Number(text)])) as Figures;
  // The 120 closes the list as an upper bound for the end age.
  const ages = [figures.P_Age_Start, figures.P_Age_Retire, figures.P_Age_End, 120];
  // Each age must be whole and no smaller than the one before it; equal ages are allowed. 65, 65,
  // 85 passes, while 35, 30, 85 fails at 30.
  return ages.every((age, index) => Number.isInteger(age) && age >= (ages[index - 1] ?? 0)) ? figures : undefined;
}

/**
 * A rate as a yearly multiplier: 3 becomes 1.03.
 */
const factor = (percent: number) => 1 + percent / 100;

/** The plan from one birthday to the next. Spending is meant in today's prices and rises with them; incomes don't. */
function project(figures: Figures): RetirementProjectionRow[] {
  const { P_Age_Start: start, P_Age_Retire: retirement, P_Age_End: end } = figures;
  const prices = factor(figures.P_Inflation_Percent);
  const later = factor(figures.P_PostReturn_Percent);
  const income = 12 * (figures.P_Pension_OTH + figures.P_Pension_SSO + figures.P_Pension_INS);
  // In the money of that age: 20,000 a month at 3 percent from 35 is 240,000 in the first year and
  // about 502,507 at 60.
  const spending = (age: number) => 12 * figures.P_Want_Use * prices ** (age - start);
  /** What the years from an age to the end come to, as it has to be there at that age. */
  const sumFrom = (from: number, amount: (age: number) => number) =>
    Array.from({ length: end - from }, (_, year) => amount(from + year) / later ** year).reduce((sum, x) => sum + x, 0);
  const share = (figures.P_CON_MBR_Percent + figures.P_CON_EMP_Percent) / 100;

  // The two pots grow at different rates and take different payments until retirement, so they are
  // kept apart up to then.
  let fund = figures.P_PVD_Balance;
  let others = figures.P_RMF_Balance + figures.P_OTH_Balance + figures.P_LTF_SSF_Balance + figures.P_INS_Balance;
  let salary = figures.P_Salary_PerYear;
  let left = 0;
  const rows: RetirementProjectionRow[] = [];
  // The end age gets a row too, so 35 to 85 makes 51 rows. A row shows the state before that
  // year's payments.
  for (let age = start; age <= end; age++) {
    // Takes the inflation since the start out again. The sums above stay in the money of their
    // year, and amounts are converted just as they are written down.
    const today = (amount: number) => (amount / prices ** (age - start)).toFixed(2);
    const isBefore = age <= retirement;
    // At retirement the pots are joined for the last time; from then on the loop carries the total
    // alone.
    if (isBefore) left = fund + others;
    const row = {
      Age: String(age),
      Flag_Type: isBefore ? 'BF' : 'AF',
      BAL_PVD_RET: isBefore ? today(fund) : '',
      BAL_RMF_RET: isBefore ? today(others) : '',
      BAL_TOT_RET: isBefore ? today(left) : '',
      AF_TOT_BAL: today(left),
      Est_AF_TOT_BAL: age < retirement ? '' : today(sumFrom(age, (year) => spending(year) - income)),
      AF_IncomeNeed: '',
      Est_YouHave: '',
      Est_ShortFall: '',
      Est_Score_Ratio: '',
    };
    // This one row bears the summary. With 112,000 saved and 121,806 needed at 60, one year of 1
    // percent inflation gives 110891.09 and 120600.00.
    if (age === retirement) {
      const need = sumFrom(age, spending);
      const have = left + sumFrom(age, () => income);
      row.AF_IncomeNeed = today(need);
      row.Est_YouHave = today(have);
      row.Est_ShortFall = today(Math.max(0, need - have));
      // The ratio needs no conversion, as both sides are in the money of the same year. Without
      // any need there is nothing to divide by, and the score stays empty.
      row.Est_Score_Ratio = need > 0 ? ((have / need) * 100).toFixed(2) : '';
    }
    rows.push(row);
    // Contributions arrive at the end of a year and earn nothing in it, and the salary rises last,
    // so the year is paid from the old one. In retirement, income and spending come first and the
    // rest then grows, which matches sumFrom, where the first year is not discounted. The total
    // may fall below zero.
    if (age < retirement) {
      fund = fund * factor(figures.P_PrePVD_Percent) + salary * share;
      others = others * factor(figures.P_PreINV_Percent) + figures.P_Annual_Amount;
      salary *= factor(figures.P_Salary_PercentUp);
    } else left = (left + income - spending(age)) * later;
  }
  return rows;
}

const refused = {
  en: 'Please check the ages and the amounts of your plan.',
  th: 'กรุณาตรวจสอบอายุและจำนวนเงินในแผนของท่าน',
};

export const retirementRoutes = [
  own(`PUT ${me}/Token_GetNew`, ({ world, person, body }) => {
    if (body.P_API_Password !== (process.env.P_API_PASSWORD ?? 'demo')) throw new Refusal(401);
    const TokenID_Access = randomUUID();
    // The token lasts ten minutes. A customer marked refusesToken gets one that has run out from
    // the start, which leads to the '09' answer below.
    world.plannerTokens.set(TokenID_Access, { person, until: person.refusesToken ? 0 : Date.now() + 600_000 });
    return { data: { Data: [{ TokenID_Access }] } };
  }),
  /** "09": the token has run out, or is none that the service accepts. */
  open(`PUT ${me}/TSN_Last_Parameter`, (call) => {
    const { person, isLate } = customerOf(call);
    const found = lastOf(call.world, person);
    return { data: { Data: isLate ? [{ Code_Status: '09' }] : found ? [found] : [] } };
  }),
  /** A calculation without rising prices, or without a rate of withdrawal, is no plan that the service remembers. */
  open(`PUT ${me}/TSN_Calculate`, (call) => {
    const { person, isLate } = customerOf(call);
    if (isLate) throw new Refusal(401);
    const figures = figuresIn(call.body);
    if (!figures) return { data: { Data: [{ Real_Error: refused[call.language] }] } };
    // Compared as numbers, so '0.00' counts as none. The projection is returned either way.
    if (figures.P_Inflation_Percent > 0 && figures.P_Withdrawl_Percent > 0) {
      // The texts are stored as they were sent, but not before figuresIn has accepted them. A
      // newer plan replaces the customer's earlier one.
      call.world.plans.set(person, recordOf(call.body, person.id, wallTime().slice(0, 10)));
    }
    return { data: { Retirement: project(figures) } };
  }),
];
