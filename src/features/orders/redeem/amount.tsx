/*
 * Builds the page on which the quantity of a redemption is typed. One flag, fixed when the page is
 * made, sets the title, the denomination and the field of redeemValidation that the number goes
 * into.
 */
import { back } from '@/navigation/go';
import type { Fund } from '@/services/types';
import { mapRedeem as texts } from '@/shared/texts/orders';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { redeemValidation } from '@/store/slices/dashboard';
import { AmountStep } from '../AmountStep';
import { forFund } from '../forFund';

/** Takes what is sold of a fund: a number of units, or an amount in baht. */
export const redemptionStep = (inUnits: boolean) =>
  forFund<{ fund: Fund; amount?: string }>(['fund'], function HowMuch({ fund, amount = '0' }) {
    const t = useText();
    const dispatch = useAppDispatch();
    const busy = useAppSelector((state) => state.redeemReducer.loading);
    // Just one of the two fields is filled and the other stays 0: "12.5" becomes unit 12.5 and
    // amount 0 when counting units, and the reverse in baht.
    const check = (typed: string) => {
      const quantity = Number(typed);
      dispatch(redeemValidation({ fund, amount: inUnits ? 0 : quantity, unit: inUnits ? quantity : 0 }));
    };
    return (
      <AmountStep
        steps={[1, 4]}
        title={t(inUnits ? texts.redeem_howManyUnits : texts.redeem_howMuch)}
        name={fund.fund_name}
        denomination={t(inUnits ? texts.redeem_units : texts.redeem_THB)}
        isInUnits={inUnits}
        initAmount={amount}
        busy={busy}
        onBack={back}
        onAmount={check}
      />
    );
  });
