import { type ComponentRef, type ReactNode, type Ref, useRef } from 'react';
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native';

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
  role?: 'button' | 'link' | 'checkbox' | 'radio' | 'switch' | 'tab' | 'menuitem' | 'none';
  /** Takes every tap, also quick ones: keys of a number pad. */
  often?: boolean;
  /** Widens what can be tapped around a small content. */
  hitSlop?: number;
  'aria-selected'?: boolean;
  'aria-checked'?: boolean;
  'aria-expanded'?: boolean;
  'aria-busy'?: boolean;
  ref?: Ref<ComponentRef<typeof View>>;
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
      onPress={onPress && press}
      style={typeof style === 'function' ? ({ pressed }) => style(pressed) : style}
    >
      {content}
      {children}
    </Pressable>
  );
}
