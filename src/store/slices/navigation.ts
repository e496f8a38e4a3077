import { payload, slice } from '../slice';

/** What the navigator shows, as it reports it. A page that holds a stack of its own carries that stack's state. */
export interface NavState {
  routes: ({ key: string; routeName: string } & Partial<NavState>)[];
  index: number;
  isTransitioning?: boolean;
}

const nav = slice<NavState>({ routes: [], index: 0, isTransitioning: false });
export const navReducer = nav.reducer;
export const navigated = nav.merge('NAVIGATED');
export const setTransitioning = nav.set('SET_TRANSITIONING', 'isTransitioning');

/** Names of the pages entered by `go`, minus one for each step back. */
const visited = slice<{ routes: string[] }>({ routes: [] });
export const routesReducer = visited.reducer;
export const setCurrentRoute = visited.on('SET_CURRENT_ROUTE', payload<string[]>, (_, action) => ({
  routes: action.payload,
}));

/** The page in front, also within a stack of its own. Null before there is one. */
export function getActiveRouteName({ nav }: { nav: NavState }) {
  let route = nav.routes[nav.index];
  while (route?.routes?.length) route = route.routes[route.index ?? 0];
  return route?.routeName ?? null;
}
