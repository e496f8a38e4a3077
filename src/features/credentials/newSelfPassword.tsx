import { back, go } from '@/navigation/go';
import { passwordDiffers, strictComplaints } from '@/shared/newPassword';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import type { NewPassword } from '@/ui/account/NewPasswordFields';
import { journey } from './journey';
import { NewPasswordForm } from './NewPasswordForm';

const texts = textTable({
  title: ['Enter New Password', 'ตั้งค่ารหัสผ่านใหม่'],
  note: ['Your password must contain letters\nand numbers', 'รหัสผ่านของท่าน ต้องประกอบด้วย\nตัวอักษรและตัวเลข'],
  save: ['Save', 'บันทึก'],
});

const missing = ({ password, confirmation }: NewPassword) => [
  ...strictComplaints(password),
  ...(password === confirmation ? [] : [passwordDiffers]),
];

/** The new password of a signed-in customer. A code confirms it next. */
export default function NewSelfPassword() {
  const t = useText();
  const submit = (password: string) => {
    if (password === journey.oldPassword) return go('changeSelfPasswordErrorOkta');
    journey.newPassword = password;
    go('new_otp', { message: 'ChangePassword', newMobile: '', email: '', newEmail: '' });
  };
  return (
    <NewPasswordForm
      title={t(texts.title)}
      note={t(texts.note)}
      button={t(texts.save)}
      complaints={strictComplaints}
      missing={missing}
      onBack={back}
      onSubmit={submit}
    />
  );
}
