import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { Icon, type IconName } from './Icon';
import { TapCard } from './TapCard';
import { radius, size, tone } from './theme';

interface Props {
  picture?: ReactNode;
  /** Stands on a disc where there is no picture. */
  icon?: IconName;
  title: ReactNode;
  onPress: () => void;
}

/** One of two or three ways to go on, on blue. */
export const ChoiceCard = ({ picture, icon, title, onPress }: Props) => (
  <TapCard onPress={onPress} style={styles.card}>
    <View style={styles.picture}>
      {picture}
      {icon && (
        <View style={styles.disc}>
          <Icon name={icon} size={size(32)} color={tone.blue} />
        </View>
      )}
    </View>
    <AppText type="b16" style={styles.title}>
      {title}
    </AppText>
    <Icon name="right" size={size(24)} color={tone.blue} />
  </TapCard>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: size(112),
    paddingRight: size(8),
    borderRadius: radius.sheet,
  },
  picture: { width: '33.3%', alignItems: 'center' },
  disc: {
    width: size(56),
    height: size(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: tone.sky,
    boxShadow: `0 0 0 1px ${tone.line}`,
  },
  title: { flex: 1, paddingHorizontal: size(16) },
});
