import { Animated, StyleSheet, View } from 'react-native';
import { useText } from '@/store/hooks';
import { Logo } from './pictures/Logo';
import { waiting } from './Ring';
import { heightPercentageToDP, motion } from './theme';
import { useFelt } from './useFelt';
import { useLasting } from './useLasting';
import { usePresence } from './usePresence';

/** Nothing is known yet: the mark, folding, over everything. A short wait takes the taps and shows nothing. */
export function FullScreenLoader({ isLoading = false }: { isLoading?: boolean }) {
  const t = useText();
  const lasts = useLasting(isLoading);
  const { drawn, shown } = usePresence(useFelt(lasts), motion.calm, motion.calm);
  return (
    <>
      {lasts && <View role="progressbar" aria-label={t(waiting)} style={styles.layer} />}
      {drawn && (
        <Animated.View style={[styles.layer, styles.ground, { opacity: shown }]}>
          <Logo spinning size={heightPercentageToDP(20)} />
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000, elevation: 9999 },
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgb(243,243,243)',
    pointerEvents: 'none',
  },
});
