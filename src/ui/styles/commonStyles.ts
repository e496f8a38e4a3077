/*
 * Sets out the head of a page: where its parts stand and how the title, email and number look.
 * Sizes are worked out once, when the module loads.
 */
import { Platform, StyleSheet } from 'react-native';
import {
  BackgroundColorGradient,
  Colors,
  isPad,
  MainResponsiveFontSize,
  moderateScale,
  widthPercentageToDP,
} from '../theme';
import { bold, regular } from './faces';

/**
 * The theme's gradient under another name.
 */
export const backgroundColor = BackgroundColorGradient;

/**
 * Shared by the email and the number. On a tablet the email's later `fontSize` wins, while the
 * number keeps `font16`.
 */
const line = {
  ...regular,
  color: Colors.white01,
  fontSize: MainResponsiveFontSize.font16,
  lineHeight: MainResponsiveFontSize.font22,
  letterSpacing: 0.2,
};

/** The head of the profile page. The kit draws it: nothing reads this sheet yet. */
export const ComponentStyle = StyleSheet.create({
  headerContainer: { paddingTop: widthPercentageToDP(Platform.OS === 'android' ? 5 : 7) },
  topContainer: { position: 'absolute', left: moderateScale(30), bottom: moderateScale(17), zIndex: 1 },
  userContainer: { alignItems: 'center', width: '100%', paddingHorizontal: widthPercentageToDP(8) },
  textTitle: {
    ...bold,
    color: Colors.white01,
    fontSize: isPad ? moderateScale(14) : MainResponsiveFontSize.font17,
    textAlign: 'center',
  },
  textUserEmail: { ...line, ...(isPad && { fontSize: moderateScale(14) }) },
  textUserNumber: line,
});
