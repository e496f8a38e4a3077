/*
 * Takes an e-mail address and a password typed twice, and starts the check of the address. The
 * button and the fields both dispatch submitForm for the form named 'secure', whose values are
 * handed to check. That keeps the login in typedLogin and passes the address to the store in three
 * actions. While auth is loading, a loader lies over the page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { go } from '@/navigation/go';
import { typedLogin } from '@/services/credentials/typedLogin';
import type { FieldDefinitions, FormValues } from '@/shared/fieldDefinition';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { email, equalPassword, password, required } from '@/shared/validation';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { isValidForm } from '@/store/selectors';
import { submitForm } from '@/store/slices/form';
import { checkEmail, saveEmail } from '@/store/slices/session';
import { receiveEmail } from '@/store/slices/softOnboarding';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { CheckButton } from '@/ui/CheckButton';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { Form } from '@/ui/forms/Form';
import { FormFieldsBuilder } from '@/ui/forms/FormFieldsBuilder';
import { size, tone } from '@/ui/theme';

/**
 * This one name ties the drawn Form, isValidForm and submitForm together. With another name in one
 * of them, the button would judge or submit a different form.
 */
const form = 'secure';
const fields: FieldDefinitions = {
  email: {
    placeholder: texts.emailPlaceholder,
    validate: [required, email],
    keyboardType: 'email-address',
    maxLength: 45,
  },
  password: { placeholder: texts.passwordPlaceholder, validate: [required, password], password: true },
  verifyPassword: {
    placeholder: texts.confirmPasswordPlaceholder,
    validate: [required, equalPassword],
    password: true,
  },
};

/** An earlier form of the sign-up. An address that is free leads on to the privacy notice. */
export default function SecureYourAccount() {
  const t = useText();
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ softOnboardingReducer }) => softOnboardingReducer.email);
  const isLoading = useAppSelector(({ auth }) => auth.loading);
  const isValid = useAppSelector(isValidForm(form));
  // Held in state so that the object stays the same from render to render: check dispatches
  // receiveEmail, which may change known while the form is still on the screen.
  const [initialValues] = useState({ email: known });

  // The effect returns forget itself, so it does nothing on arrival and drops the kept login when
  // the page is unmounted.
  useEffect(() => typedLogin.forget, []);
  const submit = () => dispatch(submitForm(form));
  const check = (values: FormValues) => {
    const address = String(values.email);
    // Kept before checkEmail is dispatched, so the login is already there when the answer is acted
    // on.
    typedLogin.keep({ email: address, password: String(values.password) });
    dispatch(receiveEmail(address));
    dispatch(checkEmail({ email: address }));
    dispatch(saveEmail(address));
  };
  return (
    <>
      <BluePage
        title={t(texts.secure)}
        leave={{ onPress: () => go('AgeRetrieval') }}
        footer={<CheckButton whiteButton isCheckDisabled={!isValid} onCheckPressed={submit} style={styles.next} />}
      >
        <AppText type="t16" style={styles.text}>
          {t(texts.create)}
        </AppText>
        <Form name={form} initialValues={initialValues} onSubmit={check}>
          <FormFieldsBuilder fields={fields} autoFocus="email" onSubmit={submit} />
        </Form>
      </BluePage>
      <FullScreenLoader isLoading={isLoading} />
    </>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: size(8), marginBottom: size(24), color: tone.white },
  next: { alignSelf: 'flex-end' },
});
