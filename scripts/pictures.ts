/**
 * Makes the pictures that the articles of the demo name, as "globe-night": one of the app's own drawings or one of
 * `scripts/pictures`, in one of the three lights. `node_modules/node/bin/node scripts/pictures.ts`
 */
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { content } from '../backend/feedContent/index.ts';
import { findChromium } from './chromium.ts';

const target = new URL('../backend/files/feed-files/pictures/', import.meta.url);
const wide = new URL('pictures/', import.meta.url);
const own = new URL('../src/assets/pictures/', import.meta.url);

const white =
  '--paper:#fff;--paper-fold:#BDE4FC;--paper-side:#94D8FA;--paper-back:#62B5E5;--print:#035FA4;--print-fold:#034170';
const lights: Record<string, string> = {
  day: '--ground:#D8F2FF;--ground-lit:#E5F6FF;--disc:#fff;--disc-fold:#F1FAFE;--shade:#BDE4FC;--paper:#0091DA;--paper-fold:#035FA4;--paper-side:#94D8FA;--paper-back:#62B5E5;--print:#D8F2FF;--print-fold:#BDE4FC',
  deep: `--ground:#035FA4;--ground-lit:#0470B4;--disc:#0088CE;--disc-fold:#0079BE;--shade:#035FA4;${white}`,
  night: `--ground:#034170;--ground-lit:#034E7E;--disc:#0470B4;--disc-fold:#035FA4;--shade:#034E7E;${white}`,
};

/** On a ground of 384 × 216. What is drawn small stands in its middle; a banner brings a ground of its own, which goes. */
async function draw(name: string) {
  // A drawing in the scripts' folder wins over one of the app's own with the same name, which is a
  // module whose default export is the SVG text.
  const file = new URL(`${name}.svg`, wide);
  const drawing: string = existsSync(file)
    ? readFileSync(file, 'utf8')
    : (await import(new URL(`${name}.ts`, own).href)).default;
  // The first three places skip the whole match and the view box's origin, leaving its width and
  // height as text.
  const [, , , width, height] = /viewBox="(\S+) (\S+) (\S+) (\S+)"/.exec(drawing) ?? [];
  if (width === '384') return drawing;
  // Both boxes are 120 units square and shown at 168, so drawings grow by 1.4. The margins centre
  // them: (384 − 168) / 2 = 108 and (216 − 168) / 2 = 24.
  const box = height === '118' ? '212 6 120 120' : '-4 5 120 120';
  return drawing
    .replace(/<path fill="var\(--ground[^>]*>/g, '')
    .replace(/<svg[^>]*>/, `<svg x="108" y="24" width="168" height="168" viewBox="${box}">`);
}

/**
 * Gathers each story's picture and those placed in its Thai text as ![](name). A story without a
 * picture gives an empty array, which flat() drops below.
 */
const named = Object.values(content).flatMap((stories) =>
  stories.flatMap(({ picture = [], th }) => [
    picture,
    ...[...th.matchAll(/!\[\]\((.+?)\)/g)].map(([, name = '']) => name),
  ]),
);

// Emptied first, so a picture that no article names any more does not stay behind.
rmSync(target, { recursive: true, force: true });
mkdirSync(target, { recursive: true });
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: 384, height: 216 }, deviceScaleFactor: 2.5 });
// The set draws a picture once, however many articles share it.
for (const picture of new Set(named.flat())) {
  // The first group is greedy, so the split falls at the last hyphen: "a-b-night" gives "a-b" and
  // "night".
  const [, name = '', light = ''] = /^(.+)-(.+)$/.exec(picture) ?? [];
  await page.setContent(`
    <body style="margin:0;${lights[light]}">
    <svg viewBox="0 0 384 216" style="display:block">
      <path fill="var(--ground)" d="M0 0h384v216H0z"/><path fill="var(--ground-lit)" d="M96 216h112L307 0H195z"/>
      ${await draw(name)}
    </svg>`);
  await page.screenshot({ path: fileURLToPath(new URL(`${picture}.png`, target)) });
}
await browser.close();
