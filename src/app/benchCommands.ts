import { go } from '@/navigation/go';
import { type RouteName, stacks } from '@/navigation/routes';
import { onDemo } from '@/platform/demo';
import { store } from '@/store';
import { logOut, showAlert } from '@/store/slices/global';

/** Opens pages and logs out when the bench says so. */
export function obeyBench() {
  onDemo('open', ({ name, params }) => {
    if (Object.values(stacks).some((pages) => name in pages)) go(name as RouteName, params);
    else store.dispatch(showAlert({ type: 'warn', title: `No page is called “${name}”.`, message: '' }));
  });
  onDemo('logOut', () => store.dispatch(logOut()));
}
