/*
 * Requests a password change by mail for the address in the route and shows the notice with its
 * reference code. The code in the state drives the requests: the effect asks once for each new
 * code, so sending again just means setting another one. Leaving records the step and then starts
 * the session anew.
 */
import { useEffect, useRef, useState } from 'react';
import type { PageProps } from '@/navigation/pages';
import { activityLog, recordScreen, tapEvent } from '@/services/activity';
import { referenceCode } from '@/services/mail';
import { startAnew } from '@/services/session/session';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { requestChangePassword } from '@/store/slices/session';
import { MailNotice } from '@/ui/MailNotice';

/**
 * The reference label already ends in VR, and the bare code is put right after it. The request
 * carries the code without these letters.
 */
const texts = textTable({
  title: [
    'Forgot Password\nWe’ve sent confirmation\nmail to you at',
    'ท่านลืมรหัสผ่าน\nเราได้ส่งอีเมลยืนยัน\nการเปลี่ยนรหัสผ่านให้ท่านแล้วที่',
  ],
  text: [
    'Please click the button through the\nemail to confirm changing password and log in.',
    'กรุณาคลิกปุ่มในอีเมล\nเพื่อยืนยันการเปลี่ยนรหัสผ่าน\nและเข้าสู่ระบบต่อไป',
  ],
  reference: ['Reference Code : VR', 'รหัสอ้างอิง : VR'],
  again: ['Resend Email', 'ส่งอีเมลอีกครั้ง'],
  ok: ['Ok', 'ตกลง'],
});
const section = 'migrate flow';

/** Asks for the link to a new password. Once it is on its way, the page that says so opens above. */
export default function SuccessfullyEmail({ route: { params } }: PageProps<{ email: string }>) {
  const email = params?.email ?? '';
  const t = useText();
  const dispatch = useAppDispatch();
  // The function itself is passed, not its result, so React calls it for the first render only and
  // later renders keep the code.
  const [code, setCode] = useState(referenceCode);
  const askedFor = useRef('');
  useEffect(() => {
    // The effect also depends on the address and on dispatch. Remembering the last code in a ref
    // keeps a rerun with the same code from requesting a second mail.
    if (askedFor.current === code) return;
    askedFor.current = code;
    dispatch(requestChangePassword({ email, pop: false, message: 'forgotpassword', refcode: code }));
  }, [code, email, dispatch]);

  // Nothing is dispatched here: the new code changes the state, and the effect above then makes
  // the request.
  const resend = () => {
    const screen = 'send email resetpaswrod';
    tapEvent('tap_button', { section, screen, element: 'resend email', type: 'text', always: true });
    setCode(referenceCode());
  };
  // The tap and the screen change are recorded before startAnew is called.
  const leave = () => {
    const screen = 'send email resetpassword';
    tapEvent('tap_button', { section, screen, element: 'submit', always: true });
    activityLog(`${screen} : submit`, '');
    recordScreen('soft onboarding flow', 'login');
    startAnew();
  };
  return (
    <MailNotice
      title={t(texts.title)}
      address={email}
      text={t(texts.text)}
      reference={t(texts.reference) + code}
      before={{ content: t(texts.again), onPress: resend }}
      action={{ content: t(texts.ok), onPress: leave }}
    />
  );
}
