import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { store } from '@/store';
import { setCurrentRoute } from '@/store/slices/navigation';
import type { RouteName, RouteTable, TabName } from './pages';

type Params = object;
type Level = NavigationState | PartialState<NavigationState>;

export const ref = createNavigationContainerRef();

let stacks: RouteTable | undefined;
/** For each name the page that opens the stack it stands in. */
const opener = new Map<string, string>();

function learn(routes: RouteTable) {
  stacks = routes;
  const pageOf: Partial<Record<string, string>> = { Root: '' };
  for (const pages of Object.values(routes)) {
    for (const [page, opens] of Object.entries(pages)) if (typeof opens === 'string') pageOf[opens] ??= page;
  }
  for (const [stack, pages] of Object.entries(routes)) {
    for (const page of Object.keys(pages)) if (!opener.has(page)) opener.set(page, pageOf[stack] ?? '');
  }
}

/** The stacks on screen, the innermost first. */
function openLevels() {
  const levels: Level[] = [];
  for (let level: Level | undefined = ref.getRootState(); level; ) {
    levels.unshift(level);
    level = level.routes[level.index ?? 0]?.state;
  }
  return levels;
}

const waiting: (() => void)[] = [];

/** Moves wait until there is a navigator that knows all pages. */
function move(make: () => void) {
  if (stacks && ref.isReady()) make();
  else waiting.push(make);
}
export function startMoving(routes: RouteTable) {
  learn(routes);
  for (const make of waiting.splice(0)) make();
}

const visited = () => store.getState().routesReducer.routes;

/** A `screen` that names no page of the stack to be opened is a parameter like any other: its first page gets it. */
function forFirstPage(name: string, params?: { screen?: unknown }) {
  const stack = Object.values(stacks ?? {}).find((pages) => name in pages)?.[name];
  if (typeof stack !== 'string' || typeof params?.screen !== 'string') return params;
  const pages = Object.keys(stacks?.[stack] ?? {});
  return pages.includes(params.screen) ? params : { screen: pages[0], params };
}

function open(name: string, params?: Params) {
  const back = { merge: true, pop: true };
  // Just after a reset the stack of all pages isn't drawn yet, and would lose this one.
  const shown = ref.getCurrentRoute() as { name: string } | undefined;
  if (shown?.name === 'Main') return void setTimeout(open, 0, name, params);
  const here = openLevels().find((level) => level.routeNames?.includes(name));
  if (here) ref.dispatch({ ...CommonActions.navigate(name, params, back), target: here.key });
  else open(opener.get(name) ?? 'Main', { screen: name, params, initial: false, ...back });
}

/**
 * The one way to another page, for pages, workers and links alike. It finds the name in the stack that shows now, then in
 * those around it, then opens the stack that owns it, and the one around that if need be. A page that is already open is
 * returned to and keeps its other parameters. Where two stacks have the name and neither is open, name the stack:
 * `go('Converted_customer', { screen: 'Email', initial: false })`.
 */
export function go(name: RouteName, params?: Params) {
  move(() => {
    store.dispatch(setCurrentRoute([...visited(), name]));
    open(name, forFirstPage(name, params));
  });
}

/** Leads to a tab, or to the one that showed last. For who has not been to the tab home yet, nothing is left behind it. */
export const goToTab = (tab?: TabName, params?: Params) =>
  move(() => {
    const hasHome = openLevels().some(({ routes }) => routes.some(({ name }) => name === 'Main2'));
    (hasHome ? go : reset)('Main2', tab && { screen: tab, params });
  });

/** Opens one more page of that name, on purpose. */
export const push = (name: RouteName, params?: Params) => move(() => ref.dispatch(StackActions.push(name, params)));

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
/** Takes away the page with this key, and only that one, also from under others. */
export const removePage = (key: string) =>
  move(() => {
    const level = openLevels().find(({ routes }) => routes.some((route) => route.key === key));
    if (level) ref.dispatch({ ...StackActions.pop(), source: key, target: level.key });
  });
export const pop = (count = 1) => stepBack(() => ref.dispatch(StackActions.pop(count)));

/** Shows only this page: nothing is left to go back to. */
export function reset(name: RouteName, params?: Params) {
  move(() => {
    let page: { name: string; params?: Params } = { name, params };
    for (let around = opener.get(name); around && around !== 'Main'; around = opener.get(around)) {
      page = { name: around, params: { screen: page.name, params: page.params } };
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
  else if (dismiss) stepBack(() => ref.dispatch({ ...CommonActions.goBack(), target: openLevels()[1]?.key }));
  else back();
}

/** The end of a session: only the sign-in page is left, and no move that waited for the navigator. */
export function home() {
  waiting.length = 0;
  if (ref.isReady()) ref.resetRoot({ routes: [{ name: 'Main', state: { routes: [{ name: 'Login' }] } }] });
}
