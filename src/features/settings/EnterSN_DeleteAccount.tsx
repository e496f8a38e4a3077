import { useState } from 'react';
import failed from '@/assets/pictures/notice-warning';
import { back, go } from '@/navigation/go';
import { config } from '@/platform/config';
import { sessionCredentials } from '@/platform/secrets';
import { deleteAccount } from '@/services/session/deleteAccount';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { checkPasswordStatus } from '@/store/slices/session';
import { PasswordForm } from '@/ui/account/PasswordForm';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { size } from '@/ui/theme';

const texts = textTable({
  title: ['Confirm your password', 'โปรดใส่รหัสผ่านของท่าน'],
  empty: ['Please enter your password correctly', 'กรุณากรอกรหัสผ่านให้ถูกต้อง'],
  confirm: ['Confirm', 'ยืนยัน'],
  failed: ['Failed to delete account', 'ปิดบัญชีไม่สำเร็จ'],
  tryAgain: [
    'Please click “Retry” to try again.\nIf you cannot proceed with account deletion,\nplease contact Call Center\n',
    'กรุณาลองใหม่อีกครั้ง\nหากท่านไม่สามารถปิดบัญชีได้ กรุณาติดต่อ Call Center\n',
  ],
  retry: ['Retry', 'ลองอีกครั้ง'],
  cancel: ['Cancel', 'ยกเลิก'],
});

/** Deletes the account of the app for whoever knows its password. The phone compares it: it goes nowhere. */
export default function EnterSN_DeleteAccount() {
  const t = useText();
  const dispatch = useAppDispatch();
  const [password, setPassword] = useState('');
  const [leftEmpty, setLeftEmpty] = useState(false);
  const [busy, setBusy] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  const submit = async () => {
    const known = await sessionCredentials.get();
    if (!known || known.password !== password) return dispatch(checkPasswordStatus(true));
    setBusy(true);
    const done = await deleteAccount();
    setBusy(false);
    if (done) go('DeleteAccountSuccess');
    else setFailed(true);
  };
  const giveUp = () => {
    setFailed(false);
    go('AppSettings');
  };
  return (
    <>
      <PasswordForm
        leave={{ closes: true, onPress: back }}
        title={t(texts.title)}
        button={t(texts.confirm)}
        password={password}
        onChange={setPassword}
        error={leftEmpty ? t(texts.empty) : undefined}
        onFocus={() => setLeftEmpty(false)}
        onBlur={() => setLeftEmpty(password === '')}
        busy={busy}
        onSubmit={submit}
      />
      <Dialog
        visible={hasFailed}
        picture={<Picture of={failed} on="white" width={size(120)} />}
        title={t(texts.failed)}
        text={t(texts.tryAgain) + config.CALL_CENTER}
        actions={
          <>
            <PrimaryButton content={t(texts.retry)} onPress={() => setFailed(false)} />
            <PrimaryButton kind="outline" content={t(texts.cancel)} onPress={giveUp} />
          </>
        }
      />
    </>
  );
}
