import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { evenLines } from '@/ui/evenLines';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { TapCard } from '@/ui/TapCard';
import { isPad, radius, size, tone, widthPercentageToDP } from '@/ui/theme';

const next = { english: 'Next', thai: 'ถัดไป' };

interface Props<Value> {
  title: string;
  note: string;
  options: readonly { value: Value; label: string }[];
  value: Value;
  onChange: (value: Value) => void;
  onNext: () => void;
}

/** One question with a few answers. One is chosen from the start. */
export function Choice<Value extends string>({ title, note, options, value: chosen, onChange, onNext }: Props<Value>) {
  const t = useText();
  return (
    <BluePage
      title={title}
      isForm
      leave={{ onPress: back }}
      footer={<PrimaryButton content={t(next)} onPress={onNext} style={styles.next} />}
    >
      <AppText type="t16" style={styles.note}>
        {note}
      </AppText>
      <View role="radiogroup" aria-label={note} style={styles.cards}>
        {options.map(({ value, label }) => {
          const isChosen = value === chosen;
          return (
            <TapCard
              key={value}
              role="radio"
              aria-checked={isChosen}
              often
              backgroundColor={isChosen ? tone.press : undefined}
              onPress={() => onChange(value)}
              style={styles.card}
            >
              <View style={[styles.ring, { borderColor: isChosen ? tone.white : tone.border }]}>
                {isChosen && <View style={styles.dot} />}
              </View>
              <AppText type="b16" style={[styles.words, { color: isChosen ? tone.white : tone.deep }]}>
                {evenLines(label)}
              </AppText>
            </TapCard>
          );
        })}
      </View>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: size(8), color: tone.white },
  cards: { gap: size(16), marginTop: size(24) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    minHeight: size(72),
    paddingHorizontal: size(16),
    paddingVertical: size(8),
    borderRadius: radius.card,
  },
  ring: {
    width: size(24),
    height: size(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: radius.full,
  },
  dot: { width: size(12), height: size(12), borderRadius: radius.full, backgroundColor: tone.white },
  words: { flex: 1 },
  next: { alignSelf: 'center', width: widthPercentageToDP(isPad ? 34 : 60) },
});
