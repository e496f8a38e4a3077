import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The controls over a picture. Behind them it is darker, so that they show on white paper, too. */
export function CameraHead({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.head, { paddingTop: top }]}>{children}</View>;
}

const styles = StyleSheet.create({
  head: {
    paddingBottom: 16,
    backgroundImage: 'linear-gradient(rgba(26,22,51,0.6), rgba(26,22,51,0.6) 60%, rgba(26,22,51,0))',
  },
});
