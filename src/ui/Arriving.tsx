import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageTrouble } from './PageTrouble';
import { Ring } from './Ring';

interface Props {
  /** Draws what is on its way, which tells when it has come, or that it can't be had. */
  children: (onEnd: (loaded: boolean) => void) => ReactNode;
  /** It is only a part of the page. */
  small?: boolean;
}

/** Something from elsewhere that fills the place: a ring lies over it until it stands, and it can be tried again. */
export function Arriving({ children, small }: Props) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  // A page that tells of an error also ends its loading: the failure stands.
  const onEnd = useCallback(
    (loaded: boolean) => setState((now) => (loaded && now !== 'failed' ? 'loaded' : 'failed')),
    [],
  );
  if (state === 'failed') return <PageTrouble small={small} onRetry={() => setState('loading')} />;
  return (
    <View style={styles.place}>
      {children(onEnd)}
      {state === 'loading' && (
        <View style={styles.wait}>
          <Ring size={48} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  wait: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
