import { createElement } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { holdPickers, usePicker } from './onePicker';

vi.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

function field() {
  let picker: ReturnType<typeof usePicker> | undefined;
  const Field = () => {
    picker = usePicker();
    return null;
  };
  const root = createRoot(document.createElement('div'));
  flushSync(() => root.render(createElement(Field)));
  return { open: () => picker?.open(), close: () => picker?.close(), remove: () => root.unmount() };
}

test('a field that is removed while its list is open, or about to open, frees the others', () => {
  const [first, second] = [field(), field()];
  expect([first.open(), second.open()]).toEqual([true, false]);
  first.remove();
  expect([first.open(), second.open()]).toEqual([false, true]);
  second.remove();
});

test('a page can hold every list shut, whatever closes meanwhile', () => {
  const list = field();
  list.open();
  const release = holdPickers();
  list.close();
  expect(list.open()).toBe(false);
  release();
  expect(list.open()).toBe(true);
  list.remove();
});
