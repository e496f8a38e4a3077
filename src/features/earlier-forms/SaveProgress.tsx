import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';

/** It is called so in both languages. */
const words = 'Save Progress';

/** Puts the application aside, to go on another day. */
export const SaveProgress = ({ disabled, onPress }: { disabled: boolean; onPress: () => void }) => (
  <TapArea
    label={words}
    disabled={disabled}
    onPress={onPress}
    style={(pressed) => [styles.button, (disabled || pressed) && styles.off]}
  >
    <View style={styles.ring}>
      <Icon name="save" size={size(24)} color={tone.white} />
    </View>
    <AppText type="b16" style={styles.words}>
      {words}
    </AppText>
  </TapArea>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: size(16), marginTop: size(24) },
  off: { opacity: 0.7 },
  ring: { padding: size(11), borderWidth: 1, borderRadius: size(24), borderColor: tone.white },
  words: { color: tone.white },
});
