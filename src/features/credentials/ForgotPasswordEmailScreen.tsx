import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { back, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { get, put, reasonOf, statusOf } from '@/services/http';
import { referenceCode } from '@/services/mail';
import { authPaths } from '@/services/paths/authPaths';
import { isRealNumber } from '@/shared/mobileNumber';
import { isCustomerUuid } from '@/shared/patterns';
import { mapResetPassword } from '@/shared/texts/password';
import { textTable } from '@/shared/textTable';
import { emailRequired } from '@/shared/validation';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { requestChangePassword } from '@/store/slices/session';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { BluePage } from '@/ui/BluePage';
import { ProcessingPage } from '@/ui/ProcessingPage';
import { TextField } from '@/ui/TextField';
import { isPad, size, tone, widthPercentageToDP } from '@/ui/theme';
import { useFelt } from '@/ui/useFelt';
import { WordsButton } from '@/ui/WordsButton';

const texts = textTable({
  note: ['We will send a confirmation email to\nyou to reset the password. ', 'ระบบจะส่งอีเมลให้ท่าน เพื่อกำหนด\nรหัสผ่านใหม่'],
  email: ['Email', 'อีเมล'],
  wrong: ['Please fill in the correct email.', 'กรุณากรอกอีเมลให้ถูกต้อง'],
  otherwise: [
    "If your email isn't correct, please click the text below to change the email.",
    'หาก Email ของท่านไม่ถูกต้อง\nกรุณากดด้านล่าง เพื่อยืนยันตัวตน',
  ],
  byPapers: ['Verify by\nProvident Fund information', 'ยืนยันตัวตนด้วย\nข้อมูลกองทุนสำรองเลี้ยงชีพ'],
  next: ['Next', 'ถัดไป'],
  nobody: ['User with such email doesn’t exist.', 'ไม่มีผู้ที่ใช้อีเมลดังกล่าว'],
});

interface Customer {
  status: string;
  type: string;
  username: string;
  mobile?: string;
  uuid: string;
}

const kinds: Readonly<Record<string, readonly string[]>> = {
  nomfpvd: ['SOFT ON BOARDING'],
  mf: ['MF', 'BOTH'],
  pvd: ['PVD', 'BOTH'],
};

/** Whether the address belongs to the kind of account that was chosen. Undefined when nobody could say. */
async function matches(check: string, { type, username }: Partial<Customer>) {
  if (!(check in kinds) || kinds[check]?.includes(type ?? '')) return true;
  if (check !== 'pvd') return false;
  // Members whom the earlier platform knows have an id of another form.
  const answer = await get<{ customerId: string }>(authPaths.oktaGetUserId + encodeURIComponent(username ?? ''));
  const status = statusOf(answer) ?? 500;
  if (status === 200 && !answer.error) return !isCustomerUuid(answer.customerId ?? '');
  return status >= 400 && status < 500 ? false : undefined;
}

interface Params {
  /** "nopvd" for members, "forgot" for others. Empty for whoever comes from a link that is no longer good. */
  frompage: string;
  /** The chosen kind of account. */
  check: string;
}

/** The address of somebody who has forgotten the password: a code or a link goes there, by what kind of customer it is. */
export default function ForgotPasswordEmailScreen({ route: { params = {} } }: PageProps<Params>) {
  const { frompage = '', check = '' } = params;
  const t = useText();
  const dispatch = useAppDispatch();
  const asksForLink = useAppSelector(({ resetPasswordReducer }) => resetPasswordReducer.loading);
  const waits = useFelt(asksForLink);
  const [typed, setTyped] = useState('');
  const [isWrong, setWrong] = useState(false);
  const [busy, setBusy] = useState(false);
  // Keyboards add a blank to a word that they complete.
  const email = typed.trim();
  const alert = (message: string) => dispatch(showAlert(message));

  /** Who has just been told that nobody has the address isn't told again. */
  const requestLink = (isTold = false) => {
    const request = { email, pop: false, message: 'forgotpassword', refcode: referenceCode() };
    dispatch(requestChangePassword({ ...request, forgot_setting: isTold }));
  };
  const findOut = async () => {
    const isHere = noteHere();
    const customer = await put<Customer>(authPaths.putCheckMobile, { params: { email } });
    if (!isHere()) return;
    const { status, type = '', mobile, username, uuid } = customer;
    if (!status) return alert(reasonOf(customer));
    if (status !== 'success') {
      alert(t(texts.nobody));
      return frompage === '' && requestLink(true);
    }
    const isMatch = await matches(check, customer);
    if (!isHere()) return;
    if (isMatch === undefined) return alert(reasonOf());
    if (!isMatch) return go('incorrectusertype');
    if (frompage === '' || !['MF', 'BOTH'].includes(type) || !isRealNumber(mobile)) return requestLink();
    const message = 'forgotpasswordMF';
    go('Otp', { message, mobile, uuid, userId: uuid, username, email, accessToken: '', frompage: '' });
  };
  const submit = async () => {
    if (busy || asksForLink) return;
    setWrong(false);
    setBusy(true);
    await findOut().finally(() => setBusy(false));
  };

  if (waits) return <ProcessingPage />;
  const missing = emailRequired(email) && { words: t(texts.wrong) };
  return (
    <BluePage title={t(mapResetPassword.enterEmail)} isForm leave={{ onPress: back }}>
      <AppText type="t16" style={styles.note}>
        {t(texts.note)}
      </AppText>
      <TextField
        label={t(texts.email)}
        icon="mail"
        onBlue
        value={typed}
        error={isWrong ? t(texts.wrong) : undefined}
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        keyboardType="email-address"
        returnKeyType="go"
        onChangeText={(text) => {
          setTyped(text);
          setWrong(false);
        }}
        onBlur={() => setWrong(!!emailRequired(email))}
        onSubmitEditing={() => !missing && submit()}
      />
      {frompage === 'nopvd' && (
        <>
          <AppText type="t16" style={[styles.note, styles.otherwise]}>
            {t(texts.otherwise)}
          </AppText>
          <WordsButton content={t(texts.byPapers)} type="b16" color={tone.white} onPress={() => go('nouser_pvd')} />
        </>
      )}
      <AwaitingButton
        content={t(texts.next)}
        missing={missing || false}
        busy={busy || asksForLink}
        onPress={submit}
        style={styles.next}
      />
    </BluePage>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: size(8), marginBottom: size(24), color: tone.white },
  otherwise: { marginTop: size(24), marginBottom: size(8), textAlign: 'center' },
  next: { alignSelf: 'center', width: widthPercentageToDP(isPad ? 34 : 60), marginTop: size(32) },
});
