import { fundNumber } from '@/services/orders/fundNumber';
import type { Fund, Id } from '@/services/types';
import { useAppSelector } from '@/store/hooks';
import { requestRedemption } from '@/store/slices/orderWizards';
import { forFund } from '../forFund';
import { OwnOrderPage, receiptFigure } from './OwnOrderPage';

interface Params {
  currentFund: Fund & { fundNo?: Id };
  amount?: Id;
  units?: Id;
  effectiveDate?: string;
}

/** Places a redemption, and waits for its outcome. */
export default forFund<Params>(['currentFund'], function SendRedeemRequest(params) {
  const { currentFund, amount = 0, units = 0, effectiveDate } = params;
  const { requestingRedemption, redemptionResponse } = useAppSelector((state) => state.redeemReducer);
  const order = { amount: Number(amount), unit: Number(units), fundNo: fundNumber(currentFund) ?? '', effectiveDate };
  return (
    <OwnOrderPage
      request={requestRedemption(order)}
      isRunning={requestingRedemption}
      answer={redemptionResponse}
      error={useAppSelector(requestRedemption.error)}
      completion="CompletionRedeem"
      receipt={{
        currentFund,
        redemptionAmount: receiptFigure(amount),
        redemptionUnits: receiptFigure(units, 4),
        effectiveDate,
      }}
      confirmation="Confirm"
    />
  );
});
