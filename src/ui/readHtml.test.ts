/*
 * Turns each block from `readHtml` into one short string, so that a whole document can be compared
 * as a plain list of lines.
 */
import { expect, test } from 'vitest';
import { type Block, readHtml } from './readHtml';

/** A block in short: "# " for a heading, the mark of a list, *strong words* and [links](address). */
const short = ({ pieces, heading, mark, picture }: Block) =>
  (picture ? `![](${picture})` : '') +
  (heading ? '# ' : '') +
  (mark ? `${mark} ` : '') +
  pieces
    .map(({ text, strong, link }) => (link ? `[${text}](${link})` : strong ? `*${text}*` : text))
    .join('')
    .trim();

// A row holds the markup and the blocks expected of it, in order. In the picture row, `img` opens
// a block for itself and an empty one after it, so "Above" and "below" land in separate blocks.
test.each([
  ['<h2>Bonds\n  first</h2><p>One <b>more</b> line</p>', ['# Bonds first', 'One *more* line']],
  ['<p>R&amp;D &#3647;5 &lt; &#x0E3F;6 &unknown;</p><p>&nbsp;</p>', ['R&D ฿5 < ฿6 &unknown;']],
  ['<ul><li><p>A</p></li><li>B<ol><li>C</li><li>D</li></ol></li></ul>E', ['• A', '• B', '1. C', '2. D', 'E']],
  ['Above<img style="width:960px" src="/a.png">below<br> it', ['Above', '![](/a.png)', 'below\nit']],
  ['<a class="x" href="https://a.example/?b=1&amp;c=2">A</a>', ['[A](https://a.example/?b=1&c=2)']],
  ["<a href='zolmapp://fundInfo'>A</a><a href=tel:020>B</a>", ['[A](zolmapp://fundInfo)[B](tel:020)']],
  ['<a href="javascript:alert(1)">A</a><a href=" java&#115;cript:x">B</a><a href="file:///a">C</a>', ['ABC']],
  ['<script>if (a < b) alert("<p>")</script><style>p {}</style><!-- <p>no</p> --><p onclick="x>y">A</p>', ['A']],
  ['2 < 3 and </p></b></ul><b>bold', ['2 < 3 and', '*bold*']],
])('%s', (html, blocks) => {
  // Compares count and order as well as words. `short` trims its line, so spaces at the ends of a
  // block do not count here.
  expect(readHtml(html).map(short)).toEqual(blocks);
});
