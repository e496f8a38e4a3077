import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { TapArea } from '../TapArea';
import { Colors, moderateScale, shadow, tone } from '../theme';
import { type Bound, fieldWidth } from './RoundField';

interface Props extends Bound<unknown> {
  /** The question, above the answers. */
  caption: string;
  /** Without room of its own above and below, where the caption already parts the groups. */
  tight?: boolean;
  options: readonly { value: unknown; text: string }[];
  noEdit?: boolean;
}

/** One of a few, two to a row. The form always holds one of them. */
export function RadioButtonInput({ input = {}, caption, tight, options, noEdit }: Props) {
  const { name, value, onChange } = input;
  const found = options.findIndex((option) => option.value === value);
  const chosen = found >= 0 ? found : name === 'taxDeduction' && value === 'N' ? 1 : 0;
  const first = options[chosen];
  // biome-ignore lint/correctness/useExhaustiveDependencies: a form that has no answer yet, or lost it, gets the one that shows
  useEffect(() => {
    if (found < 0 && first) onChange?.(first.value);
  }, [found]);
  return (
    <View style={[styles.group, !tight && styles.apart]}>
      <AppText style={styles.caption}>{caption}</AppText>
      <View role="radiogroup" aria-label={caption} style={styles.options}>
        {options.map(({ value, text }, index) => (
          <TapArea
            key={text}
            role="radio"
            aria-checked={index === chosen}
            often
            disabled={noEdit}
            hitSlop={moderateScale(8)}
            onPress={() => onChange?.(value)}
            style={styles.option}
          >
            <View style={[styles.dot, index === chosen && styles.on]} />
            <AppText style={styles.words}>{text}</AppText>
          </TapArea>
        ))}
      </View>
    </View>
  );
}

const words = {
  fontSize: moderateScale(16),
  lineHeight: moderateScale(24),
  fontWeight: '600',
  color: tone.white,
} as const;

const styles = StyleSheet.create({
  group: { width: fieldWidth, gap: moderateScale(8) },
  apart: { marginVertical: moderateScale(24) },
  caption: words,
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: '6%',
    rowGap: moderateScale(16),
    paddingVertical: moderateScale(8),
  },
  option: {
    width: '47%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    borderRadius: moderateScale(12),
  },
  dot: {
    width: moderateScale(24),
    height: moderateScale(24),
    borderRadius: moderateScale(12),
    borderWidth: moderateScale(7),
    borderColor: Colors.white01,
    backgroundColor: Colors.white01,
    ...shadow.knob,
  },
  on: { backgroundColor: Colors.blue02 },
  words: { ...words, flexShrink: 1 },
});
