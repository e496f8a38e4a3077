import { type ComponentType, useEffect, useState } from 'react';
import { nextFrame } from '@/shared/nextFrame';
import { within } from '@/shared/within';
import { until } from '@/store';
import { loadPatiently } from './loadPatiently';

/** An app that starts out of sight gets no frames, and doesn't wait long for one. */
const firstPage = until(({ nav }) => nav.routes.length > 0).then(() => within(500, nextFrame()));

/** Loads what the first page can do without, as soon as that page has been drawn. */
export const afterFirstPage = <Loaded,>(load: () => Promise<Loaded>) => firstPage.then(() => loadPatiently(load));

/** A layer that is closed at the start, such as a dialog: it joins its page once the first one has been drawn. */
export function laterLayer<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const loading = afterFirstPage(load);
  return function Layer(props: Props) {
    const [Loaded, setLoaded] = useState<ComponentType<Props>>();
    useEffect(() => void loading.then((layer) => setLoaded(() => layer)), []);
    return Loaded ? <Loaded {...props} /> : null;
  };
}
