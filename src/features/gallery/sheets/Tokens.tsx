/*
 * Draws the theme's colours, spaces, corners and shadows straight from its values, so that a
 * change in the theme shows here by itself. Records of values go through drawn, which makes a
 * sample of each value, and on to Tiles. The spaces and the pairs of text colours are laid out by
 * hand, as they need words beside them or must be seen together.
 */
import { StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { chartColor } from '@/ui/fund/planChartColors';
import { GradientBackground } from '@/ui/Screen';
import { radius, shadow, size, tone } from '@/ui/theme';
import { drawn, Part, Tiles } from '../Part';

/**
 * The keys are the spaces themselves, before scaling, and are read back as numbers to draw the
 * bars. JavaScript lists such whole-number keys in rising order, so the rows run from 4 to 64
 * however the entries are written.
 */
const spaces = textTable({
  4: ['between a label and its tag', 'ระหว่างข้อความกับป้าย'],
  8: ['inside a thing', 'ภายในชิ้นเดียวกัน'],
  16: ['between things, inside a card', 'ระหว่างชิ้น และขอบในของการ์ด'],
  24: ['between groups, side of a page', 'ระหว่างกลุ่ม และขอบของหน้า'],
  32: ['before the button that ends a page', 'ก่อนปุ่มท้ายหน้า'],
  48: ['above the title; what a finger needs', 'เหนือหัวเรื่อง และพื้นที่แตะ'],
  64: ['around a mark or a picture', 'รอบตราหรือภาพ'],
});

const texts = textTable({
  read: ['Small text that must be read', 'ตัวอักษรเล็กที่ต้องอ่านได้ชัด'],
  space: ['Space', 'ระยะห่าง'],
});

/** A light colour, and the darker neighbour that takes over in small text. */
const neighbours = [
  ['faint', 'grey'],
  ['blue', 'deep'],
  ['gain', 'gainRead'],
  ['risk', 'riskRead'],
] as const;

/** Colour, space, corners and depth. */
export default function Tokens() {
  const t = useText();
  // The tones come first, then two samples that are no single colour. In slices the flex values
  // are 5, 4, 3 and 2, 14 in all, so the first colour takes 5/14 of the width, about 26 of 72. The
  // colour is also the key, so these four must differ.
  const colors = {
    ...drawn(tone, (backgroundColor) => <View style={[styles.color, { backgroundColor }]} />),
    gradient: (
      <View style={styles.color}>
        <GradientBackground />
      </View>
    ),
    slices: (
      <View style={styles.color}>
        {chartColor.slice(0, 4).map((backgroundColor, index) => (
          <View key={backgroundColor} style={{ flex: 5 - index, backgroundColor }} />
        ))}
      </View>
    ),
  };
  // The bars stand in a column of 72, wider than the longest bar of 64, so the words beside them
  // start at one line. In the last two parts the sample's own style comes after styles.card and
  // wins over it; flat adds nothing and shows the card without depth.
  return (
    <>
      <Part name="tone">
        <Tiles columns={4} of={colors} />
      </Part>
      <Part name={t(texts.read)}>
        <Card style={styles.neighbours}>
          {neighbours.map((pair) => (
            <View key={pair[0]}>
              {pair.map((name) => (
                <AppText key={name} type="t12" style={{ color: tone[name] }}>
                  {name}
                </AppText>
              ))}
            </View>
          ))}
        </Card>
      </Part>
      <Part name={t(texts.space)}>
        {Object.entries(spaces).map(([units, use]) => (
          <View key={units} style={styles.space}>
            <View style={{ width: size(72) }}>
              <View style={[styles.bar, { width: size(Number(units)) }]} />
            </View>
            <AppText type="t12" style={{ color: tone.grey }}>{`${units} · ${t(use)}`}</AppText>
          </View>
        ))}
      </Part>
      <Part name="radius">
        <Tiles columns={4} of={drawn(radius, (borderRadius) => <View style={[styles.card, { borderRadius }]} />)} />
      </Part>
      <Part name="shadow">
        <Tiles
          columns={4}
          of={drawn<object>({ flat: {}, ...shadow }, (depth) => <View style={[styles.card, depth]} />)}
        />
      </Part>
    </>
  );
}

/**
 * The edge of a colour is an inset shadow and no border, so it marks off light tones without
 * taking room from the slices inside.
 */
const styles = StyleSheet.create({
  color: {
    flexDirection: 'row',
    width: size(72),
    height: size(48),
    borderRadius: radius.card,
    overflow: 'hidden',
    boxShadow: `inset 0 0 0 1px ${tone.line}`,
  },
  neighbours: { flexDirection: 'row', justifyContent: 'space-between' },
  space: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  bar: { height: size(24), backgroundColor: tone.blue },
  card: { width: size(72), height: size(64), borderRadius: radius.card, backgroundColor: tone.white },
});
