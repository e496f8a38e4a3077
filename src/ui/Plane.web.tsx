import { type CSSProperties, useLayoutEffect, useRef, useState } from 'react';
import { closeTopLayer } from './layers';
import type { PlaneProps } from './Plane';

addEventListener('keydown', (event) => {
  if (event.key === 'Escape' && closeTopLayer()) event.preventDefault();
});

const place: CSSProperties = { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 0 };
const whole: CSSProperties = { ...place, bottom: 0, display: 'flex', flexDirection: 'column' };

/** The pages, or something that lies over them. */
export function Plane({ fills, isBehind, label, children }: PlaneProps) {
  if (label !== undefined) return <Over {...{ isBehind, label, children }} />;
  return (
    <div inert={isBehind} style={fills ? whole : place}>
      {children}
    </div>
  );
}

/** It has no frame of its own, and covers the whole window, also beside the app. */
const over: CSSProperties = {
  ...whole,
  position: 'fixed',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 0,
  background: 'none',
  overflow: 'hidden',
};

function Over({ isBehind, label, children }: Omit<PlaneProps, 'fills'>) {
  const element = useRef<HTMLDialogElement>(null);
  const [opener] = useState(() => document.activeElement as HTMLElement | null);
  useLayoutEffect(() => {
    // The layer itself takes the focus: no button of it is pressed by a key that was meant for the page.
    element.current?.focus();
    // The page can be reached again a moment after the layer has gone.
    return () => queueMicrotask(() => opener?.focus({ preventScroll: true }));
  }, [opener]);
  return (
    <dialog open ref={element} aria-modal aria-label={label} tabIndex={-1} inert={isBehind} style={over}>
      {children}
    </dialog>
  );
}
