import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type CSSProperties, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { motion, tone } from '@/ui/theme';

interface Arrival {
  slides?: boolean;
  over?: boolean;
}

export const arrivals = { slides: { slides: true }, still: {}, over: { over: true } } satisfies Record<string, Arrival>;

interface Page {
  route: { key: string };
  options: Arrival;
  render(): ReactNode;
}

/** One page makes way for another. Going back, the one that was in front leaves the stack. */
interface Move {
  from: Page;
  to: string;
  back: boolean;
}

function moveBetween(before: Page[], now: Page[]): Move | undefined {
  const [from, to] = [before.at(-1), now.at(-1)];
  if (!from || !to?.options.slides || from.options.over || to.options.over) return;
  const back = before.some(({ route }) => route.key === to.route.key);
  return { from, to: to.route.key, back };
}

const places = {
  upper: { transform: ['translateX(100%)', 'none'] },
  lower: { transform: ['none', 'translateX(-30%)'] },
};

/** The browser moves both pages by itself, so the slide is smooth however busy the script is with the new one. */
function slide({ from, to, back }: Move, elements: Map<string, HTMLElement | null>) {
  const [upper, lower] = back ? [from.route.key, to] : [to, from.route.key];
  const way = ({ transform }: { transform: string[] }) => ({ transform: back ? transform.toReversed() : transform });
  const timing = { duration: motion.slow, easing: 'cubic-bezier(.2,.8,.2,1)', fill: 'forwards' } as const;
  return [
    elements.get(upper)?.animate(way(places.upper), timing),
    elements.get(lower)?.animate(way(places.lower), timing),
  ];
}

type Events = Record<'transitionStart' | 'transitionEnd', { data: undefined }>;
type State = StackNavigationState<ParamListBase>;

/**
 * The phones' stack with a view for the browser. Theirs moves its pages by script, frame by frame, and has the browser
 * measure them on every change.
 */
function StackNavigator(props: { id: undefined; children: ReactNode }) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    State,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    Arrival,
    Events
  >(StackRouter, props);
  const pages = state.routes.flatMap(({ key }): Page | [] => descriptors[key] ?? []);
  return render(<StackView pages={pages} tell={(type) => navigation.emit({ type })} />);
}

function StackView({ pages, tell }: { pages: Page[]; tell: (event: keyof Events) => void }) {
  const front = pages.at(-1)?.route.key;
  const drawn = useRef(pages);
  const [shown, setShown] = useState<{ front?: string; move?: Move }>({ front });
  if (shown.front !== front) setShown({ front, move: moveBetween(drawn.current, pages) });
  useLayoutEffect(() => {
    drawn.current = pages;
  });

  const { move } = shown;
  const elements = useRef(new Map<string, HTMLElement | null>()).current;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another move starts the slide anew
  useLayoutEffect(() => {
    if (!move) return;
    const slides = slide(move, elements);
    // A key that is pressed during the slide is not meant for the page that leaves.
    const leaveKeys = () => elements.get(move.from.route.key)?.querySelector<HTMLElement>(':focus')?.blur();
    slides[0]?.ready.then(leaveKeys, () => {});
    const end = () => setShown((now) => (now.move === move ? { front: now.front } : now));
    Promise.all(slides.map((each) => each?.finished)).then(end, () => {});
    tell('transitionStart');
    return () => {
      for (const each of slides) each?.cancel();
      tell('transitionEnd');
    };
  }, [move]);

  const leaving = move && !pages.some(({ route }) => route.key === move.from.route.key) ? [move.from] : [];
  const ground = pages.findLastIndex(({ options }) => !options.over);
  return (
    <div style={styles.stack}>
      {[...pages, ...leaving].map(({ route: { key }, options, render: content }, index) => {
        const moves = key === move?.from.route.key || key === move?.to;
        const isUpper = moves && move.back !== (key === move.to);
        return (
          <div
            key={key}
            ref={(element) => {
              elements.set(key, element);
              return () => void elements.delete(key);
            }}
            aria-hidden={key !== front}
            style={{
              ...styles.page,
              ...(!options.over && styles.ground),
              ...(isUpper && styles.upper),
              ...(index < ground && !moves && styles.covered),
            }}
          >
            {content()}
            {key === move?.from.route.key && <div style={styles.shield} />}
          </div>
        );
      })}
    </div>
  );
}

export const { Navigator, Screen } = createNavigatorFactory(StackNavigator)();

const styles = {
  stack: { position: 'relative', flex: 1, overflow: 'clip', zIndex: 0 },
  page: { position: 'absolute', inset: 0, display: 'flex', flexDirection: 'column', contain: 'strict' },
  ground: { background: tone.page },
  upper: { zIndex: 2, boxShadow: '-1px 0 8px rgba(0,0,0,.2)' },
  /** It keeps its layout for the way back, but is neither painted nor reached by the keyboard. */
  covered: { contentVisibility: 'hidden' },
  /** The page that leaves takes no more taps. */
  shield: { position: 'absolute', inset: 0, zIndex: 2000 },
} satisfies Record<string, CSSProperties>;
