import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/ui/AppText';
import { evenLines } from '@/ui/evenLines';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { Header } from '@/ui/Header';
import { NumberPad } from '@/ui/order/NumberPad';
import { GradientBackground } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

type Pad = Omit<ComponentProps<typeof NumberPad>, 'title' | 'onPress'>;

interface Props extends Pad {
  /** How far the wizard has come, and how many steps it has. */
  steps: readonly [now: number, all: number];
  /** Asks for the amount. */
  title: string;
  /** Of the fund. */
  name?: string;
  /** The amount is being checked. */
  busy?: boolean;
  onBack: () => void;
  /** The amount as "1234.50". */
  onAmount: (amount: string) => void;
}

/** The step of a wizard that takes an amount: its question stands directly on the pad that answers it. */
export function AmountStep({ steps: [now, all], title, name, busy, onBack, onAmount, ...pad }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <GradientBackground>
      <View style={{ paddingTop: top }}>
        <Header stepBarLength={all} active={now} onLeftPress={onBack} />
      </View>
      <AppText type="l30" role="heading" style={styles.title}>
        {evenLines(title)}
      </AppText>
      <NumberPad {...pad} title={name} onPress={onAmount} />
      {bottom > 0 && <View style={[styles.foot, { height: bottom }]} />}
      <FullScreenLoader isLoading={busy} />
    </GradientBackground>
  );
}

const styles = StyleSheet.create({
  /** It keeps away from the light at the right edge. */
  title: { marginTop: 'auto', marginBottom: size(24), marginLeft: size(24), marginRight: size(96), color: tone.white },
  foot: { backgroundColor: 'rgba(245,245,245,0.8)' },
});
