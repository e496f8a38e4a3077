import { StyleSheet } from 'react-native';
import { goToTab } from '@/navigation/go';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { TermsButtons } from '@/ui/documents/TermsButtons';
import { size, tone } from '@/ui/theme';

/** Foreigners prove who they are at the office. */
export default function Regulations_for_Foreigners() {
  const t = useText();
  const { regulationsTitle, regulations, addressTitle, address, ok } = mapOnboarding;
  return (
    <BluePage
      title={t(regulationsTitle)}
      footer={<TermsButtons accept={{ content: t(ok), onPress: () => goToTab('Feed') }} />}
    >
      <AppText type="t16" style={styles.text}>
        {t(regulations)}
      </AppText>
      <AppText type="b16" style={styles.heading}>
        {t(addressTitle)}
      </AppText>
      <AppText type="t16" style={styles.words}>
        {t(address)}
      </AppText>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  words: { color: tone.white },
  text: { marginTop: size(24), color: tone.white },
  heading: { marginTop: size(24), marginBottom: size(8), color: tone.white },
});
