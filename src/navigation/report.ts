import type { NavigationState, PartialState } from '@react-navigation/native';
import { Platform } from 'react-native';
import { config } from '@/platform/config';
import { store } from '@/store';
import { getActiveRouteName, type NavState, navigated } from '@/store/slices/navigation';
import { ref } from './go';

/** The navigator's state as the store keeps it: names and places, none of the parameters. */
const reported = ({ routes, index }: NavigationState | PartialState<NavigationState>): NavState => ({
  index: index ?? 0,
  routes: routes.map(({ key, name, state }) => ({ key: key ?? name, routeName: name, ...(state && reported(state)) })),
});

/** Tells the store what shows. In a demo build so does the browser's title, for the bench and the tests. */
export function report() {
  const state = ref.isReady() && ref.getRootState();
  if (!state) return;
  const nav = reported(state);
  const { index, routes } = store.getState().nav;
  if (JSON.stringify(nav) !== JSON.stringify({ index, routes })) store.dispatch(navigated(nav));
  if (config.DEMO && Platform.OS === 'web') document.title = getActiveRouteName({ nav }) ?? '';
}
