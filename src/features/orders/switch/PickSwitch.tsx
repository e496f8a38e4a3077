/*
 * Offers three ways to say how much of a held fund moves into the chosen one. Switching all is
 * checked straight away by switchValidation; units and amount each lead to a page of their own
 * first, with both funds handed along.
 */
import { back, go } from '@/navigation/go';
import type { Fund } from '@/services/types';
import { mapSwitch as texts } from '@/shared/texts/orders';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getPortfolioSelector } from '@/store/selectors';
import { switchValidation } from '@/store/slices/dashboard';
import { forFund } from '../forFund';
import { QuantityChoice } from '../QuantityChoice';

interface Params {
  /** The one that is held. */
  fund: Fund;
  fundToSwitchTo: Fund;
}

/** How much of a held fund moves into another one. */
export default forFund<Params>(['fund', 'fundToSwitchTo'], function PickSwitch({ fund, fundToSwitchTo }) {
  const t = useText();
  const dispatch = useAppDispatch();
  // Looked up by the held fund, as only what is held there can move.
  const { unit } = useAppSelector(getPortfolioSelector(fund.fund_no));
  const busy = useAppSelector((state) => state.switchReducer.loading);
  // The amount stays 0 because the whole holding is sent as units; onAll adds their number to
  // this.
  const order = { fund, toFund: fundToSwitchTo, amount: 0 };
  // The held fund is called fund on this page but currentFund on the next ones, so it is renamed
  // on the way.
  const funds = { currentFund: fund, fundToSwitchTo };
  return (
    <QuantityChoice
      title={t(texts.switch_pleasePick)}
      held={unit}
      words={{
        all: t(texts.switch_switchAll),
        units: t(texts.switch_specifyUnits),
        amount: t(texts.switch_specifyAmounts),
        unit: t(texts.switch_units),
      }}
      busy={busy}
      onAll={(all) => dispatch(switchValidation({ ...order, unit: all }))}
      onUnits={() => go('HowManyUnitsSwitch', funds)}
      onAmount={() => go('HowMuchSwitch', funds)}
      onClose={back}
    />
  );
});
