/*
 * Offers three ways to say how much of a fund is sold. Selling all is checked straight away by
 * redeemValidation, while units and amount first lead to a page of their own where the number is
 * typed.
 */
import { back, go } from '@/navigation/go';
import type { Fund } from '@/services/types';
import { mapRedeem as texts } from '@/shared/texts/orders';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getPortfolioSelector } from '@/store/selectors';
import { redeemValidation } from '@/store/slices/dashboard';
import { forFund } from '../forFund';
import { QuantityChoice } from '../QuantityChoice';

/** How much of a held fund is sold. */
export default forFund<{ fund: Fund }>(['fund'], function Pick({ fund }) {
  const t = useText();
  const dispatch = useAppDispatch();
  // The holding is looked up by the number of the fund, and its units are what the choice shows as
  // held.
  const portfolio = useAppSelector(getPortfolioSelector(fund.fund_no));
  const busy = useAppSelector((state) => state.redeemReducer.loading);
  // All is sent as a number of units, with amount 0 to say that it isn't baht.
  return (
    <QuantityChoice
      title={t(texts.redeem_pleasePick)}
      held={portfolio.unit}
      words={{
        all: t(texts.redeem_All),
        units: t(texts.redeem_specifyUnits),
        amount: t(texts.redeem_specifyAmount),
        unit: t(texts.redeem_units),
      }}
      busy={busy}
      onAll={(unit) => dispatch(redeemValidation({ fund, amount: 0, unit }))}
      onUnits={() => go('HowManyUnits', { fund })}
      onAmount={() => go('HowMuch', { fund })}
      onClose={back}
    />
  );
});
