import type { ComponentType } from 'react';

/** What a page is given: the parameters that its route names, each of which may be missing. */
export interface PageProps<Params extends object = Record<string, unknown>> {
  route: { params?: Partial<Params> };
}

/** A page is loaded when it is first shown. */
export type Load = () => Promise<{ default: ComponentType<never> }>;

/**
 * The names of all pages, stacks and tabs. The route table enters them here, so that pages can name each other without
 * importing the table, which names them.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the route table fills it
export interface Names {}
type NameOf<Kind extends string> = Names extends Record<Kind, infer Name extends string> ? Name : never;

export type RouteName = NameOf<'page'>;
export type StackName = NameOf<'stack'>;
export type TabName = NameOf<'tab'>;
export type RouteTable = Partial<Record<StackName, Readonly<Record<string, Load | StackName>>>>;
