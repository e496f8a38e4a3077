import { leave } from '@/navigation/go';
import { foreignerLimit } from '@/services/account-opening/accountOpening';
import { makeKnown } from '@/services/makeKnown';
import type { Fund } from '@/services/types';
import type { Language } from '@/shared/language';
import { mapTopUp as texts } from '@/shared/texts/orders';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { isForeigner } from '@/store/selectors';
import { topUpValidation } from '@/store/slices/dashboard';
import { type Alert, showAlert } from '@/store/slices/global';
import { AmountStep } from '../AmountStep';
import { forFund } from '../forFund';

const limit = 2_000_000;
const refusals = textTable({
  tooMuch: ['You can invest up to 2,000,000 baht at a time', 'ลงทุนได้ครั้งละไม่เกิน 2,000,000 บาท'],
});

/** Why an amount is too much; nothing for one that may be invested. */
export const validateMaxAmount = (language: Language, amount: string, maximum: number): Alert | undefined =>
  Number(amount) > maximum ? { type: 'error', title: '', message: refusals.tooMuch[language] } : undefined;

/** How much more of a held fund is bought. */
export default forFund<{ fund: Fund; amount?: string }>(['fund'], function Amount({ fund, amount = '0' }) {
  const t = useText();
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const busy = useAppSelector((state) => state.dashboardReducer.topUpValidationLoading);
  const check = async (typed: string) => {
    const refusal = validateMaxAmount(language, typed, limit);
    if (refusal) return dispatch(showAlert(refusal));
    if (!(await makeKnown(isForeigner))) return;
    if (isForeigner(store.getState()) && Number(typed) > foreignerLimit) {
      dispatch(showAlert(t(texts.maxTopUpForForeigner)));
    } else dispatch(topUpValidation({ fund, amount: typed }));
  };
  return (
    <AmountStep
      steps={[0, 2]}
      title={t(texts.topUp_howMuch)}
      name={fund.fund_name}
      denomination={t(texts.topUp_THB)}
      initAmount={amount}
      busy={busy}
      onBack={() => leave({ dismiss: true })}
      onAmount={check}
    />
  );
});
