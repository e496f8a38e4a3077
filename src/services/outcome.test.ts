import { afterEach, expect, test, vi } from 'vitest';
import { put } from './http';
import { outcomeOf } from './outcome';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));
afterEach(() => vi.unstubAllGlobals());

const always = () => true;

test.each<[status: number, body: unknown, outcome: string, isSaved?: () => boolean]>([
  // Saved: a plain yes, or what was saved.
  [200, { data: { success: 1 } }, 'saved'],
  [200, { success: true }, 'saved'],
  [200, { data: { email: 'mali@example.com' } }, 'saved'],
  [204, undefined, 'saved'],
  [200, {}, 'saved', always],
  // Refused: a plain no, whoever may answer without a word.
  [200, { data: { success: 0 } }, 'refused', always],
  [200, { data: {}, success: false }, 'refused'],
  [200, { data: {}, errorCode: 'EV' }, 'refused'],
  [400, { errorCode: 'EV' }, 'refused'],
  // Nobody knows.
  [200, { data: null }, 'unanswered'],
  [200, { data: { success: null } }, 'unanswered', always],
  [200, '<html>', 'unanswered', always],
  [400, { message: 'No.' }, 'unanswered', always],
  [500, { errorCode: 'E1' }, 'unanswered'],
])('%i with %j: %s', async (status, body, outcome, isSaved) => {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  vi.stubGlobal('fetch', async () => new Response(status === 204 ? null : text, { status }));
  expect(outcomeOf(await put('/somewhere'), isSaved)).toBe(outcome);
});
