/*
 * Lets the customer choose an amount on the fund's own page and puts the fund into the cart,
 * changes its amount there or takes it out. Adding is the long way: the foreigner limit, then the
 * answer of the risk check, then the warnings, and only after these the cart itself. Saving
 * repeats just the limit, and removing checks nothing. The current store is read at each press,
 * since it may have changed after the last render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { analytics } from '@/platform/analytics';
import { foreignerLimit } from '@/services/account-opening/accountOpening';
import type { Fund } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { mapFundInfo as texts } from '@/shared/texts/funds';
import { store, until } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getRiskLevel, isCartFull, isForeigner } from '@/store/selectors';
import { changeFundAmount, removeTransactionDetails, requestSelectFund, unselectFund } from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { AppText } from '@/ui/AppText';
import { riskWarnings, useRiskWarnings } from '@/ui/order/useRiskWarnings';
import { size, tone } from '@/ui/theme';
import { AmountSlider } from './AmountSlider';
import { checkRisk, riskOf } from './FundInfoBuying';

const range = { minValue: 1, maxValue: 2_000_000 };

interface Props {
  fund: Fund;
  /** What the cart holds of the fund. */
  amount?: number;
  /** The fund lies in the cart: its amount is changed here. */
  isSelected?: boolean;
  /** Opened from the confirmation of an order. */
  fromCart?: boolean;
}

/** The earlier way to buy: the amount is chosen here, and the fund goes straight into the cart. */
export function FundInfoCart({ fund, amount: inCart, isSelected, fromCart }: Props) {
  const t = useText();
  const dispatch = useAppDispatch();
  // With `||` an amount of 0 starts at the least value too: `undefined` and 0 both give 1, while
  // 5000 stays 5000.
  const [amount, setAmount] = useState(inCart || range.minValue);
  const isChecking = useAppSelector((state) => state.dashboardReducer.requestingSwitchValidateRiskLevel);
  const item = { item_name: fund.FundCode, item_category: fund.fund_category };

  const refuse = (why: TextEntry) => dispatch(showAlert(t(why)));
  const isAllowed = () => {
    // The limit itself is still allowed, and it binds foreigners only.
    const allowed = !isForeigner(store.getState()) || amount <= foreignerLimit;
    if (!allowed) refuse(texts.fundInfo_maxAmountForeigner);
    return allowed;
  };
  // The callback is what follows the warnings. Whether the cart is full is asked only here,
  // because the cart may have filled up while the check and the warnings took their time.
  const { warn, riskModal } = useRiskWarnings(() => {
    if (isCartFull(fund.fund_no)(store.getState())) return refuse(texts.cartLimit);
    dispatch(requestSelectFund({ ...fund, amount, acceptedAtLevel: getRiskLevel(store.getState()) }));
    back();
  });
  /** Nothing enters the cart before the service has said what is to be accepted. A failed check is made again. */
  const add = async () => {
    // Sent before any check, so it counts presses and not funds that were really added.
    analytics.event('add_to_cart', { value: amount, currency: 'THB', items: [{ ...item, item_category3: '0' }] });
    if (!isAllowed()) return;
    // Must be taken before the wait, as it is this page that `isHere` later compares with.
    const isHere = noteHere();
    // Empty after a failed check, while one is still missing, or when another fund was checked
    // since. The check is then sent anew, and the wait ends once no request is running, whether it
    // succeeded or not. That is why the answer is read a second time below.
    if (!riskOf(fund)) {
      checkRisk(fund);
      await until(({ dashboardReducer }) => !dashboardReducer.requestingSwitchValidateRiskLevel);
    }
    const answer = riskOf(fund);
    // Whoever has left meanwhile wants nothing added, and no other page closed.
    if (answer && isHere()) warn(riskWarnings(answer));
  };
  const save = () => {
    if (!isAllowed()) return;
    dispatch(changeFundAmount(fund.fund_no, amount));
    back();
  };
  const remove = () => {
    // Read before `unselectFund` changes it, so a length of 1 means that this fund is the last
    // one. Coming from the confirmation, the customer is then led to 'Cart', as going back would
    // show an order with nothing in it. With two funds, `back` is right.
    const { selectedFunds } = store.getState().dashboardReducer;
    analytics.event('REMOVE_FROM_CART', { VALUE: amount, CURRENCY: 'THB', ...item });
    if (fromCart && selectedFunds.length === 1) go('Cart');
    else back();
    dispatch(unselectFund(fund.fund_no));
    dispatch(removeTransactionDetails());
  };

  return (
    <View style={styles.block}>
      <AppText type="b16" style={styles.title}>
        {t(texts.fundInfo_howMuchInvest)}
      </AppText>
      <AmountSlider
        {...range}
        value={amount}
        hiddenMinAmount={fund.First_lowbuy_val}
        isSelected={isSelected}
        requestingSwitchValidateRiskLevel={isChecking}
        onValueChange={setAmount}
        onAddToCartPress={add}
        onSavePress={save}
        onRemovePress={remove}
      />
      {riskModal}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: size(24), paddingTop: size(24), borderTopWidth: 1, borderTopColor: tone.line },
  title: { marginBottom: size(16) },
});
