/*
 * Asks for an email address and has it checked. The button and the field's own submit both
 * dispatch `submitForm`, and the values arrive through the `onSubmit` of the form, which hands the
 * address to `check`. The page does not navigate by itself: it dispatches the check and shows a
 * loader while the session slice is loading.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { recordScreen } from '@/services/activity';
import type { FieldDefinitions } from '@/shared/fieldDefinition';
import { signUpTexts } from '@/shared/texts/signUp';
import { email, required } from '@/shared/validation';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { isValidForm } from '@/store/selectors';
import { submitForm } from '@/store/slices/form';
import { checkEmail } from '@/store/slices/session';
import { receiveEmail } from '@/store/slices/softOnboarding';
import { AppText } from '@/ui/AppText';
import { AutoFitText } from '@/ui/AutoFitText';
import { CheckButton } from '@/ui/CheckButton';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { Form } from '@/ui/forms/Form';
import { FormFieldsBuilder } from '@/ui/forms/FormFieldsBuilder';
import { BackArrowHeader } from '@/ui/LeaveButton';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

/**
 * Joins three places that must agree: the name of `Form`, the selector behind the button and the
 * `submitForm` action.
 */
const form = 'onSoftBoarding';
const screen = 'mf_soft_register_account';
/**
 * The key `email` is also what `autoFocus` names and what `onSubmit` reads from the values, so
 * renaming it means changing all three.
 */
const fields: FieldDefinitions = {
  email: {
    placeholder: signUpTexts[15],
    validate: [required, email],
    keyboardType: 'email-address',
    maxLength: 45,
  },
};

/** The address of a newcomer. One that is free leads on to the privacy notice. */
export default function EmailRetrieval() {
  const t = useText();
  const dispatch = useAppDispatch();
  const name = useAppSelector(({ softOnboardingReducer }) => softOnboardingReducer.name);
  const isLoading = useAppSelector(({ auth }) => auth.loading);
  // Keeps the check button disabled until the form counts as valid.
  const isValid = useAppSelector(isValidForm(form));
  useEffect(() => recordScreen(screen, screen), []);

  const submit = () => dispatch(submitForm(form));
  // The address goes into the sign-up slice before the check starts, whatever the check will find.
  // The outcome is not awaited here.
  const check = (address: string) => {
    dispatch(receiveEmail(address));
    dispatch(checkEmail({ email: address }));
  };
  // The loader is a sibling after the screen, not a child, so it is not bound to the layout of the
  // page.
  return (
    <>
      <Screen
        ground="blue"
        footer={<CheckButton whiteButton isCheckDisabled={!isValid} onCheckPressed={submit} style={styles.next} />}
      >
        <BackArrowHeader />
        <AutoFitText type="l30" role="heading" numberOfLines={1} textHeight={40} style={styles.greeting}>
          {`${t(signUpTexts[9])} ${name},`}
        </AutoFitText>
        <AppText type="l30" style={styles.question}>
          {t(signUpTexts[10])}
        </AppText>
        <Form name={form} onSubmit={(values) => check(String(values.email))}>
          <FormFieldsBuilder fields={fields} autoFocus="email" onSubmit={submit} />
        </Form>
      </Screen>
      <FullScreenLoader isLoading={isLoading} />
    </>
  );
}

const styles = StyleSheet.create({
  greeting: { marginTop: size(24), color: tone.white },
  question: { marginBottom: size(32), color: tone.white },
  next: { alignSelf: 'flex-end' },
});
