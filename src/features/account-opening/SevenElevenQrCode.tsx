/*
 * Shows the QR code that the shop scans, and lets the customer go home or change to another
 * verification method. useCounter supplies the code and a way to retry. Opening the page marks the
 * counter as the current channel, in storage under a key of the customer's own and in the store.
 * Going home leaves those marks in place; changing the method clears them, ends the code and
 * replaces the page.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import wordmark from '@/assets/pictures/wordmark';
import { go, replacePage } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { endCode } from '@/services/account-opening/counterCode';
import { save_milestone } from '@/services/account-opening/onboardingStorage';
import { activityLog, recordScreen, recordTap, type Tap, tapEvent } from '@/services/activity';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { saveProgressChannel, setRegistrationChannel } from '@/store/slices/onboarding';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { Dialog } from '@/ui/Dialog';
import { evenLines } from '@/ui/evenLines';
import { Header } from '@/ui/Header';
import { Icon } from '@/ui/Icon';
import { PageTrouble } from '@/ui/PageTrouble';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { QrCode } from '@/ui/pictures/QrCode';
import { Ring } from '@/ui/Ring';
import { Screen } from '@/ui/Screen';
import { heightPercentageToDP, isPad, scale, size, tone } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';
import { useCounter } from './useCounter';

const texts = textTable({
  title: ['Scan QR Code', 'สแกน QR Code'],
  tell: [
    'Please inform 7-Eleven staff to scan the QR Code and proceed with Identification Verification process',
    'กรุณาแจ้งพนักงาน 7-Eleven เพื่อแสกน\nQR Code และเริ่มยืนยันตัวตนเพื่อเปิดบัญชี',
  ],
  change: ['Select another verification method', 'เปลี่ยนรูปแบบการยืนยันตัวตน'],
  sure: ['Would you like to change the\nidentity verification methods?', 'ท่านต้องการเปลี่ยนรูปแบบ\nการยืนยันตัวตน'],
  ok: ['Ok', 'ตกลง'],
  cancel: ['Cancel', 'ยกเลิก'],
});

/**
 * Spread into each tap report, and also the source of the screen report and the activity log
 * words.
 */
const place = { section: 'kyc flow', screen: 'seven eleven qr code' };
const record = (element: string, type: string, location?: string, more: Partial<Tap> = {}) =>
  tapEvent('tap_button', { ...place, element, type, location, ...more });
/**
 * Tells the answers given in the dialog from taps on the page itself, which send no location.
 */
const inDialog = 'popup change kyc method';

/** On a short screen the words below stay in sight. */
const side = Math.min(scale(isPad ? 150 : 220), heightPercentageToDP(65) - size(248));

/** The code that a shop scans to verify who the customer is. */
export default function SevenElevenQrCode() {
  const t = useText();
  const dispatch = useAppDispatch();
  const { key } = useRoute();
  // The id keeps the marks of different customers on one phone apart: id 42 gives "42_SEVEN". The
  // same key is needed to remove the mark in `change`.
  const milestone = `${useAppSelector(({ auth }) => auth.id)}_SEVEN`;
  const [asks, setAsks] = useState(false);
  // The code has three states in the layout below: a filled code is drawn, null shows the trouble
  // card with a retry, and anything else shows the ring.
  const { code, retry } = useCounter();

  // Runs on opening and again if the customer's id changes, since the key is made from it.
  // Whatever is set here has to be undone in `change`.
  useEffect(() => {
    save_milestone(milestone, '0');
    recordScreen(place.section, place.screen);
    dispatch(saveProgressChannel('counter_service'));
    dispatch(setRegistrationChannel('counter_service'));
  }, [dispatch, milestone]);

  // Neither ends the code nor clears the marks, so the application still counts as one at the
  // counter. The arrow in the header goes to the same place, but without this report.
  const home = () => {
    recordTap({ ...place, element: 'submit' });
    go('Feed');
  };
  const askToChange = () => {
    record('change kyc method', 'text');
    setAsks(true);
  };
  // Also serves as the dialog's onClose, so closing it by other means is reported as a cancel too.
  const cancel = () => {
    record('cancel', 'text', inDialog);
    setAsks(false);
  };
  // Undoes what opening the page set up: the code is ended, the mark removed and both channels
  // emptied. These come before the page is replaced, so that the choice of methods starts without
  // traces of the counter.
  const change = () => {
    record('submit', 'icon', inDialog);
    activityLog(`${place.screen} : submit`, '');
    setAsks(false);
    endCode();
    storage.remove(milestone);
    dispatch(saveProgressChannel(''));
    dispatch(setRegistrationChannel(''));
    // Replacing by key takes this page off the stack, so going back cannot return to a code that
    // has been ended.
    replacePage(key, 'VerifyMethod', { message: 'ChangeVerifyMethod' });
  };
  // The shop mark in the middle grows with the code. For a side of 200 it is 46 wide, and the icon
  // within takes 0.7 of that, about 32.
  const mark = side * 0.23;
  return (
    <Screen
      ground="blue"
      header={<Header stepBarEnabled={false} headerTitle={t(texts.title)} onLeftPress={() => go('Feed')} />}
      footer={
        <>
          <WordsButton content={t(texts.change)} type="b16" color={tone.white} onPress={askToChange} />
          <PrimaryButton content={t(texts.ok)} onPress={home} style={styles.ok} />
        </>
      }
      style={styles.page}
    >
      <Picture of={wordmark} width={size(120)} />
      {code ? (
        <QrCode value={code} size={side} mark={mark}>
          <Icon name="shop" size={mark * 0.7} color={tone.deep} />
        </QrCode>
      ) : (
        <Card style={styles.place}>
          {code === null ? <PageTrouble small onRetry={retry} /> : <Ring size={size(48)} />}
        </Card>
      )}
      <Card style={styles.tell}>
        <Icon name="ticked" size={size(24)} color={tone.blue} />
        <AppText type="t14" style={styles.words}>
          {evenLines(t(texts.tell))}
        </AppText>
      </Card>
      <Dialog
        visible={asks}
        title={t(texts.sure)}
        onClose={cancel}
        actions={
          <>
            <PrimaryButton content={t(texts.ok)} onPress={change} />
            <PrimaryButton content={t(texts.cancel)} kind="outline" onPress={cancel} />
          </>
        }
      />
    </Screen>
  );
}

/**
 * The card that stands in for the code is measured from the same `side` plus 32, so a side of 200
 * gives a square of 232. If the size of the code changes, the space for the ring and the trouble
 * card follows.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: size(16) },
  place: { width: side + 32, height: side + 32, alignItems: 'center', justifyContent: 'center' },
  tell: { alignSelf: 'stretch', flexDirection: 'row', gap: size(16) },
  words: { flex: 1 },
  ok: { marginTop: size(8) },
});
