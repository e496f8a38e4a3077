// The tables of the store come first: what follows reads them.
import '@/store/whole';
import { use } from 'react';
import { Platform } from 'react-native';
import type { Load } from '@/navigation/pages';
import { AppRootContext } from '@/services/remoteConfiguration';
import { type RootState, until } from '@/store';
import { isOffline } from '@/store/slices/global';
import { workerFiles } from '@/workers';
import { AlertBanner } from './AlertBanner';
import { ForceUpdateScreen, MaintenanceScreen } from './BlockingNotice';
import { IdleSession } from './IdleSession';
import { screenOf, tabs } from './pages/Navigator';
import { stacks } from './pages/routes';

// All that the first page can do without: it is loaded as soon as that page stands.
export { watcherSaga } from '@/workers';
export { handleDeepLink } from './links';
export { followPushMessages } from './pushMessages';
export { stacks };

/** What lies above all pages. */
export function Layers() {
  const remote = use(AppRootContext);
  return (
    <>
      <IdleSession />
      <AlertBanner />
      {remote.applicationMaintenanceMode && <MaintenanceScreen />}
      {remote.applicationForceUpdate && <ForceUpdateScreen />}
    </>
  );
}

const idle = () => new Promise<void>((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(() => resolve()));

const isConnected = (state: RootState) => !isOffline(state);

/**
 * In a browser the other pages and the workers are fetched a few at a time, and only while nothing else is to do. From then
 * on a lost connection keeps nobody from any page.
 */
export function fetchAhead() {
  if (Platform.OS !== 'web' || __DEV__) return;
  const { connection } = navigator as { connection?: { saveData?: boolean } };
  const pages = new Set([tabs, ...Object.values(stacks).flatMap((stack): (Load | string)[] => Object.values(stack))]);
  const makeReady = (load: Load) => () => load().then(() => screenOf(load));
  // Who saves data gets ahead only what does people's work and what tells of its failure: a lost connection needs both.
  const wanted = connection?.saveData ? [stacks.Root.Modal] : [...pages].filter((each) => typeof each === 'function');
  // Workers come first: the one of the sign-in is what is needed next, also to say that there is no connection.
  const rest = [...workerFiles, ...wanted.map(makeReady)].values();
  const isFetched = async (load: () => Promise<unknown>) => {
    await idle();
    await until(isConnected);
    return load().then(
      () => true,
      () => false,
    );
  };
  const fetchSome = async () => {
    for (const load of rest) {
      // A lost connection may have cut this one short. A host that fails for a minute is left alone: from then on each page
      // is fetched when it is opened.
      for (let pause = 1000; !(await isFetched(load)); pause *= 2) {
        if (pause > 60_000) return;
        await new Promise((resolve) => setTimeout(resolve, pause));
      }
    }
  };
  for (let beside = 0; beside < 3; beside++) fetchSome();
}
