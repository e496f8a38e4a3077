import { StyleSheet, View } from 'react-native';
import type { PvdPortfolio } from '@/services/types';
import { knownMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Donut } from '@/ui/Donut';
import { chartColor } from '@/ui/fund/planChartColors';
import { size, tone } from '@/ui/theme';
import { portfolioRing } from './PortfolioDonutChart';
import { dashboard } from './texts';

const texts = textTable({
  value: ['Investment Value (THB)', 'มูลค่าปัจจุบัน (บาท)'],
  member: ['Member’s Portion', 'ส่วนของสมาชิก'],
  company: ['Company’s Portion', 'ส่วนของนายจ้าง'],
  ytd: ['Return (YTD)', 'ผลตอบแทน (YTD)'],
  earnings: ['Earnings (Since Inception)', 'ผลประโยชน์ (ตั้งแต่จัดตั้ง)'],
});

/** Gained or lost. What is unknown has the colour of neither. */
function Gain({ type, amount, unit, isGain }: GainProps) {
  const color = amount === undefined ? tone.ink : isGain ? tone.gainHeld : tone.loss;
  return (
    <AppText type={type} style={{ color }}>
      {(isGain ? '+' : '') + knownMoney(amount, 2, unit)}
    </AppText>
  );
}
interface GainProps {
  type: 'b12' | 'b14';
  amount?: number;
  unit?: string;
  isGain: boolean;
}

/** Total in the middle of a ring, below what it is. */
const Total = ({ title, amount }: { title: string; amount?: number }) => (
  <>
    <AppText type="t14" style={styles.title}>
      {title}
    </AppText>
    <AppText type="b18" style={styles.total}>
      {knownMoney(amount)}
    </AppText>
  </>
);

const Part = ({ color, name, amount }: { color: string; name: string; amount?: number }) => (
  <View style={styles.part}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <AppText type="t10">{name}</AppText>
    <AppText style={styles.figure}>{knownMoney(amount)}</AppText>
  </View>
);

/** The value of the account: the company's part and the member's. */
export function PvdInvestmentValueChart({ portfolio }: { portfolio: PvdPortfolio }) {
  const t = useText();
  const { totalContribAmt, totalCollectAmt, totalAmount, ytdReturn } = portfolio;
  const parts = [
    { x: 1, y: totalContribAmt ?? 0 },
    { x: 2, y: totalCollectAmt ?? 0 },
  ];
  const [ofCompany, ofMember] = chartColor;
  return (
    <Donut parts={parts} colors={[ofCompany, ofMember]} {...portfolioRing}>
      <Total title={t(texts.value)} amount={totalAmount} />
      <View style={styles.parts}>
        <Part color={ofMember} name={t(texts.member)} amount={totalCollectAmt} />
        <Part color={ofCompany} name={t(texts.company)} amount={totalContribAmt} />
      </View>
      <View style={styles.return}>
        <AppText type="t10" style={styles.small}>
          {t(texts.ytd)}
        </AppText>
        <Gain type="b12" amount={ytdReturn} unit="%" isGain={Number(ytdReturn) >= 0} />
      </View>
    </Donut>
  );
}

/** What the sub-funds are worth, and what they have earned. */
export function PvdEarningsChart({ portfolio }: { portfolio: PvdPortfolio }) {
  const t = useText();
  const { policy_Current: lines = [], totalPrnAmt, totalBnfAmt, ytdReturn } = portfolio;
  const parts = lines.map(({ totalAmount }, index) => ({ x: index + 1, y: totalAmount }));
  return (
    <Donut parts={parts} colors={chartColor} {...portfolioRing}>
      <Total title={t(dashboard[12])} amount={totalPrnAmt} />
      <AppText style={[styles.label, styles.first]}>{t(texts.earnings)}</AppText>
      <Gain type="b14" amount={totalBnfAmt} isGain={Number(totalBnfAmt) > 0} />
      <AppText style={styles.label}>{t(texts.ytd)}</AppText>
      <Gain type="b12" amount={ytdReturn} unit="%" isGain={Number(ytdReturn) > 0} />
    </Donut>
  );
}

/** How a plan spreads the money. */
export const Chart_Investment = ({ data }: { data: readonly { x: number; y: number }[] }) => (
  <Donut parts={data} colors={chartColor} {...portfolioRing} />
);

const styles = StyleSheet.create({
  title: { color: '#606368' },
  total: { color: tone.blue },
  parts: { flexDirection: 'row', justifyContent: 'center', gap: size(8), marginVertical: size(8) },
  part: { alignItems: 'center', minWidth: size(84) },
  dot: { width: size(8), height: size(8), marginBottom: size(4), borderRadius: size(4) },
  figure: { fontWeight: '600', fontSize: size(11), lineHeight: size(16) },
  return: { flexDirection: 'row', alignItems: 'center', gap: size(4) },
  small: { color: tone.grey },
  label: { color: tone.grey, fontSize: size(9), lineHeight: size(16) },
  first: { marginTop: size(8) },
});
