import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { BankPage, type BankPageProps, type Place } from '@/platform/BankPage';
import { config } from '@/platform/config';
import { links } from '@/platform/links';
import { ownLink } from '@/platform/openLink';
import { isBankPage, openUnpaidOrders } from '@/services/orders/payments';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { removeTransactionDetails } from '@/store/slices/dashboard';
import { checkRegistrationKBank, handleKBankPendingPayment, setPaymentData } from '@/store/slices/payment';
import { Arriving } from '@/ui/Arriving';
import { Header } from '@/ui/Header';
import { Icon } from '@/ui/Icon';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

const close = { english: 'Close', thai: 'ปิด' };
const title = 'Payment';
const approve = 'Please, approve your registration in kBank application';

/** The bank tells by the titles of its pages how things stand. */
const refusedTitles = ['Application Failed', 'การสมัครไม่สำเร็จ'];
const registeredTitles = ['Registration Success', 'ความสำเร็จในการลงทะเบียน'];
const sentTitle = 'PayPlus Processing';

const bankScheme = () => config.VUD_APP.split('//')[0] ?? '';

/** Hands a link to the app that it is for, once, however often the page follows it. */
function useLinks() {
  const last = useRef<string>(undefined);
  const follow = useCallback((url: string) => {
    if (url === last.current) return;
    last.current = url;
    if (url.startsWith(ownLink)) links.follow(url);
    else if (url.startsWith(bankScheme())) links.open(url).catch(() => {});
  }, []);
  const forget = useCallback(() => {
    last.current = undefined;
  }, []);
  return { follow, forget };
}

interface Params {
  source: BankPageProps['source'];
  /** The bank debits an account that is registered with it, or registers one. */
  isSSO: boolean;
}

/** The pages of a bank on which an order is paid. What came of it is asked of the bank itself. */
export default function WebViewPayment({ route: { params } }: PageProps<Params>) {
  const { source, isSSO } = params ?? {};
  const t = useText();
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector((state) => state.paymentReducer.loading);
  const page = useRef<{ goBack: () => void }>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  const [hasWayBack, setWayBack] = useState(true);
  const [isSent, setSent] = useState(false);
  const [notice, setNotice] = useState<string>();
  const [hasBankApp, setBankApp] = useState(false);
  const { follow, forget } = useLinks();
  useEffect(() => void links.canOpen(config.VUD_APP).then(setBankApp), []);

  const move = useCallback(
    (place: Place) => {
      if (place.url.startsWith(ownLink)) return follow(place.url);
      forget();
      if (hasBankApp && place.url.includes(`URI=${config.VUD_APP}`)) go('VudLoading', { inApp: true });
      setCanGoBack(place.canGoBack);
      setWayBack(true);
      if (!isBankPage(place.url)) return;
      if (refusedTitles.includes(place.title)) go('FailedPayment');
      if (registeredTitles.includes(place.title)) {
        setNotice(approve);
        setWayBack(false);
        dispatch(checkRegistrationKBank());
      }
      const sent = place.title === sentTitle && !place.byForm;
      if (sent) dispatch(handleKBankPendingPayment());
      setSent(sent);
    },
    [dispatch, follow, forget, hasBankApp],
  );
  const hand = useCallback((handedOver: boolean) => setWayBack(!handedOver), []);
  const leave = () => {
    if (canGoBack && page.current) return page.current.goBack();
    if (isSSO) {
      // No later link may debit for a registration that was given up.
      dispatch(setPaymentData({ deferredPayment: {} }));
      return back();
    }
    dispatch(removeTransactionDetails());
    openUnpaidOrders();
  };
  return (
    <Screen
      ground="white"
      scroll={false}
      style={styles.page}
      header={
        <Header
          color={tone.ink}
          headerTitle={title}
          stepBarEnabled={false}
          onLeftPress={hasWayBack && !isBusy ? leave : undefined}
          onRightPress={isSent ? () => go('KBankApprovePayment') : undefined}
          rightLabel={t(close)}
          rightElement={<Icon name="x" size={size(30)} />}
        />
      }
    >
      {source && (
        <Arriving>
          {(onEnd) => (
            <BankPage
              ref={page}
              source={source}
              title={title}
              onPlace={move}
              onLink={follow}
              onHandedOver={hand}
              onEnd={onEnd}
            />
          )}
        </Arriving>
      )}
      {isBusy && (
        <View style={styles.over}>
          <ProcessingOverlay color={tone.ink} text={notice} textStyle={styles.words} />
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: size(16), paddingBottom: 0 },
  over: { ...StyleSheet.absoluteFill, backgroundColor: tone.white },
  words: { color: tone.ink },
});
