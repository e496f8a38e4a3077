/*
 * Shows a switch for the biometric sign-in and carries out the change. Switching off takes effect
 * at once. Switching on replaces the page with a password form; once the login accepts the
 * password, the phone has to recognise its owner and the credentials are stored, and only then is
 * the choice saved as on. The switch itself follows the store, so asking for the password does not
 * move it.
 */
import { useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { back, go } from '@/navigation/go';
import { biometry, type Sensor } from '@/platform/biometry';
import { sessionCredentials } from '@/platform/secrets';
import { biometricChoice, chooseBiometry } from '@/services/session/biometricChoice';
import type { TextEntry } from '@/shared/language';
import { biometricMap as map, mapPassword } from '@/shared/texts/password';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { setIsBiometricEnabled, toggleHasUserSelectedBiometric } from '@/store/slices/biometric';
import { type Alert, showAlert } from '@/store/slices/global';
import { login } from '@/store/slices/session';
import { AppText } from '@/ui/AppText';
import { PasswordForm } from '@/ui/account/PasswordForm';
import { Card } from '@/ui/Card';
import { Header } from '@/ui/Header';
import { Row } from '@/ui/Row';
import { Screen } from '@/ui/Screen';
import { Toggle } from '@/ui/Toggle';
import { size, tone } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';
import { recognise } from './biometricSignIn';

const texts = {
  title: { english: 'Biometrics Settings', thai: 'ตั้งค่าการสแกนใบหน้า\nหรือลายนิ้วมือ' },
  login: { english: 'Login with Biometrics', thai: 'ตั้งค่าการสแกนใบหน้า\nหรือลายนิ้วมือ' },
  face: { english: 'Face ID Settings', thai: 'ตั้งค่า Face ID' },
  faceLogin: { english: 'Login with Face ID', thai: 'เข้าสู่ระบบด้วย Face ID' },
  touch: { english: 'Touch ID Settings', thai: 'ตั้งค่า Touch ID' },
  touchLogin: { english: 'Login with Touch ID', thai: 'เข้าสู่ระบบด้วย Touch ID' },
  password: { english: 'Please enter your password\nto continue', thai: 'โปรดใส่รหัสผ่านของท่าน' },
  next: { english: 'Next', thai: 'ถัดไป' },
};

/**
 * Serves both the form and the check before the login, so the two cannot drift apart.
 */
const shortest = 6;

/**
 * Title and label stand on the page; on and off are the messages after a change.
 */
interface Words {
  title: TextEntry;
  label: TextEntry;
  on: TextEntry;
  off: TextEntry;
}
const ofAnySensor: Words = {
  title: texts.title,
  label: texts.login,
  on: map.biometryEnabled,
  off: map.biometryDisabled,
};

/** What the page says, by the sensor of the phone. Android has one name for all of them. */
function wordsFor(sensor: Sensor): Words {
  // Comes before the question of the platform, so a phone without a known sensor gets the general
  // words on Android as well.
  if (!sensor) return { ...ofAnySensor, label: texts.title };
  if (Platform.OS === 'android') return ofAnySensor;
  return sensor === 'FaceID'
    ? { title: texts.face, label: texts.faceLogin, on: map.faceidEnable, off: map.faceidDisable }
    : { title: texts.touch, label: texts.touchLogin, on: map.touchidEnable, off: map.touchidDisable };
}

/** Switches the sign-in by face or finger on and off. On needs the password, and then the owner of the phone. */
export default function BiometricSettings() {
  const t = useText();
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(({ biometricreducer }) => biometricreducer.isBiometricEnabled);
  const username = useAppSelector(({ auth }) => auth.username);
  // Null until the sensor is known, so the page opens with the general words and may change them a
  // moment later.
  const [sensor, setSensor] = useState<Sensor>(null);
  const [asks, setAsks] = useState(false);
  const [password, setPassword] = useState('');
  const words = wordsFor(sensor);
  const tell = (type: Alert['type'], message: TextEntry) =>
    dispatch(showAlert({ type, title: '', message: t(message) }));

  useEffect(() => {
    // Only a stored true switches it on; a choice that was never made counts as off.
    biometricChoice().then((choice) => dispatch(setIsBiometricEnabled(choice === true)));
    // A sensor that cannot be read is no error for the customer: the general words simply stay.
    biometry.sensor().then(setSensor, () => {});
  }, [dispatch]);

  const change = async (on: boolean) => {
    dispatch(toggleHasUserSelectedBiometric(true));
    // Nothing is saved yet. If the customer goes back from the form, the stored choice is as it
    // was.
    if (on) return setAsks(true);
    await chooseBiometry(false);
    tell('info', words.off);
  };
  const switchOn = async () => {
    setAsks(false);
    // Empties the field only. The functions of this render still hold the password that was
    // checked, and that is the one stored below, even if the field was changed while the login was
    // under way.
    setPassword('');
    // A failure to store becomes false instead of an exception, so the choice can still be saved
    // as off.
    const keep = () =>
      sessionCredentials.set({ username, password }).then(
        () => true,
        () => false,
      );
    // The order matters: the credentials are not written unless the owner has been recognised
    // first.
    const isReady = (await recognise()) && (await keep());
    // Saved in both cases, so a failed attempt leaves the choice off. Only success is announced
    // here.
    await chooseBiometry(isReady);
    if (isReady) tell('info', words.on);
  };
  const check = () => {
    // Too short a password is told at once and costs no login request.
    if (password.length < shortest) return tell('error', map.enterPass);
    // Only the answer to this very check counts.
    dispatch(login({ username, password, checkForBiometric: true, done: (right) => right && switchOn() }));
  };

  // The form takes the place of the whole page, not of a part of it, and goes once switchOn
  // begins.
  if (asks) {
    return (
      <PasswordForm
        leave={{ onPress: back }}
        title={t(texts.password)}
        button={t(texts.next)}
        password={password}
        onChange={setPassword}
        minLength={shortest}
        maxLength={12}
        onSubmit={check}
      >
        <WordsButton
          content={`${t(mapPassword.passwordForgot)} ?`}
          color={tone.white}
          onPress={() => go('OTP_Transaction', { message: 'Forgot-Password2' })}
          style={styles.forgot}
        />
      </PasswordForm>
    );
  }
  const header = <Header onLeftPress={back} color={tone.ink} stepBarEnabled={false} containerStyles={styles.head} />;
  return (
    <Screen header={header}>
      <AppText type="l30" role="heading" style={styles.title}>
        {t(words.title)}
      </AppText>
      <Card>
        <Row title={t(words.label)} end={<Toggle on={isOn} onChange={change} label={t(words.label)} />} last />
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  /** The line of the arrow, not its box, begins at the column. */
  head: { paddingHorizontal: size(16) },
  title: { marginBottom: size(24) },
  forgot: { alignSelf: 'flex-end' },
});
