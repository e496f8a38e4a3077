import { go } from '@/navigation/go';
import type { RouteName } from '@/navigation/routes';
import { onDemo } from '@/platform/demo';
import { store } from '@/store';
import { logOut } from '@/store/slices/global';

/** Opens pages and logs out when the bench says so. */
export function obeyBench() {
  onDemo('open', ({ name, params }) => go(name as RouteName, params));
  onDemo('logOut', () => store.dispatch(logOut()));
}
