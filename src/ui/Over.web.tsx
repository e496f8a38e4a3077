import { type CSSProperties, type KeyboardEvent, useLayoutEffect, useRef } from 'react';
import type { OverProps } from './Over';

const layer: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  position: 'fixed',
  inset: 0,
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

/**
 * A layer over the whole app: what lies behind it can't be reached while it is there. The browser moves the focus into it,
 * keeps it there and gives it back.
 */
export function Over({ label, onClose, children }: OverProps) {
  const ref = useRef<HTMLDialogElement>(null);
  useLayoutEffect(() => {
    const dialog = ref.current;
    if (!dialog) return;
    dialog.showModal();
    // The layer itself takes the focus: no button of it is pressed by a key that was meant for the page.
    dialog.focus();
    return () => dialog.close();
  }, []);
  const closeByKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    event.stopPropagation();
    onClose?.();
  };
  return (
    <dialog
      ref={ref}
      aria-label={label}
      tabIndex={-1}
      style={layer}
      onKeyDown={closeByKey}
      onCancel={(event) => {
        event.preventDefault();
        onClose?.();
      }}
      // A browser closes by force what has refused to close before.
      onClose={({ currentTarget }) => currentTarget.isConnected && currentTarget.showModal()}
    >
      {children}
    </dialog>
  );
}
