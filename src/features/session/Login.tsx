import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, Pressable, StyleSheet, type TextInput, View } from 'react-native';
import wordmark from '@/assets/pictures/wordmark';
import { laterLayer } from '@/navigation/afterFirstPage';
import { go, push } from '@/navigation/go';
import { config } from '@/platform/config';
import { rememberedSignIn } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { recordScreen, type Tap, tapEvent } from '@/services/activity';
import { mapLogin, loginPageTexts as texts } from '@/shared/texts/login';
import { loginName } from '@/shared/validation';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { resetPasswordJourney } from '@/store/slices/global';
import { clearPopupEmailVerified, login, sendEmailCreateUser, toggleAuthLoader } from '@/store/slices/session';
import { AppText } from '@/ui/AppText';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { PasswordField, TextField } from '@/ui/TextField';
import { screenHeight, size, tone } from '@/ui/theme';
import { recordLogin } from './biometricSignIn';
import { NewLanguageSelectionDropdown } from './LanguageSwitch';
import { getRememberedUser, startLogin } from './loginStart';

const EmailVerificationPopup = laterLayer(
  async () => (await import('./EmailVerificationPopup')).EmailVerificationPopup,
);

const record = (event: string, element: string, more: Omit<Partial<Tap>, 'element'> = {}) =>
  tapEvent(event, { section: 'login flow', screen: 'login', element, ...more });

/** Every start and every end of a session leads here. */
export default function Login() {
  const t = useText();
  const dispatch = useAppDispatch();
  const loading = useAppSelector((state) => state.auth.loading);
  const notVerified = useAppSelector((state) => state.auth.showPopupEmailVerified);
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [wrongName, setWrongName] = useState<string>();
  const [remember, setRemember] = useState(false);
  const passwordInput = useRef<ComponentRef<typeof TextInput>>(null);

  useEffect(() => {
    startLogin().catch(() => {});
    getRememberedUser().then((known) => {
      if (!known) return;
      setUsername(known.username);
      setPassword(known.password);
      setRemember(true);
    });
    // Android's back button closes the keyboard and would leave the field in focus.
    if (Platform.OS !== 'android') return;
    const hidden = Keyboard.addListener('keyboardDidHide', Keyboard.dismiss);
    return () => hidden.remove();
  }, []);

  const toggleRemember = () => {
    setRemember(!remember);
    storage.write('IS_REMEMBER_ME', String(!remember)).catch(() => {});
    if (remember) rememberedSignIn.clear().catch(() => {});
  };
  const signIn = () => {
    // The return key still works under the loader, and would cancel the sign-in that runs.
    if (loading) return;
    Keyboard.dismiss();
    record('tap_button', 'log in');
    if (config.FIREBASE_ANALYTIC_EVENT === 'true') {
      recordLogin();
      storage.write('prevScreen', 'login').catch(() => {});
    }
    // In a browser the worker may still be on its way, and can't show yet that it has begun.
    dispatch(toggleAuthLoader(true));
    // Keyboards add a blank to a word that they complete.
    dispatch(login({ username: username.trim(), password }));
  };
  const closeNotice = () => dispatch(clearPopupEmailVerified());
  const resendLink = () => {
    closeNotice();
    dispatch(sendEmailCreateUser({ username: username.trim(), password }));
  };
  const forgot = () => {
    record('tap_button', 'forgot password', { type: 'text' });
    dispatch(resetPasswordJourney(true));
    push('select_account_type_forgot');
  };
  const register = () => {
    record('tap_button', 'open mutual fund account', { type: 'secondary btn' });
    go('Register_Condition');
    recordScreen('soft onboarding flow', 'greeting');
  };

  return (
    <>
      <Screen ground="blue" style={styles.page}>
        <Pressable tabIndex={-1} aria-hidden style={StyleSheet.absoluteFill} onPress={Keyboard.dismiss} />
        <NewLanguageSelectionDropdown />
        <View style={styles.wordmark} role="img" aria-label="Varnel">
          <Picture of={wordmark} width={size(213)} />
        </View>
        <View style={styles.fields}>
          <TextField
            label={t(mapLogin.userid)}
            icon="mail"
            onBlue
            value={username}
            error={wrongName}
            keyboardType="email-address"
            autoComplete="username"
            returnKeyType="next"
            onChangeText={(text) => {
              setUsername(text);
              if (wrongName) setWrongName(loginName(text.trim()));
            }}
            onBlur={() => {
              const message = loginName(username.trim());
              record('tap_input', 'username', { type: 'text input', more: { element_value: !message } });
              setWrongName(message);
            }}
            submitBehavior="submit"
            onSubmitEditing={() => passwordInput.current?.focus()}
          />
          <PasswordField
            ref={passwordInput}
            label={t(mapLogin.password)}
            onBlue
            value={password}
            autoComplete="current-password"
            returnKeyType="go"
            onChangeText={setPassword}
            onBlur={() =>
              record('tap_input', 'password', { type: 'text input', more: { element_value: password.length >= 8 } })
            }
            onReveal={(wasHidden) =>
              record('tap_button', 'eye icon', {
                location: 'password field',
                type: 'icon',
                more: { element_value: wasHidden ? 'hide' : 'show' },
              })
            }
            onSubmitEditing={signIn}
          />
        </View>
        <View style={styles.row}>
          <TapArea
            role="checkbox"
            aria-checked={remember}
            often
            hitSlop={12}
            onPress={toggleRemember}
            style={styles.remember}
          >
            <Icon name={remember ? 'ticked' : 'box'} size={size(24)} color={tone.white} />
            <AppText type="t12" style={styles.white}>
              {t(texts.rememberMe)}
            </AppText>
          </TapArea>
          <TapArea role="link" hitSlop={12} onPress={forgot}>
            <AppText type="b12" style={styles.link}>
              {t(mapLogin.forgot)}
            </AppText>
          </TapArea>
        </View>
        <AppText type="t12" style={styles.note}>
          {t(texts.noteBefore)}
          <AppText type="b12" style={styles.white}>
            {t(texts.noteUsername)}
          </AppText>
          {t(texts.noteAfter)}
        </AppText>
        <PrimaryButton content={t(mapLogin.login)} disabled={!username || !password} onPress={signIn} />
        <View style={styles.or}>
          <View style={styles.line} />
          <AppText type="t12" style={styles.white}>
            {t(texts.or)}
          </AppText>
          <View style={styles.line} />
        </View>
        <PrimaryButton
          content={t(mapLogin.register)}
          end={<Icon name="arrow" size={size(24)} color={tone.white} />}
          onPress={register}
        />
      </Screen>
      <EmailVerificationPopup visible={notVerified} onClose={closeNotice} onResend={resendLink} />
      <FullScreenLoader isLoading={loading} />
    </>
  );
}

/** Around the wordmark. On a short screen it gives way first, so that the buttons are in sight. */
const room = Math.min(size(184), Math.max(size(56), screenHeight - size(587)));
const below = Math.max(size(24), room * 0.35);

const styles = StyleSheet.create({
  page: { paddingHorizontal: '8%' },
  wordmark: { marginTop: room - below, marginBottom: below, marginLeft: size(-1) },
  fields: { gap: size(8) },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginTop: size(16),
    marginBottom: size(24),
  },
  remember: { flexDirection: 'row', alignItems: 'center', gap: size(8), marginLeft: size(-3) },
  white: { color: tone.white },
  link: { color: tone.white, textDecorationLine: 'underline' },
  note: { color: tone.white, marginBottom: size(32) },
  or: { flexDirection: 'row', alignItems: 'center', gap: size(16), marginVertical: size(16) },
  line: { flex: 1, height: 1, backgroundColor: tone.white, opacity: 0.6 },
});
