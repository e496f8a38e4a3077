/*
 * Sets up `TypedTwice` for a mail address that has to be entered twice. The wording, the validity
 * check and the reports are fixed here, while the title, note, button and `onSubmit` pass through
 * from the caller.
 */
import { back } from '@/navigation/go';
import { newAddressRecords as records } from '@/services/credentials/newAddressRecords';
import { textTable } from '@/shared/textTable';
import { emailRequired } from '@/shared/validation';
import { TypedTwice } from './TypedTwice';

const texts = textTable({
  email: ['Email', 'อีเมล'],
  confirmation: ['Confirm email', 'ยืนยันอีเมล'],
  invalid: ['Please fill in the correct email.', 'กรุณากรอกอีเมลให้ถูกต้อง'],
  empty: ['Please confirm your email', 'กรุณายืนยันอีเมลให้ถูกต้อง '],
  differs: ['Email address mismatch', 'อีเมลไม่ตรงกัน กรุณาลองอีกครั้ง '],
});

interface Props {
  title: string;
  note: string;
  button: string;
  onSubmit: (address: string) => void;
}

/** Somebody of the earlier systems gives a mail address in place of a missing or wrong one. */
export function NewAddressForm(props: Props) {
  // Reports the departure before navigating back. Only the way back runs through here, not a
  // submission.
  const leave = () => {
    records.left();
    back();
  };
  // A truthy result of `emailRequired` means a complaint; an empty list lets the address pass.
  return (
    <TypedTwice
      {...props}
      icon="mail"
      keyboardType="email-address"
      labels={[texts.email, texts.confirmation]}
      complaints={(typed) => (emailRequired(typed) ? [texts.invalid] : [])}
      differs={texts.differs}
      empty={texts.empty}
      onBack={leave}
      onFocus={records.entered}
    />
  );
}
