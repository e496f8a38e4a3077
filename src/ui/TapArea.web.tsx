import {
  type CSSProperties,
  type KeyboardEvent,
  type MouseEvent,
  type PointerEvent,
  type RefObject,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type LayoutChangeEvent, StyleSheet, type ViewStyle } from 'react-native';
import { resolve, view } from './classes';
import { type TapProps, tapHeight, useTap } from './tap';
import { motion } from './theme';

const arrows: Partial<Record<string, number>> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };

/** The keys that people know from a browser's own controls: enter and space press, arrows lead through a group. */
function byKey(event: KeyboardEvent<HTMLElement>, role: TapProps['role']) {
  const { key, currentTarget: here } = event;
  if (event.target !== here) return;
  const step = arrows[key];
  if (key === 'Enter' || (key === ' ' && role !== 'link')) {
    event.preventDefault();
    if (!event.repeat) here.click();
  } else if (step && (role === 'radio' || role === 'tab' || role === 'option')) {
    event.preventDefault();
    const group = here.closest('[role=radiogroup], [role=tablist], [role=listbox]');
    const parts = [...(group?.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`) ?? [])];
    const next = parts.at((parts.indexOf(here) + step) % parts.length);
    next?.focus();
    if (role === 'radio') next?.click();
  }
}

/** Tells the place of an element at first and whenever it has another size. */
function usePlace(onLayout: TapProps['onLayout']) {
  const element = useRef<HTMLElement>(null);
  const tell = useRef(onLayout);
  tell.current = onLayout;
  const isAsked = Boolean(onLayout);
  useLayoutEffect(() => {
    const here = element.current;
    if (!isAsked || !here) return;
    const watch = new ResizeObserver(() => {
      const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = here;
      tell.current?.({ nativeEvent: { layout: { x, y, width, height } } } as LayoutChangeEvent);
    });
    watch.observe(here);
    return () => watch.disconnect();
  }, [isAsked]);
  return element;
}

const around = (slop: number): CSSProperties => ({
  position: 'absolute',
  zIndex: -1,
  inset: `min(${-slop}px, calc((100% - ${tapHeight}px) / 2)) ${-slop}px`,
});

/** The finger that has acted by its touch is lifted over something else: that isn't meant. */
function ignoreRelease() {
  const ignore = (event: Event) => event.stopPropagation();
  const ended = new AbortController();
  const end = () => setTimeout(() => ended.abort(), 50);
  window.addEventListener('click', ignore, { capture: true, signal: ended.signal });
  for (const way of ['pointerup', 'pointercancel']) {
    window.addEventListener(way, end, { capture: true, signal: ended.signal });
  }
}

/** A finger that only passes, to scroll, leaves no mark. */
const passing = 50;

/**
 * What can be tapped: the one touch wrapper under every control. Pages and lists have dozens of them, so each is a plain
 * element of the browser, which knows by itself what a tap is.
 */
export function TapArea(props: TapProps) {
  const {
    content,
    children,
    style,
    onPress,
    label,
    role = 'button',
    disabled,
    hitSlop,
    onLayout,
    ref,
    ...rest
  } = props;
  const { often: _, atOnce, testOnly_pressed: looksHeld = false, tabIndex = disabled ? -1 : 0, ...states } = rest;
  const press = useTap(props);
  const element = usePlace(onLayout);
  useImperativeHandle(ref, () => element.current as never);
  const [isHeld, setHeld] = useState(false);
  const holding = useRef(0);
  const letGo = () => {
    clearTimeout(holding.current);
    setHeld(false);
  };
  const taps = {
    onClick(event: MouseEvent) {
      event.stopPropagation();
      press();
    },
    onPointerDown({ button }: PointerEvent) {
      if (atOnce && button === 0) {
        ignoreRelease();
        press();
      }
      holding.current = window.setTimeout(setHeld, passing, true);
    },
    onPointerUp: letGo,
    onPointerLeave: letGo,
    onPointerCancel: letGo,
  };
  const keys = { onKeyDown: (event: KeyboardEvent<HTMLElement>) => byKey(event, role) };
  const pressed = (isHeld && !disabled) || looksHeld;
  const [className, own] = resolve([
    view,
    !disabled && styles.active,
    typeof style === 'function' ? [styles.eases, pressed && styles.quickly, style(pressed)] : style,
  ]);
  const Element = role === 'button' ? 'button' : 'div';
  return (
    <Element
      {...states}
      {...(role === 'button' ? { type: 'button', disabled } : !disabled && keys)}
      {...(!disabled && taps)}
      ref={element as RefObject<never>}
      role={role === 'none' ? undefined : role}
      aria-label={label}
      aria-disabled={disabled}
      tabIndex={tabIndex}
      className={className}
      style={own}
    >
      {hitSlop !== undefined && !disabled && <div style={around(hitSlop)} />}
      {content}
      {children}
    </Element>
  );
}

const styles = StyleSheet.create({
  active: { cursor: 'pointer', touchAction: 'manipulation' } as ViewStyle,
  /** What reacts to a press gives way softly. */
  eases: {
    transitionProperty: 'background-color, border-color, box-shadow, opacity, transform',
    transitionDuration: `${motion.calm}ms`,
    transitionTimingFunction: 'cubic-bezier(.2,.8,.2,1)',
  } as ViewStyle,
  quickly: { transitionDuration: `${motion.fast}ms` } as ViewStyle,
});
