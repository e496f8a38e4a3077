import { expect, test } from 'vitest';
import { store } from '@/store';
import { setUser } from '@/store/slices/session';
import { perCustomer } from './perCustomer';

test('the answer that one customer still waits for is not given to the next', async () => {
  const asked: string[] = [];
  const silence = Promise.withResolvers<void>();
  const ask = perCustomer(async () => {
    const { id } = store.getState().auth;
    asked.push(id);
    await silence.promise;
    return id;
  });
  const answers = ['a', 'a', 'b', 'b'].map((id) => {
    store.dispatch(setUser({ id }));
    return ask();
  });
  silence.resolve();
  expect(await Promise.all(answers)).toEqual(['a', 'a', 'b', 'b']);
  expect(asked).toEqual(['a', 'b']);
});
