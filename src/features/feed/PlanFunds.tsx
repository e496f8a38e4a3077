/*
 * Lists the funds of a plan as cards, in the groups that inPlanColors makes of the first
 * allocation record; further records aren't used. Each fund is first judged as offered or not,
 * which decides what its card shows. A tap is recorded against the plan before the fund opens.
 */
import type { AllocationRecord, Fund } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { AllocationFunds } from '@/ui/fund/Allocation';
import { FundCard } from '@/ui/fund/FundCard';
import { openFund } from '@/ui/fund/openFund';
import { tone } from '@/ui/theme';
import { inPlanColors, recordPlanTap } from './samplePlans';

const texts = textTable({
  years: ['3 Y', '3 ปี'],
  recommended: ['Recommend', 'แนะนำ'],
  date: ['As of', 'ราคา ณ'],
  remark: [
    '*Returns of any periods longer than one year are annualized and displayed\nas percentage per year',
    '*ผลตอบแทนที่มีอายุเกินหนึ่งปี จะแสดงเป็นผลตอบแทนต่อปี (Annualized Return)',
  ],
});

/** A fund that is first being offered has no return yet, and no day of its NAV. */
const isOffered = ({ ipo_status, raipo_started_date, ipo_ended_date }: Fund) =>
  Number(ipo_status) === 1 && Boolean(raipo_started_date && ipo_ended_date);
const listed = { ipo: false, period: true, date: true };
/**
 * Differs from listed only in the date. The period stays switched on, though the card of an
 * offered fund is given no period to show.
 */
const offered = { ...listed, date: false };

function statusOf({ ipo_status, recommend }: Fund) {
  // Number comes first because the string '0' would be truthy by itself: '0' gives false, '1'
  // gives true, and a missing value becomes NaN and so false.
  const isRecommended = Boolean(Number(recommend));
  if (ipo_status) return isRecommended ? 'ipo recommended' : 'ipo';
  return isRecommended ? 'recommended' : 'default';
}

interface Props extends Pick<AllocationRecord, 'data'> {
  /** The plan that the page was opened with. */
  id: number;
}

/** The funds that make up a plan. */
export function PlanFunds({ id, data }: Props) {
  const t = useText();
  const open = (fund: Fund) => {
    // FundCode names the card in the record; fund_code[0] is asked only when FundCode is null or
    // undefined.
    const element = fund.FundCode ?? fund.fund_code[0] ?? '';
    const where = { location: 'fund list tab', type: 'fund card', status: statusOf(fund) };
    recordPlanTap(id, 'tap_card', { element, ...where, always: true });
    openFund(fund);
  };
  return (
    <>
      <AppText type="t12" style={{ color: tone.grey }}>
        {t(texts.remark)}
      </AppText>
      <AllocationFunds groups={inPlanColors(data[0])}>
        {(fund) => (
          <FundCard
            key={fund.fund_no}
            grows
            fund={fund}
            period={isOffered(fund) ? undefined : 'return03y'}
            periodName={t(texts.years)}
            shows={isOffered(fund) ? offered : listed}
            noNav="-"
            words={texts}
            onPress={open}
          />
        )}
      </AllocationFunds>
    </>
  );
}
