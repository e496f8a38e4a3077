import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import { analytics } from '@/platform/analytics';
import { config } from '@/platform/config';
import { foreignerLimit } from '@/services/accountOpening';
import { reportFund } from '@/services/fundReports';
import type { Fund } from '@/services/types';
import { readAmount } from '@/shared/amounts';
import { formatMoney } from '@/shared/formats';
import type { TextEntry } from '@/shared/language';
import { mapFundCard, mapFundInfo as texts } from '@/shared/texts/funds';
import { store, until } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { isCartFull, isForeigner } from '@/store/selectors';
import {
  changeFundAmount,
  removeTransactionDetails,
  requestSelectFund,
  setRemoteCart,
  unselectFund,
} from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { AmountField } from '@/ui/AmountField';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Pill';
import { Ring } from '@/ui/Ring';
import { Slider } from '@/ui/Slider';
import { size, tone, widthPercentageToDP } from '@/ui/theme';
import { riskWarnings, useRiskWarnings } from '@/ui/useRiskWarnings';

const range = { minValue: 1, maxValue: 2_000_000, step: 1000 };

interface Props {
  fund: Fund;
  /** What the cart holds of the fund. */
  amount?: number;
  /** The fund lies in the cart: its amount is changed here. */
  isSelected?: boolean;
  /** Opened from the confirmation of an order. */
  fromCart?: boolean;
  /** Asks the order service anew what the customer has to accept. */
  checkRisk: () => void;
}

/** The earlier way to buy: the amount is chosen here, and the fund goes straight into the cart. */
export function FundInfoCart({ fund, amount: inCart, isSelected, fromCart, checkRisk }: Props) {
  const t = useText();
  const dispatch = useAppDispatch();
  const [amount, setAmount] = useState(inCart || range.minValue);
  const [text, setText] = useState(formatMoney(amount));
  const [isTouched, touch] = useState(false);
  const isChecking = useAppSelector((state) => state.dashboardReducer.requestingSwitchValidateRiskLevel);
  const least = fund.First_lowbuy_val;
  const isLoading = isChecking || least === null;
  const tooLittle = !least || amount < least;

  const change = (next: number, typed = formatMoney(next)) => {
    const capped = Math.min(next, range.maxValue);
    setAmount(capped);
    setText(capped < next ? formatMoney(capped) : typed);
    touch(true);
  };
  const refuse = (why: TextEntry) => dispatch(showAlert({ type: 'error', title: '', message: t(why) }));
  const isAllowed = () => {
    const allowed = !isForeigner(store.getState()) || amount <= foreignerLimit;
    if (!allowed) refuse(texts.fundInfo_maxAmountForeigner);
    return allowed;
  };
  const { warn, riskModal } = useRiskWarnings(() => {
    if (isCartFull(fund.fund_no)(store.getState())) return refuse(texts.cartLimit);
    dispatch(requestSelectFund({ ...fund, amount }));
    back();
  });
  const known = () => store.getState().dashboardReducer.validatedRiskLevelResponse;
  /** Nothing enters the cart before the service has said what is to be accepted. A failed check is made again. */
  const add = async () => {
    if (config.FIREBASE_ANALYTIC_EVENT === 'true') reportFund('add_to_cart', fund, amount, false);
    if (!isAllowed()) return;
    if (!known()) {
      checkRisk();
      await until(({ dashboardReducer }) => !dashboardReducer.requestingSwitchValidateRiskLevel);
    }
    const answer = known();
    if (answer) warn(riskWarnings(answer));
  };
  const save = () => {
    if (!isAllowed()) return;
    dispatch(changeFundAmount(fund.fund_no, amount));
    back();
  };
  const remove = () => {
    const { selectedFunds, remoteCart } = store.getState().dashboardReducer;
    if (config.FIREBASE_ANALYTIC_EVENT === 'true') {
      const item = { item_name: fund.FundCode, item_category: fund.fund_category };
      analytics.event('REMOVE_FROM_CART', { VALUE: amount, CURRENCY: 'THB', ...item });
    }
    if (fromCart && selectedFunds.length === 1) go('Cart');
    else back();
    dispatch(unselectFund(fund.fund_no));
    dispatch(removeTransactionDetails());
    dispatch(setRemoteCart(remoteCart.filter(({ fundNo }) => String(fundNo) !== String(fund.fund_no))));
  };

  return (
    <View style={styles.block}>
      <AppText type="b16" style={styles.title}>
        {t(texts.fundInfo_howMuchInvest)}
      </AppText>
      <AmountField
        label={t(mapFundCard.fundCard_investmentAmount)}
        unit={t(texts.fundInfo_THB)}
        value={text}
        wrong={isTouched && !isLoading && tooLittle}
        onChangeText={(typed) => change(readAmount(typed) ?? 0, typed.replace(/[^\d.,]/g, ''))}
        onBlur={() => setText(formatMoney(amount))}
      />
      <Slider {...range} label={t(mapFundCard.fundCard_investmentAmount)} onChange={change} />
      <View style={styles.ends}>
        {([texts.sliderMin, texts.sliderMax] as const).map((end, index) => (
          <AppText key={end.english} type="t12" style={[styles.end, index > 0 && styles.right]}>
            {`${t(end)}\n${formatMoney(index ? range.maxValue : range.minValue)}`}
          </AppText>
        ))}
      </View>
      <View style={styles.buttons}>
        {isSelected ? (
          <>
            <Button title={t(texts.fundInfo_save)} disabled={tooLittle} onPress={save} />
            <Button title={t(texts.fundInfo_removeFunds)} outline onPress={remove} />
          </>
        ) : isLoading ? (
          <Ring size={size(40)} />
        ) : (
          <Button title={t(texts.fundInfo_addToCart)} disabled={tooLittle} onPress={add} style={styles.add} />
        )}
      </View>
      {riskModal}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: size(24), paddingTop: size(24), borderTopWidth: 1, borderTopColor: tone.line },
  title: { marginBottom: size(16) },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  end: { color: tone.grey },
  right: { textAlign: 'right' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: size(8), marginVertical: size(24) },
  add: { width: widthPercentageToDP(50) },
});
