import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PasswordWords } from '@/shared/newPassword';
import { mapFernlink as texts } from '@/shared/texts/conversion';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { requestAccountCreationAndOTPVerificationFernlink, setUserPasswwordFernlink } from '@/store/slices/fernlink';
import { AppText } from '@/ui/AppText';
import { complaintsOf, type NewPassword, NewPasswordFields } from '@/ui/account/NewPasswordFields';
import { BluePage } from '@/ui/BluePage';
import { CheckButton } from '@/ui/CheckButton';
import { evenLines } from '@/ui/evenLines';
import { useGoBack } from '@/ui/LeaveButton';
import { TextField } from '@/ui/TextField';
import { size, tone } from '@/ui/theme';

const { length, differs } = textTable({
  length: ['Password must be minimum 8 characters', 'รหัสผ่านต้องมีอย่างน้อย 8 ตัวอักษร'],
  differs: ["Passwords don't match", 'รหัสผ่านไม่ตรงกัน'],
});
const words: PasswordWords = { complaints: { length }, differs };

/** The password of the new account, whose address is the one on record. */
export default function SecureAccountFernlink() {
  const t = useText();
  const dispatch = useAppDispatch();
  const goBack = useGoBack({ pop: true });
  const email = useAppSelector(({ fernlinkReducer }) => fernlinkReducer.userDetails_Fernlink?.email);
  const busy = useAppSelector(({ fernlinkReducer }) => fernlinkReducer.loading_otpVerification);
  const [value, setValue] = useState<NewPassword>({ password: '', confirmation: '' });
  const next = () => {
    dispatch(setUserPasswwordFernlink({ password: value.password }));
    dispatch(requestAccountCreationAndOTPVerificationFernlink());
  };
  const foot = (
    <CheckButton
      whiteButton
      loading={busy}
      isCheckDisabled={busy || complaintsOf(value, words).length > 0}
      onCheckPressed={next}
      style={styles.next}
    />
  );
  return (
    <BluePage title={t(texts.fernlink_secureAccount)} isForm leave={{ onPress: goBack }} footer={foot}>
      <AppText type="t16" style={styles.note}>
        {evenLines(t(texts.fernlink_createPassword))}
      </AppText>
      <View style={styles.fields}>
        <TextField label={t(texts.fernlink_email)} icon="mail" onBlue disabled value={email} />
        <NewPasswordFields
          label={t(texts.fernlink_password)}
          value={value}
          onChange={setValue}
          onSubmit={next}
          words={words}
          disabled={busy}
        />
      </View>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: size(8), color: tone.white },
  fields: { gap: size(16), marginTop: size(24) },
  next: { alignSelf: 'flex-end' },
});
