import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll } from 'vitest';
import { startServer } from '../backend/server.ts';
import type { Trouble } from '../backend/world.ts';
import { findChromium } from '../scripts/chromium.ts';
import { built } from './build.ts';

/** A phone with the app on it, and its own back end. */
export interface Phone {
  page: Page;
  server: Awaited<ReturnType<typeof startServer>>;
  /** The name of the page that shows. */
  shows(name: string): Promise<void>;
  /** Signs in as one of the demo's customers. */
  signIn(name?: string): Promise<void>;
}

/**
 * Opens a phone for each call, with the usual build or another one. It saves data, so that each page is fetched as it is
 * opened: to fetch hundreds of them ahead costs more than the road. Whatever the app reports as an error fails the test.
 */
export function phones({ app = built, timezoneId = 'Asia/Bangkok', savesData = true } = {}) {
  let browser: Browser;
  const open: { close(): Promise<unknown> }[] = [];
  let errors: string[] = [];
  beforeAll(async () => {
    browser = await chromium.launch({
      executablePath: findChromium(),
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
      ],
    });
  });
  afterAll(() => browser.close());
  afterEach(async () => {
    for (const each of open.splice(0).reverse()) await each.close();
    const said = errors;
    errors = [];
    if (said.length > 0) throw new Error(`The app reported: ${said.join('\n')}`);
  });

  return async (address = '', prepare?: (phone: Pick<Phone, 'page' | 'server'>) => unknown): Promise<Phone> => {
    const server = await startServer({ app });
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      reducedMotion: 'reduce',
      locale: 'th-TH',
      timezoneId,
    });
    open.push(server, context);
    await context.addInitScript((saveData) => {
      const { connection = {} } = navigator as { connection?: object };
      Object.defineProperty(connection, 'saveData', { value: saveData });
    }, savesData);
    const page = await context.newPage();
    page.setDefaultTimeout(30_000);
    page.on('pageerror', (error) => errors.push(error.message));
    await prepare?.({ page, server });
    await page.goto(`${server.url}/app${address}`);
    // A page that has just come takes no finger yet: it lies under a cover as large as itself.
    const isThere = (wanted: string) => {
      const touched = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
      const [inside] = touched && touched.clientHeight > innerHeight / 2 ? touched.children : [];
      return document.title === wanted && !(inside && getComputedStyle(inside).pointerEvents === 'none');
    };
    const shows = async (name: string) => {
      try {
        await page.waitForFunction(isThere, name);
      } catch (error) {
        const there = await page.title().catch(() => 'nothing');
        throw new Error(`${name} was to show, and ${there} does. ${(error as Error).message}`, { cause: error });
      }
    };
    return {
      page,
      server,
      shows,
      async signIn(name = 'mali') {
        await page.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน').fill(`${name}@example.com`);
        await page.getByLabel('รหัสผ่าน', { exact: true }).fill('Varnel2026');
        await page.getByRole('button', { name: 'เข้าสู่ระบบ' }).click();
      },
    };
  };
}

/** What the service's next call to a path does instead of answering. */
export const troubles: Trouble['how'][] = ['fail', 'hang', 'drop'];

/** A second tap at once would count as the first, and a second check would wait for its turn. */
export async function laterOn(page: Page) {
  await page.waitForTimeout(400);
  await page.evaluate(() => localStorage.removeItem('lastSigninAttempt'));
}

/**
 * Presses a button with the right thumb, and goes on tapping there until a moment after the next page has come: the page that
 * shows in the end. On a busy machine its title is later than the page itself, which takes taps after 300 ms.
 */
export async function tapOnAndOn(page: Page, name: string) {
  const button = page.getByRole('button', { name, exact: true }).last();
  await button.click({ trial: true });
  await button.evaluate(async (element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const before = document.title;
    const tap = () => {
      const there = document.elementFromPoint(x + width * 0.7, y + height / 2);
      there?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
      return document.title !== before && there?.role !== 'progressbar';
    };
    for (let end = Number.POSITIVE_INFINITY; performance.now() < end; ) {
      if (tap()) end = Math.min(end, performance.now() + 120);
      await new Promise(requestAnimationFrame);
    }
  });
  await page.waitForTimeout(500);
  return page.title();
}

/** Gives a phone the app as other build keys would have made it. They stand in its first file. */
export const withKeys = (page: Page, keys: Record<string, string>) =>
  page.route('**/index-*.js', async (route) => {
    const response = await route.fetch();
    let body = await response.text();
    for (const [key, value] of Object.entries(keys)) {
      body = body.replace(new RegExp(`(${key}\\\\":\\\\")[^\\\\]*`), `$1${value}`);
    }
    await route.fulfill({ response, body });
  });
