import { afterAll, beforeAll, beforeEach, vi } from 'vitest';
import { config } from '@/platform/config';
import { persistor, runWorkers, store } from '@/store';
import { setToken, setUser } from '@/store/slices/session';
import { startServer } from '../backend/server';

/** A demo back end for the workers of one test file. Before each test the phone forgets all, and calls go well again. */
export function demo() {
  let server: Awaited<ReturnType<typeof startServer>>;
  beforeAll(async () => {
    server = await startServer();
    config.ENDPOINT = server.url;
  });
  afterAll(() => server.close());
  beforeEach(async () => {
    await persistor.purge();
    vi.clearAllMocks();
    server.world.troubles = [];
  });
  const person = (name: string) => server.world.person(name);
  return {
    get url() {
      return server.url;
    },
    get world() {
      return server.world;
    },
    person,
    signIn(name: string, more = {}) {
      const found = person(name);
      const { id, email, username } = found;
      store.dispatch(setToken(server.world.grant(found)));
      store.dispatch(setUser({ id, userId: id, email, username, ...more }));
      return found;
    },
  };
}

/** As in the app, where each worker's file is fetched when it is first needed: here all of them stand at once. */
export async function runAllWorkers() {
  const { watcherSaga, workerFiles } = await import('@/workers');
  runWorkers(watcherSaga);
  await Promise.all([...workerFiles].map((load) => load()));
}
