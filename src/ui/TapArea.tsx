import { Pressable } from 'react-native';
import { type TapProps, useTap } from './tap';

/** What can be tapped: the one touch wrapper under every control. */
export function TapArea(props: TapProps) {
  const { content, children, style, onPress, label, role = 'button', often: _, ...rest } = props;
  const press = useTap(props);
  return (
    <Pressable
      {...rest}
      role={role === 'none' ? undefined : role}
      aria-label={label}
      aria-disabled={rest.disabled}
      onPress={onPress && press}
      style={typeof style === 'function' ? ({ pressed }) => style(pressed) : style}
    >
      {content}
      {children}
    </Pressable>
  );
}
