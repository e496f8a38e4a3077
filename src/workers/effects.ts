import type { UnknownAction } from '@reduxjs/toolkit';
import { PURGE } from 'redux-persist';
import type { Task } from 'redux-saga';
import * as effects from 'redux-saga/effects';
import type { RootState } from '@/store';
import { isOffline } from '@/store/slices/global';

/** The steps of a worker, with the type of what each one gives: `const answer = yield* call(get, path)`. */
type Step<Result> = Generator<effects.Effect, Result, unknown>;
export type Result<Returned> = Returned extends Generator<unknown, infer Value, unknown> ? Value : Awaited<Returned>;

export function* call<Args extends unknown[], Returned>(
  work: (...args: Args) => Returned,
  ...args: Args
): Step<Result<Returned>> {
  return (yield effects.call(work as (...args: unknown[]) => unknown, ...args)) as Result<Returned>;
}

export function* put(action: UnknownAction): Step<void> {
  yield effects.put(action);
}

export function* select<Value>(read: (state: RootState) => Value): Step<Value> {
  return (yield effects.select(read)) as Value;
}

/** Runs all of them side by side and goes on with what they gave when the last one has ended. */
export function* all<const Works extends readonly (() => unknown)[]>(
  works: Works,
): Step<{ -readonly [Index in keyof Works]: Result<ReturnType<Works[Index]>> }> {
  return (yield effects.all(works.map((work) => effects.call(work)))) as never;
}

/** What it fails at is its own: whoever started it goes on. */
function* alone(work: (...args: never[]) => unknown, ...args: unknown[]): Generator<unknown, unknown> {
  try {
    return yield effects.call(work as (...args: unknown[]) => unknown, ...args);
  } catch (error) {
    console.error('A work aside failed.', error);
  }
}

/** Runs works side by side that need nothing of each other, and goes on when the last one has ended, well or not. */
export function* sideBySide(works: readonly (() => unknown)[]): Step<void> {
  yield effects.all(works.map((work) => effects.call(alone, work)));
}

/** Waits, action by action, for a state that passes the test. */
export function* until(test: (state: RootState) => boolean): Step<void> {
  while (!(yield* select(test))) yield effects.take('*');
}

export function* wait(milliseconds: number): Step<void> {
  yield effects.delay(milliseconds);
}

/** What the work gives within the time, else undefined: then it is given up. */
export function* inTime<Args extends unknown[], Returned>(
  milliseconds: number,
  work: (...args: Args) => Returned,
  ...args: Args
): Step<Result<Returned> | undefined> {
  const { done } = (yield effects.race({
    done: effects.call(work as (...args: unknown[]) => unknown, ...args),
    late: effects.delay(milliseconds),
  })) as { done?: Result<Returned> };
  return done;
}

/** Asks once more where the answer was lost, or did not come within the time. */
export function* insist<Args extends unknown[], Returned>(
  milliseconds: number,
  ask: (...args: Args) => Returned,
  ...args: Args
): Step<Result<Returned> | undefined> {
  for (let tries = 1; ; tries++) {
    const answer = yield* inTime(milliseconds, ask, ...args);
    if (answer !== undefined || tries === 2) return answer;
    yield* wait(500);
  }
}

/** Gives the work up as soon as an action of that type comes. */
export function* unless(type: string, work: () => unknown): Step<void> {
  yield effects.race([effects.call(work), effects.take(type)]);
}

/** Starts a work that nobody waits for. Its failure is its own, and it ends with the session, as every worker does. */
export function* aside<Args extends unknown[]>(work: (...args: Args) => unknown, ...args: Args): Step<Task> {
  return (yield effects.spawn(function* () {
    const race = [effects.call(alone, work, ...args), effects.take(PURGE)];
    return ((yield effects.race(race)) as unknown[])[0];
  })) as Task;
}

/** A work that runs once at a time: who asks for it meanwhile gets the same result. Undefined when it fails. */
export function shared<Returned>(work: () => Returned): () => Step<Result<Returned> | undefined> {
  let running: Task | undefined;
  return function* () {
    if (!running?.isRunning()) running = yield* aside(work);
    return (yield effects.call(running.toPromise)) as Result<Returned> | undefined;
  };
}

/** Waits for a work no longer than the time, and gives its task: a slow one goes on aside. */
export function* awhile<Args extends unknown[]>(
  milliseconds: number,
  work: (...args: Args) => unknown,
  ...args: Args
): Step<Task> {
  const task = yield* aside(work, ...args);
  yield effects.race([effects.join(task), effects.delay(milliseconds)]);
  return task;
}

/** What the work gives, or undefined once the connection is known to be lost: then it is given up. */
export function* whileOnline<Args extends unknown[], Returned>(
  work: (...args: Args) => Returned,
  ...args: Args
): Step<Result<Returned> | undefined> {
  const { done } = (yield effects.race({
    done: effects.call(work as (...args: unknown[]) => unknown, ...args),
    lost: effects.call(until, isOffline),
  })) as { done?: Result<Returned> };
  return done;
}

/** Whether the work came to its end: it is given up once the connection is known to be lost. */
export function* endsOnline(work: () => Generator): Step<boolean> {
  const isDone = yield* whileOnline(function* () {
    yield* work();
    return true;
  });
  return isDone === true;
}
