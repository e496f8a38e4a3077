import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { back, go } from '@/navigation/go';
import { readContacts } from '@/services/credentials/selfService';
import { isDialled, localNumber } from '@/shared/mobileNumber';
import { format_mobilephone } from '@/shared/patterns';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { BluePage } from '@/ui/BluePage';
import { TextField } from '@/ui/TextField';
import { isPad, size, tone, widthPercentageToDP } from '@/ui/theme';

const texts = textTable({
  title: ['Change New\nMobile Number', 'เปลี่ยนเบอร์โทรศัพท์ใหม่'],
  note: [
    'Please ensure your new mobile\nnumber is in a valid format\n(08x xxx xxxx).',
    'กรุณากรอกหมายเลขโทรศัพท์ของท่าน\nในรูปแบบ (08x xxx xxxx)',
  ],
  number: ['Mobile number', 'หมายเลขโทรศัพท์'],
  invalid: ['Mobile number is invalid. Please try again.', 'กรุณากรอกหมายเลขโทรศัพท์ให้ถูกต้อง'],
  registered: [
    'This mobile number has been registered.\nPlease try again.',
    'หมายเลขโทรศัพท์นี้ถูกลงทะเบียนในระบบแล้ว\nกรุณากรอกเบอร์โทรศัพท์ใหม่',
  ],
  save: ['Save', 'บันทึก'],
});

/** A new mobile number. It shows in groups once the field is left; what counts are its digits. */
export default function NewMobile() {
  const t = useText();
  const known = useAppSelector(({ profileReducer }) => profileReducer.personalDetails);
  const [onRecord, setOnRecord] = useState<{ mobile: string; email: string }>();
  const [digits, setDigits] = useState('');
  const [isTyping, setTyping] = useState(false);
  const [wasLeft, setLeft] = useState(false);
  const [isAsked, setAsked] = useState(false);
  useEffect(() => {
    readContacts().then(setOnRecord);
  }, []);

  const own = [onRecord?.mobile, localNumber(known?.mobile ?? '')];
  const complaint = !isDialled(digits) ? texts.invalid : own.includes(digits) ? texts.registered : undefined;
  const save = () => {
    const email = onRecord?.email ?? known?.email ?? '';
    go('new_otp', { message: 'ChangeMobile', newMobile: digits, email, newEmail: '' });
  };
  return (
    <BluePage title={t(texts.title)} isForm leave={{ onPress: back }}>
      <AppText type="t14" style={styles.note}>
        {t(texts.note)}
      </AppText>
      <TextField
        label={t(texts.number)}
        onBlue
        required
        value={isTyping ? digits : format_mobilephone(digits)}
        error={(isAsked || (wasLeft && !isTyping)) && complaint ? t(complaint) : undefined}
        keyboardType="number-pad"
        autoComplete="tel"
        // Room for one that is pasted with the code of the country.
        maxLength={20}
        onChangeText={(typed) => setDigits(localNumber(typed).slice(0, 10))}
        onFocus={() => setTyping(true)}
        onBlur={() => {
          setTyping(false);
          setLeft(true);
        }}
      />
      <AwaitingButton
        content={t(texts.save)}
        missing={complaint !== undefined && { words: t(complaint) }}
        onMissing={() => setAsked(true)}
        onPress={save}
        style={styles.button}
      />
    </BluePage>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: size(8), marginBottom: size(24), color: tone.white },
  button: { alignSelf: 'center', width: widthPercentageToDP(isPad ? 34 : 60), marginTop: size(32) },
});
