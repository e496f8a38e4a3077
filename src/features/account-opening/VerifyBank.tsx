import { useNavigation, useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goToTab, removePage } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { storage } from '@/platform/storage';
import { forgetPictures } from '@/services/account-opening/applicationPictures';
import { ndidDeadline } from '@/services/account-opening/invitation';
import { cancelRequest, isWithdrawn } from '@/services/account-opening/ndid';
import { reasonOf } from '@/services/http';
import { monthLookup } from '@/shared/dates';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getId } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { getActiveRouteName } from '@/store/slices/navigation';
import {
  displayProgressBar,
  requestUserProgress,
  saveProgressChannel,
  selectBank,
  setRegistrationChannel,
} from '@/store/slices/onboarding';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { evenLines } from '@/ui/evenLines';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { radius, screenHeight, size, tone } from '@/ui/theme';
import { useBusy } from '@/ui/useBusy';
import { WordsButton } from '@/ui/WordsButton';
import { BankGuides, GuidesLink } from './BankGuides';
import { recordsOf } from './records';
import { TimeLeft } from './TimeLeft';

const texts = textTable({
  until: ['Or within ', 'หรือภายในวันที่ '],
  at: [' ', ' เวลา '],
});

const records = recordsOf('ndid countdown');

/** What the phone keeps of an application that was begun before, beside its pictures, after the customer's id. */
const earlier = [
  '_onboarding_step',
  '_personal_detail',
  '_spouse_detail',
  '_residential_address',
  '_contact_address',
  '_occupation_detail',
  '_workplace_address',
  '_checkbox',
  '_document_address',
  '_bank_detail',
];

/** A request that has run out, or whose time nobody knows, gets nearly an hour anew. */
function endOf(attempt: string) {
  const [now, deadline] = [Date.now(), ndidDeadline(attempt)];
  return deadline >= now ? deadline : now + 3_600_000 - 1;
}

/** The provider's app waits for the customer, for an hour. What they do there is heard of on any page. */
export default function VerifyBank() {
  const t = useText();
  const dispatch = useAppDispatch();
  const id = useAppSelector(getId);
  const { verifyAttempt, referenceCode } = useAppSelector(({ onboardingReducer }) => onboardingReducer);
  const end = useMemo(() => endOf(verifyAttempt), [verifyAttempt]);
  const [guides, setGuides] = useState(false);
  const [pressed, press] = useBusy<'ok' | 'cancel'>();

  useEffect(() => {
    dispatch(setRegistrationChannel('ndid'));
    dispatch(saveProgressChannel('ndid'));
    records.opened();
    const { banks, selectedBankIdpId } = store.getState().onboardingReducer;
    const chosen = banks.find((bank) => String(bank.id) === String(selectedBankIdpId));
    if (chosen) dispatch(selectBank(chosen));
    storage.remove(...earlier.map((key) => id + key));
    forgetPictures();
  }, [dispatch, id]);

  // It goes with its request: nobody comes back here to wait for nothing, and the next request has a page of its own.
  const { key } = useRoute();
  const hasFailed = useAppSelector((state) => getActiveRouteName(state) === 'NDID_Error_Message_All');
  useEffect(() => {
    if (hasFailed) removePage(key);
  }, [hasFailed, key]);

  // It may be withdrawn elsewhere while this page stands: on another phone, or by the company.
  const navigation = useNavigation();
  const isOver = useAppSelector(({ onboardingReducer }) => isWithdrawn(onboardingReducer.verificationStatus));
  const wasWithdrawn = useRef(isOver);
  useEffect(() => {
    if (isOver && !wasWithdrawn.current && navigation.isFocused()) goToTab('Feed');
    wasWithdrawn.current = isOver;
  }, [isOver, navigation]);

  // It stands where the page before has its button: an impatient tap on that one must not withdraw the request.
  const [canCancel, allowCancel] = useState(false);
  useEffect(() => {
    const timer = setTimeout(allowCancel, 1000, true);
    return () => clearTimeout(timer);
  }, []);

  const wait = async () => {
    records.tapped('accept');
    press('ok');
    // The home asks again and again for whoever waits.
    await storage.write(`${id}_ndid_confirmation`, 'WAITING').catch(() => {});
    goToTab('Feed');
  };
  const cancel = async () => {
    const isHere = noteHere();
    press('cancel');
    const status = await cancelRequest();
    press(undefined);
    if (!status) return dispatch(showAlert(reasonOf()));
    if (status === 200) {
      dispatch(requestUserProgress());
      dispatch(displayProgressBar(true));
    }
    if (isHere()) goToTab('Feed');
  };

  const day = dayjs(end);
  const date = `${day.format('DD')} ${monthLookup(day.month())}`;
  const reference = `${t(mapOnboarding.transactionRef).trim()}\u00a0`;
  return (
    <BluePage
      isForm
      isLarge={!isShort}
      title={t(mapOnboarding.verifyIdentity)}
      footer={
        <View style={styles.foot}>
          <PrimaryButton content={t(mapOnboarding.ok)} busy={pressed === 'ok'} disabled={!!pressed} onPress={wait} />
          <WordsButton
            type="b16"
            color={tone.page}
            content={t(mapOnboarding.cancel)}
            busy={pressed === 'cancel'}
            disabled={!!pressed || !canCancel}
            onPress={cancel}
          />
        </View>
      }
    >
      <AppText type="t16" style={styles.first}>
        {`${t(mapOnboarding.forPurposeOf)}\n${reference}`}
        <AppText type="b16" style={styles.words}>
          {referenceCode}
        </AppText>
        {')'}
      </AppText>
      <AppText type="t16" style={styles.second}>
        {evenLines(t(mapOnboarding.verifyYourIdentification))}
      </AppText>
      <View style={styles.time}>
        <AppText type="t14" style={styles.words}>
          {t(mapOnboarding.processWithin)}
        </AppText>
        <TimeLeft end={end} onEnd={() => storage.remove(`${id}_VERIFY_BANK_COUNTDOWN`)} />
        <AppText type="t14" style={styles.words}>
          {t(texts.until) + date + t(texts.at) + day.format('HH:mm')}
        </AppText>
      </View>
      <GuidesLink isText onPress={() => setGuides(true)} />
      <BankGuides visible={guides} onClose={() => setGuides(false)} />
    </BluePage>
  );
}

/** A short screen shows how much time is left, and the guides, without a movement. */
const isShort = screenHeight < 600;
const group = size(screenHeight < 740 ? 16 : 24);
const between = isShort ? size(8) : group;

const styles = StyleSheet.create({
  words: { color: tone.white },
  first: { marginTop: between, color: tone.white },
  second: { marginTop: group - size(8), color: tone.white },
  time: { marginTop: between, padding: group, borderRadius: radius.card, backgroundColor: tone.deep },
  foot: { gap: group - size(8) },
});
