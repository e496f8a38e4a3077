import type { Fund } from '@/services/types';
import { formatDate } from '@/shared/formats';
import { text } from '@/shared/language';

/** The tables of the fund pages. Their texts are in the language of the moment; what a fund lacks is a "-". */

const row = (english: string, thai: string, value: unknown) => ({
  label: text({ english, thai }),
  value: String(value || '-'),
});

export const convertFundNatureDataForTable = (fund: Fund) => [
  row('Fund Name', 'ชื่อกองทุน', fund.fund_name),
  row('Fund Code', 'ชื่อย่อ', fund.fund_code?.[0]),
  row('Risk Level', 'ระดับความเสี่ยง', fund.risk_level),
  row('Fund Type', 'ประเภทโครงการ', fund.fund_type),
  row('Fund Size', 'จำนวนเงินลงทุน', fund.fund_size),
  row('IPO', 'วันเปิดเสนอขายหน่วยลงทุนครั้งแรก', formatDate(fund.ipo_started_date)),
  row('Inception Date', 'วันที่จดทะเบียนกองทุน', formatDate(fund.inception_date)),
  row('Investment Policy', 'นโยบายการลงทุน', fund.investment_policy),
  row('Dividend Policy', 'นโยบายการจ่ายเงินปันผล', fund.dividend_policy),
  row('Investment Currency', 'สกุลเงินการลงทุน', undefined), // no service tells it
  row('Hedging Policy', 'นโยบายป้องกันความเสี่ยงด้านอัตราแลกเปลี่ยน', fund.hedging_policy),
  row('Benchmarks', 'เกณฑ์มาตราฐานที่ใช้', fund.benchmark),
  row('Subscription Period', 'วันทำการซื้อ', fund.subscription_period_after_ipo),
  row('Redemption Period', 'วันทำการขายคืน', fund.redemption_period),
  row('Redemption Payment Date', 'วันรับเงินค่าขายคืน', fund.settlement),
  row('Minimum Subscription', 'มูลค่าขั้นต่ำของการซื้อ', fund.minimum_subscription),
  row('Next Subscription', 'การซื้อครั้งต่อไป', fund.next_subscription),
];

/** Rounded to two decimals, as people round, and written without zeros at the end. */
export const hundredths = (value?: number | string | null) =>
  Number(value) ? String(Math.round(Number((Number(value) * 100).toPrecision(15))) / 100) : '-';

/** "1,000 THB" is 1000. The service may send a number as well, or nothing. */
export const plainNumber = (figure: unknown) => Number.parseFloat(String(figure ?? '').replace(/[^\d.-]/g, '')) || 0;

const returns = (english: string, thai: string, equity?: number | null, benchmark?: number | null) => ({
  title: text({ english, thai }),
  equity: hundredths(equity),
  benchmark: hundredths(benchmark),
});

/** The first row names the fund and what it is measured by. */
export const convertFundPerformanceDataForTable = (fund: Fund) => [
  {
    title: text({ english: 'Fund', thai: 'กองทุน' }),
    equity: fund.fund_code?.[0] || '-',
    benchmark: fund.benchmark || '-',
  },
  returns('Year-to-date performance (%)', 'ผลการดำเนินการตั้งแต่ต้นปีถึงปัจจุบัน (%)', fund.returnytd, fund.benchmarkytd),
  returns('3-months (%)', '3 เดือน (%)', fund.return03m, fund.benchmark03m),
  returns('6-months (%)', '6 เดือน (%)', fund.return06m, fund.benchmark06m),
  returns('12-months (%)*', '12 เดือน (%)*', fund.return12m, fund.benchmark12m),
  returns('3-years (%)*', '3 ปี (%)*', fund.return03y, fund.benchmark03y),
  returns('5-years (%)*', '5 ปี (%)*', fund.return05y, fund.benchmark05y),
  returns('Since Inception', 'ตั้งแต่เริ่มก่อตั้ง', fund.returnsin, fund.benchmarksin),
  returns('NAV (THB)', 'NAV (บาท)', fund.navperunit),
  returns('Fund Size (THB million)', 'ขนาดกองทุน (ล้านบาท)', fund.totalnav_mb),
];

type PerformanceRow = ReturnType<typeof convertFundPerformanceDataForTable>[number];
type Frame = Partial<Record<'first' | 'second' | 'third', string>>[];

/** The same, turned: each page has the titles of three rows side by side, the fund below them, then the benchmark. */
export function getReverseTableData(rows: readonly PerformanceRow[]): Frame[] {
  const named = rows.map((row, index) => (index ? row : { ...row, benchmark: 'Benchmark' }));
  return Array.from({ length: Math.ceil(rows.length / 3) }, (_, page) => {
    const group = named.slice(page * 3, page * 3 + 3);
    return (['title', 'equity', 'benchmark'] as const).map((line) =>
      Object.fromEntries(group.map((row, column) => [['first', 'second', 'third'][column], row[line]])),
    );
  });
}

/** What the prospectus allows, and below it what is charged. */
const fee = (english: string, thai: string, allowed?: string, charged?: string) => ({
  label: text({ english, thai }),
  value: `${allowed || '-'}\n(${charged || '-'})`,
});

export const covertFundFeesDataForTable = (fund: Fund) => ({
  unitholders: [
    fee(
      'Front-end Fee & Switching In Fee',
      'ค่าธรรมเนียมขายและค่าธรรมเนียมการสับเปลี่ยน',
      fund.front_end_fee_and_switching_in_fee_prospectus,
      fund.front_end_fee_and_switching_in_fee_actual,
    ),
    fee(
      'Back-end Fee & Switching Out Fee',
      'ค่าธรรมเนียมการรับซื้อคืน',
      fund.back_end_fee_and_switching_out_fee_prospectus,
      fund.back_end_fee_and_switching_out_fee_actual,
    ),
    fee('Brokerage fee', 'ค่านายหน้า', fund.brokerage_fee_prospectus, fund.brokerage_fee_actual),
  ],
  fund: [
    fee('Management Fee', 'ค่าธรรมเนียมการจัดการ', fund.management_fee_prospectus, fund.management_fee_actual),
    fee('Trustee Fee', 'ผู้ดูแลผลประโยชน์', fund.trustee_fee_prospectus, fund.trustee_fee_actual),
    fee('Registration Fee', 'นายทะเบียน', fund.registration_fee_prospectus, fund.registration_fee_actual),
  ],
});
