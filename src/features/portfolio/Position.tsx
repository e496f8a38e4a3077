import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HeldFund, Holding } from '@/services/types';
import { knownMoney } from '@/shared/formats';
import { mapFundCard as texts } from '@/shared/texts/funds';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { AutoFitText } from '@/ui/AutoFitText';
import { FundHead } from '@/ui/fund/FundSummary';
import { Tag } from '@/ui/Tag';
import { size, tone } from '@/ui/theme';

/** Two figures side by side, each below its label. */
export const Pair = ({ children }: { children: ReactNode }) => <View style={styles.pair}>{children}</View>;

export const Labelled = ({ label, end, children }: { label: string; end?: boolean; children: ReactNode }) => (
  <View style={end ? styles.end : styles.start}>
    <AppText type="t12" style={{ color: tone.grey }}>
      {label}
    </AppText>
    {children}
  </View>
);

/** How much of the whole it is, with its colour in the chart. */
export const Share = ({ color, ratio }: { color?: string; ratio?: number | null }) => (
  <View style={styles.share}>
    <View style={[styles.dot, { backgroundColor: color ?? tone.off }]} />
    <AppText style={styles.ratio}>{knownMoney(ratio, 2, '%')}</AppText>
  </View>
);

export const MarketValue = ({ children }: { children: string }) => (
  <AppText type="b20" style={{ color: tone.blue }}>
    {children}
  </AppText>
);

/** Gained or lost, in baht and in percent as the service gives it: what has cost nothing has none. */
export function Profit({ amount, percent }: { amount?: number | null; percent?: number | string | null }) {
  const figure = knownMoney(amount);
  const lost = Number(amount) < 0;
  const [baht, sign] = lost || figure === '-' ? ['', ''] : ['+ ', '+'];
  return (
    <AppText type="b14" style={{ color: lost ? tone.loss : tone.gainHeld }}>
      {baht + figure + (percent == null ? '' : ` (${sign}${percent}%)`)}
    </AppText>
  );
}

export interface Position {
  fund: HeldFund;
  holding: Holding;
  /** Of the fund's part in the chart. */
  bulletColor: string;
}

/** A held fund: what it is, what the holding is worth and, where it `isWhole`, what it has cost. */
export function PositionDetails({ fund, holding, bulletColor, isWhole }: Position & { isWhole?: boolean }) {
  const t = useText();
  const { NAVperUnit: nav } = fund;
  return (
    <>
      <AutoFitText type="l24" role="heading" textHeight={90}>
        {fund.fund_name}
      </AutoFitText>
      <View style={styles.fund}>
        <FundHead
          code={fund.fund_code[0] ?? ''}
          tags={fund.fund_category && <Tag kind="held">{fund.fund_category.trim().toUpperCase()}</Tag>}
          nav={nav ? Number(nav).toFixed(4) : nav}
          date={fund.NAV_EffDate}
        />
      </View>
      <Pair>
        <Labelled label={t(texts.fundCard_propotion)}>
          <Share color={bulletColor} ratio={fund.investmentRatio} />
        </Labelled>
        <Labelled end label={t(texts.fundCard_marketValue)}>
          <MarketValue>{knownMoney(holding.amount)}</MarketValue>
          <Profit amount={holding.profitLoss} percent={holding.profitPercent} />
        </Labelled>
      </Pair>
      {isWhole && (
        <Pair>
          <Labelled label={t(texts.fundCard_costInvested)}>
            <AppText type="b16">{knownMoney(holding.costInvest)}</AppText>
          </Labelled>
          <Labelled end label={t(texts.fundCard_noOfUnits)}>
            <AppText type="b16">{knownMoney(holding.unit, 4)}</AppText>
          </Labelled>
        </Pair>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fund: { marginTop: size(8) },
  pair: { flexDirection: 'row', justifyContent: 'space-between', gap: size(8), marginTop: size(24) },
  start: { flexShrink: 1 },
  end: { alignItems: 'flex-end' },
  share: { flexDirection: 'row', alignItems: 'center', gap: size(8), height: size(32) },
  dot: { width: size(10), height: size(10), borderRadius: size(5) },
  ratio: { color: tone.grey, fontWeight: '600', fontSize: size(15), lineHeight: size(24) },
});
