import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { TapCard } from './TapCard';
import { radius, size, tone } from './theme';

interface Props {
  picture: ReactNode;
  title: string;
  onPress: () => void;
}

/** One of two or three ways to go on, on blue. */
export const ChoiceCard = ({ picture, title, onPress }: Props) => (
  <TapCard onPress={onPress} style={styles.card}>
    <View style={styles.picture}>{picture}</View>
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
  title: { flex: 1, paddingHorizontal: size(16) },
});
