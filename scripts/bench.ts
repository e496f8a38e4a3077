import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium } from 'playwright-core';
import { startServer } from '../backend/server.ts';
import { needChromium } from './chromium.ts';
import { ended, expo, root } from './expo.ts';

const runs = 9;
const slowed = 4;

interface Figure {
  name: string;
  value: number;
  unit: 'kB' | 'ms' | 'files';
  /** The most that the app may take of what the empty one does. */
  atMost?: number;
}

const sizes = new Map<string, number>();
/** What a file of script weighs on its way through the network, in kB. */
function weight(file: string) {
  const known = sizes.get(file) ?? gzipSync(readFileSync(file)).length / 1000;
  sizes.set(file, known);
  return known;
}

/** Notes when the first field that a person can fill in has been drawn. */
function noteFirstPage() {
  const watch = new MutationObserver(() => {
    if (!document.querySelector('input')) return;
    watch.disconnect();
    requestAnimationFrame(() => setTimeout(() => performance.mark('first page')));
  });
  watch.observe(document, { childList: true, subtree: true });
}

/** A new phone opens the build. What is measured of the app beyond its first page is a figure more, at the end. */
async function visit(browser: Browser, build: string): Promise<Figure[]> {
  const server = await startServer({ app: build });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'th-TH' });
  const page = await context.newPage();
  await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: slowed });
  const scripts = new Set<string>();
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.add(build + new URL(response.url()).pathname);
  });
  await page.addInitScript(noteFirstPage);
  await page.goto(`${server.url}/app`);
  const seen = await page.waitForFunction(() => performance.getEntriesByName('first page')[0]?.startTime);
  const before = [...scripts];
  const figures: Figure[] = [
    { name: 'Time to the first page', value: Number(await seen.jsonValue()), unit: 'ms', atMost: 1.2 },
    { name: 'Script before it', value: before.reduce((sum, file) => sum + weight(file), 0), unit: 'kB', atMost: 1.2 },
    { name: 'Files of script before it', value: before.length, unit: 'files' },
  ];
  await context.close();
  await server.close();
  return figures;
}
const server=0;
const b={empty:`${root}dist/bench/empty`,app:`${root}dist/bench/app`};
const build=(to:string,env={})=>ended(expo(['export','--platform','web','--output-dir',to],env));
await build(b.app); await build(b.empty,{EXPO_OVERRIDE_METRO_CONFIG:'scripts/bench/metro.ts'});
const browser=await chromium.launch({executablePath:await needChromium(),args: ['--disable-background-networking', '--disable-component-update', '--disable-sync']});
for(let i=0;i<runs;i++) for(const [n,f] of Object.entries(b)) console.log(n,...(await visit(browser,f)).map(x=>x.value.toFixed(1)));
await browser.close();
