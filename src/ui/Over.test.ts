import { createContext, createElement, type FunctionComponent } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { LayerHost } from './LayerHost';
import { pageContext } from './layers';
import { Over } from './Over';

vi.mock('@react-navigation/native', () => ({
  NavigationContext: createContext(undefined),
  NavigationRouteContext: createContext(undefined),
}));

const Layer = Over as FunctionComponent<{ label: string }>;

test('an open layer stays as it is when a part of the app that is loaded meanwhile shares one more context', () => {
  const place = document.createElement('div');
  const root = createRoot(place);
  const draw = (title: string) => {
    const layer = createElement(Layer, { label: 'Search' }, createElement('input', { title }));
    flushSync(() => root.render(createElement(LayerHost, null, layer)));
    return place.querySelector('input');
  };
  const field = draw('before');
  pageContext('');
  expect(draw('after')?.title).toBe('after');
  expect(place.querySelector('input')).toBe(field);
  root.unmount();
});
