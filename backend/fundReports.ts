/*
 * Mails reports and half-yearly statements to members of the provident fund, and tells the forms
 * what can be chosen. A make function turns a request into lines of text, and reportRoute acts on
 * the result: undefined or a person without an address gives ERR, an empty list NO_DATA, and
 * anything else is mailed and gives SUC. Reports with a period share during, which checks the days
 * and writes them on the first line. The statement looks in the same list of half-years that its
 * form offers.
 */
import type { HalfYear, ReportChoice, ReportEmailRecord, ReportReply } from '../src/services/pvd/pvdReports.ts';
import type { PvdCheck } from '../src/services/types.ts';
import { formatMoney } from '../src/shared/formats.ts';
import { type Asked, fundRoute, heldFund, verdict } from './fundAnswers.ts';
import { refusal } from './fundRefusals.ts';
import { historyOf } from './memberships.ts';
import { type MemberFund, mainFundNamed, type Plan, paidInto, shareLine, sum } from './pension.ts';
import type { Person } from './person.ts';
import { ofMember } from './providentFund.ts';
import { Refusal } from './service.ts';

/** Reports and statements that the fund mails to its members, and what their forms offer. */

const choice = (code: string | number, name_TH: string, name_EN: string): ReportChoice => ({
  code: String(code),
  name_TH,
  name_EN,
});
/** "2024-02-29" as people write it. */
const written = (day: string) => day.split('-').reverse().join('/');

const types = [choice('CON', 'เงินนำส่งเข้ากองทุน', 'Contribution'), choice('WDR', 'ถอนเงินจากกองทุน', 'Withdrawal')];

/** The ends of the half-years that are over, the newest first. */
const halfYearsOf = (person: Person) =>
  historyOf(person)
    .slice(0, -1)
    .filter(({ asofDate }) => /-(06|12)-/.test(asofDate))
    .reverse();

/** "20240229" as "2024-02-29". Nobody can ask for a day that never was. */
function dayOf(digits: unknown) {
  const day = String(digits).replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3');
  const date = new Date(`${day}T00:00Z`);
  // An engine may reject 2025-02-29 or roll it over to 1 March: the first test catches the one,
  // the comparison the other. The test for NaN must come first, because toISOString throws on an
  // invalid date. A missing day fails here as well.
  if (Number.isNaN(date.getTime()) || !date.toISOString().startsWith(day)) throw new Refusal(400);
  return day;
}

/** All members have joined on this day: nothing is known of the time before. */
const joined = '2019-07-01';

/** What is sent: the first line says for which time. Empty where the member had nothing then. */
type Report = readonly string[];

function during({ body }: Asked, tell: () => Report): Report {
  // A report for a single day sends effectiveDate alone, which then serves as both ends.
  const from = dayOf(body.startDate ?? body.effectiveDate);
  const to = dayOf(body.endDate ?? body.effectiveDate);
  // Days written year first compare correctly as text. A period that ends before the joining day,
  // or whose ends are reversed, has no entries, and tell isn't called for it.
  const entries = from <= to && to >= joined ? tell() : [];
  // The set merges equal ends, so one day reads "29/02/2024" and a period "29/02/2024 -
  // 31/12/2024". Without entries the heading is left out too, since an empty list is what stands
  // for NO_DATA.
  return entries.length ? [[...new Set([from, to])].map(written).join(' - '), ...entries] : [];
}

/** The plans that a member's funds follow. */
const policy = (planOf: (fund: MemberFund) => Plan | undefined) => (asked: Asked) =>
  during(asked, () =>
    asked.membership.funds.flatMap((fund) => {
      const plan = planOf(fund);
      // An empty array vanishes in flatMap, so a fund without a plan leaves no line.
      return plan ? `${mainFundNamed(fund.no).fund_Code}: ${plan.th} · ${plan.en}` : [];
    }),
  );

function payments(asked: Asked) {
  const { membership, body } = asked;
  const { fund_No, subfund_No, transCode, consolFlag } = body;
  // A fund that the member doesn't hold ends in a 403 here, before the days are looked at.
  const funds = fund_No ? [heldFund(membership, fund_No)] : membership.funds;
  // A sub-fund counts only together with its main fund. Named without one it matches no holding,
  // and the report ends as undefined.
  const paid = funds.flatMap(({ no, holdings }) =>
    holdings
      .filter((holding) => !subfund_No || (fund_No && holding.no === Number(subfund_No)))
      .map((holding) => ({ fund: mainFundNamed(no), line: shareLine(holding.no), amount: paidInto(holding) })),
  );
  // Another fund's sub-fund.
  if (subfund_No && !paid.length) return undefined;
  const names = funds.map(({ no }) => mainFundNamed(no).fund_Code).join(', ');
  // The total covers the holdings left by the filter, so it shrinks with the choice of fund and
  // sub-fund.
  const all = `${names}, รวม · Total: ${formatMoney(sum(paid.map(({ amount }) => amount)))}`;
  const lines = paid.map(
    ({ fund, line, amount }) => `${fund.fund_Code}, ${line.subFund_Name_EN}: ${formatMoney(amount)}`,
  );
  // Withdrawals give no lines and so end as NO_DATA. For contributions, consolFlag Y replaces the
  // line for each sub-fund with the one total.
  return during(asked, () => (transCode === 'WDR' || !paid.length ? [] : consolFlag === 'Y' ? [all] : lines));
}

function statement({ person, membership, body }: Asked) {
  // The month may come without its zero: year 2024 and month 6 give "2024-06", which the day of
  // that half-year's end starts with.
  const end = `${body.year}-${String(body.month).padStart(2, '0')}`;
  const ends = halfYearsOf(person);
  const found = ends.find(({ asofDate }) => asofDate.startsWith(end));
  // The last entry is the oldest, as the list runs from the newest. Both sides of the comparison
  // come from the same array, so comparing the objects themselves works. Undefined makes this an
  // ERR, whereas a half-year that isn't in the list gives NO_DATA.
  if (found && found === ends.at(-1) && membership.lacksStatement) return undefined;
  return found ? [written(found.asofDate), formatMoney(found.totalAmount)] : [];
}

/** Writes to the address on record, whatever the request says. Without one, or where a report can't be made, there is none. */
const reportRoute = (operation: string, title: string, make: (asked: Asked) => Report | undefined) =>
  fundRoute(`inquiryReport/${operation}`, (asked): ReportReply => {
    const { world, person } = asked;
    const report = make(asked);
    // An empty report is still an array and passes this test; it is sorted out on the next line.
    if (!report || !person.email) return { resultSatus: 'ERR' };
    if (!report.length) return { resultSatus: 'NO_DATA' };
    world.send({ kind: 'mail', to: person.email, title, text: report.join('\n') });
    return { resultSatus: 'SUC' };
  });

export const fundReportRoutes = [
  ofMember('PUT /pvd/api/v1/B2cPvd/inquiryReport/inquiryEmail', ({ person }) => {
    const data: ReportEmailRecord = {
      eMail_Send_DescTh: 'รายงานของท่านจะถูกส่งไปที่',
      eMail_Send_DescEn: 'Your report will be sent to',
      eMail_Encode: person.email.replace(/^(..?).*@/, '$1***@'),
    };
    return person.email ? { value: 200, data } : { value: 404, data: null };
  }),
  fundRoute('inquiryReport/inquiryFinTransactionReport/transCode', () => types),
  fundRoute('inquiryReport/inquiryFinTransactionReport/mainFundName', ({ membership }) =>
    membership.funds.map(({ no }) => {
      const { fund_Code } = mainFundNamed(no);
      return choice(no, fund_Code, fund_Code);
    }),
  ),
  fundRoute(
    'inquiryReport/inquiryFinTransactionReport/inquirySubFund',
    ({ membership, body }): ReportChoice[] | PvdCheck => {
      const { holdings } = heldFund(membership, body.fund_No);
      // A fund that is held but has no holdings is an ordinary answer with a reason, unlike a fund
      // of somebody else, which heldFund refuses.
      if (!holdings.length) return verdict(refusal('OverBalance'));
      return holdings.map(({ no }) => {
        const { subFund_Name_TH, subFund_Name_EN } = shareLine(no);
        return choice(no, subFund_Name_TH, subFund_Name_EN);
      });
    },
  ),
  fundRoute('inquiryReport/inquiryStatement6M/monthYear', ({ person }): HalfYear[] =>
    halfYearsOf(person).map(({ asofDate }) => ({ year: Number(asofDate.slice(0, 4)), month: asofDate.slice(5, 7) })),
  ),

  reportRoute(
    'inquiryRebalanceReport',
    'การกำหนดสัดส่วนการลงทุน เงินปัจจุบัน · Investment policy, rebalance',
    policy(({ current }) => current),
  ),
  reportRoute(
    'inquiryReallocateReport',
    'การกำหนดสัดส่วนการลงทุน เงินเข้าใหม่ · Investment policy, reallocation',
    policy(({ next }) => next),
  ),
  reportRoute('inquiryFinTransactionReport', 'ประวัติการเคลื่อนไหวทางการเงิน · Financial transaction', payments),
  reportRoute('inquiryStatement6M', 'ใบแจ้งยอดสมาชิก · Statement of provident fund', statement),
  reportRoute(
    'inquiryStatementSwitching',
    'รายงานการปรับแผนการลงทุน · Statement of switching / rebalancing',
    policy(({ current }) => current),
  ),
];
