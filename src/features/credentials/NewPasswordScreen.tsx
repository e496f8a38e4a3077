import { useState } from 'react';
import { back, go, goToTab } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { changePasswordByToken, changePasswordOf } from '@/services/credentials/passwordChange';
import { passwordWords } from '@/shared/newPassword';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { setNewPassword } from '@/store/slices/session';
import { complaintsOf, type NewPassword } from '@/ui/account/NewPasswordFields';
import { LoadingModal } from '@/ui/LoadingModal';
import { NewPasswordForm } from './NewPasswordForm';

const texts = textTable({
  title: ['Reset your password', 'ตั้งค่ารหัสผ่านใหม่'],
  note: ['Your password must contain letters and numbers ', 'รหัสผ่านของท่าน ต้องประกอบด้วย\nตัวอักษรและตัวเลข'],
  ok: ['Ok', 'ตกลง'],
});

/** Long enough, and twice the same: of what it is made the service decides. */
const missing = (value: NewPassword) => {
  const { password, confirmation, cut } = value;
  if (password.length < 8 || cut?.length) return complaintsOf(value);
  return password === confirmation ? [] : [passwordWords.differs];
};

interface Params {
  /** The road that has led here. */
  frompage: string;
  /** Allows the change: of a link, or of the code that was typed. */
  accessToken: string;
  /** Whose password it is, where a code has said so. */
  username: string;
  email: string;
}

/** The new password of somebody who has proved the right to it. */
export default function NewPasswordScreen({ route: { params = {} } }: PageProps<Params>) {
  const { frompage, accessToken = '', username = '', email } = params;
  const t = useText();
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ auth }) => auth.id !== '');
  const [busy, setBusy] = useState(false);

  const change = async (password: string) => {
    const isMigration = frompage === 'resetpassemailfromemailpvd';
    if (!isMigration && frompage !== 'forgotpasswordMF') return dispatch(setNewPassword({ accessToken, password }));
    const isHere = noteHere();
    setBusy(true);
    const outcome = await (isMigration
      ? changePasswordByToken(accessToken, password, { isMigration })
      : changePasswordOf({ username, email }, password, accessToken));
    if (outcome === 'changed') go('succeseChangepassword');
    else if (outcome === 'tooLate' && isHere()) go('Email');
    setBusy(false);
  };
  const leave = () => {
    if (isSignedIn) goToTab('Settings');
    else if (frompage === 'forgotpasswordMF') back();
    else go('Login');
  };
  // The form comes back empty.
  if (busy) return <LoadingModal />;
  return (
    <NewPasswordForm
      title={t(texts.title)}
      note={t(texts.note)}
      button={t(texts.ok)}
      missing={missing}
      onBack={leave}
      onSubmit={change}
    />
  );
}
