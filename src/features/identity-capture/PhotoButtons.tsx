/*
 * Lays out two buttons of equal width in a row, one to retake a picture and one to go on with it.
 * The parent supplies all props of the second.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { isPad, size, widthPercentageToDP } from '@/ui/theme';

interface Props {
  onRetake: () => void;
  next: ComponentProps<typeof AwaitingButton>;
}

/** A picture is taken again, or used. */
export function PhotoButtons({ onRetake, next }: Props) {
  const t = useText();
  return (
    <View style={styles.row}>
      <PrimaryButton kind="clear" content={t(mapOnboarding.retake)} onPress={onRetake} style={styles.button} />
      <AwaitingButton {...next} style={styles.button} />
    </View>
  );
}

/**
 * On a phone the padding is what 8% of the width leaves after size(24): 32 less 24 would give 8.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: size(16),
    paddingHorizontal: isPad ? 0 : widthPercentageToDP(8) - size(24),
    paddingBottom: size(24),
  },
  button: { flex: 1, paddingHorizontal: size(8) },
});
