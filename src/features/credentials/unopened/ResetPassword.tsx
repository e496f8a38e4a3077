import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import success from '@/assets/pictures/notice-success';
import { back, go } from '@/navigation/go';
import type { PageProps, RouteName } from '@/navigation/pages';
import { mapResetPassword as texts } from '@/shared/texts/password';
import type { RootState } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { clearOTPResponses, requestTokenForChangePassword } from '@/store/slices/resetPassword';
import { sendOTPAction, setNewPassword, setPasswordStatus } from '@/store/slices/session';
import { AppText } from '@/ui/AppText';
import { complaintsOf, NewPasswordFields } from '@/ui/account/NewPasswordFields';
import { VerifyOTP } from '@/ui/account/VerifyOTP';
import { CheckButton } from '@/ui/CheckButton';
import { Header } from '@/ui/Header';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

/** All but the last four digits are hidden. */
const hidden = (mobile = '') => mobile.replace(/\D/g, '').replace(/\d(?=\d{4})/g, '*');

/** The second step. */
export function NewPassword({ busy, onSubmit }: { busy: boolean; onSubmit: (password: string) => void }) {
  const t = useText();
  const [value, setValue] = useState({ password: '', confirmation: '' });
  const submit = () => onSubmit(value.password);
  return (
    <View style={styles.step}>
      <AppText type="t16" style={styles.white}>
        {t(texts.instructions)}
      </AppText>
      <NewPasswordFields value={value} onChange={setValue} onSubmit={submit} disabled={busy} />
      <CheckButton
        whiteButton
        loading={busy}
        isCheckDisabled={complaintsOf(value).length > 0}
        onCheckPressed={submit}
      />
    </View>
  );
}

/** The last step. */
export function Success({ onLeave }: { onLeave: () => void }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(setPasswordStatus({ status: false }));
  }, [dispatch]);
  return (
    <View style={[styles.step, styles.end]}>
      <Picture of={success} on="blue" width={size(128)} />
      <CheckButton whiteButton onCheckPressed={onLeave} />
    </View>
  );
}

/** The last step can't be gone back from. */
export const TopNav = ({ onBack }: { onBack?: () => void }) => (
  <Header ofForm onLeftPress={onBack} stepBarEnabled={false} />
);

interface Params {
  /** The last step leads back to the page that has opened this one. */
  pop: boolean;
  /** Else where it leads, if the change itself names no page. */
  afterSuccess: RouteName;
}

interface Props extends Partial<Params> {
  mobilePhone?: string;
  busy: boolean;
  /** What has become of the code and of the change. */
  reset: RootState['resetPasswordReducer'];
}

/** Three steps on one page: the code of an SMS, the new password, the end. */
export function ResetPassword({ pop, afterSuccess = 'Password', mobilePhone, busy, reset }: Props) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { access_token, passwordIsChanged } = reset;
  const [step, setStep] = useState(0);
  // One that an earlier visit has left opens nothing.
  const earlier = useRef(access_token);
  useEffect(() => {
    dispatch(clearOTPResponses());
    dispatch(sendOTPAction());
  }, [dispatch]);

  useEffect(() => {
    if (access_token && access_token !== earlier.current) setStep((now) => (now === 0 ? 1 : now));
  }, [access_token]);
  useEffect(() => {
    if (passwordIsChanged) setStep(2);
  }, [passwordIsChanged]);

  const leave = () => {
    const next = reset.afterSuccess ?? afterSuccess;
    if (pop) back();
    else if (next === 'CheckPassword') go('Password', { nextScreen: 'AppSettings' });
    else go(next as RouteName);
  };
  const title = [texts.verify, texts.reset][step] ?? texts.success;
  return (
    <Screen ground="blue" header={<TopNav onBack={step < 2 ? back : undefined} />} style={styles.page}>
      <AppText type="l24" role="heading" style={styles.white}>
        {t(title)}
      </AppText>
      {step === 0 && (
        <VerifyOTP
          number={hidden(mobilePhone)}
          failed={reset.otpValidationResponse === 'false'}
          busy={busy}
          sent={reset.otpResponse}
          isSending={reset.requestingOTP}
          onSend={() => dispatch(sendOTPAction())}
          onCheck={(code) => dispatch(requestTokenForChangePassword(code))}
        />
      )}
      {step === 1 && <NewPassword busy={busy} onSubmit={(password) => dispatch(setNewPassword({ password }))} />}
      {step === 2 && <Success onLeave={leave} />}
    </Screen>
  );
}

/** A signed-in customer who no longer knows the password sets a new one with the code of an SMS. */
export default function ResetPasswordContainer({ route: { params } }: PageProps<Params>) {
  const busy = useAppSelector(({ auth }) => auth.loading);
  const mobilePhone = useAppSelector(({ profileReducer }) => profileReducer.personalDetails?.mobile);
  const reset = useAppSelector(({ resetPasswordReducer }) => resetPasswordReducer);
  return <ResetPassword {...params} mobilePhone={mobilePhone} busy={busy} reset={reset} />;
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: '8%' },
  step: { gap: size(24), marginTop: size(8) },
  end: { alignItems: 'center', marginTop: size(48) },
  white: { color: tone.white },
});
