import { type RefObject, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Id } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { enteredSize, type Input, useFocused } from '@/ui/AppTextInput';
import { Icon } from '@/ui/Icon';
import { radius, size, tone } from '@/ui/theme';
import { NumberInput } from './NumberInput';
import type { NumberField } from './typedNumber';

const texts = textTable({
  current: ['Current', 'ปัจจุบัน'],
  next: ['New', 'ใหม่'],
});

interface Props {
  /** The fund whose share it is, where there are several. */
  name?: string;
  today?: Id;
  value: string;
  field: NumberField;
  /** It was typed, and is cleaned. */
  onChange: (text: string) => void;
  /** The field was left, and shows this. */
  onLeave: (text: string) => void;
  /** The new share can't stay as it is. */
  wrong: boolean;
  /** Nothing was typed yet: the field is neither right nor wrong. */
  untouched?: boolean;
  /** Opens the keyboard once the page has arrived. */
  asksFirst?: boolean;
}

/** Today's share beside the new one. Its "%" keeps its place while one types. */
export function TodayAndNew(props: Props) {
  const { name, today, value, field, onChange, onLeave, wrong, untouched, asksFirst } = props;
  const t = useText();
  const input = useRef<Input>(null);
  const [focused, follow] = useFocused({});
  useFirstFocus(asksFirst ? input : undefined);
  const color = untouched ? tone.faint : wrong ? tone.loss : tone.blue;
  const frame = { boxShadow: untouched && !focused ? `inset 0 0 0 1px ${tone.off}` : `inset 0 0 0 2px ${color}` };
  return (
    <View>
      {name && (
        <AppText type="b14" style={styles.name}>
          {name}
        </AppText>
      )}
      <View style={styles.shares}>
        <View style={[styles.box, styles.today]}>
          <AppText type="t12" style={{ color: tone.grey }}>
            {t(texts.current)}
          </AppText>
          <AppText type="b20" style={styles.figure}>{`${today || '-'} %`}</AppText>
        </View>
        <Icon name="arrow" size={size(24)} color={tone.grey} />
        <Pressable
          accessible={false}
          tabIndex={-1}
          role="none"
          onPress={() => input.current?.focus()}
          style={[styles.box, frame]}
        >
          <AppText type="t12" style={{ color: tone.grey }}>
            {t(texts.next)}
          </AppText>
          <View style={styles.entry}>
            <NumberInput
              ref={input}
              aria-label={name ? `${name}, ${t(texts.next)}` : t(texts.next)}
              aria-invalid={wrong}
              value={value}
              field={field}
              color={color}
              onChange={onChange}
              onLeave={onLeave}
              {...follow}
              style={styles.input}
            />
            <AppText type="b20" style={{ color }}>
              {' %'}
            </AppText>
          </View>
        </Pressable>
      </View>
    </View>
  );
}

/** A field that takes the focus while its page still moves would shift the page. */
function useFirstFocus(input?: RefObject<Input | null>) {
  const arriving = useAppSelector((state) => state.nav.isTransitioning);
  const wanted = useRef(input);
  useEffect(() => {
    if (!wanted.current || arriving) return;
    // A page begins to move a moment after it was opened.
    const timer = setTimeout(() => {
      wanted.current?.current?.focus();
      wanted.current = undefined;
    }, 50);
    return () => clearTimeout(timer);
  }, [arriving]);
}

/** What is to be said of the shares above it. It changes its words, never its height. */
export const ShareNote = ({ wrong, children }: { wrong?: boolean; children: string }) => (
  <View style={styles.note} role="status">
    <Icon name="alert" size={size(16)} color={wrong ? tone.loss : tone.grey} />
    <AppText type="t12" style={{ flex: 1, color: wrong ? tone.loss : tone.grey }}>
      {children}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  name: { marginBottom: size(8) },
  shares: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  box: {
    flex: 1,
    height: size(64),
    paddingVertical: size(8),
    paddingHorizontal: size(12),
    borderRadius: radius.field,
  },
  today: { backgroundColor: tone.off },
  figure: { textAlign: 'right', color: tone.grey },
  entry: { flexDirection: 'row', alignItems: 'center' },
  input: {
    flex: 1,
    minWidth: 0,
    height: size(32),
    textAlign: 'right',
    fontFamily: 'Lumaren-Bold',
    fontSize: enteredSize(20),
  },
  note: { flexDirection: 'row', gap: size(4), marginTop: size(8) },
});
