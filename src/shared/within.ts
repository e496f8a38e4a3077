/** How long an answer may take: the client itself waits no longer for one. */
export const forAnswer = 30_000;

/** What a work gives within the time. Nobody waits longer for it, and a failure counts as nothing. */
export const within = <Value>(milliseconds: number, work: Promise<Value>): Promise<Value | undefined> =>
  Promise.race([work.catch(() => undefined), new Promise<undefined>((resolve) => setTimeout(resolve, milliseconds))]);
