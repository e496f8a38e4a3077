import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { storage } from '@/platform/storage';
import { bringApplication } from '@/services/account-opening/bringApplication';
import { mayStillSend } from '@/services/account-opening/handedIn';
import { recordScreen } from '@/services/activity';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getId } from '@/store/selectors';
import { whatIsYourNationality } from '@/store/slices/onboarding';
import { AppText } from '@/ui/AppText';
import { ChosenCards } from '@/ui/account/ChosenCards';
import { BluePage } from '@/ui/BluePage';
import { evenLines } from '@/ui/evenLines';
import { Actions } from '@/ui/NoticePage';
import { size, tone } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { leaveMethod } from './ConfirmAccountByChoice';

const texts = textTable({
  title: ['Please verify your account', 'กรุณาตรวจสอบบัญชีของท่าน'],
  notice: [
    'Application will update your personal\ninformation and all transactions\nconfirmation email will be sent to your\nchosen verification email.',
    'แอปพลิเคชันจะปรับปรุงข้อมูลส่วนตัวของท่าน\nและส่งอีเมลยืนยันการทำรายการทั้งหมด\nไปยังอีเมลที่ท่านเลือกยืนยันตัวตน',
  ],
  ok: ['Ok', 'ตกลง'],
});

/** An investor who has proved who they are sees once more what comes along. The steps of an application follow. */
export default function ConvertCheckAccountScreen() {
  const t = useText();
  const dispatch = useAppDispatch();
  const id = useAppSelector(getId);
  useEffect(() => recordScreen('comp_check_your_acc', 'comp_check_your_acc'), []);

  const submit = useWork(async () => {
    const isHere = noteHere();
    if (!(await mayStillSend())) return;
    dispatch(whatIsYourNationality('THAI'));
    storage.write(`${id}_nationality`, 'THAI').catch(() => {});
    await bringApplication();
    if (isHere()) go('Converted_step_1', { message: 'verify by id card' });
  });
  return (
    <BluePage
      isForm
      isLarge
      title={t(texts.title)}
      leave={{ onPress: leaveMethod }}
      footer={<Actions onBlue action={{ content: t(texts.ok), busy: submit.waits, onPress: submit.start }} />}
    >
      <AppText type="t16" style={styles.notice}>
        {evenLines(t(texts.notice))}
      </AppText>
      <ChosenCards />
    </BluePage>
  );
}

const styles = StyleSheet.create({
  notice: { marginTop: size(8), marginBottom: size(24), color: tone.white },
});
