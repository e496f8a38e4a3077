import { store } from '@/store';

/** Whether the customer of this moment is still the one later on: a late answer says and keeps nothing for the next. */
export function noteCustomer() {
  const { id } = store.getState().auth;
  return () => store.getState().auth.id === id;
}

/** A question that runs once at a time: who asks it meanwhile gets the same answer, and another customer one of their own. */
export function perCustomer<Answer>(ask: () => Promise<Answer>) {
  let running: { of: string; answer: Promise<Answer> } | undefined;
  return () => {
    const { id } = store.getState().auth;
    if (running?.of === id) return running.answer;
    const mine = { of: id, answer: ask() };
    running = mine;
    return mine.answer.finally(() => {
      if (running === mine) running = undefined;
    });
  };
}
