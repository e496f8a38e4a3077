import { StyleSheet, View } from 'react-native';
import { BluePage } from '@/ui/BluePage';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { size } from '@/ui/theme';

interface Props {
  title: string;
  /** What is held: the first choice takes all of it. None: there is nothing to take. */
  held?: number;
  /** The words for all units, for a number of them, for an amount, and for a unit. */
  words: Readonly<Record<'all' | 'units' | 'amount' | 'unit', string>>;
  busy: boolean;
  onAll: (units: number) => void;
  onUnits: () => void;
  onAmount: () => void;
  onClose: () => void;
}

/** Asks how much of a held fund is meant: all of it, a number of units, or an amount. */
export function QuantityChoice({ title, held = 0, words, busy, onAll, onUnits, onAmount, onClose }: Props) {
  const all = held ? `${words.all} (${held} ${words.unit})` : words.all;
  return (
    <>
      <BluePage title={title} isLarge steps={[0, 4]} leave={{ icon: 'x', onPress: onClose }}>
        <View style={styles.choices}>
          <PrimaryButton kind="white" content={all} disabled={!held} onPress={() => onAll(held)} />
          <PrimaryButton kind="white" content={words.units} onPress={onUnits} />
          <PrimaryButton kind="white" content={words.amount} onPress={onAmount} />
        </View>
      </BluePage>
      <FullScreenLoader isLoading={busy} />
    </>
  );
}

const styles = StyleSheet.create({ choices: { gap: size(16), marginTop: size(32) } });
