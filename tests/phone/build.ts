import type { TestProject } from 'vitest/node';
import { ended, exportPhone, type Platform, root } from '../../scripts/expo.ts';

/** Where what the phones of a platform run lies: made once, unless it is given. */
export const builtFor = (platform: Platform) => `${process.env.PHONE_BUILDS || `${root}dist/phones`}/${platform}`;

export default async function build({ config }: TestProject) {
  const platform = config.env.PLATFORM as Platform;
  if (!process.env.PHONE_BUILDS) await ended(exportPhone(platform, builtFor(platform)));
}
