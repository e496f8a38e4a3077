import vm from 'node:vm';
import type { Memory } from './memory.ts';

// biome-ignore lint/suspicious/noExplicitAny: what the app and the native side tell each other has no types
export type Any = any;

export const nothing = () => undefined;
export const always = (answer: unknown) => () => answer;
/** A native module: what isn't played here is there, and does nothing. */
export const quiet = (played: Any = {}, other = (_name: string): unknown => nothing) =>
  new Proxy(played, { get: (all, name) => (name in all ? all[name] : other(String(name))) });

/** The JavaScript engine of a phone. It has clocks, but nothing else of a browser or of Node. */
export function startEngine({ errors }: Memory) {
  const context = vm.createContext({});
  const inside = (code: string): Any => vm.runInContext(code, context);
  const global = inside('globalThis');
  // Iterators have functions of their own in browsers, and TypeScript knows them. Hermes doesn't.
  const iterators = inside('Object.getPrototypeOf(Object.getPrototypeOf([].values()))');
  for (const name of Object.getOwnPropertyNames(iterators)) delete iterators[name];
  const parse = inside('JSON.parse');
  const bytes: (from: Uint8Array) => Uint8Array = inside('(from) => new Uint8Array(from)');
  const later: (answer?: unknown) => Promise<Any> = inside('(answer) => Promise.resolve(answer)');
  /** The app compares classes, so whatever it gets must be made in its own world. */
  const own = (value: unknown): Any => (value === undefined ? undefined : parse(JSON.stringify(value)));
  /** Answers like a native function that takes its time. */
  const soon = (answer?: unknown) => () => later(own(answer));

  /** What the app has asked the back end for, and still awaits. */
  const calls = new Set<object>();
  const clocks = new Set<NodeJS.Timeout>();
  let isOver = false;
  const guarded =
    (work: (...given: Any[]) => void) =>
    (...given: Any[]) => {
      try {
        if (!isOver) work(...given);
      } catch (error) {
        errors.push(String((error as Error).stack));
      }
    };
  const after = (work: (...given: Any[]) => void, delay?: number, ...given: Any[]) => {
    const clock = setTimeout(() => {
      clocks.delete(clock);
      guarded(work)(...given);
    }, delay);
    clocks.add(clock);
    return Number(clock);
  };
  Object.assign(global, {
    setTimeout: after,
    clearTimeout,
    setInterval(work: () => void, delay: number) {
      const clock = setInterval(guarded(work), delay);
      clocks.add(clock);
      return Number(clock);
    },
    clearInterval,
    requestAnimationFrame: (work: (now: number) => void) => after(() => work(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    nativeLoggingHook: nothing,
    HermesInternal: { hasPromise: always(true) },
    atob,
    btoa,
    TextDecoder,
    TextEncoder: class {
      encode = (text: string) => bytes(new TextEncoder().encode(text));
    },
  });

  return {
    global,
    own,
    bytes,
    later,
    soon,
    guarded,
    after,
    errors,
    calls,
    run: (script: vm.Script) => script.runInContext(context),
    end() {
      isOver = true;
      for (const clock of clocks) clearTimeout(clock);
    },
  };
}
export type Engine = ReturnType<typeof startEngine>;
