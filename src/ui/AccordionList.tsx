import { type ReactNode, useState } from 'react';
import { Section } from './Section';

interface Props<Entry extends { title: string }> {
  list: readonly Entry[];
  /** What an open section holds; it may close it. */
  renderContent: (entry: Entry, close: () => void) => ReactNode;
  onOpen?: (entry: Entry) => void;
}

/** Titles that open what belongs to them, one at a time. */
export function AccordionList<Entry extends { title: string }>({ list, renderContent, onOpen }: Props<Entry>) {
  const [open, setOpen] = useState<number>();
  return list.map((entry, index) => {
    const turn = () => {
      setOpen(index === open ? undefined : index);
      if (index !== open) onOpen?.(entry);
    };
    return (
      <Section key={entry.title} title={entry.title} isOpen={index === open} onChange={turn}>
        {renderContent(entry, turn)}
      </Section>
    );
  });
}
