import { fundNumber } from '@/services/orders/fundNumber';
import type { Fund, Id } from '@/services/types';
import { useAppSelector } from '@/store/hooks';
import { requestSwitching } from '@/store/slices/orderWizards';
import { forFund } from '../forFund';
import { OwnOrderPage, receiptFigure } from './OwnOrderPage';

interface Params {
  currentFund: Fund & { fundNo?: Id };
  fundToSwitchTo: Fund & { toFundNo?: Id };
  amount?: Id;
  units?: Id;
  effectiveDate?: string;
}

/** Places a switch, and waits for its outcome. */
export default forFund<Params>(['currentFund', 'fundToSwitchTo'], function SendSwitchingRequest(params) {
  const { currentFund, fundToSwitchTo, amount = 0, units = 0, effectiveDate } = params;
  const { requestingSwitching, switchingResponse } = useAppSelector((state) => state.switchReducer);
  const [fundNo, toFundNo] = [fundNumber(currentFund) ?? '', fundToSwitchTo.toFundNo ?? fundNumber(fundToSwitchTo)];
  const order = { amount: Number(amount), unit: Number(units), fundNo, toFundNo, effectiveDate };
  return (
    <OwnOrderPage
      request={requestSwitching(order)}
      isRunning={requestingSwitching}
      answer={switchingResponse}
      error={useAppSelector(requestSwitching.error)}
      completion="CompletionSwitch"
      receipt={{
        currentFund,
        toFundName: fundToSwitchTo.fund_name,
        toFundID: toFundNo,
        switchAmount: receiptFigure(amount),
        switchUnits: receiptFigure(units, 4),
        effectiveDate,
      }}
      confirmation="ConfirmSwitch"
    />
  );
});
