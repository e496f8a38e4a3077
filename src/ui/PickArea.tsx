import { TapArea } from './TapArea';
import type { TapProps } from './tap';

interface Props extends Omit<TapProps, 'role' | 'often'> {
  /** What the field is about. */
  label: string;
  /** What was chosen. */
  text?: string;
  isOpen: boolean;
  /** What it offers is still on its way. */
  busy?: boolean;
}

/** A field where something is chosen instead of typed: it says what it is about, and what it holds. */
export const PickArea = ({ label, text, isOpen, busy, ...rest }: Props) => (
  <TapArea
    {...rest}
    role="combobox"
    often
    label={text ? `${label}, ${text}` : label}
    aria-expanded={isOpen}
    aria-busy={busy}
  />
);
