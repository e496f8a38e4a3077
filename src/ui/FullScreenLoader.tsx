import { StyleSheet, View } from 'react-native';
import { Logo } from './pictures/Logo';
import { heightPercentageToDP } from './theme';

/** Nothing is known yet: the mark, folding, over everything. */
export const FullScreenLoader = ({ isLoading = false }: { isLoading?: boolean }) =>
  isLoading ? (
    <View style={styles.layer}>
      <Logo spinning size={heightPercentageToDP(20)} />
    </View>
  ) : null;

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
