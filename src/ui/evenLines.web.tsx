import type { CSSProperties } from 'react';

const even: CSSProperties = { display: 'block', textWrap: 'balance' };

/** Lines of a text that don't fit are broken into parts of about the same length. A browser does so line by line. */
export const evenLines = (text: string) =>
  text.split(/(?<=\n)/).map((line) => (
    <span key={line} style={even}>
      {line}
    </span>
  ));
