import { StyleSheet, View } from 'react-native';
import { links } from '@/platform/links';
import { AppText } from './AppText';
import { size, tone } from './theme';

interface Piece {
  text: string;
  strong: boolean;
  /** A web page; any other kind of address is no link. */
  link?: string;
}

const signs: Readonly<Record<string, string>> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00a0' };
const plain = (text: string) =>
  text.replace(/&(?:#(\d{1,6})|(\w+));/g, (whole, code, name) =>
    code ? String.fromCodePoint(Math.min(Number(code), 0x10ffff)) : (signs[name] ?? whole),
  );

/** The lines of a short text of the service. Of its tags only those count that change how it reads. */
export function readHtml(html: string) {
  const lines: Piece[][] = [[]];
  let strong = 0;
  let link: string | undefined;
  const add = (text: string) => lines.at(-1)?.push({ text, strong: strong > 0, link });
  for (const [, closing, tag = '', rest = '', words] of html.matchAll(/<(\/?)(\w+)([^>]*)>|([^<]+)/g)) {
    const name = tag.toLowerCase();
    if (words) add(plain(words.replace(/\s+/g, ' ')));
    else if (['p', 'div', 'li', 'br'].includes(name)) {
      lines.push([]);
      if (name === 'li' && !closing) add('•  ');
    } else if (name === 'strong' || name === 'b') strong += closing ? -1 : 1;
    else if (name === 'a') link = closing ? undefined : rest.match(/href=["'](https?:[^"']+)/i)?.[1];
  }
  return lines.filter((line) => line.some(({ text }) => text.trim()));
}

/** Shows such a text in the type of the app. */
export const HtmlText = ({ html }: { html: string }) => (
  <View style={styles.lines}>
    {readHtml(html).map((line, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
      <AppText key={index} style={styles.line}>
        {line.map(({ text, strong, link }, place) => (
          <AppText
            // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
            key={place}
            role={link ? 'link' : undefined}
            onPress={link ? () => links.open(link) : undefined}
            style={[styles.line, strong && styles.strong, link !== undefined && styles.link]}
          >
            {text}
          </AppText>
        ))}
      </AppText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: size(8) },
  line: { fontSize: size(13), lineHeight: size(24), fontWeight: '700' },
  strong: { fontSize: size(18) },
  link: { color: tone.deep, textDecorationLine: 'underline' },
});
