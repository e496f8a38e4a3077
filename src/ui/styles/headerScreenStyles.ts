import { StyleSheet } from 'react-native';
import {
  BackgroundColorGradient,
  Colors,
  heightPercentageToDP,
  isPad,
  MainResponsiveFontSize,
  moderateScale,
} from '../theme';
import { bold, regular } from './faces';

export const backgroundGradient = BackgroundColorGradient;
export const backIconColor = Colors.white01;
export const iconSize = heightPercentageToDP(3);

/** A gradient page with a way back, a title and a list of rows. The kit draws such pages: nothing reads this sheet yet. */
export const ComponentStyle = StyleSheet.create({
  container: { flex: 1 },
  headerContainer: { marginHorizontal: isPad ? '24.5%' : '5.5%', marginTop: heightPercentageToDP(11.8) },
  topContainer: { position: 'absolute', left: moderateScale(30), bottom: moderateScale(17), zIndex: 1 },
  screenTitleText: {
    ...bold,
    color: Colors.white01,
    fontSize: MainResponsiveFontSize.font18,
    textAlign: 'center',
  },
  innerButton: { flexDirection: 'row', alignItems: 'center' },
  buttonText: { ...regular, flex: 1, color: Colors.white01, fontSize: MainResponsiveFontSize.font16 },
  icon: { color: Colors.white01, width: iconSize, height: iconSize },
  lineSeparator: {
    width: '100%',
    height: 1,
    marginVertical: heightPercentageToDP(2.4),
    backgroundColor: Colors.white06,
  },
});
