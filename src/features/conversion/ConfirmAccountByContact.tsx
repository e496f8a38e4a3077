import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { activityLog, recordScreen, recordTap, tapEvent } from '@/services/activity';
import type { Contacts } from '@/services/conversion/conversion';
import { numberHint } from '@/shared/mobileNumber';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { evenLines } from '@/ui/evenLines';
import { Actions } from '@/ui/NoticePage';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['Account verification\nmethod', 'ช่องทางยืนยันบัญชี'],
  text: ['The system will verify your identity through', 'ระบบจะทำการยืนยันตัวตนของท่านผ่าน'],
  email: ['Email :', 'อีเมล :'],
  mobile: ['Mobile number :', 'หมายเลขโทรศัพท์ :'],
  ifBoth: [
    'If your email and mobile number were\nincorrect, please press button below\nto do identity verification.',
    'หากอีเมลหรือหมายเลขโทรศัพท์\nของท่านไม่ถูกต้อง กรุณากดด้านล่าง\nเพื่อยืนยันตัวตน',
  ],
  ifEmail: [
    'If your email were incorrect, please\npress button below to do identity\nverification.',
    'หากอีเมลของท่านไม่ถูกต้อง\nกรุณากดด้านล่าง เพื่อยืนยันตัวตน',
  ],
  ifMobile: [
    'If your mobile number were incorrect,\nplease press button below to do\nidentity verification.',
    'หากหมายเลขโทรศัพท์ของท่านไม่ถูกต้อง\nกรุณากดด้านล่าง เพื่อยืนยันตัวตน',
  ],
  byQuestions: ['Verify with personal questions', 'ยืนยันตัวตนด้วยคำถามส่วนบุคคล'],
  byCard: ['Verify with identification card', 'ยืนยันตัวตนด้วยบัตรประชาชน'],
  ok: ['Ok', 'ตกลง'],
});

const section = 'pvd convert flow';
const method = { section, screen: 'convert verification method' };

/** What is on record decides the words, and the names by which the reports know the page and what came of it. */
const kinds = {
  both: {
    notice: texts.ifBoth,
    screen: method.screen,
    otherWay: method.screen,
    saved: 'email mobile',
    status: 'convert has both info success',
  },
  email: {
    notice: texts.ifEmail,
    screen: 'convert no mobile enter mobile number',
    otherWay: 'convert verify by email method',
    saved: 'no mobile',
    status: 'convert no mobile success',
  },
  mobile: {
    notice: texts.ifMobile,
    screen: 'convert verify by mobile no method',
    otherWay: method.screen,
    saved: 'no email',
    status: 'convert no email success',
  },
};

/** Somebody proves who they are through what is on record: a code to the number, then a link to the address. */
export default function ConfirmAccountByContact({ route }: PageProps<Contacts & { customerType: string }>) {
  const { email = '', mobile = '', customerType } = route.params ?? {};
  const t = useText();
  const id = useAppSelector(({ auth }) => auth.id);
  const kind = kinds[email && mobile ? 'both' : email ? 'email' : 'mobile'];
  useEffect(() => recordScreen(section, kind.screen), [kind]);
  const reports = config.FIREBASE_ANALYTIC_EVENT === 'true';

  const proveOtherwise = () => {
    tapEvent('tap_button', { ...method, element: 'verify by id card', type: 'text' });
    if (reports) activityLog(`${kind.otherWay} : verify by id card`, '');
    if (customerType === 'PVD') go('WhatIsYourNationality_CC', { isConvertCustomerFlow: 'true' });
    else go('SecretQuestion');
  };
  const submit = () => {
    if (mobile) storage.write(`${id}_mobile_no`, mobile).catch(() => {});
    if (!mobile) go('Otp_form', { message: 'VerifyExistUser_cc_email', changeEmail: false });
    else go('Otp', { message: `VerifyExistUser_cc${email && '_mobile_email'}`, mobile, changeEmail: false });
    if (!reports) return;
    storage.write('SaveStatus', kind.saved).catch(() => {});
    storage.write('convertStauts', kind.status).catch(() => {});
    recordTap({ ...method, element: 'submit' });
  };
  const leave = () => {
    const type = kind === kinds.both ? 'text' : 'icon';
    if (reports) recordTap({ section, screen: kind.screen, element: 'icon chevron left', type });
    back();
  };
  const contact = (label: string, value: string) =>
    value !== '' && (
      <AppText type="b18" style={styles.contact}>
        {`${label}\n${value}`}
      </AppText>
    );
  return (
    <BluePage
      isForm
      isLarge
      title={t(texts.title)}
      leave={{ onPress: leave }}
      footer={
        <Actions
          onBlue
          before={{ content: t(customerType === 'PVD' ? texts.byCard : texts.byQuestions), onPress: proveOtherwise }}
          action={{ content: t(texts.ok), onPress: submit }}
        />
      }
    >
      <AppText type="t16" style={styles.text}>
        {evenLines(t(texts.text))}
      </AppText>
      {contact(t(texts.email), email)}
      {contact(t(texts.mobile), mobile && numberHint(mobile))}
      <AppText type="t14" style={styles.notice}>
        {evenLines(t(kind.notice))}
      </AppText>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: size(8), marginBottom: size(24), color: tone.white },
  contact: { marginBottom: size(16), color: tone.white },
  notice: { marginTop: 'auto', marginBottom: size(16), color: tone.white, textAlign: 'center' },
});
