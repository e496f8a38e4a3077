import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLink } from '@/platform/openLink';
import { AppText } from './AppText';
import { WidePicture } from './pictures/WidePicture';
import { type Block, readHtml } from './readHtml';
import { radius, size, tone, type } from './theme';

/** How far a block stands from the one above. */
function distance(block: Block, above?: Block) {
  if (!above) return 0;
  if (block.heading) return size(24);
  if (above.heading) return size(8);
  return block.mark && above.mark ? 0 : size(16);
}

interface Props {
  html: string;
  /** Articles are read at length, in a plan strong words are titles, and terms have one size and weight for all. */
  kind?: keyof typeof kinds;
}

/** Shows a text of the service in the type of the app. */
export function HtmlText({ html, kind = 'advice' }: Props) {
  const blocks = useMemo(() => readHtml(html), [html]);
  const [line, strong] = kinds[kind];
  const words = ({ pieces, heading }: Block) => (
    <AppText role={heading ? 'heading' : undefined} style={[line, heading && styles.heading]}>
      {pieces.map(({ text, strong: isStrong, link }, place) => (
        <AppText
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
          key={place}
          role={link ? 'link' : undefined}
          onPress={link ? () => openLink(link) : undefined}
          style={[line, heading ? styles.heading : isStrong && strong, link !== undefined && styles.link]}
        >
          {text}
        </AppText>
      ))}
    </AppText>
  );
  return (
    <View>
      {blocks.map((block, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a block is its place
        <View key={place} style={[styles.block, { marginTop: distance(block, blocks[place - 1]) }]}>
          {block.mark && <AppText style={[line, styles.mark]}>{block.mark}</AppText>}
          {block.picture ? (
            <WidePicture source={{ uri: block.picture }} style={styles.picture} />
          ) : (
            <View style={styles.words}>{words(block)}</View>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row' },
  mark: { minWidth: size(16) },
  words: { flex: 1 },
  picture: { borderRadius: radius.field },
  line: { fontSize: size(13), lineHeight: size(24), fontWeight: '700' },
  large: { fontSize: size(18) },
  regular: { ...type.t12, lineHeight: size(24) },
  bold: { fontWeight: '600' },
  even: { ...type.t12, color: '#000000' },
  heading: type.b16,
  link: { color: tone.deep, textDecorationLine: 'underline' },
});

/** How each kind of text is set, and what is strong in it. */
const kinds = {
  advice: [styles.line, styles.large],
  article: [styles.regular, styles.bold],
  plan: [styles.regular, [styles.bold, styles.large]],
  terms: [styles.even, undefined],
} as const;
