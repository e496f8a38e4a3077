import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium } from 'playwright-core';
import { startServer } from '../backend/server.ts';
import { needChromium } from './chromium.ts';
import { ended, expo, root } from './expo.ts';

const runs = 11;
/** How many times slower than here the processor of a phone is taken to be. */
const slowed = 4;
type Figures = Record<string, number>;

const folderOf = (build: string) => `${root}dist/bench/${build}`;
/** As a customer gets it, without the switches of the demo, but able to sign in to its back end. */
const keys = { DEMO: '', GATEWAY_CLIENT_SECRET: 'demo' };
const make = (build: string, env = {}) =>
  ended(expo(['export', '--platform', 'web', '--output-dir', folderOf(build)], { ...keys, ...env }));

/** What a text weighs on its way through the network, in kB. */
const weight = (text: string) => gzipSync(text).length / 1000;
/** What is left without the lists of files in which the other pages and the workers lie: they alone grow with the app. */
const withoutLists = (script: string) => script.replace(/"paths":\{.*?\}/g, '');

/** Notes when the first field that a person can fill in has been drawn. */
function noteFirstPage() {
  const watch = new MutationObserver(() => {
    if (!document.querySelector('input')) return;
    watch.disconnect();
    requestAnimationFrame(() => setTimeout(() => performance.mark('first page')));
  });
  watch.observe(document, { childList: true, subtree: true });
}

/** Opens a build on a new phone. What comes after the start, from the sign-in on, is measured at the end, on the app alone. */
async function visit(browser: Browser, build: string): Promise<Figures> {
  const server = await startServer({ app: folderOf(build) });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'th-TH' });
  const page = await context.newPage();
  await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: slowed });
  await page.addInitScript(noteFirstPage);
  await page.goto(`${server.url}/app`);
  const start = await page.waitForFunction(() => {
    const [first] = performance.getEntriesByName('first page');
    if (!first) return;
    const files = performance.getEntriesByType('resource').filter(({ startTime }) => startTime < first.startTime);
    return { time: first.startTime, scripts: files.map(({ name }) => name).filter((name) => name.endsWith('.js')) };
  });
  const { time = 0, scripts = [] } = (await start.jsonValue()) ?? {};
  const code = scripts.map((address) => readFileSync(folderOf(build) + new URL(address).pathname, 'utf8')).join('');
  const figures = {
    'Time to the first page, ms': time,
    'Script before it, kB': weight(code),
    '… that grows with the app, kB': weight(code) - weight(withoutLists(code)),
  };
  await context.close();
  await server.close();
  return figures;
}

console.log('Building the app, and an empty one on the same libraries …');
await make('app');
await make('empty', { EXPO_OVERRIDE_METRO_CONFIG: 'scripts/bench/metro.ts' });

const browser = await chromium.launch({
  executablePath: await needChromium(),
  args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
});
const seen: Record<string, Figures[]> = { empty: [], app: [] };
for (let run = 0; run < runs; run++) {
  for (const [build, figures] of Object.entries(seen)) figures.push(await visit(browser, build));
}
await browser.close();

const median = (build: string, name: string) =>
  seen[build]?.map((figures) => figures[name] ?? Number.NaN).sort((one, other) => one - other)[runs >> 1] ?? Number.NaN;
const row = (...cells: string[]) =>
  console.log(
    `  ${cells[0]?.padEnd(30)}${cells
      .slice(1)
      .map((cell) => cell.padStart(11))
      .join('')}`,
  );
const figure = (value: number) => (Number.isNaN(value) ? '' : Math.round(value).toLocaleString('en'));

console.log(`\nProcessor slowed ${slowed} times, medians of ${runs} runs\n`);
row('', 'empty app', 'this app', 'ratio');
for (const name of Object.keys(seen.app?.[0] ?? {})) {
  const [empty, app] = [median('empty', name), median('app', name)];
  row(name, figure(empty), figure(app), empty ? (app / empty).toFixed(2) : '');
}
