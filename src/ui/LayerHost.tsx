import { type ReactNode, useSyncExternalStore } from 'react';
import { openLayers, watchLayers } from './layers';
import { Plane } from './Plane';

/** Draws the pages and, above them, all that lies over the app. One place for all: a phone shows one window of its own at a time. */
export function LayerHost({ children }: { children: ReactNode }) {
  const layers = useSyncExternalStore(watchLayers, openLayers);
  const front = layers.findLastIndex(({ label }) => label !== undefined);
  return (
    <>
      <Plane fills isBehind={front >= 0}>
        {children}
      </Plane>
      {layers.map(({ id, label, content }, index) => (
        <Plane key={id} fills={label !== undefined} isBehind={index < front} label={label}>
          {content}
        </Plane>
      ))}
    </>
  );
}
