import { StyleSheet } from 'react-native';
import { go } from '@/navigation/go';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { evenLines } from '@/ui/evenLines';
import { Actions } from '@/ui/NoticePage';
import { size, tone } from '@/ui/theme';
import { leaveMethod } from './ConfirmAccountByChoice';

const texts = textTable({
  title: ['Account verification\nmethod', 'ช่องทางยืนยันบัญชี'],
  text: ['The system will verify your identity\nthrough', 'ระบบจะทำการยืนยันตัวตนของท่าน\nผ่านคำถามยืนยันตัวตน'],
  questions: ['Verify by “personal question”', 'ยืนยันตัวตนด้วยคำถามส่วนบุคคล'],
});

/** An investor whom the earlier systems can't reach answers questions. */
export default function ConfirmAccountIntro() {
  const t = useText();
  const ask = () => go('SecretQuestion', { message: 'VerifyExistUser_cc_mobile' });
  return (
    <BluePage
      isForm
      isLarge
      title={t(texts.title)}
      leave={{ onPress: leaveMethod }}
      footer={<Actions onBlue action={{ content: t(texts.questions), onPress: ask }} />}
    >
      <AppText type="t16" style={styles.text}>
        {evenLines(t(texts.text))}
      </AppText>
    </BluePage>
  );
}

const styles = StyleSheet.create({ text: { marginTop: size(8), color: tone.white } });
