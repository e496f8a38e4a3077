import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { TextField } from '../TextField';
import { size } from '../theme';

const labels = textTable({
  company: ['Company Code', 'รหัสบริษัท'],
  employee: ['Employee Code', 'รหัสพนักงาน'],
  reference: ['Reference Number', 'เลขที่อ้างอิง'],
});
const complaints = textTable({
  company: ['Please fill in company code', 'กรุณากรอกรหัสบริษัทให้ถูกต้อง'],
  employee: ['Please fill in employee code', 'กรุณากรอกรหัสพนักงานให้ถูกต้อง'],
  reference: ['Please fill in reference number', 'กรุณากรอกเลขที่อ้างอิงให้ถูกต้อง'],
});
const names = ['company', 'employee', 'reference'] as const;

export type MemberCode = (typeof names)[number];
export const memberCodeLabels = names.map((name) => labels[name]);

/** What is still missing, in the order of the fields. Two characters of any kind are a code. */
export const missingCodes = (codes: Record<MemberCode, string>) =>
  names.filter((name) => codes[name].length < 2).map((name) => complaints[name]);

interface Props {
  value: Record<MemberCode, string>;
  onChange: (value: Record<MemberCode, string>) => void;
  /** The page was asked to go on too early: from then on each field says that it is missing, until it isn't. */
  isAsked?: boolean;
  /** A field was typed into or left. */
  onCheck?: (code: MemberCode, isRight: boolean) => void;
}

/** The three codes by which a provident fund knows its members. They stand on its papers. */
export function MemberCodes({ value, onChange, isAsked, onCheck }: Props) {
  const t = useText();
  const [typed, setTyped] = useState<MemberCode>();
  const [left, setLeft] = useState<Partial<Record<MemberCode, true>>>({});
  return (
    <View style={styles.fields}>
      {names.map((name) => (
        <TextField
          key={name}
          label={t(labels[name])}
          onBlue
          required
          value={value[name]}
          error={
            (isAsked || (left[name] && typed !== name)) && value[name].length < 2 ? t(complaints[name]) : undefined
          }
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={(text) => {
            onChange({ ...value, [name]: text });
            onCheck?.(name, text.length > 1);
          }}
          onFocus={() => setTyped(name)}
          onBlur={() => {
            setTyped(undefined);
            setLeft({ ...left, [name]: true });
            onCheck?.(name, value[name].length > 1);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: size(8) } });
