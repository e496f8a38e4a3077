import type { PvdRefusal, RateSchedule } from '../src/services/types.ts';
import { type Asked, cancelRoute, fundRoute, submitRoute, yearRoute } from './fundAnswers.ts';
import { refusal } from './fundRefusals.ts';
import { type Change, type Period, satang } from './pension.ts';
import { effectiveDateOf, waitingOrders } from './pensionOrders.ts';
import { ofSession } from './providentFund.ts';
import { wallTime } from './wallTime.ts';

function newRate({ membership, body }: Asked): Change | PvdRefusal {
  const { min, max } = membership.rate;
  const rate = Number(body.newContributionRate);
  if (membership.opens) return refusal('Period', membership.opens);
  if (waitingOrders(membership, 'contributionRate').length) return refusal('TransPending');
  return rate >= min && rate <= max && rate === satang(rate) ? { rate } : refusal('OTH_ERR');
}

/** Orders of one month count from the next one on. */
const thisMonth = (): Period => ({
  from: wallTime().replace(/\d\dT.*/, '01'),
  to: new Date(Date.parse(effectiveDateOf()) - 86_400_000).toISOString().slice(0, 10),
});

const sessionRoute = (name: string, answer: (asked: Asked) => object) => fundRoute(name, answer, ofSession);

/** How much of their salary members pay in. */
export const contributionRateRoutes = [
  sessionRoute('changeContribution/inquiryChangeContributionRateSchedule', ({ membership }): RateSchedule => {
    const { rate, opens } = membership;
    const { from: startDate, to: endDate } = opens ?? thisMonth();
    return {
      allowChangeRate: opens ? '' : 'Y',
      currentRate: rate.current,
      minRate: rate.min,
      maxRate: rate.max,
      effectiveDate: effectiveDateOf(),
      startDate,
      endDate,
      ...(opens && { errorDetails: [refusal('Period', opens)] }),
    };
  }),
  sessionRoute('changeContribution/inquiryChangeContributionRatePending', ({ membership }) => ({
    inquiryResult: { totalRecord: waitingOrders(membership, 'contributionRate').length },
  })),
  yearRoute('contributionRate', 'inquiryChangeContributionRate', 'changeContributionRateDetails'),
  submitRoute('contributionRate', newRate),
  cancelRoute('contributionRate'),
];
