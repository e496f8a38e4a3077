import { createElement } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { useTap } from './tap';

test('a second tap at once is the first one, also after the clock of the phone went back', () => {
  vi.useFakeTimers();
  const onPress = vi.fn();
  let tap = () => {};
  const Control = () => {
    tap = useTap({ onPress });
    return null;
  };
  flushSync(() => createRoot(document.createElement('div')).render(createElement(Control)));
  tap();
  tap();
  expect(onPress).toHaveBeenCalledTimes(1);
  vi.setSystemTime(Date.now() - 3_600_000);
  vi.advanceTimersByTime(500);
  tap();
  expect(onPress).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});
