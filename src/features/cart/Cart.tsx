/*
 * Shows the cart and, on the other half of a switch, the orders that still wait for payment.
 * Whenever the page comes to the front, useView chooses the half, and the unitholders and pending
 * orders are asked for again. Until the account and the progress of the application are known, a
 * skeleton of the chosen half may stand in. After that, Funds follows the status from useCart and
 * picks the card, the trouble page or the ways on from an empty cart.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import empty from '@/assets/pictures/notice-empty';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { useOpensTab } from '@/navigation/useOpensTab';
import { allUnitholders } from '@/services/pvd/providentFund';
import { mapCart } from '@/shared/texts/cart';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import {
  getProgress,
  getUnitholderId,
  getUnitholderPVD,
  isApplicantRefused,
  isWithoutApplication,
} from '@/store/selectors';
import { requestPendingOrders } from '@/store/slices/payment';
import { AppText } from '@/ui/AppText';
import Prompt, { offerTo, PromptBlock } from '@/ui/account/Prompt';
import { useUnknown } from '@/ui/account/useUnknown';
import { BackArrowHeader } from '@/ui/LeaveButton';
import { PageTrouble } from '@/ui/PageTrouble';
import { Screen } from '@/ui/Screen';
import { Segmented } from '@/ui/Segmented';
import { cardSide, size, tone } from '@/ui/theme';
import { AccountCard, AccountSkeleton } from './AccountCard';
import { OrdersSkeleton, UnpaidOrders } from './UnpaidOrders';
import { useCart } from './useCart';

const texts = textTable({
  title: ['Transaction', 'ทำรายการ'],
  cart: ['Cart', 'ตะกร้ากองทุน'],
  unpaid: ['Pending payment', 'รอการชำระเงิน'],
});

type Part = 'cart' | 'unpaid';

/** The cart shows first, unless somebody comes back from the payment of an order. */
function useView(frompage?: string) {
  const navigation = useNavigation();
  const [view, setView] = useState<Part>('cart');
  // A ref lets the focus callback keep its empty dependency list and still read the latest wish.
  // If the callback depended on frompage, clearing the parameter below would run it again and turn
  // the view straight back to the cart.
  const wanted = useRef<Part>('cart');
  wanted.current = frompage === 'selectbank' ? 'unpaid' : 'cart';
  useFocusEffect(useCallback(() => setView(wanted.current), []));
  useEffect(() => {
    // The parameter counts once. On 'selectbank' the view becomes 'unpaid' and frompage is
    // cleared. The next render sets wanted to 'cart' but leaves the view alone, so the cart shows
    // again the next time the page comes to the front.
    if (frompage !== 'selectbank') return;
    setView('unpaid');
    navigation.setParams({ frompage: undefined } as never);
  }, [navigation, frompage]);
  return [view, setView] as const;
}

/** What is to be bought, and what has been ordered but not paid yet. */
export default function Cart({ route: { params } }: PageProps<{ frompage: string }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const opensTab = useOpensTab();
  const account = useAppSelector(getUnitholderId);
  const [view, setView] = useView(params?.frompage);
  const skeleton = view === 'cart' ? <AccountSkeleton /> : <OrdersSkeleton />;
  const unknown = useUnknown([getUnitholderId, getProgress], { skeleton });
  const parts = (['cart', 'unpaid'] as const).map((value) => ({ value, label: t(texts[value]) }));
  // account is a dependency too: when it arrives while the page is in front, the callback runs
  // again and asks for the pending orders that were skipped without it.
  useFocusEffect(
    useCallback(() => {
      allUnitholders();
      if (account) dispatch(requestPendingOrders());
    }, [dispatch, account]),
  );
  return (
    <Screen part={view} style={styles.page}>
      {!opensTab && <BackArrowHeader color={tone.ink} style={styles.back} />}
      <AppText type="l30" role="heading" style={styles.title}>
        {t(texts.title)}
      </AppText>
      <Segmented label={t(texts.title)} halves parts={parts} value={view} onChange={setView} style={styles.views} />
      {unknown ?? (view === 'cart' ? <Funds /> : <UnpaidOrders />)}
    </Screen>
  );
}

function Funds() {
  const { status, retry } = useCart();
  const isNew = useAppSelector(isWithoutApplication);
  const isRefused = useAppSelector(isApplicantRefused);
  // A full cart goes first, so a new or refused applicant with funds still gets the card; isNew
  // and isRefused matter for an empty cart alone. Any status not named here shows the skeleton.
  if (status === 'full') return <AccountCard />;
  if (status === 'failed') return <PageTrouble onRetry={retry} />;
  if (status === 'empty') return isNew || isRefused ? <Prompt place="cart" picture={empty} /> : <Nothing />;
  return <AccountSkeleton />;
}

/** Ways on from an empty cart. */
function Nothing() {
  const member = useAppSelector(getUnitholderPVD);
  const account = useAppSelector(getUnitholderId);
  const t = useText();
  const openProvidentFund = () => {
    if (!member) return go('PVDOnboadingVerifyMember', { message: 'pvd_onboarding' });
    // The order counts: PVD_Portfolio has to follow Portfolio to be the page that is left in
    // front.
    go('Portfolio');
    // With both kinds of account that tab opens on their summary.
    if (account) go('PVD_Portfolio', { fromMultiplePort: true, param: 'multipage' });
  };
  return (
    <PromptBlock
      picture={empty}
      title={t(mapCart.cart_Empty)}
      texts={[0, 1, 2]}
      second={offerTo(member)}
      or
      onPress={() => go('Funds')}
      onSecond={openProvidentFund}
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 0 },
  /** The line of the arrow, not its box, stands at the column. */
  back: { marginLeft: cardSide, marginBottom: size(16) },
  title: { marginHorizontal: cardSide, marginBottom: size(16) },
  views: { marginHorizontal: cardSide - size(6), marginBottom: size(16) },
});
