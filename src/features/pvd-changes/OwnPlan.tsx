import { memo, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { cleanNumber, completeNumber, type NumberField } from '@/shared/typedNumber';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { AppTextInput, enteredSize, type Input } from '@/ui/AppTextInput';
import { Card } from '@/ui/Card';
import { evenLines } from '@/ui/evenLines';
import { figureLine, radius, size, tone } from '@/ui/theme';
import { inHundredths, whole } from './shares';
import { changeTexts } from './texts';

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
    <Card>
      <AppText type="b16" style={styles.title}>
        {title}
      </AppText>
      <View style={[figureLine.line, styles.captions]}>
        <AppText type="t12" style={[figureLine.label, styles.grey]}>
          {t(changeTexts.policy)}
        </AppText>
        <AppText type="t12" style={[figureLine.figure, styles.grey]}>
          {t(texts.specify).trim()}
        </AppText>
      </View>
      {names.map((name, index) => (
        <Entry
          // biome-ignore lint/suspicious/noArrayIndexKey: a sub-fund is its place
          key={index}
          index={index}
          name={name}
          text={typed[index] ?? ''}
          field={field}
          isWrong={!isRight && total !== 0}
          onChange={onChange}
          onLeave={onLeave}
        />
      ))}
      <View style={[styles.entry, styles.total]}>
        <View style={styles.name}>
          <AppText type="b14">{t(texts.total)}</AppText>
          <AppText type="t12" style={styles.grey}>
            {evenLines(t(texts.rule))}
          </AppText>
        </View>
        <View style={[styles.box, { boxShadow: `inset 0 0 0 1.5px ${color}` }]}>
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
    </Card>
  );
}

interface EntryProps extends Pick<Props, 'field' | 'onChange' | 'onLeave'> {
  index: number;
  name: string;
  text: string;
  isWrong: boolean;
}

/** There can be thirty of them: a digit that is typed draws only its own anew. */
const Entry = memo(function Entry({ index, name, text, field, isWrong, onChange, onLeave }: EntryProps) {
  const input = useRef<Input>(null);
  const color = isWrong ? tone.loss : tone.blue;
  return (
    <Pressable tabIndex={-1} role="none" onPress={() => input.current?.focus()} style={styles.entry}>
      <AppText type="t14" style={styles.name}>
        {name}
      </AppText>
      <AppTextInput
        ref={input}
        aria-label={name}
        aria-invalid={isWrong}
        keyboardType="decimal-pad"
        maxLength={field.characters}
        selectTextOnFocus
        value={text}
        onChangeText={(typed) => onChange(index, cleanNumber(typed, field))}
        onBlur={() => onLeave(index, completeNumber(text, field))}
        style={[styles.box, styles.input, { color, boxShadow: `inset 0 0 0 1.5px ${color}` }]}
      />
      <AppText type="b16" style={{ color }}>
        %
      </AppText>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  grey: { color: tone.grey },
  title: { paddingBottom: size(7), borderBottomWidth: 1, borderBottomColor: tone.line, color: tone.dark },
  captions: { marginVertical: size(8) },
  /** With the room between two of them, each is tapped at 48. */
  entry: { flexDirection: 'row', alignItems: 'center', gap: size(8), paddingVertical: size(4) },
  name: { flex: 1 },
  box: { width: size(88), height: size(40), justifyContent: 'center', borderRadius: radius.field },
  input: { textAlign: 'center', fontFamily: 'Lumaren-Bold', fontSize: enteredSize(16) },
  total: { marginTop: size(8), paddingTop: size(8), borderTopWidth: 1, borderTopColor: tone.line },
  /** Keeps its height while it says nothing. */
  says: { minHeight: size(16), textAlign: 'right', color: tone.loss },
});
