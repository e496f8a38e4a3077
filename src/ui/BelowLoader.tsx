import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingModal } from './LoadingModal';
import { Plane } from './Plane';
import { useFelt } from './useFelt';

/** A page that lies below the loader while it waits, and keeps what was typed and how far it was read. */
export const BelowLoader = ({ waits, children }: { waits: boolean; children: ReactNode }) => (
  <View style={styles.page}>
    <Plane fills isBehind={waits}>
      {children}
    </Plane>
    {useFelt(waits) && (
      <View style={StyleSheet.absoluteFill}>
        <LoadingModal />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
