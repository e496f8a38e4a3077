import type * as Effects from '@/workers/effects';

/** The steps of a worker that waits a fiftieth of its time: what takes seconds in the app would add up. */
export const hurried = (effects: typeof Effects) => ({
  ...effects,
  wait: (milliseconds: number) => effects.wait(milliseconds / 50),
});
