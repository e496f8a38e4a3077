/*
 * Explains why an NDID request failed and offers another verification method or a new request. On
 * opening it withdraws the old request, and both buttons stay busy until that wait is over. A new
 * request leads to ReferenceCode if it opens and to an alert if it does not. Either way forward
 * takes this page off the stack, so that it stands for one failure only.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import refused from '@/assets/pictures/notice-refused';
import { go, pop, removePage } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps, RouteName } from '@/navigation/pages';
import { leaveRequest, openRequest } from '@/services/account-opening/ndid';
import { reasonOf } from '@/services/http';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { within } from '@/shared/within';
import { useAppDispatch, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { size, tone } from '@/ui/theme';
import { useBusy } from '@/ui/useBusy';
import { contact, withoutCode } from './refusals';

const texts = textTable({
  title: ['Sorry,\nwe are unable to proceed', 'ขออภัย\nไม่สามารถดำเนินการต่อได้'],
  again: ['Try again with a new reference code', 'ลองอีกครั้งด้วยรหัสอ้างอิงใหม่'],
});
/** What has no number of its own. */
const outcomes = textTable({
  TIMEOUT: [
    'You haven’t verified your identity during the specified period, please try again.',
    'ท่านไม่ได้ทำการยืนยันตัวตนในช่วงเวลาที่กำหนด กรุณาลองใหม่อีกครั้ง',
  ],
  REJECTED: [
    'The request was refused in the app of your identity provider. You can make a new one.',
    'คำขอถูกปฏิเสธในแอปของผู้\u2060ให้\u2060บริการยืนยันตัวตน ท่านสามารถทำรายการใหม่ได้',
  ],
  IDP_NOT_FOUND: [
    'We could not find any identity provider for you. Please try again, or select another verification method.',
    'ไม่พบผู้\u2060ให้\u2060บริการยืนยันตัวตนสำหรับท่าน กรุณาลองใหม่อีกครั้ง หรือเลือกวิธียืนยันตัวตนอื่น',
  ],
});

/**
 * The same table under a wider type, so that a key put together at run time can be looked up. The
 * type promises a text for every key, but an unknown one gives undefined, which the fallback below
 * relies on.
 */
const codeTexts: Readonly<Record<string, (typeof mapOnboarding)['errorCode30000']>> = mapOnboarding;
/**
 * Named outcomes are tried first, then the numbered texts. "TIMEOUT" is found in `outcomes`; 30000
 * becomes the key "errorCode30000". A code without a text falls back to that of 30000. Only the
 * numbered texts pass through withoutCode.
 */
const explanation = (message: string | number = '') =>
  message in outcomes
    ? outcomes[message as keyof typeof outcomes]
    : withoutCode(codeTexts[`errorCode${message}`] ?? mapOnboarding.errorCode30000);

/** A request to be vouched for came to nothing. Opening the page withdraws it: only then a new one can begin. */
export default function NDID_Error_Message_All({ route: { params } }: PageProps<{ message: string | number }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  // Turns true once and never back, so the buttons wait for the withdrawal on the first showing
  // only.
  const [isWithdrawn, setWithdrawn] = useState(false);
  // Covers the opening of a new request. Meanwhile the second button shows as busy and the first
  // is merely disabled, so the two ways on cannot run at once.
  const [busy, setBusy] = useBusy<true>();
  useEffect(() => {
    // The time limit keeps a slow withdrawal from blocking the buttons for good.
    within(10_000, leaveRequest()).then(() => setWithdrawn(true));
  }, []);

  const { key } = useRoute();
  /** The page is about one request. What fails next is withdrawn by a page of its own. */
  const goOn = (page: RouteName) => {
    // ReferenceCode reads this message and then leaves to the Feed tab instead of going back. The
    // new page is opened first; the key makes sure that the removal hits this page and not the one
    // now on top.
    go(page, { message: 'onboarding_failed' });
    removePage(key);
  };
  const again = async () => {
    // Taken before the request goes out, to tell afterwards whether the customer still looks at
    // this page.
    const isHere = noteHere();
    setBusy(true);
    const isOpen = await openRequest();
    // Released before the check below, so the buttons are freed even if the customer has meanwhile
    // gone elsewhere. In that case neither a page nor an alert follows.
    setBusy(undefined);
    if (!isHere()) return;
    if (isOpen) goOn('ReferenceCode');
    else dispatch(showAlert(reasonOf()));
  };
  return (
    <NoticePage
      header={<Header stepBarEnabled={false} onLeftPress={() => pop()} />}
      picture={refused}
      title={t(texts.title)}
      text={t(explanation(params?.message))}
      action={{
        content: t(mapOnboarding.RegisterMethod),
        busy: !isWithdrawn,
        disabled: busy,
        onPress: () => goOn('VerifyMethod'),
      }}
      second={{ content: t(texts.again), busy: busy || !isWithdrawn, onPress: again }}
    >
      <AppText type="b14" style={styles.contact}>
        {t(contact)}
      </AppText>
    </NoticePage>
  );
}

const styles = StyleSheet.create({ contact: { marginTop: size(24), color: tone.white, textAlign: 'center' } });
