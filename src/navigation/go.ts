import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { store } from '@/store';
import { setCurrentRoute } from '@/store/slices/navigation';
import { type ParamsOf, type RouteName, type RouteTable, type StackName, subjectOf, type TabName } from './pages';
import {
  firstOf,
  given,
  isKnown,
  learn,
  openerFor,
  type Params,
  pagesOf,
  returning,
  type Shows,
  showsOf,
} from './table';

type Level = NavigationState | PartialState<NavigationState>;
type Route = Level['routes'][number];

export const ref = createNavigationContainerRef();

/** The stacks on screen, the innermost first. */
function openLevels() {
  const levels: { stack: StackName; state: Level }[] = [];
  let stack: Shows = 'Root';
  for (let state: Level | undefined = ref.getRootState(); state && typeof stack === 'string'; ) {
    levels.unshift({ stack, state });
    const shown: Route | undefined = state.routes[state.index ?? 0];
    stack = pagesOf(stack)[shown?.name ?? ''];
    state = shown?.state;
  }
  return levels;
}

const waiting: (() => void)[] = [];

/** Moves wait until there is a navigator that knows all pages. */
function move(make: () => void) {
  if (isKnown() && ref.isReady()) make();
  else waiting.push(make);
}
export function startMoving(routes: RouteTable) {
  learn(routes);
  for (const make of waiting.splice(0)) make();
}

const visited = () => store.getState().routesReducer.routes;

/** Whether an open page was opened for something else. A wizard that is given something for its first page begins anew. */
function isOther(route: Route, shows: Shows, params?: Params): boolean {
  if (!shows || !params) return false;
  if (typeof shows !== 'string') {
    const [wanted, open] = [params, route.params].map((each) => shows.per && subjectOf(shows.per, each));
    return wanted !== undefined && wanted !== open;
  }
  const screen = String(params.screen);
  if (screen === firstOf(shows) && params.params) return true;
  const open = route.state?.routes.filter(({ name }) => name === screen) ?? [];
  return open.length > 0 && open.every((each) => isOther(each, pagesOf(shows)[screen], params.params));
}

/** Lays one more page on a stack, whatever is open there. */
function add(state: Level, name: string, params?: object) {
  const routes = [...state.routes, { name, params }];
  const next = CommonActions.reset({ ...state, routes, index: state.routes.length } as Level);
  ref.dispatch({ ...next, target: state.key });
}

function open(name: string, wanted?: Params, anew = false) {
  // Just after a reset the stack of all pages isn't drawn yet, and would lose this one.
  const shown = ref.getCurrentRoute() as { name: string } | undefined;
  if (shown?.name === 'Main') return void setTimeout(open, 0, name, wanted, anew);
  const here = openLevels().find(({ state }) => state.routeNames?.includes(name));
  const opener = openerFor(name);
  if (!here) return void (opener && open(opener, { screen: name, params: wanted }, anew));
  const { stack, state } = here;
  const shows = pagesOf(stack)[name];
  const before = state.routes.findLast((route) => route.name === name);
  if (shows === 'Tabs' && !before) return void reset(name as RouteName, wanted as object);
  const params = given(shows, wanted);
  const isThereOnce = stack === 'Root' || stack === 'Tabs' || shows === 'Tabs';
  const isNew = anew || (typeof shows === 'string' && before && isOther(before, shows, params));
  if (isNew && !isThereOnce) add(state, name, params);
  // Among pages of one name the navigator finds the one that was opened for the same.
  else ref.dispatch({ ...CommonActions.navigate(name, params, returning), target: state.key });
}

/**
 * The one way to another page, for pages, workers and links alike. It finds the name in the stack that shows now, then in
 * those around it, then opens the stack that owns it, and the one around that if need be. A page that is open for the same
 * is returned to and keeps its other parameters; for something else a new one opens above. A wizard that is given something
 * for its first page begins anew. Where two stacks have the name and neither is open, name the stack:
 * `go('Converted_customer', { screen: 'Email' })`.
 */
export function go<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void;
export function go(name: RouteName, params?: object) {
  move(() => {
    store.dispatch(setCurrentRoute([...visited(), name]));
    open(name, params);
  });
}

/** Leads to a tab, or to the one that showed last. For who has not been to the tab home yet, nothing is left behind it. */
export const goToTab = (tab?: TabName) => go('Main2', tab && { screen: tab });

/** Opens one more page of that name, on purpose. */
export function push<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void;
export function push(name: RouteName, params?: object) {
  move(() => open(name, params, true));
}

function stepBack(make: () => void) {
  move(() => {
    store.dispatch(setCurrentRoute(visited().slice(0, -1)));
    if (ref.canGoBack()) make();
  });
}
export const back = () => stepBack(() => ref.goBack());
/** Takes a page away if it still shows: one that only waited for a worker. */
export const backFrom = (name: RouteName) =>
  move(() => {
    const shown = ref.getCurrentRoute() as { name: string } | undefined;
    if (shown?.name === name) back();
  });
/** The level on which a page stands, also below others. A stack that it has for itself stands for it. */
function placeOf(key: string, state?: Level): { state: Level; key?: string } | undefined {
  for (const route of state?.routes ?? []) {
    if (state && route.key === key) return { state, key };
    const within = placeOf(key, route.state);
    if (state && within) return within.state.routes.length > 1 ? within : { state, key: route.key };
  }
  return undefined;
}
/** Takes away the page with this key, and only that one, also from under others. */
export const removePage = (key: string) =>
  move(() => {
    const place = placeOf(key, ref.getRootState());
    if (!place) return;
    const { routes } = place.state;
    // The navigator never pops the first page of a stack.
    const isFirst = routes.length > 1 && routes[0]?.key === place.key;
    const others = { ...place.state, routes: routes.slice(1), index: routes.length - 2 } as Level;
    const removal = isFirst ? CommonActions.reset(others) : { ...StackActions.pop(), source: place.key };
    ref.dispatch({ ...removal, target: place.state.key });
  });
/** Takes away all open pages of these names: a road that is done is none to go back on. */
export const removePages = (...names: RouteName[]) =>
  move(() => {
    const keysIn = (state?: Level): (string | undefined)[] =>
      state?.routes.flatMap(({ name, key, state: within }) =>
        names.includes(name as RouteName) ? [key] : keysIn(within),
      ) ?? [];
    for (const key of keysIn(ref.getRootState())) if (key) removePage(key);
  });
/** Takes away what lies below the page with this key in its own stack. */
export const removeBelow = (key: string) =>
  move(() => {
    const place = placeOf(key, ref.getRootState());
    const at = place?.state.routes.findIndex((route) => route.key === key) ?? 0;
    if (!place || at < 1) return;
    const routes = place.state.routes.slice(at);
    const next = CommonActions.reset({ ...place.state, routes, index: routes.length - 1 } as Level);
    ref.dispatch({ ...next, target: place.state.key });
  });
/** Another page takes the place of the one with this key, also under others. */
export function replacePage<Name extends RouteName>(key: string, name: Name, params?: ParamsOf<Name>): void;
export function replacePage(key: string, name: RouteName, params?: object) {
  move(() => {
    const place = placeOf(key, ref.getRootState());
    let page: { name: string; params?: Params } | undefined = { name, params };
    while (page && !place?.state.routeNames?.includes(page.name)) {
      const opener = openerFor(page.name);
      page = opener ? { name: opener, params: { screen: page.name, params: page.params } } : undefined;
    }
    if (!place || !page) return open(name, params);
    const next = StackActions.replace(page.name, given(showsOf(page.name), page.params));
    ref.dispatch({ ...next, source: place.key, target: place.state.key });
  });
}
export const pop = (count = 1) => stepBack(() => ref.dispatch(StackActions.pop(count)));

/** Shows only this page: nothing is left to go back to. */
export function reset<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void;
export function reset(name: RouteName, params?: object) {
  move(() => {
    let page: Route = { name, params: given(showsOf(name), params) };
    for (let around = openerFor(name); around && around !== 'Main'; around = openerFor(around)) {
      page = { name: around, state: { routes: [page] } };
    }
    ref.resetRoot({ routes: [{ name: 'Main', state: { routes: [page] } }] });
  });
}

export interface LeaveOptions {
  /** Where the page was told to lead back to. */
  backScreen?: string | false;
  /** Leaves this page only within its own stack. */
  pop?: boolean;
  /** Leaves the whole stack that the page stands in. */
  dismiss?: boolean;
}

/** What every control that leads out of a page does. */
export function leave({ backScreen, pop: one, dismiss }: LeaveOptions = {}) {
  if (backScreen === 'Main2') goToTab();
  else if (backScreen) go(backScreen as RouteName);
  else if (one) pop();
  else if (dismiss) stepBack(() => ref.dispatch({ ...CommonActions.goBack(), target: openLevels()[1]?.state.key }));
  else back();
}

/** The end of a session: only the sign-in page is left, and no move that waited for the navigator. */
export function home() {
  waiting.length = 0;
  if (ref.isReady()) ref.resetRoot({ routes: [{ name: 'Main', state: { routes: [{ name: 'Login' }] } }] });
}
