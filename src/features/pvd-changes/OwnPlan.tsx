import { StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { evenLines } from '@/ui/evenLines';
import { size, tone } from '@/ui/theme';
import { Entry, entryBox } from './Entry';
import { PlanCard } from './PlanCard';
import { inHundredths, whole } from './shares';
import { changeTexts } from './texts';
import type { NumberField } from './typedNumber';

const texts = textTable({
  specify: ['Specify Investment Proportion ', 'ระบุสัดส่วนการลงทุน'],
  total: ['Total Investment Proportion', 'สัดส่วนการลงทุนทั้งหมด'],
  rule: ['Proportion of Investment must equal 100.00%', 'สัดสวนการลงทุนต้องเท่ากับ 100.00 %'],
  lacks: ['* Proportion is still lacking ', '* สัดส่วนการลงทุนของท่านยังขาดอีก '],
  exceeds: ['* Proportion is exceeded by ', '* สัดส่วนการลงทุนของท่านเกินมา '],
});

interface Props {
  title: string;
  /** The sub-funds, and what was typed for each. */
  names: readonly string[];
  typed: readonly string[];
  field: NumberField;
  /** Of what was typed, in hundredths; nothing counts before the first change. */
  total: number;
  /** Says what is lacking even while there is nothing yet. */
  saysAtZero?: boolean;
  onChange: (index: number, text: string) => void;
  onLeave: (index: number, text: string) => void;
}

/** The member's own shares of the sub-funds. They have to be 100 % together. */
export function OwnPlan({ title, names, typed, field, total, saysAtZero, onChange, onLeave }: Props) {
  const t = useText();
  const isRight = total === whole;
  const color = isRight ? tone.gain : tone.loss;
  const difference = `${inHundredths(Math.abs(whole - total))} %`;
  return (
    <PlanCard title={title} captions={[t(changeTexts.policy), t(texts.specify).trim()]}>
      {names.map((name, index) => (
        <Entry
          // biome-ignore lint/suspicious/noArrayIndexKey: a sub-fund is its place
          key={index}
          index={index}
          name={name}
          unit="%"
          text={typed[index] ?? ''}
          field={field}
          isWrong={!isRight && total !== 0}
          onChange={onChange}
          onLeave={onLeave}
        />
      ))}
      <View style={styles.total}>
        <View style={styles.name}>
          <AppText type="b14">{t(texts.total)}</AppText>
          <AppText type="t12" style={styles.grey}>
            {evenLines(t(texts.rule))}
          </AppText>
        </View>
        <View style={[entryBox, { boxShadow: `inset 0 0 0 1.5px ${color}` }]}>
          <AppText type="b16" style={{ color, textAlign: 'center' }}>
            {inHundredths(total)}
          </AppText>
        </View>
        <AppText type="b16" style={{ color }}>
          %
        </AppText>
      </View>
      <AppText type="t12" role="status" style={styles.says}>
        {isRight || (total === 0 && !saysAtZero) ? '' : t(total < whole ? texts.lacks : texts.exceeds) + difference}
      </AppText>
    </PlanCard>
  );
}

const styles = StyleSheet.create({
  grey: { color: tone.grey },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(8),
    marginTop: size(8),
    paddingTop: size(8),
    paddingBottom: size(4),
    borderTopWidth: 1,
    borderTopColor: tone.line,
  },
  name: { flex: 1 },
  /** Keeps its height while it says nothing. */
  says: { minHeight: size(16), textAlign: 'right', color: tone.loss },
});
