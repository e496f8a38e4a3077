import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type Context, createContext, type ReactNode } from 'react';

/** What can lie over the pages, from below. What opens on a layer lies above it all the same. */
export const places = ['sheet', 'dialog', 'alert', 'session', 'maintenance', 'update'] as const;
export type Place = (typeof places)[number];

export interface Layer {
  id: string;
  height: number;
  /** Without it the layer only lies there: what is behind it stays in reach. */
  label?: string;
  onClose?: () => void;
  content: ReactNode;
}

let layers: readonly Layer[] = [];
const watchers = new Set<() => void>();

function change(next: readonly Layer[]) {
  layers = next;
  for (const tell of watchers) tell();
}

export const openLayers = () => layers;
export function watchLayers(tell: () => void) {
  watchers.add(tell);
  return () => void watchers.delete(tell);
}

/** Opens a layer above the others of its height, or draws an open one anew. */
export function drawLayer(layer: Layer) {
  const isOpen = layers.some(({ id }) => id === layer.id);
  if (isOpen) change(layers.map((each) => (each.id === layer.id ? layer : each)));
  else change([...layers, layer].sort((one, other) => one.height - other.height));
}
export const removeLayer = (id: string) => change(layers.filter((layer) => layer.id !== id));

/**
 * What Escape and the phone's back button do: the top layer closes, unless it waits for an answer. Tells whether there was
 * one, which keeps them from whatever lies behind it.
 */
export function closeTopLayer() {
  const top = layers.findLast(({ label }) => label !== undefined);
  top?.onClose?.();
  return top !== undefined;
}

// biome-ignore lint/suspicious/noExplicitAny: each is handed over with its own value
export const pageContexts: Context<any>[] = [NavigationContext, NavigationRouteContext];

/** A context that what lies over a page shares with it, although it is drawn elsewhere. */
export function pageContext<Value>(initial: Value) {
  const context = createContext(initial);
  pageContexts.push(context);
  return context;
}
