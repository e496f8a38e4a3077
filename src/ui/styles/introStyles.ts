import { StyleSheet } from 'react-native';
import { MainResponsiveFontSize, moderateScale, tone, widthPercentageToDP } from '../theme';
import { bold, regular } from './faces';

/** The white-on-blue pages that introduce a flow. */
export const newStyles = StyleSheet.create({
  titleHeaderContainer: {
    ...bold,
    color: '#FFFFFF',
    fontSize: moderateScale(24),
    lineHeight: moderateScale(34),
    textAlign: 'center',
  },
  /** Also the words of the buttons. */
  textContent: {
    ...regular,
    color: '#FFFFFF',
    fontSize: MainResponsiveFontSize.font17,
    lineHeight: moderateScale(24),
    textAlign: 'center',
  },
  bottomButton: {
    width: widthPercentageToDP(60),
    paddingVertical: moderateScale(18),
    borderRadius: moderateScale(50),
    backgroundColor: tone.press,
  },
  buttonOpacity: {
    width: widthPercentageToDP(90),
    paddingVertical: moderateScale(16),
    borderWidth: 1,
    borderColor: '#FFFFFF',
    borderRadius: moderateScale(50),
  },
});
