import { StyleSheet, View } from 'react-native';
import { useText } from '@/store/hooks';
import { Fading } from './Fading';
import { Logo } from './pictures/Logo';
import { waiting } from './Ring';
import { heightPercentageToDP } from './theme';
import { useFelt } from './useFelt';
import { useLasting } from './useLasting';

/** Nothing is known yet: the mark, folding, over everything. A short wait takes the taps and shows nothing. */
export function FullScreenLoader({ isLoading = false }: { isLoading?: boolean }) {
  const t = useText();
  const lasts = useLasting(isLoading);
  return (
    <>
      {lasts && <View role="progressbar" aria-label={t(waiting)} style={styles.layer} />}
      <Fading visible={useFelt(lasts)} style={[styles.layer, styles.ground]}>
        <Logo spinning size={heightPercentageToDP(20)} />
      </Fading>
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
