import type { CSSProperties, ReactNode } from 'react';

const even: CSSProperties = { display: 'block', textWrap: 'balance' };

/**
 * A browser takes each of these for two words: what provident funds are called, the company, risk, new money, and the length of
 * a password.
 */
const unbroken = /(เลี้ยงชีพ|วาร์เนล|ความเสี่ยง|เข้าใหม่|\d+-\d+(?: ตัวอักษร)?|ตัวอักษร)/;
const inOnePiece = (line: string) =>
  line.split(unbroken).map((part, place) =>
    place % 2 ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place
      <span key={place} style={{ whiteSpace: 'nowrap' }}>
        {part}
      </span>
    ) : (
      part
    ),
  );

/**
 * Lines of a text that don't fit are broken into parts of about the same length. A browser does so line by line. `end` stands
 * behind the last word.
 */
export const evenLines = (text: string, end?: ReactNode) =>
  text.split(/(?<=\n)/).map((line, place, { length }) => (
    <span key={line} style={even}>
      {inOnePiece(line)}
      {place === length - 1 && end}
    </span>
  ));
