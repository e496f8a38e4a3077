/*
 * Tells the customer that the identity check has failed, and offers ways on. They can choose a
 * method anew, pick another bank from the list, or go back through the header. The page keeps no
 * state of its own.
 */
import { StyleSheet } from 'react-native';
import refused from '@/assets/pictures/notice-refused';
import { back, go } from '@/navigation/go';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { size, tone } from '@/ui/theme';
import { chooseMethod } from './chooseMethod';

/** The chosen provider could not vouch for the customer. */
export default function VerificationFailed() {
  const t = useText();
  // The contact words are nested in the text of the word before them, so that both are centred as
  // one block, and the line break puts them on a line of their own.
  return (
    <NoticePage
      header={<Header stepBarEnabled={false} onLeftPress={back} />}
      picture={refused}
      title={t(texts.verySorry)}
      text={t(texts.idpChoose)}
      action={{ content: t(texts.RegisterMethod), onPress: chooseMethod }}
      second={{ content: t(texts.SelectAnoBank), onPress: () => go('ListOfBanks') }}
    >
      <AppText type="t14" style={styles.contact}>
        {`${t(texts.wordOr)}\n`}
        <AppText type="b14" style={styles.white}>
          {t(texts.Contactcustomer)}
        </AppText>
      </AppText>
    </NoticePage>
  );
}

const styles = StyleSheet.create({
  contact: { marginTop: size(24), color: tone.white, textAlign: 'center' },
  white: { color: tone.white },
});
