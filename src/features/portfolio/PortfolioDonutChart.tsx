import { StyleSheet } from 'react-native';
import type { PortfolioTotals } from '@/services/types';
import { knownMoney } from '@/shared/formats';
import { useText } from '@/store/hooks';
import type { Segment } from '@/store/slices/dashboard';
import { AppText } from '@/ui/AppText';
import { Donut } from '@/ui/Donut';
import { size, tone } from '@/ui/theme';
import { dashboard as texts } from './texts';

interface Props {
  data: readonly Segment[];
  colorList: readonly string[];
  /** Missing where nothing is held yet. */
  label?: PortfolioTotals | null;
  /** Nobody knows a part of it, and so nobody the whole. */
  isUnknown?: boolean;
}

export const portfolioRing = { width: size(240), band: size(20) };

/** What a portfolio is made of, and in the middle what it is worth. */
export function PortfolioDonutChart({ data, colorList, label, isUnknown }: Props) {
  const t = useText();
  const { totalAmount, profitLoss, profitLossPercent } = label ?? {};
  const money = (amount?: number, unit?: string) => knownMoney(label ? amount : 0, 2, unit);
  /** What is unknown has the colour of neither. */
  const colorOf = (gain?: number) => ({
    color: !label || Number(gain) > 0 ? tone.gainHeld : gain == null ? tone.ink : tone.loss,
  });
  const sign = !label || Number(profitLossPercent) > 0 ? '+' : '';
  return (
    <Donut parts={isUnknown ? [] : data} colors={colorList} {...portfolioRing}>
      <AppText style={styles.title}>{t(texts[8])}</AppText>
      <AppText type="b18" style={styles.total}>
        {isUnknown ? '-' : money(totalAmount)}
      </AppText>
      {!isUnknown && (
        <>
          <AppText type="t10" style={styles.name}>
            UNREALIZED P/L
          </AppText>
          <AppText type="b14" style={colorOf(profitLoss)}>
            {money(profitLoss)}
          </AppText>
          <AppText type="b12" style={colorOf(profitLossPercent)}>
            {sign + money(profitLossPercent, '%')}
          </AppText>
        </>
      )}
    </Donut>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', color: '#606368', fontSize: size(13), lineHeight: size(24) },
  total: { marginBottom: size(16), color: tone.blue },
  name: { color: tone.grey },
});
