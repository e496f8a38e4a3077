/*
 * Draws a slider for each of the three ages of a plan and tells its owner of every move. The ages
 * are kept here as one trio. A move runs through moveAge, which gets the whole trio, and the
 * result goes both into the state and to onChange. The events are recorded apart from this, when a
 * slide ends.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { Slider } from '@/ui/Slider';
import { size, tone } from '@/ui/theme';
import { useFieldMessage } from '@/ui/useFieldMessage';
import { type Ages, isTooYoung, moveAge } from './ages';
import { plannerEvent, recordStep } from './events';

export const ageTexts = textTable({
  now: ['Age today', 'อายุปัจจุบัน'],
  retirement: ['Age at retirement', 'อายุเกษียณ'],
  end: ['Plan until age', 'วางแผนถึงอายุ'],
  years: ['', 'ปี'],
  tooYoung: ['Please fill in the current age from 15-100 years.', 'กรุณากรอกอายุปัจจุบันเป็นจำนวนเต็มตั้งแต่ 15-100 ปี'],
});

/**
 * The order is that of Ages: the place of a slider here is the index by which its age is read and
 * moved. The second part is its key and its name in the events.
 */
const sliders = [
  [ageTexts.now, 'Age'],
  [ageTexts.retirement, 'Retirement Age'],
  [ageTexts.end, 'Expected Life Age'],
] as const;

/** The three ages of a plan. It keeps them by itself, so that nothing else is drawn anew while a finger slides. */
export function AgesCard({ first, onChange }: { first: Ages; onChange: (ages: Ages) => void }) {
  const t = useText();
  // `first` is read once, when the card is mounted, and a later one changes nothing. To start from
  // other ages the card has to be mounted anew, for instance with another key.
  const [ages, setAges] = useState(first);
  const isWrong = isTooYoung(ages);
  const { message } = useFieldMessage(isWrong ? t(ageTexts.tooYoung) : undefined);
  const move = (index: number, to: number) => {
    const next = moveAge(ages, index, to);
    setAges(next);
    // The owner gets the same trio that is drawn, even while isTooYoung holds for it, so it has to
    // judge that for itself.
    onChange(next);
  };
  return (
    <Card style={styles.card}>
      {sliders.map(([label, element], index) => {
        // Only the first slider, the age today, is ever marked as wrong, and the message stands
        // beneath it.
        const isRed = index === 0 && isWrong;
        return (
          <View key={element}>
            <View style={styles.age}>
              <AppText type="t14" style={styles.label}>
                {t(label)}
              </AppText>
              <AppText type="l24" style={{ color: isRed ? tone.loss : tone.blue }}>
                {String(ages[index])}
              </AppText>
              {t(ageTexts.years) !== '' && <AppText type="t14">{t(ageTexts.years)}</AppText>}
            </View>
            <Slider
              label={t(label)}
              minValue={0}
              maxValue={100}
              step={1}
              value={ages[index]}
              filled
              wrong={isRed}
              width="100%"
              onChange={(to) => move(index, to)}
              onEnd={() => {
                // Recorded at the end and not in onChange, which would leave an event for each
                // year that a finger passes.
                plannerEvent(element, 'Slide', 'Sunvale', 'tab_slide');
                if (index === 0) recordStep('Sunvale');
              }}
            />
            {index === 0 && message}
          </View>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: size(8), paddingTop: size(24), paddingBottom: size(8) },
  age: { flexDirection: 'row', alignItems: 'baseline', gap: size(8) },
  label: { flex: 1 },
});
