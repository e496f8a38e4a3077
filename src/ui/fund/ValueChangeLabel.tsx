import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLanguage } from '@/store/hooks';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { Colors, size, tone } from '../theme';

interface Props {
  label: string;
  /** 0: there is no change to show. */
  thb: number;
  percents?: number | string | null;
  currency?: string;
  style?: StyleProp<ViewStyle>;
}

/** What a holding has gained or lost, in baht and in percent. */
export function ValueChangeLabel({ label, thb, percents, currency = 'THB', style }: Props) {
  const english = useLanguage() === 'english';
  const share = percents == null ? '' : ` (${percents}%)`;
  const color = thb > 0 ? Colors.green02 : thb < 0 ? Colors.red01 : tone.ink;
  return (
    <View style={style}>
      <AppText type="t16" style={{ color: tone.grey }}>
        {label}
      </AppText>
      <View style={styles.row}>
        {thb !== 0 && (
          <View style={styles.arrow}>
            <Icon name={thb > 0 ? 'rise' : 'fall'} size={size(24)} color={color} />
          </View>
        )}
        <AppText type="b20" style={{ color }}>
          {thb !== 0 && english && <AppText type="b16" style={{ color }}>{`${currency} `}</AppText>}
          {thb === 0 ? '-' : thb}
          {thb !== 0 && <AppText type="b16" style={{ color }}>{` ${english ? '' : currency}${share}`}</AppText>}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(4) },
  /** The line of the icon, not its box, stands at the column. */
  arrow: { marginLeft: size(-6) },
});
