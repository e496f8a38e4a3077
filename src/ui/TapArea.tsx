import { useRef, useState } from 'react';
import { type LayoutChangeEvent, Pressable } from 'react-native';
import { type TapProps, tapHeight, useTap } from './tap';

/** A small content is measured, to make up for what it lacks in height. */
function useReach({ hitSlop: slop, onLayout }: TapProps) {
  const [height, setHeight] = useState(tapHeight);
  if (slop === undefined) return { onLayout };
  const above = Math.max(slop, (tapHeight - height) / 2);
  return {
    hitSlop: { top: above, bottom: above, left: slop, right: slop },
    onLayout(event: LayoutChangeEvent) {
      setHeight(event.nativeEvent.layout.height);
      onLayout?.(event);
    },
  };
}

/** What has been done at the touch isn't done again when the finger leaves. */
function useTouch(press: () => void) {
  const isDone = useRef(false);
  return {
    onPressIn() {
      isDone.current = true;
      press();
    },
    onPress() {
      if (!isDone.current) press();
      isDone.current = false;
    },
  };
}

/** What can be tapped: the one touch wrapper under every control. */
export function TapArea(props: TapProps) {
  const { content, children, style, onPress, label, role = 'button', often: _, atOnce, ...rest } = props;
  const press = useTap(props);
  const touch = useTouch(press);
  const reach = useReach(props);
  return (
    <Pressable
      {...rest}
      {...reach}
      role={role === 'none' ? undefined : role}
      // To iOS "hidden" speaks of what lies within.
      accessible={!rest['aria-hidden']}
      aria-label={label}
      aria-disabled={rest.disabled}
      {...(atOnce ? touch : { onPress: onPress && press })}
      style={typeof style === 'function' ? ({ pressed }) => style(pressed) : style}
    >
      {content}
      {children}
    </Pressable>
  );
}
