/*
 * Tells a customer that the fund can't be changed here yet, and offers two ways on: registering as
 * a member, or the call center. The page is a NoticePage with its main action taken from
 * useCallCenter; the register button and three paragraphs stand below as its children. Going back
 * opens the score page by name instead of returning to the page before.
 */
import { StyleSheet } from 'react-native';
import providentFund from '@/assets/pictures/door-provident-fund';
import { go } from '@/navigation/go';
import { joining } from '@/services/account-opening/invitation';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { useCallCenter } from '@/ui/CallCenterNotice';
import { evenLines } from '@/ui/evenLines';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { heightPercentageToDP, size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['Register', 'ลงทะเบียนใช้งาน'],
  text: [
    'Provident Fund member\nplease register the application\nto change your contribution rate\nor switch your investment plan',
    'สมาชิกกองทุนสำรองเลี้ยงชีพ\nกรุณาลงทะเบียนใช้งานแอปพลิเคชัน\nสำหรับสมาชิกเพื่อเปลี่ยนอัตราเงินสะสม หรือแผนการลงทุน',
  ],
  register: ['PVD  member registers here', 'ลงทะเบียนกองทุนสำรองเลี้ยงชีพ'],
  or: ['Or', 'หรือ'],
  notice: [
    'You cannot change your contribution\nrate and investment policy because\nVarnel is not your\nmember registrar',
    'ท่านไม่สามารถเปลี่ยนอัตราสะสม\nหรือแผนการลงทุนได้เนื่องจาก\nบลจ.วาร์เนลไม่ได้เป็น\nนายทะเบียนสมาชิก',
  ],
  hours: [
    'For more information,\nplease contact Call Center\nMonday - Friday  8:30 - 17:00',
    'สอบถามรายละเอียดเพิ่มเติม\nกรุณาติดต่อฝ่ายบริการลูกค้า\nจันทร์ - ศุกร์  8:30 - 17:00',
  ],
});

/** Only a member whom the app knows can change their fund in it. */
export default function SNregisterPVD() {
  const t = useText();
  // A page and its params, kept as a pair so that go opens the registration just as the invitation
  // defines it.
  const [page, params] = joining;
  // useCallCenter is a hook although it is called among the props, so no condition may come before
  // it. The paragraphs take their English words as keys, which must differ but stay the same when
  // the language changes.
  return (
    <NoticePage
      ground="grey"
      picture={providentFund}
      title={t(texts.title)}
      text={t(texts.text)}
      header={<Header stepBarEnabled={false} color={tone.ink} onLeftPress={() => go('VLScore')} />}
      action={useCallCenter()}
    >
      <PrimaryButton content={t(texts.register)} onPress={() => go(page, params)} style={styles.register} />
      {([texts.or, texts.notice, texts.hours] as const).map((words) => (
        <AppText key={words.english} type="t14" style={styles.words}>
          {evenLines(t(words))}
        </AppText>
      ))}
    </NoticePage>
  );
}

/**
 * The smaller of the two margins counts, so a low screen draws the parts closer together: at a
 * height of 600, 3% is 18.
 */
const styles = StyleSheet.create({
  register: { marginTop: Math.min(size(24), heightPercentageToDP(3)) },
  words: { marginTop: Math.min(size(16), heightPercentageToDP(1.5)), textAlign: 'center', color: tone.grey },
});
