/** Gives a queue: each work in it starts when the one before has ended, however that went. */
export function oneAtATime() {
  let turn: Promise<unknown> = Promise.resolve();
  return <Value>(work: () => Promise<Value>): Promise<Value> => {
    const next = turn.then(work, work);
    turn = next;
    return next;
  };
}
