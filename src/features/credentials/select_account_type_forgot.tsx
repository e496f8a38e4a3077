/*
 * Lets somebody pick one of three kinds of account and hands the pick to the select_forgot page as
 * its check parameter. Nothing is sent or stored here; the choice lives in the state of this page
 * until the next button is pressed.
 */
import { useState } from 'react';
import { push } from '@/navigation/go';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Choice } from './Choice';

const texts = textTable({
  title: ['Forgot username or password', 'ลืมรหัสผู้ใช้งานหรือรหัสผ่าน'],
  note: ['Please select an account', 'กรุณาเลือกบัญชีที่ท่านต้องการทำรายการ'],
});
const accounts = textTable({
  mf: ['Mutual fund account', 'บัญชีกองทุนรวม'],
  pvd: ['Provident fund account', 'บัญชีกองทุนสำรองเลี้ยง\u2060ชีพ'],
  nomfpvd: [
    "Haven't opened a mutual fund account or registered a provident fund account",
    'ยังไม่ได้เปิดบัญชีกองทุนรวม\nหรือลงทะเบียนกองทุนสำรองเลี้ยง\u2060ชีพ',
  ],
});
/**
 * Sets the order of the options and, through as const, the type of the state. Each entry needs a
 * label under the same key in accounts.
 */
const kinds = ['mf', 'pvd', 'nomfpvd'] as const;

/** Which account somebody holds who can't sign in. */
export default function SelectAccountType() {
  const t = useText();
  const [check, setCheck] = useState<(typeof kinds)[number]>('mf');
  return (
    <Choice
      title={t(texts.title)}
      note={t(texts.note)}
      options={kinds.map((value) => ({ value, label: t(accounts[value]) }))}
      value={check}
      onChange={setCheck}
      onNext={() => push('select_forgot', { check })}
    />
  );
}
