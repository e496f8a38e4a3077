/*
 * Shows the cart for a last agreement and takes the customer on to the next step of the order.
 * ConfirmTransaction first sorts out who has nothing to confirm, by the state of the account and
 * the cart, and leaves a full cart to Order. Order ties the tick to the exact funds and amounts.
 * Its pay compares that tie with the store, sends the checkout reports and follows the answer of
 * confirmationStep: a page, a refusal, an alert or more of the account opening.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import empty from '@/assets/pictures/notice-empty';
import limit from '@/assets/pictures/notice-limit';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { config } from '@/platform/config';
import { confirmationStep } from '@/services/account-opening/accountOpening';
import { continueApplication } from '@/services/account-opening/invitation';
import { attributeFund, fundsFromPortfolio, reportFund } from '@/services/orders/fundReports';
import type { Id } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { mapCart } from '@/shared/texts/cart';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppSelector, useText } from '@/store/hooks';
import {
  calculateFundsAmount,
  getProgress,
  getStatusCode,
  getUnitholderId,
  isApplicantRefused,
  isForeigner,
  isWithoutApplication,
} from '@/store/selectors';
import { type CartItem, requestOrderDays } from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { scrollDown } from '@/store/slices/onboarding';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import Prompt, { PromptBlock } from '@/ui/account/Prompt';
import { useUnknown } from '@/ui/account/useUnknown';
import { ConfirmFundCard } from '@/ui/cart/ConfirmFundCard';
import cartStyles from '@/ui/cart/cartStyles';
import { RiskExpiredDialog } from '@/ui/cart/RiskExpiredDialog';
import { useOrderDays } from '@/ui/cart/useOrderDays';
import { Dialog } from '@/ui/Dialog';
import { TermsCheckRow } from '@/ui/documents/TermsCheckRow';
import { Header } from '@/ui/Header';
import { useCompletion } from '@/ui/kyc/useCompletion';
import { TotalInvestment } from '@/ui/order/TotalInvestment';
import { useOpenRisks } from '@/ui/order/useOpenRisks';
import { PageTrouble } from '@/ui/PageTrouble';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { radius, size, tone } from '@/ui/theme';
import { useCart } from './useCart';

const texts = textTable({
  title: ['Confirm', 'ยืนยันรายการ'],
  mutualFund: ['MUTUAL FUND', 'กองทุนรวม'],
  buysFor: ['Fund account you want to buy ', 'บัญชีกองทุนที่ท่านต้องการซื้อ'],
  account: ['Mutual fund account ', 'บัญชีกองทุนรวม '],
  number: ['Unitholder number: ', 'เลขที่ผู้ถือหน่วยลงทุน : '],
  list: ['List of your funds (', 'รายการกองทุนของท่าน ('],
  total: ['Total investment', 'จำนวนเงินลงทุน'],
  refused: ['Unable to process\nthe transaction', 'ไม่สามารถทำรายการได้'],
  overLimit: [
    'You investment amount is\nexceeding the maximum amount of\n200,000 THB. Please edit.',
    'จำนวนเงินลงทุนของท่านเกิน\n200,000 บาท กรุณาแก้ไขจำนวนเงินใหม่',
  ],
  edit: ['Edit amount', 'แก้ไขจำนวนเงิน'],
  close: ['Close', 'ปิด'],
});

interface Params {
  /**
   * Passed on to confirmationStep and used for nothing else here; it is undefined when the page is
   * opened from the cart.
   */
  isTopup: boolean;
  /** The fund that was just chosen: it begins the list. */
  first: Id;
}

/** What is agreed to: the funds and their amounts. These may come as text, and in another order. */
const contentsOf = (funds: CartItem[]) =>
  funds
    .map(({ fund_no, amount }) => `${fund_no}: ${formatMoney(amount)}`)
    .sort()
    .join();

/**
 * pay doesn't wait for this, so the reports can't hold up the order. The funds are read before the
 * wait for the portfolio, so a cart that changes meanwhile is still reported as it stood at the
 * press.
 */
async function reportCheckout() {
  const { selectedFunds } = store.getState().dashboardReducer;
  const held = await fundsFromPortfolio();
  for (const fund of selectedFunds) {
    const fromPortfolio = held.includes(fund.fund_code[0] ?? '');
    reportFund('begin_checkout', fund, fund.amount, fromPortfolio);
    attributeFund('af_initiated_checkout', fund, fund.amount, fromPortfolio);
  }
}

/** The last look at the cart before a code places the order. Who can't order yet is led on with their account opening. */
export default function ConfirmTransaction({ route: { params } }: PageProps<Params>) {
  const t = useText();
  const { status, retry } = useCart();
  const isGuided = useAppSelector((state) => state.onboardingReducer.isProgressBarVisible);
  const filledIn = useAppSelector((state) => Boolean(getProgress(state)?.isKycCompleted));
  const isNew = useAppSelector(isWithoutApplication);
  const isRefused = useAppSelector(isApplicantRefused);
  const unknown = useUnknown([getUnitholderId, getProgress, getStatusCode, isForeigner]);
  // The order of these exits matters. The checks below read the same account data, so they come
  // after useUnknown; new and refused applicants come next, since they get Prompt whatever the
  // cart holds.
  if (unknown) return <Plain>{unknown}</Plain>;
  if (isNew || isRefused) {
    return (
      <Plain>
        <Prompt place="cart" picture={empty} />
      </Plain>
    );
  }
  // An empty cart offers the way to the funds, except to a customer who is guided and hasn't
  // completed their KYC. With isGuided true and filledIn false it falls through to the blue page
  // at the end, which says that the cart is empty without offering a button.
  if (status === 'empty' && (filledIn || !isGuided)) {
    return (
      <Plain>
        <PromptBlock
          picture={empty}
          title={t(mapCart.cart_Empty)}
          texts={[0, 1, 2]}
          or={false}
          onPress={() => go('Funds')}
        />
      </Plain>
    );
  }
  if (status === 'failed') {
    return (
      <Plain>
        <PageTrouble onRetry={retry} />
      </Plain>
    );
  }
  const header = <Header stepBarEnabled={false} headerTitle={t(texts.title)} onLeftPress={back} />;
  if (status === 'full') return <Order header={header} {...params} />;
  return (
    <Screen ground="blue" header={header}>
      {status === 'loading' ? (
        <ProcessingOverlay />
      ) : (
        <AppText type="t16" style={styles.middle}>
          {`${t(mapCart.cart_Empty)} `}
        </AppText>
      )}
    </Screen>
  );
}

/** Nothing to confirm: what to do instead. */
function Plain({ children }: { children: React.ReactNode }) {
  const t = useText();
  return (
    <Screen
      header={<Header stepBarEnabled={false} color={tone.ink} headerTitle={t(texts.mutualFund)} onLeftPress={back} />}
    >
      {children}
    </Screen>
  );
}

function Order({ header, isTopup, first }: Partial<Params> & { header: React.ReactNode }) {
  const t = useText();
  const funds = useAppSelector((state) => state.dashboardReducer.selectedFunds);
  const amount = useAppSelector(calculateFundsAmount);
  const isFilling = useAppSelector((state) => state.dashboardReducer.cartLoading.length > 0);
  const unitholderId = useAppSelector(getUnitholderId);
  const waitsForDays = useOrderDays();
  const { whenAccepted, isChecking, riskModal } = useOpenRisks();
  const completion = useCompletion();
  const contents = contentsOf(funds);
  // Holds the contents that were ticked rather than a plain yes, so the tick can be compared with
  // what stands there now.
  const [agreedTo, setAgreedTo] = useState<string>();
  // Clearing agreedTo during the render makes React draw again at once, before an outdated tick is
  // shown. It also keeps an old tick from coming back: agree to 1000, change to 2000, and the
  // agreement is dropped, so a return to 1000 needs a new one.
  const isAgree = agreedTo === contents;
  // The terms are accepted for what stood there: what comes, leaves or changes later asks for a new tick.
  if (agreedTo !== undefined && !isAgree) setAgreedTo(undefined);
  // Where the tick stands; the pay button gets this place with the words for a missing agreement.
  // Until the tick is set the button has missing and isn't busy, even if the cart is filling or
  // the order days are awaited.
  const terms = useRef<ComponentRef<typeof View>>(null);
  // One refusal at a time: each of the two dialogs opens on its own word, and close serves both.
  const [refusal, setRefusal] = useState<'foreignerLimit' | 'riskExpired'>();
  const isFirst = ({ fund_no }: CartItem) => Number(String(fund_no) === String(first));
  // Negative when one is the chosen fund, positive when other is, and 0 otherwise, which a stable
  // sort leaves in order. With first 12, the funds 7, 12, 15 become 12, 7, 15; with first
  // undefined nothing moves. The list is copied before it is sorted, because sort changes the
  // array in place and funds belongs to the store.
  const begin = (one: CartItem, other: CartItem) => isFirst(other) - isFirst(one);
  const close = () => setRefusal(undefined);
  // agreedTo is the one from the render that made this function, while the funds come fresh from
  // the store. completion.start is given this same function, so a second run compares the cart of
  // that moment with the earlier agreement. Without a tick agreedTo is undefined, which no
  // contents can equal, so pay stops.
  const pay = () => {
    // After a look at the customer's data this runs again by itself: with what they have agreed to, or not at all.
    if (contentsOf(store.getState().dashboardReducer.selectedFunds) !== agreedTo) return;
    store.dispatch(scrollDown(true));
    reportCheckout();
    // The order of the branches counts. Three strings have a branch of their own, so any string
    // that is left is a refusal for the dialogs. What isn't a string is the list of arguments for
    // go; if it begins with 'OTP_Transaction', go is handed to whenAccepted instead of being
    // called at once.
    const step = confirmationStep(store.getState(), isTopup);
    if (step === 'noDay') {
      store.dispatch(requestOrderDays());
      store.dispatch(showAlert(t(mapCart.cart_noDay)));
    } else if (step === 'incomplete') completion.start(9, pay);
    else if (step === 'application') continueApplication();
    else if (typeof step === 'string') setRefusal(step);
    else if (step[0] === 'OTP_Transaction') whenAccepted(() => go(...step));
    else go(...step);
  };
  const edit = () => {
    // Closed before leaving, so the dialog isn't still open should the customer come back to this
    // page.
    close();
    go('Cart');
  };
  return (
    <Screen ground="blue" header={header} style={{ ...styles.page, ...cartStyles.container }}>
      <AppText type="b16" style={styles.white}>
        {t(texts.buysFor)}
      </AppText>
      <View style={styles.account}>
        <AppText type="b18" style={styles.white}>
          {t(texts.account)}
        </AppText>
        <AppText type="t12" style={styles.white}>
          {t(texts.number) + (unitholderId ?? '')}
        </AppText>
      </View>
      <AppText type="b16" style={styles.white}>
        {`${t(texts.list)}${funds.length})`}
      </AppText>
      <TotalInvestment
        text={t(config.NEW_TRANSACTION === 'true' ? texts.total : mapCart.cart_TotalInvestment)}
        currency={t(mapCart.thb)}
        amount={amount}
      />
      <View ref={terms}>
        <TermsCheckRow isChecked={isAgree} onClick={() => setAgreedTo(isAgree ? undefined : contents)} />
      </View>
      <View style={styles.funds}>
        {[...funds].sort(begin).map((fund) => (
          <ConfirmFundCard key={fund.fund_no} fund={fund} screen="confirm" showsDay />
        ))}
      </View>
      <AwaitingButton
        content={t(mapCart.make_payment)}
        missing={!isAgree && { words: t(mapCart.cart_mustAgree), place: terms }}
        busy={isAgree && (isFilling || waitsForDays || isChecking)}
        onPress={pay}
        style={styles.pay}
      />
      <Dialog
        visible={refusal === 'foreignerLimit'}
        onClose={close}
        picture={<Picture of={limit} on="white" width={size(120)} />}
        title={t(texts.refused)}
        text={t(texts.overLimit)}
        actions={
          <>
            <PrimaryButton content={t(texts.edit)} onPress={edit} />
            <PrimaryButton kind="outline" content={t(texts.close)} onPress={close} />
          </>
        }
      />
      {completion.view}
      {riskModal}
      <RiskExpiredDialog visible={refusal === 'riskExpired'} onClose={close} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: size(16) },
  white: { color: tone.white },
  funds: { gap: size(8) },
  /** At the foot of the page, or below the last fund. */
  pay: { marginTop: 'auto' },
  middle: { margin: 'auto', color: tone.white },
  account: { padding: size(16), borderRadius: radius.card, backgroundColor: tone.deep },
});
