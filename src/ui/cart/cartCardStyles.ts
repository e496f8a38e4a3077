/*
 * Holds the sizes and styles that the cards of the cart share, such as the line above the amount.
 */
import { StyleSheet } from 'react-native';
import { cardWidth, figureLine, heightPercentageToDP, radius, size, tone } from '../theme';

/**
 * These sizes are worked out once, as the module loads, and don't follow a later change of the
 * window.
 */
export const newsCardWidth = cardWidth;
export const newsCardHeight = heightPercentageToDP(54);
export const cardBorderRadius = size(radius.card);

/** The card of an account and those of its funds. */
export default StyleSheet.create({
  account: { width: newsCardWidth, alignSelf: 'center', borderRadius: radius.sheet, backgroundColor: tone.deep },
  fund: { padding: size(16), borderRadius: cardBorderRadius, backgroundColor: tone.white },
  amount: {
    ...figureLine.line,
    marginTop: size(16),
    paddingTop: size(8),
    borderTopWidth: 1,
    borderTopColor: tone.line,
  },
});
