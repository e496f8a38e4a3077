import { StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { Ring } from '../Ring';
import { radius, scale, size, tone } from '../theme';

const states = textTable({ on: ['Active', 'มีแผน'], off: ['Not set up', 'ยังไม่มีแผน'] });

/** Whether a held fund has a savings plan. */
export function StatusIndicatorLabel({ label, enabled }: { label: string; enabled: boolean }) {
  const t = useText();
  return (
    <View style={styles.row}>
      <Icon name="repeat" size={size(24)} color={tone.grey} />
      <AppText type="b12" style={styles.label}>
        {label}
      </AppText>
      <Icon name={enabled ? 'tick-ring' : 'ring'} size={size(24)} color={enabled ? tone.gain : tone.faint} />
      <AppText type="t12" style={{ color: enabled ? tone.gainRead : tone.grey }}>
        {t(enabled ? states.on : states.off)}
      </AppText>
    </View>
  );
}

/** The same in a held fund's card, as a pill: grey where the fund takes no savings plan. */
export function StatusPill({ label, canBuy, busy }: { label: string; canBuy: boolean; busy?: boolean }) {
  const color = canBuy ? tone.white : tone.faint;
  return (
    <View style={[styles.pill, !canBuy && styles.off]}>
      {busy ? <Ring size={size(16)} color={color} /> : <Icon name="repeat" size={size(16)} color={color} />}
      <AppText type="b12" style={{ color }}>
        {label}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  /** The line of the icon, not its box, stands at the column. */
  row: { flexDirection: 'row', alignItems: 'center', gap: size(8), marginLeft: size(-4) },
  label: { color: tone.grey, marginRight: 'auto' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(8),
    width: scale(324),
    height: size(28),
    borderRadius: radius.full,
    backgroundColor: tone.deep,
  },
  off: { borderWidth: 1, borderColor: tone.border, backgroundColor: tone.off },
});
