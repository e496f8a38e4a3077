import { createContext, createElement, use } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { store } from '@/store';
import { changeField, resetForm, submitForm } from '@/store/slices/form';
import { Form, useField } from './Form';

const InFront = createContext(true);
vi.mock('@react-navigation/native', () => ({
  useIsFocused: () => use(InFront),
  NavigationContext: undefined,
  NavigationRouteContext: undefined,
}));

interface Page {
  id: string;
  fields: string[];
  onSubmit?: () => void;
}

const Field = ({ name }: { name: string }) => {
  useField(name, { defaultValue: name === 'country' ? 'TH' : undefined });
  return null;
};

const Fields = ({ fields, onSubmit }: Page) =>
  Form({ name: 'personal', onSubmit, children: fields.map((name) => createElement(Field, { key: name, name })) });

/** Pages above each other, all with one form. While one leaves it still stands there, above the one in front. */
function stack() {
  const root = createRoot(document.createElement('div'));
  return async (pages: Page[], front = pages.at(-1)) => {
    const drawn = pages.map((page) =>
      createElement(InFront, { key: page.id, value: page === front }, createElement(Fields, page)),
    );
    flushSync(() => root.render(createElement(Provider, { store } as never, drawn)));
    await Promise.resolve();
  };
}

const record = () => store.getState().form.personal;
const type = (field: string, value: string) => store.dispatch(changeField('personal', field, value));
const submit = () => store.dispatch(submitForm('personal'));

test('of the pages that share a form the one in front is checked and submits, and the last takes the record along', async () => {
  const show = stack();
  const lower = { id: 'lower', fields: ['name'], onSubmit: vi.fn() };
  const upper = { id: 'upper', fields: ['card'], onSubmit: vi.fn() };
  await show([lower]);
  await show([lower, upper]);
  expect(Object.keys(record()?.syncErrors ?? {})).toEqual(['card']);
  type('card', '1100000000016');
  submit();
  expect(upper.onSubmit).toHaveBeenCalledExactlyOnceWith({ card: '1100000000016' });

  await show([lower, upper], lower);
  submit();
  type('name', 'Mali');
  submit();
  expect(upper.onSubmit).toHaveBeenCalledOnce();
  expect(lower.onSubmit).toHaveBeenCalledExactlyOnceWith({ card: '1100000000016', name: 'Mali' });

  await show([lower]);
  expect(record()?.values).toHaveProperty('name', 'Mali');
  await show([]);
  expect(record()).toBeUndefined();
});

test('a page that opens while the one before it leaves has its fields, and each what it holds by itself', async () => {
  const show = stack();
  const [before, after] = ['before', 'after'].map((id) => ({ id, fields: ['country'] })) as [Page, Page];
  await show([before]);
  await show([before, after]);
  await show([after]);
  expect(record()?.values).toEqual({ country: 'TH' });
  type('country', 'JP');
  store.dispatch(resetForm('personal'));
  await vi.waitFor(() => expect(record()?.values).toEqual({ country: 'TH' }));
  await show([]);
});
