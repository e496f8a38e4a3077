import { afterFirstPage } from '@/navigation/afterFirstPage';

/** The tables of routes and workers, links and push messages, and what lies above all pages. */
export const restOfApp = afterFirstPage(() => import('./rest'));

export type RestOfApp = Awaited<typeof restOfApp>;
