import { StyleSheet, View } from 'react-native';
import { useText } from '@/store/hooks';
import { Logo } from './pictures/Logo';
import { waiting } from './Ring';
import { heightPercentageToDP } from './theme';
import { useFelt } from './useFelt';

/** Nothing is known yet: the mark, folding, over everything. */
export const FullScreenLoader = ({ isLoading = false }: { isLoading?: boolean }) => (isLoading ? <Layer /> : null);

function Layer() {
  const t = useText();
  const felt = useFelt();
  return (
    <View role="progressbar" aria-label={t(waiting)} style={styles.layer}>
      {felt && <Logo spinning size={heightPercentageToDP(20)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    elevation: 9999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgb(243,243,243)',
  },
});
