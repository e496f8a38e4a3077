import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { mapLogin } from '@/shared/texts/login';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { checkPasswordStatus } from '@/store/slices/session';
import { AppText } from '../AppText';
import { Header } from '../Header';
import { PrimaryButton } from '../PrimaryButton';
import { ProcessingPage } from '../ProcessingPage';
import { Screen } from '../Screen';
import { PasswordField, type TextFieldProps } from '../TextField';
import { size, tone } from '../theme';
import { useFelt } from '../useFelt';

const wrong = { english: 'Please enter your password correctly.', thai: 'กรุณากรอกรหัสผ่านให้ถูกต้อง' };

interface Props extends Pick<TextFieldProps, 'maxLength' | 'required' | 'onFocus' | 'onBlur'> {
  /** The way out, by an arrow or a cross. */
  leave: { closes?: boolean; onPress: () => void };
  title: string;
  button: string;
  password: string;
  onChange: (password: string) => void;
  /** Below this length the button looks switched off, and still takes a tap: the page then says what is missing. */
  minLength?: number;
  /** What the page itself has against the password. */
  error?: string;
  onReveal?: (wasHidden: boolean) => void;
  /** What the password was asked for is being done. */
  busy?: boolean;
  onSubmit: () => void;
  /** Stands between the field and the button. */
  children?: ReactNode;
}

/** Asks a signed-in customer for the password once more. */
export function PasswordForm(props: Props) {
  const { leave, title, button, password, onChange, minLength, error, busy, onSubmit, children, ...field } = props;
  const t = useText();
  const dispatch = useAppDispatch();
  const { loading: checks, wrong_password } = useAppSelector(({ auth }) => auth);
  const loading = checks || busy === true;
  const waits = useFelt(loading);
  useEffect(() => {
    dispatch(checkPasswordStatus(false));
  }, [dispatch]);

  if (waits) return <ProcessingPage />;
  const header = <Header ofForm closes={leave.closes} onLeftPress={leave.onPress} stepBarEnabled={false} />;
  return (
    <Screen ground="blue" header={header} style={styles.page}>
      <AppText type="l24" role="heading" style={styles.title}>
        {title}
      </AppText>
      <PasswordField
        {...field}
        label={t(mapLogin.password)}
        onBlue
        value={password}
        error={error ?? (wrong_password ? t(wrong) : undefined)}
        autoComplete="current-password"
        returnKeyType="go"
        onChangeText={(typed) => {
          if (wrong_password) dispatch(checkPasswordStatus(false));
          onChange(typed);
        }}
        onFocus={(event) => {
          dispatch(checkPasswordStatus(false));
          field.onFocus?.(event);
        }}
        onSubmitEditing={() => password && !loading && onSubmit()}
      />
      {children}
      <View style={styles.button}>
        <PrimaryButton
          content={button}
          disabled={!password && !minLength}
          looksOff={password.length < (minLength ?? 1)}
          busy={loading}
          onPress={onSubmit}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: '8%' },
  title: { color: tone.white, marginBottom: size(24) },
  button: { marginTop: size(24) },
});
