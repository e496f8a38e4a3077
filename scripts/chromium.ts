import { spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';
import { ended, tool } from './expo.ts';

/** The first one has no window to draw, and takes half the time. */
const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome'];

/** The browser that CHROMIUM names, else one on the PATH, else the one that Playwright has fetched. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const path: string = process.env.PATH ?? '';
  const onPath = path.split(delimiter).flatMap((folder) => names.map((name) => join(folder, name)));
  return [...onPath, chromium.executablePath()].find((file) => existsSync(file));
}

const isDebian = () => existsSync('/etc/os-release') && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'));

/** Finds a browser or installs one: Debian's package where that is allowed, elsewhere the one that Playwright fetches. */
export async function needChromium() {
  const found = findChromium();
  if (found) return found;
  console.log('  Installing a browser for the flows (once) …');
  if (process.getuid?.() === 0 && isDebian()) {
    const packages = 'apt-get update && DEBIAN_FRONTEND=noninteractive apt-get install -y chromium-headless-shell';
    await ended(spawn('sh', ['-c', packages])).catch((error) => console.error(error.message));
  }
  if (!findChromium()) await ended(tool('playwright-core/cli.js', ['install', 'chromium']));
  return findChromium();
}
