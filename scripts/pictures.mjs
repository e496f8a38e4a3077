/**
 * Makes the pictures of the articles from the drawings in `scripts/pictures`, each in the three lights of the brand:
 * `node scripts/pictures.mjs [name …]`, with CHROMIUM where the browser lies elsewhere.
 */
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';

const sources = new URL('pictures/', import.meta.url);
const target = new URL('../backend/files/feed-files/', import.meta.url);

/** Ground, disc and paper, each with its lit and its shaded side. */
const lights = {
  day: '--ground:#D8F2FF;--ground-lit:#E5F6FF;--disc:#fff;--disc-fold:#F1FAFE;--shade:#BDE4FC;--paper:#0091DA;--paper-fold:#035FA4;--paper-side:#94D8FA;--paper-back:#62B5E5',
  deep: '--ground:#035FA4;--ground-lit:#0470B4;--disc:#0088CE;--disc-fold:#0079BE;--shade:#035FA4;--paper:#fff;--paper-fold:#BDE4FC;--paper-side:#94D8FA;--paper-back:#62B5E5',
  night:
    '--ground:#034170;--ground-lit:#034E7E;--disc:#0470B4;--disc-fold:#035FA4;--shade:#034E7E;--paper:#fff;--paper-fold:#BDE4FC;--paper-side:#94D8FA;--paper-back:#62B5E5',
};
const ground =
  '<path fill="var(--ground)" d="M0 0h384v216H0z"/><path fill="var(--ground-lit)" d="M96 216h112L307 0H195z"/>';

const names = readdirSync(sources).map((file) => file.replace('.svg', ''));
const wanted = process.argv.slice(2);
mkdirSync(target, { recursive: true });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await browser.newPage({ viewport: { width: 384, height: 216 }, deviceScaleFactor: 2.5 });
for (const name of names.filter((each) => !wanted.length || wanted.includes(each))) {
  const drawing = readFileSync(new URL(`${name}.svg`, sources), 'utf8');
  for (const [light, colours] of Object.entries(lights)) {
    await page.setContent(
      `<body style="margin:0;${colours}"><svg viewBox="0 0 384 216" style="display:block">${ground}${drawing}</svg>`,
    );
    await page.screenshot({ path: fileURLToPath(new URL(`${name}-${light}.png`, target)) });
  }
}
await browser.close();
