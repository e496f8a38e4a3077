import type { Id } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { useText } from '@/store/hooks';
import { tone } from '@/ui/theme';
import type { PlanRow } from './PlanCard';
import { percentOf, type SubFundLine } from './plans';
import { asShare } from './shares';
import { changeTexts, nameOf } from './texts';

const signed = (amount: Id, gain: string) => ({
  text: formatMoney(amount),
  color: Number(amount) < 0 ? tone.loss : gain,
});

/** How the sub-funds of a plan show in its card. */
export function usePlanRows() {
  const t = useText();
  const designated = (line: SubFundLine) => [t(changeTexts.designated), asShare(percentOf(line))] as const;
  return {
    /** The shares alone. */
    shares: (lines: readonly SubFundLine[] = []): PlanRow[] =>
      lines.map((line) => ({ name: t(nameOf(line)), figure: asShare(percentOf(line)) })),
    /** What lies there today, and what of it will be moved, where that is known. What comes in has the colour `gain`. */
    balance: (lines: readonly SubFundLine[] = [], gain: string = tone.blue): PlanRow[] =>
      lines.map((line) => ({
        name: t(nameOf(line)),
        figure: formatMoney(line.subFund_TotalAmount ?? line.totalAmount ?? 0),
        details: [designated(line), [t(changeTexts.currentShare), asShare(line.subFund_CurrentPercent ?? 0)]],
        change: line.subFund_ChangeAmount === undefined ? undefined : signed(line.subFund_ChangeAmount, gain),
      })),
    /** What will lie there after a transfer, and what of it has come in. */
    arrived: (lines: readonly SubFundLine[] = []): PlanRow[] =>
      lines.map((line) => {
        const { text, color } = signed(line.subFund_ChangeAmount ?? 0, tone.gain);
        return {
          name: t(nameOf(line)),
          figure: formatMoney(line.subFund_TotalAmount ?? 0),
          color: tone.blue,
          details: [designated(line)],
          change: { text: color === tone.gain ? `+ ${text}` : text, color },
        };
      }),
    /** What will lie there: within a fund the service calls that the change. */
    after: (lines: readonly SubFundLine[] = []): PlanRow[] =>
      lines.map((line) => {
        const { text, color } = signed(line.subFund_ChangeAmount ?? 0, tone.blue);
        return { name: t(nameOf(line)), figure: text, color, details: [designated(line)] };
      }),
  };
}
