import type { Platform } from '../../scripts/expo.ts';
import { type Any, always, type Engine, nothing } from './engine.ts';

/** What the app has drawn, as the phone gets it. */
export interface View {
  tag: number;
  kind: string;
  props: Any;
  children: View[];
  handle: object;
}

/** Every view is that large. */
const layout = { x: 0, y: 0, width: 390, height: 700 };

/** Where the keyboard stands while a field has the focus. */
const keyboard = {
  duration: 0,
  easing: 'keyboard',
  endCoordinates: { screenX: 0, screenY: 508, width: 390, height: 336 },
};

const holdsText = ({ kind }: View) => kind.includes('Text');

/** Which of the properties holds a number that is none, be it within a path or a text. */
function wrongNumber(props: object): string | undefined {
  const isWrong = (value: unknown) =>
    typeof value === 'string' ? /^(?!data:|file:).*(?<![a-z])NaN/s.test(value) : Number.isNaN(value);
  return Object.keys(props).find((name) => {
    const value = (props as Any)[name];
    return isWrong(value) || (value && typeof value === 'object' && wrongNumber(value));
  });
}

const isHidden = ({ kind, props }: View) =>
  props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.display === 'none' ||
  (kind === 'RNSScreen' && props.activityState === 0);

/** The phone's screen: takes what React Native draws, and sends back what happens to it. */
export function startScreen(
  { global, own, after, guarded, errors }: Engine,
  platform: Platform,
  tell: (name: string, event: object) => void,
) {
  const isIos = platform === 'ios';
  let dispatch: (target: object, name: string, event: object) => void = nothing;
  let shown: View[] = [];
  let focused: View | undefined;
  let drawings = 0;
  const measured = new Set<number>();
  const settled = new WeakSet<View>();
  /** What each view lies in, by its tag. */
  const around = new Map<number, View>();
  /** What a movement shows and hides, by its tag: how far that has come isn't known here. */
  const moving = new Set<number>();

  const send = (to: View, name: string, event: object = {}) =>
    guarded(dispatch)(to.handle, name, own({ target: to.tag, ...event }));
  /** Tells each new view how large it is. One that is still the same object has nothing new within it. */
  function settle(views: View[], within?: View) {
    for (const view of views) {
      if (settled.has(view)) continue;
      settled.add(view);
      if (within) around.set(view.tag, within);
      checkReach(view);
      settle(view.children, view);
      if (measured.has(view.tag)) continue;
      measured.add(view.tag);
      if (view.props.onLayout) after(() => send(view, 'topLayout', { layout }));
      if (view.props.onCameraReady) after(() => send(view, 'topCameraReady'));
    }
  }
  /** What somebody sees or hears, the topmost last. */
  const visible = (from = shown): View[] =>
    from.flatMap((each) => (isHidden(each) ? [] : [each, ...visible(each.children)]));
  /** What a finger reaches. */
  function reachable(from = shown): View[] {
    return from.flatMap((each) => {
      const { pointerEvents, opacity } = each.props;
      if (isHidden(each) || pointerEvents === 'none') return [];
      // iOS passes no touch to what can't be seen.
      if (isIos && (opacity ?? 1) < 0.01 && !moving.has(each.tag)) return [];
      return pointerEvents === 'box-only' ? [each] : [each, ...reachable(each.children)];
    });
  }

  /** A browser forgives what is refused here. */
  function check(view: View) {
    const wrong = wrongNumber(view.props);
    if (wrong) errors.push(`A number is none: ${wrong} of ${view.kind}`);
    const { text } = view.props;
    if (view.kind === 'RCTRawText' && /\b(undefined|null|Invalid Date)\b/.test(text))
      errors.push(`Nobody reads “${text}”`);
    return view;
  }
  function checkText(view: View, children: View[]) {
    const text = !holdsText(view) && children.find(({ kind }) => kind === 'RCTRawText');
    if (text) errors.push(`Text outside <Text>: “${text.props.text}”`);
  }
  /** To VoiceOver an element is one thing: it passes by whatever lies within. */
  function checkReach({ kind, props, tag }: View) {
    if (!isIos || !kind.includes('TextInput')) return;
    for (let above = around.get(tag); above; above = around.get(above.tag)) {
      if (above.props.accessible) errors.push(`VoiceOver can’t reach the field “${props.accessibilityLabel}”`);
    }
  }
  const changed = (view: View, children: View[], props?: object) => {
    checkText(view, children);
    return check({ ...view, children, props: { ...view.props, ...props } });
  };

  function focus(view?: View) {
    if (view?.tag === focused?.tag) return;
    if (focused) send(focused, 'topBlur');
    if (!view !== !focused) tell(view ? 'keyboardDidShow' : 'keyboardDidHide', keyboard);
    focused = view;
    if (view) send(view, 'topFocus');
  }

  const measure = (_view: View, tell: (...place: number[]) => void) =>
    after(() => tell(layout.x, layout.y, layout.width, layout.height, 0, 0));
  global.nativeFabricUIManager = {
    createNode: (tag: number, kind: string, _root: number, props: object, handle: object) =>
      check({ tag, kind, props: { ...props }, handle, children: [] }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => changed(view, children),
    cloneNodeWithNewProps: (view: View, props: object) => changed(view, view.children, props),
    // The children may follow one by one: then only the properties are given.
    cloneNodeWithNewChildrenAndProps: (view: View, ...given: Any[]) =>
      changed(view, given[1] ? given[0] : [], given.at(-1)),
    createChildSet: () => [],
    appendChild(view: View, child: View) {
      checkText(view, [child]);
      view.children.push(child);
    },
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot(_root: number, set: View[]) {
      shown = set;
      drawings++;
      settle(set);
      // A field that has gone takes its keyboard along.
      if (focused && !visible().some(({ tag }) => tag === focused?.tag)) focus();
    },
    registerEventHandler(handler: typeof dispatch) {
      dispatch = handler;
    },
    dispatchCommand(view: View, command: string) {
      if (command === 'focus') after(() => focus(view));
      if (command === 'blur' && view.tag === focused?.tag) after(() => focus());
    },
    unstable_getCurrentEventPriority: always(32),
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 2 ** 28,
    measure,
    measureInWindow: measure,
    measureLayout: (view: View, _above: View, _failed: () => void, tell: () => void) => measure(view, tell),
    sendAccessibilityEvent: nothing,
    setIsJSResponder: nothing,
    setNativeProps: nothing,
    configureNextLayoutAnimation: nothing,
  };

  return {
    visible,
    reachable,
    /** The object of the app's own that stands for what lies around a view. */
    parentOf: (view: View) => around.get(view.tag)?.handle,
    connect: (_movement: number, tag: number) => void moving.add(tag),
    drawings: () => drawings,
    focused: () => focused,
    /** A finger comes and goes. */
    touch(view: View) {
      const touch = { identifier: 0, target: view.tag, pageX: 9, pageY: 9, timestamp: performance.now() };
      send(view, 'topTouchStart', { touches: [touch], changedTouches: [touch] });
      send(view, 'topTouchEnd', { touches: [], changedTouches: [touch] });
    },
    /** The wheels of a date picker stop there. */
    turn: (view: View, timestamp: number) => send(view, 'topChange', { timestamp }),
    /** The keyboard replaces what stands in a field. */
    enter(view: View, text: string) {
      focus(view);
      send(view, 'topChange', { text, eventCount: (view.props.mostRecentEventCount ?? 0) + 1 });
    },
  };
}
export type Screen = ReturnType<typeof startScreen>;
