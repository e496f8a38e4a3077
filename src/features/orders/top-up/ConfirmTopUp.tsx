import { go, push } from '@/navigation/go';
import type { Fund } from '@/services/types';
import { mapPassword } from '@/shared/texts/password';
import { useText } from '@/store/hooks';
import { OrderSummary } from '@/ui/order/OrderSummary';
import { Confirmation } from '../Confirmation';
import { forFund } from '../forFund';
import { useOrderRisks } from '../useOrderRisks';

interface Params {
  fund: Fund;
  /** "1,234.50" */
  amount?: string;
  effectiveDate?: string;
}

/** More of a held fund, before a code confirms it. */
export default forFund<Params>(['fund'], function ConfirmTopUp({ fund, amount = '0', effectiveDate }) {
  const t = useText();
  const { isChecking, next, riskModal } = useOrderRisks({ fundNo: fund.fund_no, transCode: 'SUB' }, () =>
    push('OTP_Transaction', {
      message: 'Confirm-Topup',
      nextScreen: 'SelectBank',
      backScreen: 'ConfirmTopUp',
      fromTopUp: true,
      fund,
      amount,
      effectiveDate,
      title: t(mapPassword.passwordTitleTopUp),
    }),
  );
  return (
    <Confirmation steps={[1, 2]} busy={isChecking} onBack={() => go('Amount', { amount })} onNext={next}>
      <OrderSummary name={fund.fund_name} amount={amount} effectiveDate={effectiveDate} />
      {riskModal}
    </Confirmation>
  );
});
