import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { size, tone } from '../theme';

/** Fields of a step that belong together. */
export const FieldGroup = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.group}>
    <AppText type="b16" role="heading" style={styles.title}>
      {title}
    </AppText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  group: { gap: size(16), marginBottom: size(24) },
  title: { color: tone.white },
});
