import { StyleSheet, View } from 'react-native';
import type { Alert } from '@/store/slices/global';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { size, tone } from './theme';
import { useSpoken } from './useSpoken';

const grounds = { error: tone.loss, info: tone.gain, success: tone.gainRead, warn: tone.riskRead };

/** What happened, in white on the colour that says how it went. `top` is the room that the phone needs above. */
export function AlertCard({ type, title, message, top = 0 }: Alert & { top?: number }) {
  useSpoken([title, message].filter(Boolean).join('. '));
  return (
    <View
      role="alert"
      style={[styles.card, { paddingTop: Math.max(top, size(32)) + size(24), backgroundColor: grounds[type] }]}
    >
      {(type === 'info' || type === 'success') && (
        <View style={styles.icon}>
          <Icon name="tick-ring" size={size(20)} color={tone.white} />
        </View>
      )}
      <View style={styles.words}>
        {title !== '' && (
          <AppText type="b14" numberOfLines={2} style={styles.white}>
            {title}
          </AppText>
        )}
        {message !== '' && (
          <AppText type="t14" numberOfLines={4} style={styles.white}>
            {message}
          </AppText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: size(12), paddingHorizontal: size(24), paddingBottom: size(24) },
  icon: { marginTop: size(2) },
  words: { flex: 1 },
  white: { color: tone.white },
});
