import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAppSelector, useText } from '@/store/hooks';
import { Logo } from './pictures/Logo';
import { waiting } from './Ring';
import { heightPercentageToDP, motion } from './theme';
import { useFelt } from './useFelt';
import { usePresence } from './usePresence';

/** A wait that leads to another page lasts until that page stands: what lies below it is not shown once more. */
function useLasting(isLoading: boolean) {
  const moves = useAppSelector((state) => state.nav.isTransitioning);
  const [lasts, setLasts] = useState(isLoading);
  if (isLoading && !lasts) setLasts(true);
  const isOver = !isLoading && !moves;
  useEffect(() => {
    if (!isOver) return;
    // The page that follows begins to move a moment after the wait has ended.
    const timer = setTimeout(setLasts, 50, false);
    return () => clearTimeout(timer);
  }, [isOver]);
  return lasts;
}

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
