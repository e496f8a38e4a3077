import { StyleSheet, View } from 'react-native';
import { Fold } from './Fold';
import { Path, Svg } from './lines';

const strips = ['M0 0h8l6.7 15.2L10.5 24z', 'M10.5 24h8l11-24h-8z'];
const colors = { white: ['#035FA4', '#0091DA'], blue: ['#99D3F0', '#FFFFFF'] };
const folding = { white: ['#66C9E1', '#0091DA'], blue: colors.blue };

interface Props {
  size?: number;
  /** The ground it lies on. */
  on?: keyof typeof colors;
  /** Something loads: the strips fold, one after the other. */
  spinning?: boolean;
}

/** The company's mark. With its name it is the drawing `wordmark`. */
export function Logo({ size = 120, on = 'white', spinning }: Props) {
  return (
    <View aria-hidden style={{ width: size, height: size * 0.8 }}>
      {strips.map((d, index) => {
        const strip = (
          <Svg key={d} width={size} height={size * 0.8} viewBox="0 0 30 24" style={StyleSheet.absoluteFill}>
            <Path fill={(spinning ? folding : colors)[on][index]} d={d} />
          </Svg>
        );
        return spinning ? (
          <Fold key={d} delay={index * 300}>
            {strip}
          </Fold>
        ) : (
          strip
        );
      })}
    </View>
  );
}
