import { type ComponentRef, type ReactNode, type Ref, useRef } from 'react';
import type { LayoutChangeEvent, StyleProp, View, ViewStyle } from 'react-native';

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
  /** Acts when it is touched, not only when it is let go. */
  atOnce?: boolean;
  /** Of a small content: widens what can be tapped by so much on each side, and to a height of 48 in any case. */
  hitSlop?: number;
  'aria-selected'?: boolean;
  'aria-checked'?: boolean;
  'aria-expanded'?: boolean;
  'aria-busy'?: boolean;
  'aria-required'?: boolean;
  'aria-hidden'?: boolean;
  /** -1: the keyboard passes it by. */
  tabIndex?: 0 | -1;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** Looks held down, in the gallery. */
  testOnly_pressed?: boolean;
  ref?: Ref<ComponentRef<typeof View>>;
}

/** What a thumb needs. */
export const tapHeight = 48;

const settle = 400;

/** One tap does one thing: whoever taps again at once meant the first tap. The time of day would not do: it can go back. */
export function useTap({ onPress, often }: TapProps) {
  const last = useRef(-settle);
  return () => {
    const now = performance.now();
    if (!often && now - last.current < settle) return;
    last.current = now;
    onPress?.();
  };
}
