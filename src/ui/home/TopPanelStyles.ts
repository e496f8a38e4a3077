import { StyleSheet } from 'react-native';
import { heightPercentageToDP, size } from '../theme';

/** The strips at the head of the main pages. */
export default StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    paddingHorizontal: '5%',
    paddingLeft: '6%',
    marginBottom: size(5),
  },
  containerTop: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    width: '100%',
    height: heightPercentageToDP(10.5),
  },
});
