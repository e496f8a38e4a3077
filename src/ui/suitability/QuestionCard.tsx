/*
 * Draws one question with its answers, as radio buttons or, with `several`, as checkboxes. The
 * card keeps no choice of its own: it asks `isChosen` about each option while drawing and reports
 * taps through `onPress`, so the caller must store the answer and draw again. The note for the
 * questions without points is a separate component.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { TapArea } from '../TapArea';
import { radius, size, tone } from '../theme';

/**
 * The question numbers 11-12 are part of the words, so they must be changed by hand if the
 * questions move.
 */
const texts = textTable({
  note: [
    'Questions 11-12 are used as additional information for guidance (Scores will NOT be counted)',
    'คําถามข้อ 11-12 ใช้เป็นข้อมูลเพิ่มเติมเพื่อ ประกอบการให้คําแนะนํา (ไม่นํามาคิดคะแนน)',
  ],
  answer: ['*Please select an answer', '*กรุณาเลือกคำตอบ'],
});

/** Stands above the first of the questions that give no points. */
export const GuidanceNote = () => (
  <AppText type="b14" style={styles.note}>
    {useText()(texts.note)}
  </AppText>
);

/**
 * An option needs only a `title`. The caller's own type is kept, so both callbacks get the whole
 * option back.
 */
interface Props<Option extends { title: string }> {
  /**
   * Shown as the heading and also read out as the name of the group of answers.
   */
  title: string;
  /** Asks for an answer in red. The line keeps its room, so that nothing moves away under the finger. */
  mustAnswer?: boolean;
  /** What the question is limited to. */
  info?: string;
  /** Several answers may be chosen. */
  several?: boolean;
  /**
   * Their titles serve as keys, so no two may be alike within a question.
   */
  options: readonly Option[];
  /**
   * With `several` it may hold for more than one option; otherwise the caller must see to it that
   * at most one is chosen.
   */
  isChosen: (option: Option) => boolean;
  /**
   * Also called for an option that is already chosen. Whether that clears it is up to the caller.
   */
  onPress: (option: Option) => void;
  /** A drawing that the question is about. */
  children?: ReactNode;
}

/** A question with its answers, each of them as wide as the card. */
export function QuestionCard<Option extends { title: string }>({
  title,
  mustAnswer,
  info,
  several,
  options,
  isChosen,
  onPress,
  children,
}: Props<Option>) {
  // Needed only for the line that asks for an answer; the title, info and options arrive as
  // finished text.
  const t = useText();
  // `mustAnswer` has three cases. Undefined leaves the line out, false draws it at opacity 0 and
  // hides it from screen readers, and true shows it. A caller that wants the room kept must
  // therefore pass false, not leave the value out.
  return (
    <View style={styles.card}>
      <View>
        <AppText type="b18" role="heading">
          {title}
        </AppText>
        {mustAnswer !== undefined && (
          <AppText type="t14" aria-hidden={!mustAnswer} style={[styles.must, !mustAnswer && styles.answered]}>
            {t(texts.answer)}
          </AppText>
        )}
      </View>
      {info && (
        <View style={styles.info}>
          <Icon name="info" size={size(24)} color={tone.faint} />
          <AppText type="t14" style={styles.infoWords}>
            {info}
          </AppText>
        </View>
      )}
      {children}
      <View role={several ? 'group' : 'radiogroup'} aria-label={title} style={styles.options}>
        {options.map((option) => {
          // Asked once per option, so that the state read out, the colours and the tick agree.
          const chosen = isChosen(option);
          // `chosen` comes after `pressed` in the styles, so a chosen answer stays blue under the
          // finger.
          return (
            <TapArea
              key={option.title}
              role={several ? 'checkbox' : 'radio'}
              aria-checked={chosen}
              often
              onPress={() => onPress(option)}
              style={(pressed) => [styles.option, pressed && styles.pressed, chosen && styles.chosen]}
            >
              <AppText type="t16" style={[styles.words, chosen && styles.onBlue]}>
                {option.title}
              </AppText>
              {chosen && <Icon name="tick-ring" size={size(24)} color={tone.white} />}
            </TapArea>
          );
        })}
      </View>
    </View>
  );
}

/**
 * An option has its border in either state and choosing it changes only the colour, so the border
 * does not shift the words.
 */
const styles = StyleSheet.create({
  note: { marginBottom: size(16) },
  card: { gap: size(16), padding: size(16), borderRadius: radius.card, backgroundColor: tone.white },
  must: { color: tone.loss },
  answered: { opacity: 0 },
  info: {
    flexDirection: 'row',
    gap: size(8),
    padding: size(16),
    borderRadius: radius.field,
    backgroundColor: tone.page,
  },
  infoWords: { flex: 1, color: tone.grey },
  options: { gap: size(8) },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(8),
    minHeight: size(56),
    paddingVertical: size(8),
    paddingHorizontal: size(16),
    borderWidth: 1,
    borderColor: tone.off,
    borderRadius: radius.field,
    backgroundColor: tone.white,
  },
  pressed: { backgroundColor: tone.sky },
  chosen: { borderColor: tone.blue, backgroundColor: tone.blue },
  words: { flex: 1 },
  onBlue: { color: tone.white },
});
