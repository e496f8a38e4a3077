import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import type { TextEntry } from '../language';
import { mapOnboarding } from './onboarding';
import { mapPayment } from './payment';
import { signUpTexts } from './signUp';
import { lastLoginTexts } from './topPanel';
import { words } from './words';

const isEntry = (value: object): value is TextEntry => 'thai' in value && typeof value.thai === 'string';

function entries(value: unknown, path: string): [path: string, entry: TextEntry][] {
  if (typeof value !== 'object' || value === null) return [];
  if (isEntry(value)) return [[path, value]];
  return Object.entries(value).flatMap(([key, inner]) => entries(inner, `${path}.${key}`));
}

test('every text stands in both languages, each in its own column', async () => {
  const files = readdirSync(import.meta.dirname).filter((file) => !file.endsWith('.test.ts'));
  const modules = await Promise.all(files.map((file) => import(/* @vite-ignore */ join(import.meta.dirname, file))));
  const all = modules.flatMap((module, index) => entries({ ...module }, files[index] ?? ''));
  expect(all.length).toBeGreaterThan(700);

  const thaiLetter = /[\u0e00-\u0e7f]/;
  const faulty = all.filter(([, entry]) => {
    if (entry === lastLoginTexts[0]) return false;
    const { english, thai } = entry;
    const untranslated = !thaiLetter.test(thai) && thai !== english;
    // The company's name would break inside the word
    return !english.trim() || !thai.trim() || thaiLetter.test(english) || untranslated || thai.includes('วาร์เนล');
  });
  expect(faulty).toEqual([]);
});

test.each(['english', 'thai'] as const)('what the screens join or compare fits in %s', (language) => {
  expect(signUpTexts[34][language]).not.toBe(signUpTexts[35][language]);
  expect(signUpTexts[36][language]).not.toBe(signUpTexts[37][language]);

  const errors = Object.entries(mapOnboarding).filter(([key]) => key.startsWith('errorCode'));
  expect(errors).toHaveLength(24);
  for (const [key, entry] of errors) expect(entry[language].slice(-8)).toBe(` (${key.slice(-5)})`);

  expect(mapOnboarding.transactionRef[language]).toContain('(');
  const column = language === 'english' ? 0 : 1;
  for (const behindName of [mapPayment.payment_LetsStartFund[language], words.allSet[column]]) {
    expect(behindName).toMatch(/^,? /);
  }
});
