import { useEffect, useRef, useState } from 'react';
import { back, go, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { chooseBiometry } from '@/services/biometricChoice';
import { recordMailPage } from '@/services/mailRecords';
import { sendNewAddress } from '@/services/selfService';
import { maskEmail } from '@/shared/maskEmail';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { Header } from '@/ui/Header';
import { MailNotice } from '@/ui/MailNotice';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { GradientBackground } from '@/ui/Screen';

const texts = textTable({
  title: ['We successfully sent\nan email to you.', 'เราได้ทำการส่งอีเมลไปให้ท่าน\nเรียบร้อยแล้ว'],
  waiting: ['Your new email has to be confirmed.', 'กรุณายืนยันอีเมลใหม่ของท่าน'],
  text: ['Please check your email to\nverify your account.', 'กรุณาไปที่อีเมลของท่าน\nและทำการกดลิงก์เพื่อยืนยันบัญชี'],
  reference: ['Reference Code : ', 'รหัสอ้างอิง : '],
  edit: ['Edit email', 'แก้ไขอีเมล'],
  again: ['Resend email', 'ส่งอีเมลอีกครั้ง'],
  notSent: ['The email could not be sent. Please try again.', 'ส่งอีเมลไม่สำเร็จ กรุณาลองอีกครั้ง'],
});

interface Params {
  /** "ChangeEmail": this page has the mail sent. For a new number the service has sent it already. */
  message: string;
  newEmail: string;
  /** The new address signs in as well. */
  asUsername: boolean;
  referenceCodeEmail: string;
  newMobile: string;
}

/** A new address, or a new number, waits for the button behind the link in a mail. */
export default function ConfirmChangeEmail({ route: { params = {} } }: PageProps<Params>) {
  const { message, newEmail = '', asUsername, referenceCodeEmail = '', newMobile } = params;
  const isAddress = message === 'ChangeEmail';
  const t = useText();
  const dispatch = useAppDispatch();
  const email = useAppSelector(({ auth }) => auth.email);
  const [sent, setSent] = useState('');
  const [busy, setBusy] = useState(isAddress);
  const sentFor = useRef<object>(null);
  const reference = isAddress ? sent : referenceCodeEmail;

  const send = async () => {
    setBusy(true);
    const code = await sendNewAddress(newEmail, asUsername);
    setBusy(false);
    if (code === 'taken') return go('emailErrorOkta');
    if (code) setSent(code);
    else dispatch(showAlert({ type: 'error', title: t(texts.notSent), message: '' }));
  };
  useEffect(() => {
    // The next sign-in offers it anew.
    chooseBiometry(undefined).catch(() => {});
    storage.write('prevScreen', 'softonboarding').catch(() => {});
    recordMailPage();
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one opening, one mail
  useEffect(() => {
    if (!isAddress || sentFor.current === params) return;
    sentFor.current = params;
    setSent('');
    send();
  }, [params]);

  if (busy) {
    return (
      <GradientBackground>
        <ProcessingOverlay />
      </GradientBackground>
    );
  }
  const resend = () =>
    isAddress ? send() : push('new_otp', { message: 'ChangeMobile', newMobile, email: newEmail, newEmail: '' });
  return (
    <MailNotice
      header={<Header onLeftPress={back} stepBarEnabled={false} />}
      title={t(reference ? texts.title : texts.waiting)}
      address={maskEmail(newEmail || email)}
      text={reference ? t(texts.text) : ''}
      reference={reference && t(texts.reference) + reference}
      before={isAddress ? { content: t(texts.edit), onPress: back } : undefined}
      second={{ content: t(texts.again), onPress: resend }}
    />
  );
}
