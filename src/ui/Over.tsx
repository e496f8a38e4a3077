import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export interface OverProps {
  /** Said by a screen reader as it opens. */
  label: string;
  /** The phone's back button, or Escape. Without it the layer stays until what stands on it has been answered. */
  onClose?: () => void;
  children: ReactNode;
}

/** A layer over the whole app: what lies behind it can't be reached while it is there. */
export const Over = ({ label, onClose, children }: OverProps) => (
  <Modal visible transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onClose} aria-label={label}>
    {children}
  </Modal>
);
