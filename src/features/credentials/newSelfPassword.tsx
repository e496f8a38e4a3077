import { back, go } from '@/navigation/go';
import { type PasswordWords, passwordWords } from '@/shared/newPassword';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { complaintsOf } from '@/ui/account/NewPasswordFields';
import { journey } from './journey';
import { NewPasswordForm } from './NewPasswordForm';

const texts = textTable({
  title: ['Enter New Password', 'ตั้งค่ารหัสผ่านใหม่'],
  note: ['Your password must contain letters\nand numbers', 'รหัสผ่านของท่าน ต้องประกอบด้วย\nตัวอักษรและตัวเลข'],
  save: ['Save', 'บันทึก'],
});

const words: PasswordWords = {
  rules: textTable({
    upper: ['Must contain uppercase character (\u00a0A-Z\u00a0)', 'ตัวอักษรตัวพิมพ์ใหญ่ ( A-Z )'],
    lower: ['Must contain lowercase character (\u00a0a-z\u00a0)', 'ตัวอักษรตัวพิมพ์เล็ก ( a-z )'],
    number: ['Must contain number ( 0-9 )', 'ตัวเลข ( 0-9 )'],
  }),
  complaints: {
    ...passwordWords.complaints,
    ...textTable({
      length: ['The password should be at least 8-12 characters long', 'รหัสผ่านควรมีความยาวอย่างน้อย 8-12 ตัวอักษร'],
      lower: ['Must contain lowercase character ( a-z )', 'ต้องประกอบด้วยตัวพิมพ์เล็ก ( a-z )'],
      upper: ['Must contain uppercase character ( A-Z )', 'ต้องประกอบด้วยตัวพิมพ์ใหญ่ ( A-Z )'],
    }),
  },
  noSpecials: { english: 'Must not contain special characters', thai: 'ไม่ สามารถใช้ตัวอักษรพิเศษ' },
  not: { english: 'Must not', thai: 'ไม่' },
  differs: { english: 'Password does not match. Please try again.', thai: 'รหัสผ่านไม่ตรงกัน กรุณาลองอีกครั้ง' },
};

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
      required
      words={words}
      missing={(value) => complaintsOf(value, words)}
      onBack={back}
      onSubmit={submit}
    />
  );
}
