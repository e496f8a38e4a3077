import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BankRecord } from '@/services/account-opening/bankRecord';
import { waysToPicture } from '@/services/account-opening/documentPictures';
import { normalizeAccountNumber, normalizeApostrophes } from '@/shared/normalizers';
import { redemptionBanks } from '@/shared/redemptionBanks';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { DropDownField } from '../DropDownField';
import { PhotoBox } from '../pictures/PhotoBox';
import { TextField } from '../TextField';
import { size, tone } from '../theme';
import { useAsked } from './asked';
import { useBankName } from './useBankName';

export const accountLabels = textTable({
  heading: ['Bank Details', 'บัญชีรับเงินค่าขายคืน'],
  bank: ['Bank Name', 'ธนาคาร'],
  accountName: ['Account Name', 'ชื่อบัญชี (ชื่อ-นามสกุล)'],
  accountNumber: ['Account No.', 'เลขบัญชี'],
  book: ['Upload Bankbook', 'อัพโหลดสมุดบัญชี'],
  use: ['This is the account to be used for funds redemption.', 'สมุดบัญชีนี้สำหรับรับเงินค่าขายคืน'],
});
const missing = textTable({
  bank: ['Please choose the bank', 'กรุณาเลือกธนาคาร'],
  accountName: ['Please fill in the account name', 'กรุณากรอกชื่อบัญชี'],
  accountNumber: ['Please fill in the account no.', 'กรุณากรอกเลขบัญชี'],
  bank_details: ['Please add a photo of the bankbook', 'กรุณาเพิ่มรูปสมุดบัญชี'],
});
type Part = keyof BankRecord;

export const noAccount: BankRecord = { accountName: '', accountNumber: '', bank: null, bank_details: '' };

/** An applicant's name has no digit in it; that of an account which the company has taken may. */
const lacks = (record: BankRecord, part: Part, isKnown?: boolean) =>
  !record[part] || (part === 'accountName' && !isKnown && /\d/.test(record.accountName));

/** What to say of an account that isn't complete yet. */
export function accountComplaint(record: BankRecord, isKnown?: boolean) {
  const parts = ['bank', 'accountName', 'accountNumber', 'bank_details'] as const;
  const part = parts.find((each) => lacks(record, each, isKnown));
  return part && missing[part];
}

interface Props {
  record: BankRecord;
  onChange: (change: Partial<BankRecord>) => void;
  onPicture: (uri: string) => unknown;
  /** The company has an account already, and another one takes its place. */
  isKnown?: boolean;
  /** A field has the finger, a bank was chosen, or a way to a picture. */
  onUse?: (part: Part | 'camera' | 'upload photo', value?: string) => void;
}

/** The account that money from sold units goes to, with the picture of its book. */
export function BankAccountForm({ record, onChange, onPicture, isKnown, onUse }: Props) {
  const t = useText();
  const [left, setLeft] = useState<Partial<Record<Part, boolean>>>({});
  const isAsked = useAsked();
  const nameOfBank = useBankName();
  const wrong = (part: Part) =>
    (left[part] || isAsked) && lacks(record, part, isKnown) ? t(missing[part]) : undefined;
  const leave = (...parts: Part[]) =>
    setLeft((before) => ({ ...before, ...Object.fromEntries(parts.map((part) => [part, true])) }));
  const field = (part: 'accountName' | 'accountNumber') => ({
    label: t(accountLabels[part]),
    required: true,
    onBlue: true,
    value: record[part],
    error: wrong(part),
    onChangeText: (value: string) => onChange({ [part]: normalizeApostrophes(value) }),
    onFocus() {
      setLeft((before) => ({ ...before, [part]: false }));
      onUse?.(part);
    },
    onBlur: () => leave(part),
  });
  const ways = waysToPicture((uri) => {
    leave('accountName', 'accountNumber');
    return onPicture(uri);
  });
  return (
    <View style={styles.fields}>
      <AppText type="b16" role="heading" style={styles.heading}>
        {t(accountLabels.heading)}
      </AppText>
      <DropDownField
        label={t(accountLabels.bank)}
        required
        onBlue
        error={wrong('bank')}
        items={redemptionBanks.map(({ code, name }) => ({ code, name: t(name) }))}
        value={record.bank}
        says={nameOfBank(record.bank)}
        onChange={(bank) => {
          onChange({ bank });
          onUse?.('bank', bank.code);
        }}
      />
      <TextField {...field('accountName')} />
      <TextField
        {...field('accountNumber')}
        keyboardType="number-pad"
        contextMenuHidden
        // Room for one that is written as it stands in the book.
        maxLength={20}
        onChangeText={(text) => onChange({ accountNumber: normalizeAccountNumber(text).slice(0, 10) })}
      />
      <PhotoBox
        image={record.bank_details}
        checkImage="bank_book_default"
        borderStyle="dashed"
        useViewAsChildrenContainer
        onCameraPress={() => {
          onUse?.('camera');
          ways.onCameraPress();
        }}
        onUploadPress={() => {
          onUse?.('upload photo');
          ways.onUploadPress();
        }}
      >
        <AppText type="b16">{t(accountLabels.book)}</AppText>
        <AppText type="t14" style={styles.use}>
          {t(accountLabels.use)}
        </AppText>
      </PhotoBox>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: size(8), marginBottom: size(16) },
  heading: { marginBottom: size(8), color: tone.white },
  use: { color: tone.grey },
});
