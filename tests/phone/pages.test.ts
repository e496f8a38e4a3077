import { expect, test } from 'vitest';
import { phones } from './phone.ts';

const phone = phones();

test.each([
  ['an investor', 'mali', 'Feed'],
  ['a newcomer', 'niran', 'NewRiskAssessment'],
  ['somebody without a session', undefined, 'Login'],
])('every page opens for %s', async (_, name, first) => {
  const it = await phone();
  if (name) await it.signIn(name);
  await it.shows(first);
  const wrong: string[] = [];
  const led: string[] = [];
  for (const [index, page] of it.pages().entries()) {
    // What lies below goes on working, and a hundred pages are slow.
    if (index % 20 === 0) it.open(first);
    it.open(page);
    await it.rests();
    wrong.push(...it.errors.splice(0).map((error) => `${page}: ${error}`));
    if (it.page() !== page) led.push(`${page} → ${it.page()}`);
  }
  expect(wrong).toEqual([]);
  // A page that is opened by itself lacks the id that its path ends in.
  expect(it.server.world.unanswered.filter((asked) => !asked.endsWith('/'))).toEqual([]);
  // A stack opens its first page, and some pages lead on.
  expect(led.length, led.join(', ')).toBeLessThan(it.pages().length / 10);
});
