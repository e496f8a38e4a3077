import { expect, test } from 'vitest';
import { laterOn, phones } from './browser.ts';

const phone = phones({ savesData: false });

test('pages are fetched ahead, and one whose code was lost on its way is fetched again', async () => {
  let tries = 0;
  const { page, server, shows } = await phone('', ({ page }) =>
    page.route(/\/Gallery-/, (route) => (++tries < 3 ? route.abort() : route.continue())),
  );
  await shows('Login');
  await expect.poll(() => tries).toBe(2);
  server.world.tell({ type: 'open', name: 'Gallery' });
  await page.getByRole('tab', { name: 'Buttons' }).first().waitFor();
  expect(tries).toBe(3);
});

test('fetching ahead waits for a lost connection, and then goes on', async () => {
  const { page, shows } = await phone();
  const lost: string[] = [];
  page.on('requestfailed', (request) => request.resourceType() === 'script' && lost.push(request.url()));
  await shows('Login');
  await page.context().setOffline(true);
  await page.waitForTimeout(500);
  const cutShort = lost.length;
  await page.waitForTimeout(1000);
  expect(lost.length).toBe(cutShort);
  const goesOn = page.waitForEvent('requestfinished', (request) => request.resourceType() === 'script');
  await page.context().setOffline(false);
  await goesOn;
});

interface Held {
  ahead?: (() => void)[];
}
/** The sign-in page with its routes and workers, of which nothing has been fetched ahead yet: what lets it go on. */
async function beforeTheRest() {
  const it = await phone('', async ({ page }) => {
    await page.clock.install();
    await page.addInitScript(() => {
      const held = window as Held;
      held.ahead = [];
      window.requestIdleCallback = (work) => held.ahead?.push(work as () => void) ?? setTimeout(work);
    });
  });
  await it.shows('Login');
  await it.page.waitForFunction(() => (window as Held).ahead?.length === 3);
  const goOn = () =>
    it.page.evaluate(() => {
      const held = window as Held;
      const works = held.ahead ?? [];
      held.ahead = undefined;
      for (const work of works) work();
    });
  return { ...it, goOn };
}
const scripts = '**/*.js';

test('a file host that fails is asked ever more rarely, and no more after a minute', async () => {
  const { page, goOn } = await beforeTheRest();
  let asked = 0;
  await page.route(scripts, (route) => {
    asked++;
    return route.fulfill({ status: 503 });
  });
  const minute = async () => {
    const before = asked;
    for (let second = 0; second < 60; second++) {
      await page.clock.runFor(1000);
      // The answers come in their own time.
      await page.waitForTimeout(20);
    }
    return asked - before;
  };
  await goOn();
  // Some 4,000, if each page asked again at once.
  expect(await minute()).toBeLessThan(1000);
  await minute();
  expect(await minute()).toBe(0);
});

test.each(['is lost', 'never comes'])(
  'a sign-in shows at once that it has begun. One whose code %s says so, and the next one leads home',
  async (how) => {
    const { page, shows, signIn } = await beforeTheRest();
    const wait = page.getByRole('progressbar');
    const late = Promise.withResolvers<void>();
    let isBad = true;
    await page.route(scripts, async (route) => {
      if (isBad && how === 'is lost') return route.abort();
      if (isBad) await late.promise;
      return route.continue();
    });
    await signIn();
    if (how === 'never comes') {
      await wait.waitFor();
      await page.clock.runFor(31_000);
    }
    await page.getByRole('alert').waitFor();
    await wait.waitFor({ state: 'detached' });
    isBad = false;
    late.resolve();
    await laterOn(page);
    await signIn();
    await shows('Feed');
  },
);

test('a sign-in whose workers are not to be had ends, and can be pressed again', async () => {
  const { page, shows, signIn } = await phone('', async ({ page }) => {
    await page.clock.install();
    await page.route(/\/rest-/, (route) => route.fulfill({ status: 503 }));
  });
  const wait = page.getByRole('progressbar');
  await shows('Login');
  await signIn();
  await wait.waitFor();
  await page.clock.runFor(31_000);
  await wait.waitFor({ state: 'detached' });
  await page.unroute(/\/rest-/);
  await page.clock.runFor(11_000);
  await signIn();
  await shows('Feed');
});

test.each(['is lost', 'never comes'])('a page whose code %s can be left', async (how) => {
  const { page, server, shows } = await phone('', ({ page }) =>
    page.route(/\/Gallery-/, (route) => (how === 'is lost' ? route.abort() : undefined)),
  );
  await shows('Login');
  server.world.tell({ type: 'open', name: 'Gallery' });
  await shows('Gallery');
  await page.getByRole('button', { name: 'ย้อนกลับ' }).click();
  await shows('Login');
});

test('every face is there before a page needs it, also one whose file was lost on its way', async () => {
  let tries = 0;
  const { page, shows } = await phone('', ({ page }) =>
    page.route(/anuphan-thai-300/, (route) => (++tries < 2 ? route.abort() : route.continue())),
  );
  await shows('Login');
  await page.waitForFunction(() => document.fonts.check('1em Lumaren-Light', 'aก'));
  expect(await page.evaluate(() => [...document.fonts].map(({ status }) => status))).toEqual(Array(8).fill('loaded'));
  expect(tries).toBe(2);
});

test('signing in leads from the form to the home, which has been fetched by then, with nothing in between', async () => {
  const { page, shows, signIn } = await phone();
  await shows('Login');
  await page.waitForFunction(() => performance.getEntriesByType('resource').some(({ name }) => /\/Tabs-/.test(name)));
  const film = page.evaluate(async () => {
    const seen: string[] = [];
    while (seen.at(-1) !== 'home') {
      const there = document.elementFromPoint(195, 715);
      const shown = there?.closest('button') ? 'form' : there?.closest('[role=progressbar]') ? 'wait' : 'home';
      if (shown !== seen.at(-1)) seen.push(shown);
      await new Promise(requestAnimationFrame);
    }
    return seen;
  });
  await signIn();
  expect(await film).toEqual(['form', 'wait', 'home']);
  await shows('Feed');
});

test('what was asked for offline comes when the network is back, each read sent once', async () => {
  const { page, server, shows } = await phone();
  await shows('Login');
  const countries = () => server.world.calls.filter(({ path }) => path.endsWith('/countries'));
  const field = page.getByRole('combobox', { name: /ประเทศ/ }).first();
  server.world.tell({ type: 'open', name: 'Gallery', params: { sheet: 'Fields' } });
  await field.click();
  await page.getByRole('option', { name: 'ไทย', exact: true }).click();
  await page.getByRole('button', { name: 'เปลี่ยนเป็นภาษาอังกฤษ' }).click();
  await page
    .getByRole('combobox', { name: /Country/ })
    .first()
    .waitFor();
  await expect.poll(() => server.world.calls.some(({ path }) => path.endsWith('/banks'))).toBe(true);

  await page.context().setOffline(true);
  const refused = page.waitForEvent('requestfailed', (request) => request.url().includes('/countries?'));
  await laterOn(page);
  await page.getByRole('button', { name: 'Switch to Thai' }).click();
  await refused;
  server.world.calls = [];
  await page.context().setOffline(false);
  await field.click();
  await page.getByRole('option', { name: 'ญี่ปุ่น' }).waitFor();
  expect(countries()).toHaveLength(1);
});

test('the first page needs neither routes nor workers, and a sign-in that is quicker than they are goes through', async () => {
  const rest = Promise.withResolvers<void>();
  const scripts: Promise<string>[] = [];
  const { shows, signIn } = await phone('', async ({ page }) => {
    let tries = 0;
    await page.route(/\/rest-/, (route) => (++tries < 2 ? route.abort() : rest.promise.then(() => route.continue())));
    page.on('response', (answer) => /\/index-\w+\.js$/.test(answer.url()) && scripts.push(answer.text()));
  });
  await shows('Login');
  await signIn();
  const [first] = await Promise.all(scripts);
  expect(first).toContain('เข้าสู่ระบบ'.replace(/./g, (sign) => `\\u0${sign.charCodeAt(0).toString(16)}`));
  expect(first?.match(/SecretQuestion_1|getDocumentsSaga/g)).toBeNull();
  rest.resolve();
  await shows('Feed');
});
