import type { UnknownAction } from '@reduxjs/toolkit';
import * as effects from 'redux-saga/effects';
import type { RootState } from '@/store';

/** The steps of a worker, with the type of what each one gives: `const answer = yield* call(get, path)`. */
type Step<Result> = Generator<effects.Effect, Result, unknown>;
type Result<Returned> = Returned extends Generator<unknown, infer Value, unknown> ? Value : Awaited<Returned>;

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

/** Runs all of them side by side and goes on when the last one has ended. */
export function* all(works: readonly (() => unknown)[]): Step<void> {
  yield effects.all(works.map((work) => effects.call(work)));
}

export function* wait(milliseconds: number): Step<void> {
  yield effects.delay(milliseconds);
}
