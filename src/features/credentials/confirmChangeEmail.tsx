import { useEffect } from 'react';
import { back, go, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { enterMailPage } from '@/services/credentials/mailRecords';
import { sendNewAddress } from '@/services/credentials/selfService';
import { maskEmail } from '@/shared/maskEmail';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { Header } from '@/ui/Header';
import { MailNotice } from '@/ui/MailNotice';
import { ProcessingPage } from '@/ui/ProcessingPage';
import { notSent, useMail } from './useMail';

const texts = textTable({
  title: ['We successfully sent\nan email to you.', 'เราได้ทำการส่งอีเมลไปให้ท่าน\nเรียบร้อยแล้ว'],
  text: ['Please check your email to\nverify your account.', 'กรุณาไปที่อีเมลของท่าน\nและทำการกดลิงก์เพื่อยืนยันบัญชี'],
  reference: ['Reference Code : ', 'รหัสอ้างอิง : '],
  edit: ['Edit email', 'แก้ไขอีเมล'],
  again: ['Resend email', 'ส่งอีเมลอีกครั้ง'],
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
  const email = useAppSelector(({ auth }) => auth.email);
  const mail = useMail(isAddress && params, async () => {
    const sent = await sendNewAddress(newEmail, asUsername);
    if (sent !== 'taken' && sent !== 'late') return sent;
    go(sent === 'taken' ? 'emailErrorOkta' : 'changeEmailEror');
    return null;
  });
  const reference = isAddress ? mail.reference : referenceCodeEmail;

  useEffect(enterMailPage, []);
  if (mail.busy) return <ProcessingPage />;
  const resend = () =>
    isAddress
      ? mail.sendAgain()
      : push('new_otp', { message: 'ChangeMobile', newMobile, email: newEmail, newEmail: '' });
  return (
    <MailNotice
      header={<Header onLeftPress={back} stepBarEnabled={false} />}
      title={t(reference ? texts.title : notSent)}
      address={maskEmail(newEmail || email)}
      text={reference ? t(texts.text) : ''}
      reference={reference && t(texts.reference) + reference}
      before={isAddress ? { content: t(texts.edit), onPress: back } : undefined}
      second={{ content: t(texts.again), onPress: resend }}
    />
  );
}
