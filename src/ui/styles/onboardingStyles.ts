/*
 * Holds the measures and text styles that the pages of a flow share, as a default sheet, a second
 * named sheet and a few loose values. Tablets mostly get wider margins and smaller sizes through
 * `isPad`. Where a style spreads a face and then names a `fontWeight`, the later key wins, so the
 * spread has to stay first.
 */
import { Platform, StyleSheet } from 'react-native';
import { cardWidth, isPad, MainResponsiveFontSize, moderateScale, size, tone, widthPercentageToDP } from '../theme';
import { bold, regular } from './faces';

/** The page gradient. */
export const gradientColors = ['rgba(0,145,218,1)', 'rgba(0,196,217,1)'] as const;
/**
 * Also rounds `cardContent`, which hides its overflow so that its children are cut to the same
 * corners.
 */
export const cardBorderRadius = size(16);
/**
 * Passed on from the theme, so that a card's width and corner can be imported from one place.
 */
export { cardWidth };
/** Of the cards that hold a form's fields. */
export const cardBorderRadiusIdentityForm = size(8);

/** The look of forms and of the account opening: white words on the gradient, white cards between them. */
export default StyleSheet.create({
  container: { width: '100%', height: '100%', paddingHorizontal: isPad ? '24.5%' : '8%' },
  contentContainerStyle: { flexGrow: 1, paddingBottom: size(24) },
  titleHeaderContainer: {
    ...bold,
    color: '#fff',
    fontSize: isPad ? MainResponsiveFontSize.font17 : size(21),
    lineHeight: size(Platform.OS === 'android' ? 30 : 33),
  },
  textRegular: { ...regular, color: '#fff', fontSize: size(16), lineHeight: size(45) },
  textStyle: { ...bold, color: '#000', fontSize: size(13) },
  input_textStyle: { ...regular, color: '#000', fontSize: size(14) },
  HeadertextStyle: {
    ...bold,
    fontWeight: '900',
    width: widthPercentageToDP(65),
    color: '#fff',
    fontSize: size(15),
    textAlign: 'center',
  },
  textTitleStyle: { color: '#fff', fontSize: size(16), fontWeight: '900' },
  laserTextStyle: { ...regular, color: 'rgba(21, 25, 32, 0.5)', fontSize: size(14) },
  lasetTextTitleStyle: { ...bold, fontSize: size(24) },
  cardContent: {
    flexDirection: 'row',
    paddingHorizontal: '8%',
    paddingVertical: '5%',
    borderRadius: cardBorderRadius,
    overflow: 'hidden',
  },
  imageStyle: { width: moderateScale(isPad ? 60 : 75), height: moderateScale(isPad ? 30 : 42) },
  modalContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(8),
    backgroundColor: 'white',
  },
  modalTitle: { ...bold, fontSize: size(18) },
  modalDescription: { ...regular, color: tone.faint, fontSize: size(12), textAlign: 'center' },
  confirmModalButton: { width: widthPercentageToDP(80), borderRadius: size(20), backgroundColor: tone.press },
  buttonText: { ...regular, color: 'white', fontSize: size(18) },
});

/**
 * Kept apart from the default sheet and imported by name. The disclaimer shrinks from 12 to 10 on
 * a tablet, but its line height stays at 16.
 */
export const newStyles = StyleSheet.create({
  /** The row under a field that tells what is wrong with it. */
  viewAlert: { flexDirection: 'row' },
  textAlert: { ...regular, color: '#FFFFFF', fontSize: size(12) },
  disclaimerText: {
    ...regular,
    color: '#000',
    fontWeight: '400',
    fontSize: size(isPad ? 10 : 12),
    lineHeight: size(16),
  },
});
