/*
 * Puts a sentence about security and a link side by side. It knows nothing of where the link
 * leads: the page that uses it passes in the step.
 */
import { StyleSheet, View } from 'react-native';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';

/** Says that the app is secure, and leads to why. */
export function SecurityLine({ onLearnMore }: { onLearnMore: () => void }) {
  const t = useText();
  return (
    <View style={styles.line}>
      <AppText type="t14" style={styles.words}>
        {t(mapOnboarding.Thisappsecure).trim()}
      </AppText>
      <TapArea role="link" hitSlop={size(12)} onPress={onLearnMore}>
        <AppText type="b14" style={[styles.words, styles.link]}>
          {t(mapOnboarding.Learnmore)}
        </AppText>
      </TapArea>
    </View>
  );
}

/**
 * Wrapping lets the link drop below a long sentence. The sentence is trimmed, so the column gap
 * alone sets the space between them.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: size(4) },
  words: { color: tone.white },
  link: { textDecorationLine: 'underline' },
});
