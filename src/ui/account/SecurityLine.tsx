import { StyleSheet, View } from 'react-native';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { TapArea } from '../TapArea';
import { size, tone } from '../theme';

/** Says on blue that the app is secure, and leads to why. */
export function SecurityLine({ icon, onLearnMore }: { icon?: 'lock' | 'shield-tick'; onLearnMore: () => void }) {
  const t = useText();
  return (
    <View style={[styles.line, icon && styles.withIcon]}>
      {icon && <Icon name={icon} size={size(24)} color={tone.white} />}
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

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: size(4) },
  withIcon: { justifyContent: 'center', marginTop: size(32) },
  words: { color: tone.white },
  link: { textDecorationLine: 'underline' },
});
