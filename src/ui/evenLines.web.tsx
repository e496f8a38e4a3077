import type { CSSProperties, ReactNode } from 'react';

const even: CSSProperties = { display: 'block', textWrap: 'balance' };

/**
 * Lines of a text that don't fit are broken into parts of about the same length. A browser does so line by line. `end` stands
 * behind the last word.
 */
export const evenLines = (text: string, end?: ReactNode) =>
  text.split(/(?<=\n)/).map((line, place, { length }) => (
    <span key={line} style={even}>
      {line}
      {place === length - 1 && end}
    </span>
  ));
