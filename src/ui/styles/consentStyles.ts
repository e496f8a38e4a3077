/*
 * Gives the look of white-worded pages with a check button at the lower right, scaled once when
 * the module loads.
 */
import { StyleSheet } from 'react-native';
import { BackgroundColorGradient, Colors, MainResponsiveFontSize, moderateScale, widthPercentageToDP } from '../theme';

/**
 * Handed on from the theme unchanged.
 */
export const colorGradient = BackgroundColorGradient;
/**
 * A number by itself, outside the sheet.
 */
export const checkIconSize = moderateScale(30);

/**
 * The base of both states: the disabled button spreads it and adds only `opacity: 0.3`. The shadow
 * falls straight down, its offset and blur both a scaled 15.
 */
const checkButton = {
  borderRadius: moderateScale(100),
  backgroundColor: Colors.blue02,
  boxShadow: `0 ${moderateScale(15)}px ${moderateScale(15)}px rgba(0,0,0,0.1)`,
};

/** The sign-up steps that ask one question each, and the privacy notice. The kit draws them: nothing reads this sheet yet. */
export default StyleSheet.create({
  container: { height: '100%', paddingHorizontal: '8%' },
  titleHeaderContainer: {
    color: '#fff',
    fontSize: MainResponsiveFontSize.font30,
    lineHeight: moderateScale(40),
    fontWeight: '500',
  },
  nextContainer: { color: '#fff', fontSize: MainResponsiveFontSize.font16, lineHeight: MainResponsiveFontSize.font24 },
  formContainer: { alignItems: 'center' },
  nextButtonContainer: { flexDirection: 'row', justifyContent: 'flex-end', width: '100%' },
  checkButton,
  checkButtonDisabled: { ...checkButton, opacity: 0.3 },
  check: { color: 'white', padding: widthPercentageToDP(5) },
});
