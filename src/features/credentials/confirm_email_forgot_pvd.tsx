import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { recordScreen } from '@/services/activity';
import { referenceCode } from '@/services/mail';
import { maskEmail } from '@/shared/maskEmail';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { requestChangePassword } from '@/store/slices/session';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { LoadingModal } from '@/ui/LoadingModal';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { isPad, size, tone, widthPercentageToDP } from '@/ui/theme';
import { useFelt } from '@/ui/useFelt';
import { WordsButton } from '@/ui/WordsButton';
import { changeAddress, type Member } from './member';

const texts = textTable({
  title: ['Email confirmation', 'ยืนยันอีเมล'],
  text: [
    'We will send a confirmation email to\nverify your email at',
    'ระบบจะทำการส่งอีเมลเพื่อยืนยันการเปลี่ยน\nรหัสผ่านให้ท่านที่',
  ],
  email: ['Email :', 'อีเมล :'],
  otherwise: [
    "If your email isn't correct, please click the text below to change the email.",
    'หาก Email ของท่านไม่ถูกต้อง\nกรุณากดด้านล่าง เพื่อเปลี่ยนอีเมลใหม่',
  ],
  change: ['Change email', 'เปลี่ยนอีเมล'],
  ok: ['Ok', 'ตกลง'],
});

interface Params {
  /** The address on record. */
  Email: string;
  Refno: string;
  UnitholderDetails: Member;
  dataUnitholderDetail: Member;
}

/** Has a link sent that lets a member in again who has forgotten the user name. */
export default function ConfirmEmailForgotPvd({ route: { params = {} } }: PageProps<Params>) {
  const { Email: email = '', UnitholderDetails, dataUnitholderDetail: member = UnitholderDetails } = params;
  const t = useText();
  const dispatch = useAppDispatch();
  const busy = useAppSelector(({ auth }) => auth.loading);
  const waits = useFelt(busy);
  useEffect(() => recordScreen('pvd convert flow', 'convert verification method'), []);

  const send = () => {
    const request = { email, pop: false, message: 'forgotpassword', refcode: referenceCode() };
    dispatch(requestChangePassword({ ...request, forgotusernamePvd: true }));
  };
  if (waits) return <LoadingModal />;
  return (
    <BluePage
      title={t(texts.title)}
      isForm
      leave={{ onPress: back }}
      footer={<PrimaryButton content={t(texts.ok)} busy={busy} onPress={send} style={styles.ok} />}
    >
      <AppText type="t16" style={styles.text}>
        {t(texts.text)}
      </AppText>
      <AppText type="t16" style={[styles.text, styles.apart]}>
        {`${t(texts.email)} `}
        <AppText type="b16" style={styles.white}>
          {maskEmail(email)}
        </AppText>
      </AppText>
      <AppText type="t16" style={[styles.text, styles.apart]}>
        {t(texts.otherwise)}
      </AppText>
      <WordsButton
        content={t(texts.change)}
        type="b16"
        color={tone.white}
        isText
        onPress={() => member && changeAddress(member)}
      />
    </BluePage>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: size(8), color: tone.white },
  white: { color: tone.white },
  apart: { marginTop: size(24) },
  ok: { alignSelf: 'center', width: widthPercentageToDP(isPad ? 34 : 60) },
});
