import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { widthPercentageToDP } from '../theme';

/** Five facets of a half circle around (100, 100), from nothing on the left to all on the right. */
const facets = ['#BDE4FC', '#94D8FA', '#62B5E5', '#0091DA', '#035FA4'];
const gap = 1.5;
const point = (degrees: number, radius: number) => {
  const angle = (degrees * Math.PI) / 180;
  return `${(100 - radius * Math.cos(angle)).toFixed(1)} ${(100 - radius * Math.sin(angle)).toFixed(1)}`;
};
const facet = (index: number) => {
  const [from, to] = [index * 36 + gap, (index + 1) * 36 - gap];
  return `M${point(from, 96)}L${point(to, 96)}L${point(to, 72)}L${point(from, 72)}z`;
};

interface Props {
  /** How far the needle turns, in degrees: half the dial is 90, its end 180. */
  angle: number;
  width?: number;
}

/** A half-circle dial whose needle swings from its start to the score. */
export function ScoreGauge({ angle, width = widthPercentageToDP(60) }: Props) {
  const swing = useRef(new Animated.Value(0)).current;
  const end = Math.min(Number(angle) || 0, 180);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new score swings anew
  useEffect(() => {
    swing.setValue(0);
    const move = Animated.timing(swing, {
      toValue: 1,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    let shown = true;
    AccessibilityInfo.isReduceMotionEnabled().then((less) => {
      if (less) swing.setValue(1);
      else if (shown) move.start();
    });
    return () => {
      shown = false;
      move.stop();
    };
  }, [swing, end]);
  const rotate = swing.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${end}deg`] });
  return (
    <View aria-hidden style={{ width, height: width * 0.56 }}>
      <Svg width={width} height={width * 0.56} viewBox="0 0 200 112">
        {facets.map((color, index) => (
          <Path key={color} fill={color} d={facet(index)} />
        ))}
      </Svg>
      <Animated.View style={[styles.needle, { width, height: width, transform: [{ rotate }] }]}>
        <Svg width={width} height={width} viewBox="0 0 200 200">
          <Path fill="#034170" d="M38 100l62-7 11 7-11 7z" />
          <Path fill="#035FA4" d="M38 100l62-7 11 7z" />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ needle: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' } });
