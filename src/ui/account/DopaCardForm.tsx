import dayjs from 'dayjs';
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import laserPicture from '@/assets/pictures/photo-laser-code';
import type { Tap } from '@/services/activity';
import { cardChecks } from '@/shared/cardChecks';
import { formatFromIso, formatToIso } from '@/shared/dates';
import type { TextEntry } from '@/shared/language';
import { normalizeApostrophes, normalizeLazerCode, normalizeNumber } from '@/shared/normalizers';
import { format_idcard } from '@/shared/patterns';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import type { Input } from '../AppTextInput';
import { AwaitingButton } from '../AwaitingButton';
import { BluePage } from '../BluePage';
import { DateField } from '../DateField';
import { Dialog } from '../Dialog';
import { Icon } from '../Icon';
import { LoadingModal } from '../LoadingModal';
import { PrimaryButton } from '../PrimaryButton';
import { Picture } from '../pictures/Picture';
import { TapArea } from '../TapArea';
import { TextField, type TextFieldProps } from '../TextField';
import { size, tone } from '../theme';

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
/** What somebody's paper says. The number has no blanks, the code no dashes, the day is written in ISO. */
export type Card = Record<Field, string>;
const order = ['numberId', 'firstNameTh', 'lastNameTh', 'birthday', 'lazerCode'] as const satisfies Field[];
const empty: Card = { numberId: '', firstNameTh: '', lastNameTh: '', birthday: '', lazerCode: '' };

/** A field by its words, and what is wrong with what stands in it. */
export type PaperField = readonly [label: TextEntry, check: (value: string) => TextEntry | undefined];
/** A paper without a code on its back is a passport. */
export type Paper = Readonly<Record<Exclude<Field, 'lazerCode'>, PaperField> & { lazerCode?: PaperField }>;
export const idCard: Required<Paper> = {
  numberId: [texts.numberId, cardChecks.numberId],
  firstNameTh: [texts.firstNameTh, cardChecks.firstNameTh],
  lastNameTh: [texts.lastNameTh, cardChecks.lastNameTh],
  birthday: [texts.birthday, cardChecks.birthday],
  lazerCode: [texts.lazerCode, cardChecks.lazerCode],
};

/** What is wrong with a field. */
export const complaintOf = (paper: Paper, card: Card, field: Field) => paper[field]?.[1](card[field]);

interface Props {
  title: string;
  paper?: Paper;
  /** What is on record, as soon as it is known. What has been typed meanwhile stands. */
  known?: Partial<Card>;
  /** The number on record is the customer's own. One that can't be right is none. */
  fixesNumber?: boolean;
  /** Nobody younger is asked. */
  minimumAge?: number;
  /** What the way on still waits for; if not told otherwise, for everything that is wrong. */
  missing?: (card: Card) => TextEntry | undefined;
  busy: boolean;
  /** Reports what happens, in the name of the page. */
  record: (event: 'tap_input' | 'tap_button', tap: Omit<Tap, 'section' | 'screen'>) => void;
  onNext: (card: Card) => void;
  onLeave: () => void;
}

/** Copies an ID card, or a passport. */
export function DopaCardForm(props: Props) {
  const { title, paper = idCard, known, fixesNumber, minimumAge = 0, busy, record, onNext, onLeave } = props;
  const t = useText();
  const [card, setCard] = useState(empty);
  const [wrong, setWrong] = useState<Partial<Record<Field, TextEntry>>>({});
  const [isAsked, setAsked] = useState(false);
  const [explains, setExplains] = useState(false);
  const inputs = useRef<Partial<Record<Field, Input | null>>>({}).current;
  const birthday = useRef<{ focus: () => void }>(null);
  const isCard = paper.lazerCode !== undefined;
  const range = useMemo(() => {
    const today = dayjs();
    const yesterday = today.subtract(1, 'day');
    return {
      minimumDate: today.subtract(100, 'year').toDate(),
      maximumDate: yesterday.subtract(minimumAge, 'year').toDate(),
    };
  }, [minimumAge]);
  useEffect(() => {
    if (!known) return;
    setCard((now) => Object.fromEntries(order.map((field) => [field, now[field] || known[field] || ''])) as Card);
  }, [known]);

  const complaints = Object.fromEntries(order.map((field) => [field, complaintOf(paper, card, field)])) as typeof wrong;
  const first = order.map((field) => complaints[field]).find(Boolean);
  const { missing = () => first } = props;
  /** Once it was asked to go on, the page says of each field what it lacks, until that is right. */
  const told = isAsked ? complaints : wrong;

  const change = (field: Field, value: string) => setCard((before) => ({ ...before, [field]: value }));
  const check = (field: Field, value: string) => {
    const complaint = paper[field]?.[1](value);
    setWrong((before) => ({ ...before, [field]: complaint }));
    return !complaint;
  };

  /** What all typed fields have in common. */
  const typed = (field: Exclude<Field, 'birthday'>, element: string): TextFieldProps => ({
    label: paper[field] ? t(paper[field][0]) : '',
    required: true,
    onBlue: true,
    value: card[field],
    error: told[field] && t(told[field]),
    onChangeText(text) {
      const value = normalizeApostrophes(text);
      change(field, value);
      if (!isCard) check(field, value);
    },
    onFocus: () => field !== 'lazerCode' && setWrong((before) => ({ ...before, [field]: undefined })),
    onBlur() {
      const value = card[field].trim();
      change(field, value);
      const isValid = check(field, value);
      record('tap_input', { element, type: 'text input', more: { element_value: isValid } });
    },
    ref(input) {
      inputs[field] = input;
    },
  });
  const recordDay = (isValid = true, type = 'date picker') =>
    record('tap_input', { element: 'date of birth', type, more: { element_value: isValid } });
  const pick = (date: string) => {
    const day = formatToIso(date);
    change('birthday', day);
    const isValid = check('birthday', day);
    // The reports take the day in a passport for typed once it is right.
    if (!isCard) recordDay(isValid, isValid ? 'text input' : undefined);
  };
  const explain = (opens: boolean) => {
    record('tap_button', { element: 'info', location: 'laser code field', type: 'icon' });
    setExplains(opens);
  };
  const submit = () =>
    onNext({
      ...card,
      // The letters of a passport's number are capitals, however they are typed.
      numberId: card.numberId.toUpperCase(),
      firstNameTh: card.firstNameTh.trim(),
      lastNameTh: card.lastNameTh.trim(),
      lazerCode: card.lazerCode.replace(/-/g, ''),
    });

  if (busy) return <LoadingModal />;
  const ofCard: Partial<TextFieldProps> = {
    value: format_idcard(card.numberId),
    maxLength: 17,
    inputMode: 'numeric',
    onChangeText: (text) => change('numberId', normalizeNumber(text).slice(0, 13)),
  };
  const info = (
    <TapArea label={t(texts.help)} hitSlop={12} onPress={() => explain(true)}>
      <Icon name="info" size={size(24)} color={told.lazerCode ? tone.loss : tone.faint} />
    </TapArea>
  );
  return (
    <BluePage isForm isLarge title={title} leave={{ onPress: onLeave }}>
      <View style={styles.fields}>
        <TextField
          {...typed('numberId', isCard ? 'id card number' : 'passport no')}
          {...(isCard && ofCard)}
          disabled={fixesNumber && card.numberId === known?.numberId && !paper.numberId[1](card.numberId)}
          returnKeyType="next"
          onSubmitEditing={() => inputs.firstNameTh?.focus()}
        />
        <TextField
          {...typed('firstNameTh', 'name')}
          returnKeyType="next"
          onSubmitEditing={() => inputs.lastNameTh?.focus()}
        />
        <TextField
          {...typed('lastNameTh', 'last name')}
          returnKeyType="next"
          onSubmitEditing={() => birthday.current?.focus()}
        />
        <DateField
          ref={birthday}
          {...range}
          label={t(paper.birthday[0])}
          required
          onBlue
          value={formatFromIso(card.birthday)}
          error={told.birthday && t(told.birthday)}
          onChange={pick}
          onOpen={() => isCard && recordDay()}
        />
        {isCard && (
          <TextField
            {...typed('lazerCode', 'laser code')}
            value={normalizeLazerCode(card.lazerCode)}
            maxLength={14}
            autoCapitalize="characters"
            onChangeText={(text) => change('lazerCode', normalizeLazerCode(text, card.lazerCode))}
            end={info}
          />
        )}
      </View>
      <AwaitingButton
        content={t(mapOnboarding.next)}
        missing={missing(card) && first && { words: t(first) }}
        onMissing={() => setAsked(true)}
        onPress={submit}
        style={styles.next}
      />
      <Dialog
        visible={explains}
        picture={<Picture of={laserPicture} on="white" width={size(200)} />}
        title="Laser Code"
        text={t(texts.capitals)}
        onClose={() => explain(false)}
        actions={<PrimaryButton content={t(mapOnboarding.ok)} onPress={() => explain(false)} />}
      />
    </BluePage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: size(8), marginTop: size(24), marginBottom: size(24) },
  next: { marginTop: 'auto' },
});
