import { type StyleProp, View, type ViewStyle } from 'react-native';
import { formatMoney } from '@/shared/formats';
import { AppText } from '../AppText';
import styles from '../cart/cartStyles';
import { figureLine } from '../theme';

interface Props {
  amount: number | string;
  currency?: string;
  currencyOnTheRight?: boolean;
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/** The total of an order between two rules, on blue. */
export const TotalInvestment = ({
  amount,
  currency = 'THB',
  currencyOnTheRight = true,
  text = 'Total investment',
  style,
}: Props) => (
  <View style={[styles.total, style]}>
    <AppText style={[styles.totalText, figureLine.label]}>{text}</AppText>
    <AppText style={[styles.totalText, figureLine.figure]}>
      {!currencyOnTheRight && `${currency} `}
      <AppText style={styles.totalAmount}>{formatMoney(amount)}</AppText>
      {currencyOnTheRight && ` ${currency}`}
    </AppText>
  </View>
);
