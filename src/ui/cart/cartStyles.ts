/*
 * Holds the icon sizes and the styles of the total line; the side padding is 5.5% only where the
 * setting is the text 'true'.
 */
import { StyleSheet } from 'react-native';
import { config } from '@/platform/config';
import { figureLine, heightPercentageToDP, size, tone, type } from '../theme';

export const iconSize = size(30);
export const iconSizeArrow = heightPercentageToDP(3.5);

/**
 * `totalAmount` spreads this first and then sets its own larger size, so that order matters.
 */
const amounts = { ...type.t16, color: tone.white, fontWeight: '500' } as const;

/** What the pages about an order share on blue. */
export default StyleSheet.create({
  container: { paddingHorizontal: config.NEW_TRANSACTION === 'true' ? '5.5%' : '8%' },
  total: {
    ...figureLine.line,
    paddingVertical: size(14),
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderColor: tone.white,
  },
  totalText: { ...type.t16, color: tone.white },
  totalAmount: { ...amounts, fontSize: size(20), lineHeight: size(24) },
});
