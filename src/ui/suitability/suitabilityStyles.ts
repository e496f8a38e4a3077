import { StyleSheet } from 'react-native';
import { isPad, size, tone, widthPercentageToDP } from '../theme';

/** What the pages about an investor's risk share: their head and their cards keep to one column. */
export const Styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: tone.page },
  mainContainer: { gap: size(24), paddingTop: size(24), paddingHorizontal: isPad ? '24.5%' : '8%' },
  button: { alignSelf: 'center', width: widthPercentageToDP(isPad ? 35 : 60) },
});
