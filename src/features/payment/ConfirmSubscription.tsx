import { useIsFocused } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { config } from '@/platform/config';
import { confirmationStep } from '@/services/account-opening/accountOpening';
import { continueApplication } from '@/services/account-opening/invitation';
import type { Id, OrderError } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { mapCart } from '@/shared/texts/cart';
import { mapPayment } from '@/shared/texts/payment';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppSelector, useText } from '@/store/hooks';
import { calculateFundsAmount } from '@/store/selectors';
import { type CartItem, requestOrderDays } from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { ConfirmFundCard } from '@/ui/cart/ConfirmFundCard';
import { RiskExpiredDialog } from '@/ui/cart/RiskExpiredDialog';
import { useOrderDays } from '@/ui/cart/useOrderDays';
import { TermsCheckRow } from '@/ui/documents/TermsCheckRow';
import { Header } from '@/ui/Header';
import { useCompletion } from '@/ui/kyc/useCompletion';
import { TotalInvestment } from '@/ui/order/TotalInvestment';
import { useOpenRisks } from '@/ui/order/useOpenRisks';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  refused: ['Please change or delete the fund marked in red', 'กรุณาแก้ไขจำนวนเงินหรือลบกองทุนในกรอบสีแดง'],
});

/** The most that an order can begin with here. One that comes back to be put right was accepted as it is. */
const limit = 2_000_000;

/** Each new list of refusals is a new look at the order. */
export default function ConfirmSubscription({ route: { params } }: PageProps<{ errors: OrderError[] }>) {
  const errors = params?.errors;
  const [look, setLook] = useState({ errors, turn: 0 });
  if (look.errors !== errors) setLook({ errors, turn: look.turn + 1 });
  return <Review key={look.turn} errors={errors} />;
}

/** The funds of the cart before they are ordered. Refused ones come first, and must be dealt with. */
function Review({ errors: given }: { errors?: OrderError[] }) {
  const errors = given ?? [];
  const t = useText();
  const isThai = useAppSelector((state) => state.globalReducer.selectedLanguage === 'thai');
  const { selectedFunds, allFundsLoading, cartLoading } = useAppSelector((state) => state.dashboardReducer);
  const amount = useAppSelector(calculateFundsAmount);
  const isFocused = useIsFocused();
  const completion = useCompletion();
  const [isAgree, setAgree] = useState(false);
  const [isExpired, setExpired] = useState(false);
  const terms = useRef<ComponentRef<typeof View>>(null);
  const list = useRef<ComponentRef<typeof View>>(null);
  const [settled, setSettled] = useState<string[]>([]);
  const errorOf = (fundNo: Id) => errors.find(({ resultValue1 }) => String(resultValue1) === String(fundNo));
  const isOpen = (fundNo: Id) => errorOf(fundNo) !== undefined && !settled.includes(String(fundNo));
  const hasErrors = selectedFunds.some(({ fund_no }) => isOpen(fund_no));
  const funds = hasErrors
    ? [...selectedFunds].sort((one, other) => Number(!errorOf(one.fund_no)) - Number(!errorOf(other.fund_no)))
    : selectedFunds;
  const isLoading = allFundsLoading || cartLoading.length > 0;
  const waitsForDays = useOrderDays();
  const { whenAccepted, isChecking, riskModal } = useOpenRisks();
  const isEmpty = funds.length === 0 && !isLoading;
  useEffect(() => {
    if (isEmpty && isFocused) go('Main2', { screen: 'Cart' });
  }, [isEmpty, isFocused]);

  const settle = (fundNo: Id) => setSettled((before) => [...before, String(fundNo)]);
  const openFund = (fund: CartItem) => {
    settle(fund.fund_no);
    push('FundInfo', { fund, amount: fund.amount, isSelected: true, fromCart: true });
  };
  const next = () => {
    const refuse = (message: TextEntry) => store.dispatch(showAlert(t(message)));
    const step = confirmationStep(store.getState());
    if (step === 'foreignerLimit') refuse(mapPayment.payment_foreignerMaxAmount);
    else if (!given && amount > limit) refuse(mapCart.cart_MaxAmount);
    else if (step === 'riskExpired') setExpired(true);
    else if (step === 'incomplete') completion.start(9, next);
    else if (step === 'application') continueApplication();
    else if (step === 'noDay') {
      store.dispatch(requestOrderDays());
      refuse(mapCart.cart_noDay);
    } else if (step[0] === 'OTP_Transaction') whenAccepted(() => push(...step));
    else push(...step);
  };
  const missing = isAgree
    ? hasErrors && { words: t(texts.refused), place: list }
    : { words: t(mapCart.cart_mustAgree), place: terms };
  return (
    <Screen ground="blue" style={styles.page} header={<Header stepBarLength={2} active={1} onLeftPress={back} />}>
      {isLoading ? (
        <ProcessingOverlay />
      ) : (
        <>
          <AppText type="l30" role="heading" style={styles.title}>
            {t(mapPayment.payment_PleaseConfirm)}
          </AppText>
          <TotalInvestment
            text={t(mapPayment.payment_TotalInvestment)}
            amount={amount}
            currency={t(mapPayment.thb)}
            currencyOnTheRight={isThai}
          />
          <View ref={terms}>
            <TermsCheckRow isChecked={isAgree} onClick={() => setAgree(!isAgree)} />
          </View>
          <View ref={list} style={styles.funds}>
            {funds.map((fund) => (
              <ConfirmFundCard
                key={fund.fund_no}
                fund={fund}
                error={isOpen(fund.fund_no) ? (errorOf(fund.fund_no)?.errorDetails[0]?.errorDesc ?? '') : undefined}
                showsDay
                onChanged={settle}
                onPress={config.NEW_TRANSACTION === 'true' ? undefined : () => openFund(fund)}
              />
            ))}
          </View>
          <AwaitingButton
            content={t(mapCart.make_payment)}
            missing={missing}
            busy={!missing && (waitsForDays || isChecking)}
            onPress={next}
          />
          {completion.view}
          {riskModal}
          <RiskExpiredDialog visible={isExpired} onClose={() => setExpired(false)} />
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: size(16) },
  funds: { gap: size(16) },
  title: { color: tone.white },
});
