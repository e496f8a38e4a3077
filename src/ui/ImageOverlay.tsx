import type { ReactNode } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import withCachedImage from './CachedImage';

interface Props extends Omit<ImageProps, 'style' | 'children'> {
  /** Of the box that the picture fills. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Words on a picture, with a veil between them. */
const ImageOverlay = ({ style, children, ...picture }: Props) => (
  <View style={style}>
    <Image aria-hidden fadeDuration={0} resizeMode="cover" {...picture} style={styles.picture} />
    <View style={styles.veil} />
    {children}
  </View>
);

export default withCachedImage(ImageOverlay);

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, top: -10 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});
