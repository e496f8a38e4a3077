import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { resolve, view } from './classes';
import { Ring } from './Ring';
import { motion, shadow, size, tone } from './theme';

interface Props {
  refreshing: boolean;
  onRefresh: () => void;
  /** The list hands over its own, and stands inside. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** So far a list is pulled before it loads anew; the ring follows the finger half the way. */
const far = size(64);
const knob = size(40);

/** Follows a finger, or a mouse, that drags a list down from its top. Gives how far. */
function usePull(onRefresh: () => void) {
  const list = useRef<HTMLDivElement>(null);
  const refresh = useRef(onRefresh);
  refresh.current = onRefresh;
  const [pulled, setPulled] = useState(0);
  useEffect(() => {
    const area = list.current;
    const scroller = area?.firstElementChild;
    if (!area || !(scroller instanceof HTMLElement)) return;
    // Else the browser would load the whole page anew.
    scroller.style.overscrollBehaviorY = 'contain';
    let start: { x: number; y: number } | undefined;
    let way = 0;
    const begin = ({ clientX: x, clientY: y }: Touch | PointerEvent) => {
      start = scroller.scrollTop <= 0 ? { x, y } : undefined;
    };
    const move = ({ clientX, clientY }: Touch | PointerEvent) => {
      if (!start) return false;
      const [across, down] = [Math.abs(clientX - start.x), clientY - start.y];
      // Whoever goes another way first means something else.
      if (way === 0 && (across > down || down < 8)) {
        if (across > 8 || down < 0) start = undefined;
        return false;
      }
      way = Math.max(1, Math.min(down / 2, far * 1.5));
      setPulled(way);
      return true;
    };
    const end = () => {
      if (way >= far) refresh.current();
      start = undefined;
      way = 0;
      setPulled(0);
    };

    const press = (event: PointerEvent) => {
      if (event.pointerType === 'mouse' && event.button === 0) begin(event);
    };
    const drag = (event: PointerEvent) => {
      if (event.pointerType === 'mouse' && move(event)) getSelection()?.removeAllRanges();
    };
    const release = (event: PointerEvent) => {
      if (event.pointerType !== 'mouse' || !start) return;
      if (way > 0) {
        const ignore = (click: MouseEvent) => click.stopPropagation();
        addEventListener('click', ignore, { capture: true });
        setTimeout(() => removeEventListener('click', ignore, { capture: true }));
      }
      end();
    };
    const touch = ({ touches: [first] }: TouchEvent) => first && begin(first);
    const follow = (event: TouchEvent) => {
      const [first] = event.touches;
      if (first && move(first) && event.cancelable) event.preventDefault();
    };
    area.addEventListener('pointerdown', press);
    addEventListener('pointermove', drag);
    addEventListener('pointerup', release);
    area.addEventListener('touchstart', touch, { passive: true });
    area.addEventListener('touchmove', follow, { passive: false });
    area.addEventListener('touchend', end);
    area.addEventListener('touchcancel', end);
    return () => {
      removeEventListener('pointermove', drag);
      removeEventListener('pointerup', release);
    };
  }, []);
  return { list, pulled };
}

/** What phones have ready: a list that is pulled down at its top loads anew. */
export function RefreshControl({ refreshing, onRefresh, style, children }: Props) {
  const { list, pulled } = usePull(onRefresh);
  const shown = refreshing ? far : pulled;
  const [className, own] = resolve([view, style]);
  const [knobClass, knobStyle] = resolve([view, styles.knob, pulled === 0 && styles.settles]);
  return (
    <div ref={list} className={className} style={own}>
      {children}
      {shown > 0 && (
        <div className={knobClass} style={{ ...knobStyle, transform: `translateY(${shown - knob}px)` }}>
          <Ring size={size(24)} />
        </div>
      )}
    </div>
  );
}

const styles = StyleSheet.create({
  knob: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: knob,
    height: knob,
    borderRadius: knob / 2,
    backgroundColor: tone.white,
    ...shadow.knob,
  },
  settles: { transitionProperty: 'transform', transitionDuration: `${motion.calm}ms` } as ViewStyle,
});
