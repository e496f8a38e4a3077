import { ended, exportWeb, root } from '../scripts/expo.ts';

/** The optimised build that every road is walked on: made once, unless one is given. */
export const built = process.env.APP_BUILD ?? `${root}dist/web`;

export default async function build() {
  if (!process.env.APP_BUILD) await ended(exportWeb(built));
}
