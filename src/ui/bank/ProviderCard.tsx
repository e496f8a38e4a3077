import { StyleSheet, View } from 'react-native';
import type { IdentityProvider } from '@/services/types';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { TapCard } from '../TapCard';
import { shadow, size, tone } from '../theme';
import { BankMark } from './BankMark';

interface Props {
  provider: Partial<IdentityProvider>;
  onPress?: () => void;
}

/** Who can vouch for a customer. A long name makes the card grow. */
export const ProviderCard = ({ provider: { id = '', displayName }, onPress }: Props) => (
  <TapCard onPress={onPress} style={styles.card}>
    <View style={styles.mark}>
      <BankMark of={id} size={size(50)} />
    </View>
    <AppText type="b14" style={styles.name}>
      {displayName}
    </AppText>
    {onPress && <Icon name="right" size={size(24)} color={tone.blue} />}
  </TapCard>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    minHeight: size(65),
    paddingVertical: size(7),
    paddingHorizontal: size(8),
    ...shadow.lift,
  },
  mark: { borderRadius: size(25), overflow: 'hidden' },
  name: { flex: 1 },
});
