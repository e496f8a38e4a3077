/*
 * Checks the old password by signing in with it again, then chooses how the change goes on.
 * Submitting dispatches login, whose done callback runs leadOn only if the password was right.
 * With a real number in the store, the password is left in the shared journey object for the next
 * page; without one, a change by mail is requested.
 */
import { useEffect, useState } from 'react';
import { back, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { referenceCode } from '@/services/mail';
import { makeKnown } from '@/services/makeKnown';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getRealNumber } from '@/store/selectors';
import { login, requestChangePassword } from '@/store/slices/session';
import { PasswordForm } from '@/ui/account/PasswordForm';
import { endJourney, journey } from './journey';

const texts = textTable({
  title: ['Enter Old Password', 'โปรดใส่รหัสผ่านเดิมของท่าน'],
  ok: ['Ok', 'ถัดไป'],
});

/** Who changes the password shows first that they know it. Without a number for a code, a link goes to the address. */
export default function OldSelfPassword() {
  const t = useText();
  const dispatch = useAppDispatch();
  const { username, email } = useAppSelector(({ auth }) => auth);
  const [password, setPassword] = useState('');
  // The effect returns endJourney as its cleanup, so it runs when this page unmounts, not when it
  // opens.
  useEffect(() => endJourney, []);

  const leadOn = async (isHere: () => boolean) => {
    if (!isHere() || !(await makeKnown(getRealNumber))) return;
    // Read straight from the store because makeKnown was awaited just before: a value taken at
    // render could be out of date by now.
    if (getRealNumber(store.getState())) {
      journey.oldPassword = password;
      return go('newSelfPassword');
    }
    dispatch(requestChangePassword({ email, pop: true, message: 'changepassword', refcode: referenceCode() }));
  };
  const submit = () => {
    const isHere = noteHere();
    dispatch(login({ username, password, checkForBiometric: true, done: (right) => right && leadOn(isHere) }));
  };
  return (
    <PasswordForm
      leave={{ onPress: back }}
      title={t(texts.title)}
      button={t(texts.ok)}
      required
      password={password}
      onChange={setPassword}
      onSubmit={submit}
    />
  );
}
