import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import { readContacts } from '@/services/credentials/selfService';
import { get, reasonOf } from '@/services/http';
import { makeKnown } from '@/services/makeKnown';
import { authPaths } from '@/services/paths/authPaths';
import { textTable } from '@/shared/textTable';
import { emailRequired } from '@/shared/validation';
import { store } from '@/store';
import { useAppDispatch, useText } from '@/store/hooks';
import { getRealNumber } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { TypedTwice } from '@/ui/account/TypedTwice';
import { Checkbox } from '@/ui/Checkbox';
import { size } from '@/ui/theme';
import { useWork } from '@/ui/useWork';

const texts = textTable({
  title: ['Change New Email', 'เปลี่ยนอีเมล'],
  note: [
    'Your new email will be used for receiving news from Varnel.',
    'อีเมลใหม่ของท่านจะถูกใช้สำหรับการรับข้อมูลข่าวสารจากวาร์เนล',
  ],
  email: ['Email', 'อีเมล'],
  confirmation: ['Confirm Email', 'ยืนยันอีเมล'],
  invalid: ['Please fill in the correct email.', 'กรุณากรอกอีเมลให้ถูกต้อง'],
  differs: ['Email does not match. Please try again.', 'อีเมลไม่ตรงกัน กรุณาลองอีกครั้ง'],
  asUsername: ['Use this email to log in instead of your\nusername.', 'ใช้อีเมลนี้เพื่อเข้าสู่ระบบแทนรหัสผู้ใช้งาน'],
  save: ['Save', 'บันทึก'],
  numberFirst: [
    'A code confirms your new email. Please add your mobile number first.',
    'กรุณาเพิ่มหมายเลขโทรศัพท์ก่อน เพื่อรับรหัสสำหรับยืนยันอีเมลใหม่',
  ],
});

/** Who has kept an earlier address as user name may have it back: nobody else has it. */
const isOwnName = async (address: string) =>
  address === store.getState().auth.username && address !== (await readContacts())?.email;

/** A new address, which may also become the name to sign in with. A code confirms it next. */
export default function NewEmail() {
  const t = useText();
  const dispatch = useAppDispatch();
  const [asUsername, setAsUsername] = useState(false);
  const alert = (message: string) => dispatch(showAlert(message));

  const saving = useWork(async (newEmail: string) => {
    if (!(await makeKnown(getRealNumber))) return;
    if (!getRealNumber(store.getState())) {
      alert(t(texts.numberFirst));
      return ['newMobile'];
    }
    type Known = { isDBPresent: string; isOktaPresent: string };
    const known = await get<Known>(authPaths.oktaCheckIfEmailExists + encodeURIComponent(newEmail));
    const said = [known.isDBPresent, known.isOktaPresent];
    if (said.includes('true') && !(await isOwnName(newEmail))) return ['registeredEmail'];
    if (!said.every((each) => each === 'true' || each === 'false')) return void alert(reasonOf());
    const message = asUsername ? 'ChangeEmailAndUsername' : 'ChangeEmail';
    return ['new_otp', { message, newEmail, newMobile: '', email: '' }];
  });
  return (
    <TypedTwice
      title={t(texts.title)}
      note={t(texts.note)}
      icon="mail"
      keyboardType="email-address"
      labels={[texts.email, texts.confirmation]}
      complaints={(typed) => (emailRequired(typed) ? [texts.invalid] : [])}
      differs={texts.differs}
      button={t(texts.save)}
      busy={saving.waits}
      onBack={back}
      onSubmit={saving.start}
    >
      <View style={styles.box}>
        <Checkbox onBlue checked={asUsername} onChange={setAsUsername}>
          {t(texts.asUsername)}
        </Checkbox>
      </View>
    </TypedTwice>
  );
}

const styles = StyleSheet.create({ box: { marginTop: size(24) } });
