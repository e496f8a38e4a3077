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

/** The pages in front, each within the one before. */
function shown({ nav }: { nav: NavState }) {
  const pages: NavState['routes'] = [];
  for (let level: Partial<NavState> | undefined = nav; level?.routes?.length; ) {
    const route: NavState['routes'][number] | undefined = level.routes[level.index ?? 0];
    if (route) pages.push(route);
    level = route;
  }
  return pages;
}
/** The page in front, also within a stack of its own. Null before there is one. */
export const getActiveRouteName = (state: { nav: NavState }) => shown(state).at(-1)?.routeName ?? null;
/** Tells the page in front from any other, also of the same name. */
export const getActiveKey = (state: { nav: NavState }) => shown(state).at(-1)?.key;
/** Whether one of the tabs shows, with no page over it. */
export const homeShows = (state: { nav: NavState }) => shown(state).some(({ routeName }) => routeName === 'Main2');

const holds = ({ routes = [] }: Partial<NavState>, name: string): boolean =>
  routes.some((route) => route.routeName === name || holds(route, name));
/** Whether a page stands, also below other ones. */
export const isOpen = ({ nav }: { nav: NavState }, name: string) => holds(nav, name);
/** Whether the tab home stands, also below other pages: a sign-in has come to its end. */
export const homeIsOpen = ({ nav }: { nav: NavState }) => holds(nav, 'Main2');
