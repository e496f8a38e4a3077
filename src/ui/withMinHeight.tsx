import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import { heightPercentageToDP } from './theme';

/** By how much less than other pages these need: their foot is higher. */
const less = new Map([
  ['Cart', 3],
  ['Login', 5],
  ['RiskAssessment', 10],
  ['Questions', 10],
  ['Result', 10],
  ['SuccessPayment', 17],
  ['FailedPayment', 17],
]);

/** The share of the screen height that a page's content keeps, in per cent. */
export const minHeightOf = (route = '') => (Platform.OS === 'android' ? 75 : 78) - (less.get(route) ?? 0);

/** Gives a page the height that keeps the buttons at its foot at the bottom of the screen. */
export default function withMinHeight<Props extends { minHeight?: number }>(Page: ComponentType<Props>) {
  return function WithMinHeight(props: Props & { route?: { name?: string } }) {
    return <Page minHeight={heightPercentageToDP(minHeightOf(props.route?.name))} {...props} />;
  };
}
