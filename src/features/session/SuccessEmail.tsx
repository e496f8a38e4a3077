import { useEffect, useState } from 'react';
import { go, pop } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { analytics } from '@/platform/analytics';
import { sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { sendConversionMail } from '@/services/conversion/conversion';
import { enterMailPage, recordAnswer } from '@/services/credentials/mailRecords';
import { referenceCode } from '@/services/mail';
import { sendVerificationMail } from '@/services/session/devices';
import { startAnew } from '@/services/session/session';
import { maskEmail } from '@/shared/maskEmail';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { setIsBiometricEnabled } from '@/store/slices/biometric';
import { showAlert } from '@/store/slices/global';
import { resetPasswordToggleLoader } from '@/store/slices/resetPassword';
import { createUser, requestChangePassword, sendEmailCreateUser } from '@/store/slices/session';
import { MailNotice } from '@/ui/MailNotice';
import { forgotUsername, type Road, roadTexts } from './confirmationMail';
import Loader from './Loader';

const texts = {
  reference: { english: 'Reference Code : VR', thai: 'รหัสอ้างอิง : VR' },
  again: { english: 'Resend Email', thai: 'ส่งอีเมลอีกครั้ง' },
  ok: { english: 'Ok', thai: 'ตกลง' },
  sent: { english: 'Link is sent to verify your account.', thai: 'เราได้ส่งลิ้งก์ยืนยันตัวตน ไปที่อีเมลของท่าน' },
  notSent: {
    english: 'The email could not be sent. Please try again.',
    thai: 'ส่งอีเมลไม่สำเร็จ กรุณาลองอีกครั้ง',
  },
};

interface Params {
  data: Road;
  /** Where the mail went: one of the two. */
  email: string;
  username: string;
  /** Stands in the subject of the mail, too. */
  refcode: string;
  /** The account is there and waits for its address: to sign in has the link sent again. */
  waits: boolean;
  /** Why the password is changed. */
  message: string;
  /** The user name is what was forgotten. */
  forgotusernamePvd: boolean;
}

/** Tells where a mail with a link went. The link leads on, not this page. */
export default function SuccessEmail({ route: { params = {} } }: PageProps<Params>) {
  const { data = 'CreateNewUser', email, username, refcode, waits, message, forgotusernamePvd } = params;
  const t = useText();
  const dispatch = useAppDispatch();
  const auth = useAppSelector((state) => state.auth);
  const asksForLink = useAppSelector(({ resetPasswordReducer }) => resetPasswordReducer.loading);
  const [remembered, setRemembered] = useState('');
  const [code, setCode] = useState(refcode);
  const [sends, setSends] = useState(false);
  const [resent, setResent] = useState(false);
  const address = email || username || auth.email || remembered;

  useEffect(() => setCode(refcode), [refcode]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page opens once
  useEffect(() => {
    storage.write('USER_MILE_STONE', '"verify_email"').catch(() => {});
    sessionCredentials.get().then((known) => setRemembered(known?.username ?? ''));
    if (data === 'CreateNewUser') {
      analytics.sale('completed_softonboarding', {});
      analytics.attribution('af_complete_softonboarding', {});
    }
    enterMailPage();
  }, []);

  const tell = (isSent: boolean) =>
    dispatch(
      showAlert({ type: isSent ? 'info' : 'error', title: t(isSent ? texts.sent : texts.notSent), message: '' }),
    );
  const sendAgain = async () => {
    if (data === 'SendResetPasswordToken') {
      const refcode = referenceCode();
      return dispatch(requestChangePassword({ email: address, pop: false, message, refcode, forgotusernamePvd }));
    }
    if (data === 'CreateNewUser') {
      const known = await sessionCredentials.get();
      if (!known) return tell(false);
      if (waits) return dispatch(sendEmailCreateUser(known));
      const action = 'RESEND_CREATE_ACCOUNT_EMAIL';
      return dispatch(createUser({ email: known.username, password: known.password, action }));
    }
    if (data === 'VerifyExistUser_cc' && !auth.convertedCustomer) return;
    const sent = await (data === 'VerifyExistUser' ? sendVerificationMail(auth) : sendConversionMail(address));
    if (sent) setCode(sent);
    tell(sent !== undefined);
  };
  const resend = async () => {
    setResent(true);
    setSends(true);
    recordAnswer('resend email');
    await sendAgain().finally(() => setSends(false));
  };
  const leave = async () => {
    dispatch(resetPasswordToggleLoader(false));
    await recordAnswer('submit');
    const resets = data === 'SendResetPasswordToken';
    if (resets || data === 'VerifyExistUser_cc') dispatch(setIsBiometricEnabled(false));
    const converts = data === 'VerifyExistUser_cc' && auth.convertedCustomer;
    if (!auth.id || converts || data === 'CreateNewUser' || data === 'VerifyExistUser') startAnew();
    else if (resets) pop(2);
    else go('AppSettings');
  };

  if (sends || (resent && asksForLink)) return <Loader />;
  const { title, text } = roadTexts[data];
  return (
    <MailNotice
      title={t(forgotusernamePvd ? forgotUsername : title)}
      address={maskEmail(address)}
      text={t(text)}
      reference={code && t(texts.reference) + code}
      before={{ content: t(texts.again), onPress: resend }}
      action={{ content: t(texts.ok), onPress: leave }}
    />
  );
}
