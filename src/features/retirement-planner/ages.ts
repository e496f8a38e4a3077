/** Today's age, that at retirement, and that at which the plan ends. */
export type Ages = readonly [now: number, retirement: number, end: number];

/** The age that is moved wins, and pushes the others along: nobody retires before today or after the end. */
export const moveAge = (ages: Ages, moved: number, to: number) =>
  ages.map((age, index) =>
    index === moved ? to : index < moved ? Math.min(age, to) : Math.max(age, to),
  ) as unknown as Ages;

/** Nobody plans their retirement earlier. */
export const isTooYoung = ([now]: Ages) => now < 15;
