import { go } from '@/navigation/go';
import type { RouteName } from '@/navigation/pages';
import { onDemo } from '@/platform/demo';
import { store } from '@/store';
import { logOut, showAlert } from '@/store/slices/global';
import { restOfApp } from './restOfApp';

/** Opens pages and logs out when the bench says so. */
export function obeyBench() {
  onDemo('open', async ({ name, params }) => {
    const { stacks } = await restOfApp;
    if (Object.values(stacks).some((pages) => name in pages)) go(name as RouteName, params);
    else store.dispatch(showAlert({ type: 'warn', title: `No page is called “${name}”.`, message: '' }));
  });
  onDemo('logOut', () => store.dispatch(logOut()));
}
