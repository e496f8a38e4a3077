import { Platform } from 'react-native';
import { stacks } from '@/navigation/routes';
import { until } from '@/store';
import { workerFiles } from '@/workers';

type Load = () => Promise<unknown>;

const idle = () => new Promise<void>((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(() => resolve()));

/**
 * In a browser the pages and workers that the start could do without are fetched once the first page stands, a few at a
 * time and only while nothing else is to do. From then on a lost connection keeps nobody from any page.
 */
export async function fetchTheRest() {
  if (Platform.OS !== 'web' || __DEV__) return;
  const { connection } = navigator as { connection?: { saveData?: boolean } };
  if (connection?.saveData) return;
  await until(({ nav }) => nav.routes.length > 0);
  const pages = Object.values(stacks).flatMap((stack): (Load | string)[] => Object.values(stack));
  // Workers come first: the one of the sign-in is what is needed next, also to say that there is no connection.
  const rest = new Set([...workerFiles, ...pages].filter((each) => typeof each === 'function')).values();
  const fetchSome = async () => {
    for (const load of rest) {
      await idle();
      await load().catch(() => {});
    }
  };
  for (let beside = 0; beside < 3; beside++) fetchSome();
}
