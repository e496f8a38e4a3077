import { alone, type Load, type RouteTable, type Stack, type StackName } from './pages';

/** What is given to a page. A stack takes the name of one of its pages, and what that one is given. */
export interface Params {
  screen?: unknown;
  params?: Params;
}

/** What a row of the route table shows. */
export type Shows = Load | StackName | undefined;

let table: RouteTable | undefined;
const placeOf = new Map<string, StackName>();
const openerOf = new Map<StackName, string>();

export const isKnown = () => table !== undefined;

export function learn(routes: RouteTable) {
  table = routes;
  for (const [stack, pages] of Object.entries(routes) as [StackName, Stack][]) {
    for (const [page, shows] of Object.entries(pages)) {
      if (!placeOf.has(page)) placeOf.set(page, stack);
      if (typeof shows === 'string' && !openerOf.has(shows)) openerOf.set(shows, page);
    }
  }
}

export const pagesOf = (stack: StackName): Stack => table?.[stack] ?? {};
export const firstOf = (stack: StackName) => Object.keys(pagesOf(stack))[0];

/** What a name shows to whoever comes from outside. */
export function showsOf(name: string): Shows {
  const stack = placeOf.get(name);
  return stack && pagesOf(stack)[name];
}

/** The page that opens the stack in which a name stands. None for the outermost stack, and for what nobody knows. */
export function openerFor(name: string) {
  const stack = placeOf.get(name);
  return stack && openerOf.get(stack);
}

/** An open page that is returned to keeps what it isn't given anew. */
export const returning = { merge: true, pop: true };

/**
 * What a page gets. For a stack that is one of its pages, with what that one gets: all that names none of them is for the
 * first one, a `screen` of another meaning too.
 */
export function given(shows: Shows, params?: Params): object | undefined {
  if (typeof shows !== 'string' || !params) return params;
  const pages = pagesOf(shows);
  const first = firstOf(shows);
  const isNamed = typeof params.screen === 'string' && params.screen in pages;
  const screen = isNamed ? String(params.screen) : String(first);
  const own = given(pages[screen], isNamed ? params.params : params);
  return { screen, params: own, initial: screen === first || alone in pages, ...returning };
}
