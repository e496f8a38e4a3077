import { type ComponentRef, type ReactNode, type Ref, useRef } from 'react';
import {
  type KeyDownEvent,
  type LayoutChangeEvent,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { motion } from './theme';

/** One tap does one thing: whoever taps again at once meant the first tap. */
const settle = 400;

export interface TapProps {
  content?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle> | ((pressed: boolean) => StyleProp<ViewStyle>);
  onPress?: () => void;
  disabled?: boolean;
  /** What a screen reader says, where the content has no words of its own. */
  label?: string;
  role?: 'button' | 'link' | 'checkbox' | 'radio' | 'switch' | 'tab' | 'menuitem' | 'combobox' | 'option' | 'none';
  /** Takes every tap, also quick ones: keys of a number pad. */
  often?: boolean;
  /** Widens what can be tapped around a small content. */
  hitSlop?: number;
  'aria-selected'?: boolean;
  'aria-checked'?: boolean;
  'aria-expanded'?: boolean;
  'aria-busy'?: boolean;
  /** -1: the keyboard passes it by. */
  tabIndex?: 0 | -1;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** Looks held down, in the gallery. */
  testOnly_pressed?: boolean;
  ref?: Ref<ComponentRef<typeof View>>;
}

const inBrowser = Platform.OS === 'web';

const arrows: Partial<Record<string, number>> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };

/** The keys that people know from a browser's own controls: space changes one, arrows lead through a group. */
function byKey(event: KeyDownEvent, role: TapProps['role'], press: () => void) {
  const { key } = event.nativeEvent;
  const step = arrows[key];
  if (key === ' ' && role !== 'button' && role !== 'link') {
    event.preventDefault();
    press();
  } else if (step && (role === 'radio' || role === 'tab' || role === 'option')) {
    event.preventDefault();
    const here = event.currentTarget as unknown as HTMLElement;
    const group = here.closest('[role=radiogroup], [role=tablist], [role=listbox]');
    const parts = [...(group?.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`) ?? [])];
    const next = parts.at((parts.indexOf(here) + step) % parts.length);
    next?.focus();
    if (role === 'radio') next?.click();
  }
}

/** What can be tapped: the one touch wrapper under every control. */
export function TapArea({
  content,
  children,
  style,
  onPress,
  disabled,
  label,
  role = 'button',
  often,
  hitSlop,
  ...rest
}: TapProps) {
  const last = useRef(0);
  const press = () => {
    const now = Date.now();
    if (!often && now - last.current < settle) return;
    last.current = now;
    onPress?.();
  };
  return (
    <Pressable
      {...rest}
      role={role === 'none' ? undefined : role}
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress && press}
      onKeyDown={inBrowser ? (event) => byKey(event, role, press) : undefined}
      style={
        typeof style === 'function'
          ? ({ pressed }) => [inBrowser && [styles.eases, pressed && styles.quickly], style(pressed)]
          : style
      }
    >
      {inBrowser && hitSlop && !disabled && <View style={[styles.around, { inset: -hitSlop }]} />}
      {content}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  /** A browser has no such wider area of its own. */
  around: { position: 'absolute', zIndex: -1 },
  /** There, what reacts to a press gives way softly. */
  eases: {
    transitionProperty: 'background-color, border-color, box-shadow, opacity, transform',
    transitionDuration: `${motion.calm}ms`,
    transitionTimingFunction: 'cubic-bezier(.2,.8,.2,1)',
  } as ViewStyle,
  quickly: { transitionDuration: `${motion.fast}ms` } as ViewStyle,
});
