/*
 * Takes an amount for one fund, has the order service check it, and puts it into the cart. A press
 * on either button keeps the amount and the next page in `order`, waits for `checkAmount`, and
 * then shows a refusal or hands the answer's risks to the risk warnings. `add` is the callback
 * given to those warnings; it stores the new total and goes on. The cart holds a total for a fund,
 * so the typed amount is added to what lay there before, and `added` remembers this page's own
 * share.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import refused from '@/assets/pictures/notice-refused';
import { back, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { attributeFund, noteOrigin, reportFund } from '@/services/orders/fundReports';
import { checkAmount } from '@/services/orders/orderCheck';
import type { Fund, Id } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { FundSearch, mapFundInfo } from '@/shared/texts/funds';
import { textTable } from '@/shared/textTable';
import { type RootState, store } from '@/store';
import { useAppSelector, useText } from '@/store/hooks';
import { getRiskLevel, isCartFull } from '@/store/selectors';
import { isFund, requestSelectFund } from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { AmountField } from '@/ui/AmountField';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { Card } from '@/ui/Card';
import { AmountLimitDialog } from '@/ui/cart/AmountLimitDialog';
import { useAmountEntry } from '@/ui/cart/useAmountEntry';
import { Dialog } from '@/ui/Dialog';
import ErrorMessageBack from '@/ui/ErrorMessageBack';
import { FundSummary } from '@/ui/fund/FundSummary';
import { Header } from '@/ui/Header';
import { riskWarnings, useRiskWarnings } from '@/ui/order/useRiskWarnings';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

/**
 * Each pair is English, then Thai. `inCart` and `together` end in a space because the figure
 * follows them directly.
 */
const texts = textTable({
  title: ['Specify amount', 'ระบุจำนวนเงิน'],
  ask: ['Enter your purchase amount', 'ระบุจำนวนเงินที่ต้องการซื้อ'],
  amount: ['Amount', 'จำนวน'],
  thb: ['THB', 'บาท'],
  inCart: ['Already in your cart: ', 'มีในตะกร้าอยู่แล้ว '],
  together: ['Together: ', 'รวมเป็น '],
  buyNow: ['Buy now', 'ซื้อทันที'],
  invalidFund: ['This fund cannot be bought at the moment', 'กองทุนนี้ยังไม่เปิดให้ซื้อในขณะนี้'],
  noDate: ['The order cannot be placed today', 'ไม่สามารถทำรายการในวันนี้ได้'],
  ok: ['Ok', 'ตกลง'],
});

interface Params {
  fund: Fund;
  /** "dashboard" where the fund is held and more of it is bought. */
  screen: string;
  /**
   * Only handed on to the next page; it counts as false where the caller leaves it out, as
   * SelectAccount does.
   */
  isTopup: boolean;
  /** The account that it is bought for, and all of the customer's. The order service knows them by itself. */
  items: unknown;
  unitholder: Id | Id[] | null;
}

/** What this page has put into the cart: `total`, upon what lay there `before`. */
interface Added {
  before: number;
  total: number;
}

/**
 * The cart has one entry of each fund: more of it adds up. What this page has put there itself doesn't count, so that an
 * amount can be corrected. Once somebody else has changed it, the entry is as good as any other.
 */
const lyingIn =
  (fundNo: Id, added?: Added) =>
  ({ dashboardReducer }: RootState) => {
    const isIt = isFund(fundNo);
    const { selectedFunds, cartToRestore, cartLoading } = dashboardReducer;
    // The selected funds win; the stored cart is asked only if the fund isn't among them. In
    // neither, the amount is 0.
    const item =
      selectedFunds.find(({ fund_no }) => isIt(fund_no)) ?? cartToRestore?.find((stored) => isIt(stored.fundNo));
    const amount = item?.amount ?? 0;
    // Say 1000 lay there and 500 was added, so the total is 1500. While the entry reads 1500, or
    // the fund is still loading, this gives 1000, and a correction to 700 stores 1700 instead of
    // 2200. If the entry reads 2000, that isn't this page's doing and 2000 counts.
    return added && (amount === added.total || cartLoading.some(isIt)) ? added.before : amount;
  };
/**
 * Rounds to two decimals: 0.1 + 0.2 would be 0.30000000000000004, which becomes 0.3. `lyingIn`
 * compares totals with ===, so a stray fraction would make the page miss its own entry.
 */
const sum = (one: number, other: number) => Math.round((one + other) * 100) / 100;

/**
 * Turns away a visit without a fund before `Amount` is mounted, so the hooks in there can count on
 * having one.
 */
export default function SpecifyAmount({ route: { params } }: PageProps<Params>) {
  const t = useText();
  if (!params?.fund) return <ErrorMessageBack route={{ params: { messages: t(FundSearch[2]) } }} />;
  return <Amount {...params} fund={params.fund} />;
}

/** How much of a fund is to be bought. The order service has a look at it before it goes into the cart. */
function Amount({ fund, screen, isTopup = false }: Partial<Params> & Pick<Params, 'fund'>) {
  const t = useText();
  const { text, amount, fits, wrong, note, type, settle } = useAmountEntry(fund);
  // The button whose check is under way, or undefined. It makes that button busy, the other one
  // disabled, and locks the field.
  const [checking, setChecking] = useState<'Cart' | 'ConfirmTransaction'>();
  const [refusal, setRefusal] = useState<Awaited<ReturnType<typeof checkAmount>>>();
  // A ref, because `add` may run after later renders: what goes into the cart is the amount that
  // was checked at the press, with the page chosen then.
  const order = useRef({ amount, next: 'Cart' as NonNullable<typeof checking> });
  const fromPortfolio = screen === 'dashboard';
  const entry = useRef<ComponentRef<typeof View>>(null);
  // In a browser the field is left before a button is pressed: the minimum must not be bought by that same tap.
  const pressing = useRef(false);
  // Makes a handler. Focus on the field sets false, a pointer going down on the buttons sets true;
  // on blur, `settle` is skipped only if a press is under way and the amount doesn't fit.
  const setPressing = (value: boolean) => () => {
    pressing.current = value;
  };

  const [added, setAdded] = useState<Added>();
  const lying = lyingIn(fund.fund_no, added);
  const before = useAppSelector(lying);

  const add = () => {
    // Read from the store now, not taken from `before`: the cart may have changed since this
    // handler's render, while the check or the warnings were waiting.
    const now = lying(store.getState());
    const total = sum(now, order.current.amount);
    // Must go along with the dispatch. Without it the page would take its own 1500 for an older
    // entry, and the next press would add to that.
    setAdded({ before: now, total });
    const acceptedAtLevel = getRiskLevel(store.getState());
    store.dispatch(requestSelectFund({ ...fund, amount: total, acceptedAtLevel }));
    // The total is reported here, whereas `attributeFund` in `press` gets just the amount typed.
    reportFund('add_to_cart', fund, total, fromPortfolio);
    if (fromPortfolio) noteOrigin(fund, true);
    go(order.current.next, { isTopup, first: fund.fund_no });
  };
  const { warn, riskModal } = useRiskWarnings(add);

  const press = (next: NonNullable<typeof checking>) => async () => {
    // Asked before the service is, so a full cart costs no request.
    if (isCartFull(fund.fund_no)(store.getState())) {
      return store.dispatch(showAlert(t(mapFundInfo.cartLimit)));
    }
    order.current = { amount, next };
    setChecking(next);
    // Must be called before the wait, as it marks the page that `isHere` asks about afterwards.
    const isHere = noteHere();
    const answer = await checkAmount(fund, amount);
    // Cleared before the page is compared, so that the buttons and the field work again for
    // somebody who comes back.
    setChecking(undefined);
    // Who has gone elsewhere meanwhile isn't fetched back.
    if (!isHere()) return;
    if (answer.verdict !== 'fine') return setRefusal(answer);
    attributeFund('af_add_to_cart', fund, amount, fromPortfolio);
    warn(riskWarnings(answer.risk ?? {}));
  };
  // Closes either dialog, since both follow from the verdict in `refusal`.
  const close = () => setRefusal(undefined);
  const verdict = refusal?.verdict;
  // These two verdicts share one dialog and differ in its title; 'limit' has a dialog of its own.
  const isClosed = verdict === 'invalidFund' || verdict === 'noDate';
  // `missing` is false once the amount fits. Otherwise it carries the words and the place to point
  // to: the request to enter something if the field is empty, else the field's note without its
  // first asterisk.
  const buttonTo = (next: NonNullable<typeof checking>) => ({
    missing: !fits && { words: text === '' ? t(texts.ask) : note.replace('*', ''), place: entry },
    disabled: checking !== undefined && checking !== next,
    busy: checking === next,
    onPress: press(next),
  });

  return (
    <Screen
      ground="blue"
      header={<Header stepBarEnabled={false} headerTitle={t(texts.title)} onLeftPress={back} />}
      style={styles.page}
    >
      <Card style={styles.card}>
        <FundSummary fund={fund} />
        <View style={styles.rule} />
        <View ref={entry}>
          <AppText type="b14">{t(texts.ask)}</AppText>
        </View>
        <AmountField
          label={t(texts.amount)}
          unit={t(texts.thb)}
          note={note}
          value={text}
          wrong={wrong}
          disabled={checking !== undefined}
          onChangeText={type}
          onFocus={setPressing(false)}
          onBlur={() => (pressing.current && !fits) || settle()}
        />
        {before > 0 && (
          <AppText type="t12" style={styles.before}>
            {`${t(texts.inCart)}${formatMoney(before)} ${t(texts.thb)}`}
            {fits && `\n${t(texts.together)}${formatMoney(sum(before, amount))} ${t(texts.thb)}`}
          </AppText>
        )}
      </Card>
      <View onPointerDown={setPressing(true)} style={styles.buttons}>
        <AwaitingButton {...buttonTo('Cart')} content={t(mapFundInfo.fundInfo_addToCart)} />
        <AwaitingButton {...buttonTo('ConfirmTransaction')} kind="clear" content={t(texts.buyNow)} />
      </View>
      {riskModal}
      <AmountLimitDialog reason={verdict === 'limit' ? (refusal?.reason ?? '') : undefined} onClose={close} />
      <Dialog
        visible={isClosed}
        onClose={close}
        picture={<Picture of={refused} on="white" width={size(120)} />}
        title={t(verdict === 'noDate' ? texts.noDate : texts.invalidFund)}
        text={refusal?.reason}
        actions={<PrimaryButton content={t(texts.ok)} onPress={close} />}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: size(16) },
  buttons: { gap: size(16) },
  card: { marginBottom: size(8), paddingBottom: size(24) },
  before: { marginTop: size(8), color: tone.grey, textAlign: 'right' },
  rule: { height: 1, marginVertical: size(16), backgroundColor: tone.line },
});
