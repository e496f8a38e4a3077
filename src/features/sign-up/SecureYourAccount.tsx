/*
 * Takes the email and password for a new account and has the email confirmed in a dialog before
 * anything is sent. The button holds back while there is something to complain about; the first
 * press then turns the messages on. With all in order, a press opens the dialog, and only its Ok
 * creates the account. The page keeps the email as typed and works with a trimmed copy for
 * checking, showing and sending.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pop } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { recordScreen, tapEvent } from '@/services/activity';
import { emailRequired } from '@/shared/validation';
import { useAppDispatch, useText } from '@/store/hooks';
import { createUser } from '@/store/slices/session';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { complaintsOf, type NewPassword, NewPasswordFields } from '@/ui/account/NewPasswordFields';
import { BluePage } from '@/ui/BluePage';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { TextField } from '@/ui/TextField';
import { isPad, size, tone, widthPercentageToDP } from '@/ui/theme';

const texts = {
  title: {
    english: 'Enter email and password for making transaction',
    thai: 'กรอกอีเมลและรหัสผ่าน\nในการทำธุรกรรมครั้งต่อไป',
  },
  note: {
    english: 'Your password must contain letters\nand numbers',
    thai: 'กรุณาระบุอีเมล ระบบจะทำการส่งข้อมูล\nไปหาท่านเพื่อยืนยันการใช้งาน',
  },
  email: { english: 'Email', thai: 'อีเมล' },
  password: { english: 'Password 8-12 characters', thai: 'รหัสผ่าน 8-12 ตัวอักษร' },
  ok: { english: 'Ok', thai: 'ตกลง' },
  confirm: { english: 'Confirm email', thai: 'ตรวจสอบอีเมล' },
  check: { english: 'Please confirm your email address', thai: 'กรุณาตรวจสอบความถูกต้อง\nของอีเมลอีกครั้ง' },
  edit: { english: 'Edit email', thai: 'แก้ไขอีเมล' },
  fillIn: { english: 'Please fill in your email', thai: 'กรุณากรอกอีเมลของท่าน' },
};

/**
 * The same section name as in the sign-up flow of Register_Condition, so that the records of both
 * pages fall under one section.
 */
const section = 'soft onboarding flow';
const screen = 'set email and pass';
/**
 * Without a third argument it records false, as for the email and the first password. Only the
 * confirmation passes on whether it equals the password.
 */
const recordInput = (element: string, type: string, isRight = false) =>
  tapEvent('tap_input', { section, screen, element, type, more: { element_value: isRight } });

/** The address and the password of a new account. */
export default function SecureYourAccount({ route: { params: { email: given } = {} } }: PageProps<{ email: string }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState('');
  // Set when the email field is left and cleared when it is entered, so that no message shows
  // during the first typing.
  const [wrongEmail, setWrongEmail] = useState<string>();
  // The confirmation serves the checks on this page; only the password itself is sent.
  const [password, setPassword] = useState<NewPassword>({ password: '', confirmation: '' });
  // Turns true at the first press with something missing and stays so. From then on the email is
  // checked at each keystroke, in place of wrongEmail.
  const [isAsked, setAsked] = useState(false);
  // Whether the dialog is open.
  const [asks, setAsks] = useState(false);
  useEffect(() => recordScreen(section, screen), []);
  // Fills in an address handed over by the route. It runs again only for another address, so an
  // edit by the customer stays.
  useEffect(() => {
    if (given) setTyped(given);
  }, [given]);

  // Keyboards add a blank to a word that they complete.
  const email = typed.trim();
  // Only the first complaint about the passwords is used, so the customer gets one message at a
  // time.
  const complaint = complaintsOf(password)[0];
  // The order decides which message wins: an empty email, then a malformed one, then the password.
  // Blanks alone are trimmed to nothing and so count as empty. If all is well the result is falsy,
  // and the button lets the press through.
  const words = email ? emailRequired(email) || (complaint && t(complaint)) : t(texts.fillIn);

  const leave = () => {
    tapEvent('tap_button', { section, screen, element: 'icon chevron left', type: 'icon' });
    // What was agreed to before this page begins anew.
    pop(2);
  };
  // Closes the dialog first, so that its button can't be pressed again during the wait. The write
  // is awaited so that the mark is in place before the request starts; if it fails, no account is
  // requested.
  const create = async () => {
    setAsks(false);
    tapEvent('tap_button', { section, screen, element: 'submit' });
    // The page that tells of the mail records by this where it was opened from.
    await storage.write('sendEmailCheck', 'true');
    dispatch(createUser({ email, password: password.password, action: 'CREATE_ACCOUNT_EMAIL' }));
  };
  return (
    <BluePage title={t(texts.title)} isForm leave={{ onPress: leave }}>
      <AppText type="t14" style={styles.note}>
        {t(texts.note)}
      </AppText>
      <View style={styles.fields}>
        <TextField
          label={t(texts.email)}
          icon="mail"
          onBlue
          value={typed}
          error={isAsked ? emailRequired(email) : wrongEmail}
          autoCapitalize="none"
          autoComplete="email"
          keyboardType="email-address"
          onChangeText={setTyped}
          onFocus={() => {
            setWrongEmail(undefined);
            recordInput('email', 'text input');
          }}
          onBlur={() => setWrongEmail(emailRequired(email))}
        />
        <NewPasswordFields
          label={t(texts.password)}
          value={password}
          onChange={setPassword}
          isAsked={isAsked}
          onFocus={(field, isEqual) =>
            field === 'password'
              ? recordInput('password', 'password')
              : recordInput('confirm password', 'password', isEqual)
          }
          onReveal={(field, wasHidden) =>
            tapEvent('tap_button', {
              section,
              screen: field === 'password' ? screen : 'customer information',
              element: 'eye icon',
              location: field === 'password' ? 'password field' : 'confirm password field',
              type: 'icon',
              more: { element_value: wasHidden ? 'show' : 'hide' },
            })
          }
        />
      </View>
      <AwaitingButton
        content={t(texts.ok)}
        missing={!!words && { words }}
        onMissing={() => setAsked(true)}
        onPress={() => setAsks(true)}
        style={styles.ok}
      />
      <Dialog
        visible={asks}
        title={t(texts.confirm)}
        text={t(texts.check)}
        onClose={() => setAsks(false)}
        actions={
          <>
            <PrimaryButton content={t(texts.ok)} onPress={create} />
            <PrimaryButton content={t(texts.edit)} kind="outline" onPress={() => setAsks(false)} />
          </>
        }
      >
        <AppText type="b18" style={styles.email}>
          {email}
        </AppText>
      </Dialog>
    </BluePage>
  );
}

/**
 * The button takes 34 percent of the width on a tablet and 60 on a phone.
 */
const styles = StyleSheet.create({
  note: { marginTop: size(8), color: tone.white },
  fields: { gap: size(24), marginTop: size(24) },
  ok: { alignSelf: 'center', width: widthPercentageToDP(isPad ? 34 : 60), marginTop: size(32) },
  email: { maxWidth: '100%', marginTop: size(8), color: tone.blue, textAlign: 'center' },
});
