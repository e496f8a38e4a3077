import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { tone } from '../theme';
import { banks } from './banks';

const markOf = (key: string) => banks.find(([, , ...keys]) => keys.includes(key));

/** The initials of a bank or an identity provider, by its code, id or name. Whoever is unknown has a building instead. */
export function BankMark({ of, size = 50 }: { of: string; size?: number }) {
  const [initials, color = tone.grey] = markOf(of) ?? [];
  return (
    <View aria-hidden style={[styles.tile, { width: size, height: size }]}>
      <Svg width={size} height={size} viewBox="0 0 48 48" style={StyleSheet.absoluteFill}>
        <Rect width={48} height={48} rx={12} fill={color} />
        <Path
          fill="#FFFFFF"
          fillOpacity={0.18}
          d="M3.5 44.5A12 12 0 0 1 0 36V12A12 12 0 0 1 12 0h24a12 12 0 0 1 8.5 3.5z"
        />
      </Svg>
      {initials ? (
        <AppText type="b18" style={{ fontSize: size * 0.36, lineHeight: size * 0.5, color: tone.white }}>
          {initials}
        </AppText>
      ) : (
        <Icon name="bank" size={size * 0.6} color={tone.white} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ tile: { alignItems: 'center', justifyContent: 'center' } });
