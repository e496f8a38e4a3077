import { expect, test, vi } from 'vitest';
import { mayNotify } from './notificationAccess';

const answers = vi.hoisted((): ((answer: { granted: boolean }) => void)[] => []);
vi.mock('expo-notifications', () => ({
  IosAuthorizationStatus: { PROVISIONAL: 3 },
  requestPermissionsAsync: () => new Promise((resolve) => answers.push(resolve)),
}));

test('who asks at the same time shares the question and its answer, and who asks later hears a new one', async () => {
  const both = Promise.all([mayNotify(), mayNotify()]);
  expect(answers).toHaveLength(1);
  answers[0]?.({ granted: false });
  expect(await both).toEqual([false, false]);

  const later = mayNotify();
  answers[1]?.({ granted: true });
  expect(await later).toBe(true);
});
