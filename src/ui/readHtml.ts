import { isLink } from '@/platform/openLink';

export interface Piece {
  text: string;
  strong: boolean;
  link?: string;
}

/** A paragraph, or what else stands on lines of its own. */
export interface Block {
  pieces: Piece[];
  heading?: boolean;
  /** Stands before an entry of a list. */
  mark?: string;
  /** The address of a picture, which has no words. */
  picture?: string;
}

const signs: Readonly<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  hellip: '…',
  bull: '•',
};
const plain = (text: string) =>
  text.replace(/&(?:#(\d{1,7}|x[\da-f]{1,6})|(\w+));/gi, (whole, code, name) =>
    code ? String.fromCodePoint(Math.min(Number(code.replace(/^x/i, '0x')), 0x10ffff)) : (signs[name] ?? whole),
  );

/** What nobody is to read, and nothing here ever runs. */
const unseen = /<!--[\s\S]*?-->|<(script|style|head|title|template|iframe|svg)\b[\s\S]*?<\/\1\s*>/gi;
const parts = /<(\/?)([a-z]\w*)((?:"[^"]*"|'[^']*'|[^'">])*)>|[^<]+|</gi;

function attribute(tag: string, name: string) {
  const [, , quoted, bare] = new RegExp(`\\s${name}\\s*=\\s*(?:(["'])(.*?)\\1|([^\\s"']+))`, 'is').exec(tag) ?? [];
  return plain(quoted ?? bare ?? '').trim();
}

/** The paragraphs of a text of the service. Of its tags only those count that change how it reads. */
export function readHtml(html: string) {
  let block: Block = { pieces: [] };
  const blocks = [block];
  /** The last number of each list that is open; none where its entries have dots. */
  const lists: (number | undefined)[] = [];
  let strong = 0;
  let link: string | undefined;
  const begin = (more?: Partial<Block>) => {
    block = { pieces: [], ...more };
    blocks.push(block);
  };
  const add = (text: string) => {
    const follows = /[^ \n]$/.test(block.pieces.at(-1)?.text ?? '');
    const words = follows ? text : text.replace(/^ /, '');
    if (words) block.pieces.push({ text: words, strong: strong > 0, link });
  };
  for (const [all, closing, tag, rest = ''] of html.replace(unseen, '').matchAll(parts)) {
    const name = tag?.toLowerCase();
    if (!name) add(plain(all.replace(/[ \t\r\n]+/g, ' ')));
    else if (name === 'br') add('\n');
    else if (name === 'strong' || name === 'b') strong = Math.max(0, strong + (closing ? -1 : 1));
    else if (name === 'a') {
      const address = closing ? '' : attribute(rest, 'href');
      link = isLink(address) ? address : undefined;
    } else if (name === 'img') {
      begin({ picture: attribute(rest, 'src') });
      begin();
    } else if (/^h[1-6]$/.test(name)) begin({ heading: !closing });
    else if (name === 'ul' || name === 'ol') {
      if (closing) lists.pop();
      else lists.push(name === 'ol' ? 0 : undefined);
      begin();
    } else if (name === 'li') {
      const last = lists.at(-1);
      if (!closing && last !== undefined) lists[lists.length - 1] = last + 1;
      begin(closing ? undefined : { mark: last === undefined ? '•' : `${last + 1}.` });
    } else if (name === 'td' || name === 'th') add(' ');
    // What only wraps the words of an entry or a heading leaves them in their place.
    else if (/^(p|div|tr|table|blockquote|section|figure|figcaption)$/.test(name) && block.pieces.length > 0) begin();
  }
  return blocks.filter(({ picture, pieces }) => picture || pieces.some(({ text }) => text.trim()));
}
