/*
 * Tells the user that a mail to confirm the removal of a device has gone out, and lets them ask
 * for another. The address, the device's name and the removal data arrive as route parameters;
 * this page does not send the first mail itself. A resend ends either in the dialog or in an
 * alert, while the Ok button of the page and the way back share one exit to AppSettings.
 */
import { useState } from 'react';
import { backFrom, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { useWayBack } from '@/navigation/wayBack';
import { type DeviceRemoval, sendVerifyByEmailForDeleteDevice } from '@/services/session/devices';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { Dialog } from '@/ui/Dialog';
import { MailNotice } from '@/ui/MailNotice';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { mailNotSent } from './mailNotSent';

const texts = textTable({
  title: ['We’ve sent a removed\ndevice confirmation\nemail to you at', 'เราได้ส่งอีเมล\nยืนยันการลบอุปกรณ์\nให้ท่านแล้วที่'],
  follow: [
    'Please click the link within the email\nto confirm to remove a device',
    'กรุณาคลิกลิงก์ในอีเมล\nเพื่อยืนยันการลบอุปกรณ์',
  ],
  again: ['Resend email', 'ส่งอีเมลอีกครั้ง'],
  sent: ['An email has been sent', 'เราได้ส่งอีเมลอีกครั้งให้ท่านแล้ว'],
  inbox: [
    'Please check your inbox in your email account\nIf you cannot find the email, please recheck in\nJunk mail.',
    'กรุณาตรวจสอบ inbox ในอีเมลของท่าน\nหากท่านไม่พบอีเมล กรุณาตรวจสอบใน Junk Mail',
  ],
  ok: ['Ok', 'ตกลง'],
});

interface Params {
  email: string;
  deviceName: string;
  data: DeviceRemoval;
}

/** The removal of a phone waits for the link in a mail. */
export default function SendEmailDeleteDevice({ route: { params = {} } }: PageProps<Params>) {
  // The parameters may be missing altogether, in spite of their type. Address and name then become
  // empty, while data stays undefined and resend checks for it.
  const { email = '', deviceName = '', data } = params;
  const t = useText();
  const dispatch = useAppDispatch();
  const [busy, setBusy] = useState(false);
  const [isSent, setSent] = useState(false);
  const close = () => setSent(false);
  const resend = async () => {
    setBusy(true);
    // Without data no request is made and sent is false, which leads to the same alert as a
    // request that did not succeed.
    const sent = data !== undefined && (await sendVerifyByEmailForDeleteDevice(data));
    // Reset before the outcome shows, so the button no longer waits when the dialog or the alert
    // appears.
    setBusy(false);
    if (sent) setSent(true);
    else dispatch(showAlert(mailNotSent()));
  };
  // Closes this page first and then opens the target, whichever way the user leaves.
  const goOn = () => {
    backFrom('SendEmailDeleteDevice');
    go('AppSettings');
  };
  useWayBack(goOn);
  return (
    <>
      <MailNotice
        title={t(texts.title)}
        address={email}
        text={t(texts.follow)}
        reference={deviceName}
        before={{ content: t(texts.again), busy, onPress: resend }}
        action={{ content: t(texts.ok), onPress: goOn }}
      />
      <Dialog
        visible={isSent}
        onClose={close}
        title={t(texts.sent)}
        text={t(texts.inbox)}
        actions={<PrimaryButton content={t(texts.ok)} onPress={close} />}
      />
    </>
  );
}
