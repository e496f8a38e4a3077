import { back } from '@/navigation/go';
import type { Fund } from '@/services/types';
import { mapSwitch as texts } from '@/shared/texts/orders';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { switchValidation } from '@/store/slices/dashboard';
import { AmountStep } from '../AmountStep';
import { forFund } from '../forFund';

/** The most that can be typed, in baht. */
const limit = 2_000_000;

interface Params {
  currentFund: Fund;
  fundToSwitchTo: Fund;
  amount?: string;
}

/** Takes what moves into another fund: a number of units, or an amount in baht. */
export const switchStep = (inUnits: boolean) =>
  forFund<Params>(['currentFund', 'fundToSwitchTo'], function HowMuchSwitch(params) {
    const { currentFund: fund, fundToSwitchTo: toFund, amount = '0' } = params;
    const t = useText();
    const dispatch = useAppDispatch();
    const busy = useAppSelector((state) => state.switchReducer.loading);
    const check = (typed: string) => {
      const quantity = Number(typed);
      dispatch(switchValidation({ fund, toFund, amount: inUnits ? 0 : quantity, unit: inUnits ? quantity : 0 }));
    };
    return (
      <AmountStep
        steps={[1, 3]}
        title={t(inUnits ? texts.switch_howManyUnits : texts.switch_howMuch)}
        name={fund.fund_name}
        denomination={t(inUnits ? texts.switch_units : texts.switch_THB)}
        isInUnits={inUnits}
        inputCap={inUnits ? undefined : limit}
        initAmount={amount}
        busy={busy}
        onBack={back}
        onAmount={check}
      />
    );
  });
