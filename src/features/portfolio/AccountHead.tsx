import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { size, tone } from '@/ui/theme';

interface Props {
  title: string;
  number: string;
  onLeave: () => void;
}

/** Says which of the customer's portfolios it is, and leads out of it: here is no tab bar. */
export function AccountHead({ title, number, onLeave }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ paddingTop: top }}>
      <Header color={tone.ink} stepBarEnabled={false} headerTitle={title} onLeftPress={onLeave} />
      <AppText type="t12" style={styles.number}>
        {number}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ number: { marginBottom: size(16), textAlign: 'center', color: tone.grey } });
