/*
 * Asks whether the user name or the password was forgotten and opens the page that deals with it.
 * The route depends on two things: the choice made here and the check parameter that came with the
 * navigation.
 */
import { useState } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Choice } from './Choice';

const texts = textTable({
  title: ['Please select', 'เลือกรายการ'],
  note: ['Please select the type you wish to proceed', 'กรุณาเลือกรายการที่ท่านต้องการทำรายการ'],
});
const credentials = textTable({
  username: ['Forgot username', 'ลืมรหัสผู้ใช้งาน'],
  password: ['Forgot password', 'ลืมรหัสผ่าน'],
});
const kinds = ['username', 'password'] as const;

/** What was forgotten. Members prove who they are by their papers, others ask the call centre for their user name. */
export default function SelectForgot({ route: { params: { check } = {} } }: PageProps<{ check: string }>) {
  const t = useText();
  const [forgotten, setForgotten] = useState<(typeof kinds)[number]>('username');
  // Anything but 'pvd' counts as no member, a missing parameter included.
  const isMember = check === 'pvd';
  const next = () => {
    // With check 'pvd', a forgotten password opens ChangePassword with frompage 'nopvd', and a
    // forgotten user name opens nouser_pvd. With 'mf' the two lead to ChangePassword with 'forgot'
    // and to unable_to_proceed_forgot.
    if (forgotten === 'password') go('ChangePassword', { check, frompage: isMember ? 'nopvd' : 'forgot' });
    else go(isMember ? 'nouser_pvd' : 'unable_to_proceed_forgot');
  };
  return (
    <Choice
      title={t(texts.title)}
      note={t(texts.note)}
      options={kinds.map((value) => ({ value, label: t(credentials[value]) }))}
      value={forgotten}
      onChange={setForgotten}
      onNext={next}
    />
  );
}
