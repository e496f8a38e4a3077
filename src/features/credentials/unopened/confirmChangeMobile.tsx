/*
 * Sends a confirmation mail to the address given in the route and shows how that went. The sending
 * itself is a callback given to useMail, which hands back the reference, a busy flag and a way to
 * send again. While busy, a processing page stands in for the notice; afterwards the presence of a
 * reference decides between the sent and the not sent wording.
 */
import { useEffect } from 'react';
import { goToTab } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { enterMailPage, recordAnswer } from '@/services/credentials/mailRecords';
import { referenceCode, sendMail } from '@/services/mail';
import { authPaths } from '@/services/paths/authPaths';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { resetPasswordToggleLoader } from '@/store/slices/resetPassword';
import { MailNotice } from '@/ui/MailNotice';
import { ProcessingPage } from '@/ui/ProcessingPage';
import { notSent, useMail } from '../useMail';

const texts = textTable({
  title: ['Email has been sent\nto verify your account at', 'เราได้ส่งอีเมล\nยืนยันบัญชีให้ท่านแล้วที่'],
  text: [
    'Please click the button through the\nemail to confirm changing\nmobile number.',
    'กรุณาคลิกปุ่มในอีเมล\nเพื่อยืนยันการเปลี่ยนเบอร์โทรศัพท์',
  ],
  reference: ['Reference Code : ', 'รหัสอ้างอิง : '],
  again: ['Resend Email', 'ส่งอีเมลอีกครั้ง'],
  ok: ['Ok', 'ตกลง'],
});

/** Has the mail sent that confirms a new number. */
export default function ConfirmChangeMobile({ route: { params } }: PageProps<{ newEmail: string }>) {
  const address = params?.newEmail ?? '';
  const t = useText();
  const dispatch = useAppDispatch();
  const customerName = useAppSelector(({ auth }) => auth.email);
  // The callback gives the code back only if sendMail reports success, and undefined otherwise. As
  // the code is made inside, each run has its own, and the subject carries the same code that is
  // returned.
  const { reference, busy, sendAgain } = useMail(params, async () => {
    const code = `VR${referenceCode()}`;
    const subject = `Change mobile number (Reference Code : ${code})`;
    return (await sendMail(authPaths.sendNewAddress, { subject, to: address, customerName })) ? code : undefined;
  });
  useEffect(enterMailPage, []);

  // This early return has to stay below the hooks, since React needs them called in the same order
  // on every render.
  if (busy) return <ProcessingPage />;
  // The loader is switched off first, and the Feed tab opens only after the answer has been
  // recorded.
  const leave = async () => {
    dispatch(resetPasswordToggleLoader(false));
    await recordAnswer('submit');
    goToTab('Feed');
  };
  return (
    <MailNotice
      title={t(reference ? texts.title : notSent)}
      address={address}
      text={reference && t(texts.text)}
      reference={reference && t(texts.reference) + reference}
      before={{ content: t(texts.again), onPress: sendAgain }}
      action={{ content: t(texts.ok), onPress: leave }}
    />
  );
}
