import dayjs from 'dayjs';
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import laserPicture from '@/assets/pictures/photo-laser-code';
import { back, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { activityLog, recordScreen, type Tap, tapEvent } from '@/services/activity';
import { get } from '@/services/http';
import { checkCard, type IdentityDetail, identityDetailKey, openRequest } from '@/services/ndid';
import { stored_identity_detail, storedRecord } from '@/services/onboardingStorage';
import { profilePaths } from '@/services/profilePaths';
import type { Answer, PersonalDetails } from '@/services/types';
import { whileConnected } from '@/services/whileConnected';
import { cardChecks } from '@/shared/cardChecks';
import { formatFromIso, formatToIso } from '@/shared/dates';
import type { TextEntry } from '@/shared/language';
import { normalizeLazerCode, normalizeNumber } from '@/shared/normalizers';
import { format_idcard } from '@/shared/patterns';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import type { Input } from '@/ui/AppTextInput';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { BluePage } from '@/ui/BluePage';
import { DateField } from '@/ui/DateField';
import { Dialog } from '@/ui/Dialog';
import { Icon } from '@/ui/Icon';
import { LoadingModal } from '@/ui/LoadingModal';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { TapArea } from '@/ui/TapArea';
import { TextField, type TextFieldProps } from '@/ui/TextField';
import { size, tone } from '@/ui/theme';
import { useBusy } from '@/ui/useBusy';

const texts = textTable({
  numberId: ['ID Card', 'เลขบัตรประชาชน'],
  firstNameTh: ['Name', 'ชื่อ'],
  lastNameTh: ['Surname', 'นามสกุล'],
  birthday: ['Date of Birth', 'วันเกิด'],
  lazerCode: ['Laser Code', 'หมายเลขหลังบัตรประชาชน 12 หลัก'],
  help: ['What is the laser code?', 'เลขหลังบัตรคืออะไร'],
  capitals: ['Please fill in only capital letters and numbers', 'กรอกตัวอักษรตัวใหญ่ และตัวเลขไม่ต้องใส่ขีด'],
});

type Field = keyof typeof cardChecks;
type Card = Record<Field, string>;
const fields = ['numberId', 'firstNameTh', 'lastNameTh', 'birthday', 'lazerCode'] as const satisfies Field[];
const empty: Card = { numberId: '', firstNameTh: '', lastNameTh: '', birthday: '', lazerCode: '' };

/** How the reports name what is typed. */
const elements = {
  numberId: 'id card number',
  firstNameTh: 'name',
  lastNameTh: 'last name',
  lazerCode: 'laser code',
} as const;

/** What is known of the card: an investor's from the service, an applicant's from the last time that it was filled in. */
async function knownCard(isInvestor: boolean): Promise<Partial<Card>> {
  if (!isInvestor) {
    const { birthday, ...card } = (await storedRecord<IdentityDetail>(identityDetailKey())) ?? {};
    return { ...card, birthday: formatToIso(birthday) };
  }
  const { data = {} } = await get<Answer<PersonalDetails>>(profilePaths.getPersonalDetails);
  const { identification, firstNameTh, lastNameTh, lazerCode, birthDate } = data;
  return { numberId: identification?.no, firstNameTh, lastNameTh, lazerCode, birthday: birthDate };
}

/** The ID card of a customer, which the registration office compares with its own records. */
export default function VerifyByNDID({ route: { params } }: PageProps<{ isConvertCustomerFlow: string }>) {
  const t = useText();
  const { convertedCustomer, hasConvertedCustomer = false } = useAppSelector(({ auth }) => auth);
  const [section, screen] = convertedCustomer
    ? ['pvd convert flow', 'convert dopa field']
    : ['kyc flow', 'ndid dopa field'];
  const [card, setCard] = useState(empty);
  const [wrong, setWrong] = useState<Partial<Record<Field, TextEntry>>>({});
  const [isFixed, setFixed] = useState(false);
  const [explains, setExplains] = useState(false);
  const [busy, setBusy] = useBusy<true>();
  const inputs = useRef<Partial<Record<Field, Input | null>>>({}).current;
  const birthday = useRef<{ focus: () => void }>(null);
  const range = useMemo(() => {
    const today = dayjs();
    const yesterday = today.subtract(1, 'day');
    return { minimumDate: today.subtract(100, 'year').toDate(), maximumDate: yesterday.subtract(20, 'year').toDate() };
  }, []);

  useEffect(() => recordScreen(section, screen), [section, screen]);
  useEffect(() => {
    knownCard(hasConvertedCustomer).then((known) => {
      // What has been typed meanwhile stands.
      setCard((now) => Object.fromEntries(fields.map((field) => [field, now[field] || known[field] || ''])) as Card);
      setFixed(hasConvertedCustomer && known.numberId?.length === 13);
    });
  }, [hasConvertedCustomer]);

  const record = (event: string, tap: Omit<Tap, 'section' | 'screen'>) => tapEvent(event, { section, screen, ...tap });
  const change = (field: Field, value: string) => setCard((before) => ({ ...before, [field]: value }));
  const check = (field: Field, value: string) => {
    const complaint = cardChecks[field](value);
    setWrong((before) => ({ ...before, [field]: complaint }));
    return !complaint;
  };
  const complaint = fields.map((field) => cardChecks[field](card[field])).find(Boolean);

  /** What all typed fields have in common. */
  const typed = (field: keyof typeof elements): TextFieldProps => ({
    label: t(texts[field]),
    required: true,
    onBlue: true,
    value: card[field],
    error: wrong[field] && t(wrong[field]),
    onChangeText: (value) => change(field, value),
    onFocus: () => field !== 'lazerCode' && setWrong((before) => ({ ...before, [field]: undefined })),
    onBlur() {
      const value = card[field].trim();
      change(field, value);
      const isValid = check(field, value);
      record('tap_input', { element: elements[field], type: 'text input', more: { element_value: isValid } });
    },
    ref(input) {
      inputs[field] = input;
    },
  });

  const verify = async () => {
    const isHere = noteHere();
    const { numberId, firstNameTh, lastNameTh, birthday } = card;
    const detail: IdentityDetail = {
      numberId,
      firstNameTh: firstNameTh.trim(),
      lastNameTh: lastNameTh.trim(),
      lazerCode: card.lazerCode.replace(/-/g, ''),
      birthday: formatFromIso(birthday),
      birth_date: `${birthday}T00:00:00.000Z`,
    };
    record('tap_button', { element: 'next' });
    const { lazerCode: _, ...logged } = detail;
    activityLog(`${screen} : next`, { ...logged, numberId: numberId.slice(-4) });
    setBusy(true);
    // A phone that keeps nothing can still ask.
    if (params?.isConvertCustomerFlow === 'true') await storage.write('isConvertCustomerFlow', 'true').catch(() => {});
    await stored_identity_detail(identityDetailKey(), JSON.stringify(detail)).catch(() => {});
    const found = await whileConnected(checkCard(detail));
    const isReady = found === 'passed' && (await openRequest());
    if (!isHere()) return;
    if (isReady) go('IntroNDID');
    else if (found === 'expired') go('comp_mf_account_opening_fail_identity_card_expired_date');
    else if (found === 'differs') go('Modal', { ndidOpenAccountFlow: true });
    else go('Modal', { error: 'DOPA_API_ERROR', ndidOpenAccountFlow: true });
  };
  const leave = () => {
    record('tap_button', { element: 'icon chevron left', type: 'icon' });
    activityLog(`${screen} : icon chevron left`, '');
    back();
  };
  const explain = (opens: boolean) => {
    record('tap_button', { element: 'info', location: 'laser code field', type: 'icon' });
    setExplains(opens);
  };

  if (busy) return <LoadingModal />;
  const info = (
    <TapArea label={t(texts.help)} hitSlop={12} onPress={() => explain(true)}>
      <Icon name="info" size={size(24)} color={wrong.lazerCode ? tone.loss : tone.faint} />
    </TapArea>
  );
  return (
    <BluePage isForm isLarge title={t(mapOnboarding.completeIdentityCardDetails)} leave={{ onPress: leave }}>
      <View style={styles.fields}>
        <TextField
          {...typed('numberId')}
          value={format_idcard(card.numberId)}
          disabled={isFixed}
          maxLength={17}
          inputMode="numeric"
          returnKeyType="next"
          onChangeText={(text) => change('numberId', normalizeNumber(text).slice(0, 13))}
          onSubmitEditing={() => inputs.firstNameTh?.focus()}
        />
        <TextField {...typed('firstNameTh')} returnKeyType="next" onSubmitEditing={() => inputs.lastNameTh?.focus()} />
        <TextField {...typed('lastNameTh')} returnKeyType="next" onSubmitEditing={() => birthday.current?.focus()} />
        <DateField
          ref={birthday}
          {...range}
          label={t(texts.birthday)}
          required
          onBlue
          value={formatFromIso(card.birthday)}
          error={wrong.birthday && t(wrong.birthday)}
          onChange={(date) => {
            record('tap_input', { element: 'date of birth', type: 'date picker', more: { element_value: true } });
            const day = formatToIso(date);
            if (check('birthday', day)) change('birthday', day);
          }}
        />
        <TextField
          {...typed('lazerCode')}
          value={normalizeLazerCode(card.lazerCode)}
          maxLength={14}
          autoCapitalize="characters"
          onChangeText={(text) => change('lazerCode', normalizeLazerCode(text.toUpperCase(), card.lazerCode))}
          end={info}
        />
      </View>
      <AwaitingButton
        content={t(mapOnboarding.next)}
        missing={complaint && { words: t(complaint) }}
        onPress={verify}
        style={styles.next}
      />
      <Dialog
        visible={explains}
        picture={<Picture of={laserPicture} on="white" width={size(200)} />}
        title="Laser Code"
        text={t(texts.capitals)}
        onClose={() => setExplains(false)}
        actions={<PrimaryButton content={t(mapOnboarding.ok)} onPress={() => explain(false)} />}
      />
    </BluePage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: size(8), marginTop: size(24), marginBottom: size(24) },
  next: { marginTop: 'auto' },
});
