import type { ComponentType } from 'react';

/** What a page is given: the parameters that its route names, each of which may be missing. */
export interface PageProps<Params extends object = Record<string, unknown>> {
  route: { params?: Partial<Params> };
}

/** A page is loaded when it is first shown. */
export interface Load {
  (): Promise<{ default: ComponentType<never> }>;
  /** The parameter that says what the page is open for. */
  per?: string;
}

/**
 * A page that is opened for something: a fund, an order, a purpose. The path leads to its number or name among the
 * parameters, such as "fund.fund_no". Asked for another one, a new page opens above, and the way back finds the earlier one
 * as it was left.
 */
export const per = <Loads extends Load>(path: string, load: Loads): Loads =>
  Object.assign(() => load(), { per: path }) as Loads;

/** The number or name of what a page is opened for. Undefined where the parameters don't say. */
export function subjectOf(path: string, params?: object) {
  const subject = path.split('.').reduce<unknown>((value, key) => (value as Record<string, unknown>)?.[key], params);
  return subject == null ? undefined : String(subject);
}

/** Marks a stack whose pages can be opened alone. In the others the first page lies below, for the way back. */
export const alone = Symbol('alone');

/**
 * The names of all pages with what each takes, and those of stacks and tabs. The route table enters them here, so that pages
 * can name each other without importing the table, which names them.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the route table fills it
export interface Names {}
type Entered<Kind extends string> = Names extends Record<Kind, infer Entry> ? Entry : never;

export type RouteName = keyof Entered<'page'> & string;
export type StackName = Entered<'stack'> & string;
export type TabName = Entered<'tab'> & RouteName;

/** What can be given to a page. */
export type ParamsOf<Name extends RouteName> = [RouteName] extends [Name] ? object : Entered<'page'>[Name];

/** The page that comes next, with what it is given. */
export type Next = { [Name in RouteName]: [page: Name, params?: Entered<'page'>[Name]] }[RouteName] | undefined;

/** The pages of a stack by their names. The name of a stack in a page's place is the one that opens there. */
export type Stack<Name = StackName> = Readonly<Record<string, Load | Name>> & { readonly [alone]?: true };
export type RouteTable = Partial<Record<StackName, Stack>>;
