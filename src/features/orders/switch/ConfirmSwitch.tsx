/*
 * Shows a switch between two funds before it is confirmed. The risks of the order are asked for as
 * the page opens, and the button stays busy meanwhile; the page for the code is pushed from the
 * callback given to useOrderRisks.
 */
import { useEffect } from 'react';
import { push } from '@/navigation/go';
import { recordScreen } from '@/services/activity';
import { fundNumber } from '@/services/orders/fundNumber';
import type { Fund, Holding } from '@/services/types';
import { formatMoney, knownMoney } from '@/shared/formats';
import { mapSwitch as texts } from '@/shared/texts/orders';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Confirmation } from '../Confirmation';
import { forFund } from '../forFund';
import { OrderSlip } from '../OrderSlip';
import { useOrderRisks } from '../useOrderRisks';

interface Params {
  currentFund: Fund;
  fundToSwitchTo: Fund;
  /** Of these two the one that was given, the other is 0. */
  amountValue?: number;
  unitValue?: number;
  portfolio?: Partial<Holding>;
  effectiveDate?: string;
}

/** What is about to move into another fund, and when. Its risks are accepted first, then a code confirms it. */
export default forFund<Params>(['currentFund', 'fundToSwitchTo'], function ConfirmSwitch(params) {
  const { currentFund, fundToSwitchTo, amountValue = 0, unitValue = 0, portfolio = {}, effectiveDate } = params;
  const t = useText();
  const isThai = useLanguage() === 'thai';
  const isBusy = useAppSelector((state) => state.dashboardReducer.loading);
  const [fundNo, toFundNo] = [fundNumber(currentFund) ?? '', fundNumber(fundToSwitchTo) ?? ''];
  // Baht only if an amount was given; units and a switch of everything are both shown in units.
  const inBaht = amountValue !== 0;
  // When both values are 0 the whole holding moves, so the held units are shown in place of a 0.
  const shown = inBaht ? formatMoney(amountValue) : knownMoney(unitValue || portfolio.unit, 4);
  const word = t(inBaht ? texts.switch_THB : texts.switch_units);
  const order = { fundNo, toFundNo, transCode: 'SWO' };
  // The callback describes both funds: fundNo and fundName are of the one that is left, while
  // category, NAVperunit and FundCode are of the one that is entered. With both values 0 the
  // amount is 0 and allAmount tells that everything goes.
  const { check, isChecking, next, riskModal } = useOrderRisks(order, () =>
    push('OTP_Transaction', {
      message: 'Confirm-Switch',
      effectiveDate,
      callback: {
        amount: amountValue || unitValue,
        fundNo,
        units: unitValue !== 0,
        allAmount: !unitValue && !amountValue,
        fundName: currentFund.fund_code?.[0],
        toFundNo,
        toFundName: fundToSwitchTo.fund_code?.[0],
        totalValue: shown,
        category: fundToSwitchTo.fund_category,
        NAVperunit: fundToSwitchTo.NAVperUnit,
        FundCode: fundToSwitchTo.fund_code?.[0],
        item_category: fundToSwitchTo.fund_category,
      },
    }),
  );
  // Tied to check, so a new check function asks for the risks again.
  useEffect(() => {
    recordScreen('Confirm_Switch_Fund', 'Confirm_Switch_Fund');
    check();
  }, [check]);
  return (
    <Confirmation steps={[2, 3]} busy={isBusy || isChecking} onNext={next}>
      <OrderSlip
        from={currentFund.fund_name}
        amount={shown}
        before={isThai ? undefined : word}
        behind={isThai ? word : undefined}
        effectiveDate={effectiveDate}
      >
        <AppText type="b14">{fundToSwitchTo.fund_name}</AppText>
      </OrderSlip>
      {riskModal}
    </Confirmation>
  );
});
