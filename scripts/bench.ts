import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium } from 'playwright-core';
import { startServer } from '../backend/server.ts';
import type { Figures } from './bench/customer.ts';
import { visitFund } from './bench/fund.ts';
import { takePhoto } from './bench/photo.ts';
import { walkRoad } from './bench/road.ts';
import { needChromium } from './chromium.ts';
import { ended, exportPhonePieces, exportWeb, root } from './expo.ts';

const starts = 11;
const walks = 5;
/** How many times slower than here the processor of a phone is taken to be. */
const slowed = 4;

const folderOf = (build: string) => `${root}dist/bench/${build}`;
/** As a customer gets it, without the switches of the demo, but able to sign in to its back end. */
const keys = { DEMO: '', GATEWAY_CLIENT_SECRET: 'demo' };

/** What a text weighs on its way through the network, in kB. */
const weight = (text: string) => gzipSync(text).length / 1000;

/** Notes when the first field that a person can fill in has been drawn. */
function noteFirstPage() {
  const watch = new MutationObserver(() => {
    if (!document.querySelector('input')) return;
    watch.disconnect();
    requestAnimationFrame(() =>
      scheduler.postTask(() => performance.mark('first page'), { priority: 'user-blocking' }),
    );
  });
  watch.observe(document, { childList: true, subtree: true });
}

/** Opens a build on a new phone. */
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
  const figures = { 'Time to the first page, ms': time, 'Script before it, kB': weight(code) };
  await context.close();
  await server.close();
  return figures;
}

/** What is measured, in these parts: all of them, or the one that is named. */
const parts = ['start', 'road', 'fund', 'photo'] as const;
const [named] = process.argv.slice(2);
const measured = parts.filter((part) => !named || part === named);
if (measured.length === 0) {
  console.error(`The bench measures ${parts.join(', ')}.`);
  process.exit(1);
}

const drawn = ['app', 'phone'] as const;
const empties = ['usual', 'bare'] as const;
const measuresStart = measured.includes('start');

console.log(`Building the app, and the same drawn as on a phone${measuresStart ? ', and two empty ones' : ''} …`);
await ended(exportWeb(folderOf('app'), keys));
await ended(exportPhonePieces(folderOf('phone'), keys));
for (const kind of measuresStart ? empties : []) {
  const empty = { EXPO_OVERRIDE_METRO_CONFIG: 'scripts/bench/metro.ts', EMPTY_APP: kind };
  await ended(exportWeb(folderOf(kind), { ...keys, ...empty }));
}

const browser = await chromium.launch({
  executablePath: await needChromium(),
  args: [
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--use-fake-device-for-media-stream',
    '--use-fake-ui-for-media-stream',
  ],
});

const median = (runs: Figures[], name: string) =>
  runs.map((figures) => figures[name] ?? Number.NaN).sort((one, other) => one - other)[runs.length >> 1] ?? Number.NaN;
const figure = (value: number) => Math.round(value).toLocaleString('en');
const row = (name: string, ...cells: string[]) =>
  console.log(`  ${name.padEnd(40)}${cells.map((cell) => cell.padStart(12)).join('')}`);
const head = (...cells: string[]) => {
  console.log();
  row('', ...cells);
};

console.log(`Processor slowed ${slowed} times, medians of ${starts} starts and ${walks} walks through the app`);

if (measuresStart) {
  const seen: Record<'usual' | 'bare' | 'app' | 'phone', Figures[]> = { usual: [], bare: [], app: [], phone: [] };
  for (let run = 0; run < starts; run++) {
    for (const build of [...empties, ...drawn]) seen[build].push(await visit(browser, build));
  }
  head('this app', 'as on phone', 'empty app', 'ratio', 'bare one', 'ratio');
  for (const name of Object.keys(seen.app[0] ?? {})) {
    const app = median(seen.app, name);
    const others = empties.map((kind) => median(seen[kind], name));
    const ratios = others.flatMap((empty) => [figure(empty), (app / empty).toFixed(2)]);
    row(name, figure(app), figure(median(seen.phone, name)), ...ratios);
  }
  console.log(`
  The second column is the app with the stack, the touches and the words of a phone in place of a browser's own.
  The bare one also does without the two libraries that this app replaces in a browser.`);
}

for (const [part, walk] of [
  ['road', walkRoad],
  ['fund', visitFund],
  ['photo', takePhoto],
] as const) {
  if (!measured.includes(part)) continue;
  const roads: Record<'app' | 'phone', Figures[]> = { app: [], phone: [] };
  for (let run = 0; run < walks; run++) {
    for (const build of drawn) roads[build].push(await walk(browser, folderOf(build), slowed));
  }
  head('this app', 'as on phone');
  for (const name of Object.keys(roads.app[0] ?? {})) {
    row(name, ...drawn.map((build) => figure(median(roads[build], name))));
  }
}
await browser.close();
