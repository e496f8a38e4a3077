/*
 * Draws the part of an order's page that depends on what was ordered: a transfer between main
 * funds, a new plan, or a new split of contributions. Each of the three exported components takes
 * a finished order and only lays it out, without state or requests. They share the small pieces
 * below them: sub-fund lines are first turned into pairs of name and figure, then `Lines`
 * translates the names and sets each pair as a row.
 */
import { StyleSheet, View } from 'react-native';
import type { PlanOrder, ShareLine, SplitOrder, TransferOrder } from '@/services/pvd/pvdChanges';
import { knownMoney } from '@/shared/formats';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { evenLines } from '@/ui/evenLines';
import { Icon } from '@/ui/Icon';
import { nameOf, planTitle } from '@/ui/pvd/names';
import { figureLine, radius, size, tone } from '@/ui/theme';

const texts = textTable({
  details: ['Details', 'รายละเอียด'],
  planDetails: ['Investment Plan Details', 'รายละเอียดแผนการลงทุน'],
  from: ['From Fund', 'กองทุนต้นทาง'],
  to: ['To Fund', 'กองทุนปลายทาง'],
  fund: ['Fund', 'กองทุน'],
  policy: ['Investment Policy', 'นโยบายการลงทุน'],
  amount: ['Total Amount', 'จำนวนเงิน'],
  share: ['Proportion', 'สัดส่วน'],
  shareOfPlan: ['Proportion', 'สัดส่วนการลงทุน'],
  newShare: ['New Proportion', 'สัดส่วนเข้าใหม่'],
  all: ['All', 'ทั้งหมด'],
});

/** Money that moves from one main fund to the other. */
export function TransferDetails({ order }: { order: TransferOrder }) {
  const t = useText();
  // This flag changes three things on the giving side: the plan code appears, the caption speaks
  // of a proportion, and each line says "All" instead of an amount.
  const isAll = order.changeMoneyAll === 'Y';
  // Amounts lose their sign, so -1500 is passed on as 1500. Zero and missing values skip
  // `Math.abs` and reach `knownMoney` as they are.
  return (
    <>
      <Heading of={texts.details} />
      <Fund label={texts.from} name={{ english: order.from_Fund_Name_EN, thai: order.from_Fund_Name_TH }} />
      {isAll && <Plan code={order.from_PlanCode} />}
      <Lines
        caption={isAll ? texts.share : texts.amount}
        color={tone.loss}
        lines={order.from_SubFundDetails?.map((line) => [
          nameOf(line),
          // That it leaves is said already.
          isAll ? t(texts.all) : knownMoney(line.subFund_TotalAmount && Math.abs(line.subFund_TotalAmount)),
        ])}
      />
      <View style={styles.way}>
        <Icon name="fall" size={size(24)} color={tone.blue} />
        <View style={styles.rule} />
      </View>
      <Fund label={texts.to} name={{ english: order.to_Fund_Name_EN, thai: order.to_Fund_Name_TH }} />
      <Plan code={order.to_ChangePlanCode} />
      <Lines caption={texts.share} color={tone.gainRead} lines={order.to_SubFundDetails?.map(shareOf)} />
    </>
  );
}

/** The plan that a main fund is to follow. */
export function PlanDetails({ order }: { order: PlanOrder }) {
  const t = useText();
  // If the order has no sub-fund lines, the frame still shows the plan code and the captions.
  return (
    <>
      <Heading of={texts.planDetails} />
      <AppText type="b16" style={styles.middle}>
        {evenLines(t(nameOf(order)))}
      </AppText>
      <AppText type="b12" style={[styles.middle, { color: tone.press }]}>
        {t({ english: order.changePlanDesc_EN, thai: order.changePlanDesc_TH })}
      </AppText>
      <View style={styles.plan}>
        <Plan code={order.changePlanCode} />
        <Lines caption={texts.shareOfPlan} lines={order.subFundDetails?.map(shareOf)} />
      </View>
    </>
  );
}

/** How new contributions are split. */
export function SplitDetails({ order }: { order: SplitOrder }) {
  const t = useText();
  // Each fund gets captions of its own. The rate is shown as it came, with a percent sign behind
  // it, so 62.5 reads "62.5%". The fund codes serve as keys and must differ within an order.
  return (
    <>
      <Heading of={texts.details} />
      <View style={{ gap: size(16) }}>
        {order.changeContributionAllocationPortion?.map((each) => (
          <View key={each.fund_Code}>
            <Pair left={t(texts.fund)} right={t(texts.newShare)} isCaption />
            <Pair left={each.fund_Code} right={`${each.contribution_Allocation_Rate}%`} isBold />
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * The name stays in both languages because `Lines` translates it and also needs its English form
 * as a key; the figure is finished text.
 */
type Line = readonly [name: TextEntry, figure: string];

const shareOf = (line: ShareLine): Line => [nameOf(line), knownMoney(line.subFund_InvestPercent, 2, '%')];

/**
 * `useText` is a hook although it is called inside the markup. That works because it runs on every
 * render, with no condition before it; the same goes for `Plan`.
 */
const Heading = ({ of }: { of: TextEntry }) => (
  <View style={styles.heading}>
    <AppText type="b16" role="heading" style={styles.middle}>
      {useText()(of)}
    </AppText>
  </View>
);

function Fund({ label, name }: { label: TextEntry; name: TextEntry }) {
  const t = useText();
  return (
    <>
      <AppText type="b14" style={{ color: tone.deep }}>
        {t(label)}
      </AppText>
      <AppText type="b16">{evenLines(t(name))}</AppText>
    </>
  );
}

const Plan = ({ code }: { code: string }) => (
  <View style={styles.code}>
    <AppText type="t14">{useText()(planTitle(code))}</AppText>
  </View>
);

/** Sub-funds, and what each of them gives or gets. */
function Lines({ caption, lines = [], color }: { caption: TextEntry; lines?: readonly Line[]; color?: string }) {
  const t = useText();
  // The English names are the keys, so two sub-funds in one list must not share one. Missing lines
  // default to an empty list, which leaves the captions alone.
  return (
    <View style={styles.lines}>
      <Pair left={t(texts.policy)} right={t(caption)} isCaption />
      {lines.map(([name, figure]) => (
        <Pair key={name.english} left={t(name)} right={figure} color={color} />
      ))}
    </View>
  );
}

interface PairProps {
  /**
   * Both sides must arrive translated and formatted, since `Pair` does neither.
   */
  left: string;
  right: string;
  /** Stands over others. */
  isCaption?: boolean;
  /**
   * Affects the left side only; the figure on the right is bold in every row but a caption.
   */
  isBold?: boolean;
  /**
   * Colours the figure, not the label. A caption ignores it and stays grey.
   */
  color?: string;
}

/**
 * `isCaption` is tested first and so wins over `isBold`.
 */
const Pair = ({ left, right, isCaption, isBold, color = tone.ink }: PairProps) => (
  <View style={figureLine.line}>
    <AppText type={isCaption ? 't12' : isBold ? 'b14' : 't14'} style={[figureLine.label, isCaption && styles.caption]}>
      {left}
    </AppText>
    <AppText type={isCaption ? 't12' : 'b14'} style={[figureLine.figure, isCaption ? styles.caption : { color }]}>
      {right}
    </AppText>
  </View>
);

/**
 * Borders and the rule are 1 thick and do not pass through `size`, unlike the margins, paddings
 * and gaps.
 */
const styles = StyleSheet.create({
  heading: {
    marginVertical: size(24),
    paddingTop: size(24),
    borderTopWidth: 1,
    borderTopColor: tone.line,
  },
  middle: { textAlign: 'center' },
  caption: { color: tone.grey },
  code: { paddingBottom: size(16), borderBottomWidth: 1, borderBottomColor: tone.line },
  lines: { gap: size(8), marginTop: size(16) },
  /** The arrow's line, not its box, begins at the column. */
  way: { flexDirection: 'row', alignItems: 'center', gap: size(8), marginVertical: size(16), marginLeft: size(-5) },
  rule: { flex: 1, height: 1, backgroundColor: tone.line },
  plan: { marginTop: size(16), padding: size(16), borderWidth: 1, borderColor: tone.blue, borderRadius: radius.card },
});
