import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TapArea } from './TapArea';
import type { TapProps } from './tap';
import { radius, tone } from './theme';

export interface TapCardProps extends Omit<TapProps, 'style'> {
  width?: DimensionValue;
  height?: DimensionValue;
  backgroundColor?: string;
  borderRadius?: number;
  borderColor?: string;
  /** The line lies inside the card: nothing moves when it comes. */
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
  content?: ReactNode;
}

/** A card of any size. Without `onPress` it is only a ground, and what stands on it takes the taps. */
export function TapCard({
  width,
  height,
  backgroundColor,
  borderRadius,
  borderColor = tone.border,
  borderWidth = 0,
  style,
  content,
  children,
  onPress,
  ...rest
}: TapCardProps) {
  const card = [
    styles.card,
    width !== undefined && { width },
    height !== undefined && { height },
    backgroundColor !== undefined && { backgroundColor },
    borderRadius !== undefined && { borderRadius },
    borderWidth > 0 && { boxShadow: `inset 0 0 0 ${borderWidth}px ${borderColor}` },
    style,
  ];
  const held = (backgroundColor ?? 'white') === 'white' ? { backgroundColor: tone.sky } : { opacity: 0.8 };
  if (!onPress) {
    return (
      <View style={card}>
        {content}
        {children}
      </View>
    );
  }
  return (
    <TapArea {...rest} onPress={onPress} style={(pressed) => [card, pressed && held]}>
      {content}
      {children}
    </TapArea>
  );
}

const styles = StyleSheet.create({ card: { backgroundColor: 'white', borderRadius: radius.card } });
