import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { tone } from '../theme';

export interface BitmapProps {
  source?: { uri: string };
  style?: StyleProp<ImageStyle>;
}

/** A picture that fills its box and says nothing: lists have dozens of them. */
export const Bitmap = ({ source, style }: BitmapProps) => (
  <Image aria-hidden resizeMode="cover" source={source} style={[{ backgroundColor: tone.sky }, style]} />
);
