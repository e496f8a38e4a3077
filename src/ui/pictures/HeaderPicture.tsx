import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** Ground, then the falling and the rising strip. */
const papers = {
  blue: ['#0091DA', '#0087CD', '#1A9CDE'],
  deep: ['#024273', '#034E7E', '#005F90'],
};

/** Fills the head of a page behind its words: the company's mark, so large that only its strips are seen. */
export function HeaderPicture({ paper = 'blue' }: { paper?: keyof typeof papers }) {
  const [ground, falling, rising] = papers[paper];
  return (
    // On a phone, 100% leaves out the padding of the head: only an edge to edge box fills it.
    <View style={StyleSheet.absoluteFill} aria-hidden>
      <Svg width="100%" height="100%" viewBox="0 0 390 235" preserveAspectRatio="xMaxYMid slice">
        <Path fill={ground} d="M-600-600h1600v1600h-1600z" />
        <Path fill={falling} d="M96-40h104l87.3 178L226 268z" />
        <Path fill={rising} d="M226 268h104L476-40H372z" />
      </Svg>
    </View>
  );
}
