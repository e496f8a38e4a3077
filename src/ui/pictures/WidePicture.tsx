import { useEffect, useState } from 'react';
import { Image, type ImageProps } from 'react-native';
import withCachedImage from '../CachedImage';
import { DefaultArticleUri } from './defaultImage';

interface Props {
  source?: { uri: string };
  style?: ImageProps['style'];
}

/** A picture as wide as its place, and as high as it is by nature. Most are 16:9, so that nothing moves when they come. */
export const WidePicture = withCachedImage<Props>(({ source, style }) => {
  const [ratio, setRatio] = useState(16 / 9);
  const uri = source?.uri;
  useEffect(() => {
    let wanted = true;
    if (uri)
      Image.getSize(
        uri,
        (width, height) => wanted && height > 0 && setRatio(width / height),
        () => {},
      );
    return () => {
      wanted = false;
    };
  }, [uri]);
  return <Image aria-hidden source={source} style={[{ width: '100%', aspectRatio: ratio }, style]} />;
}, DefaultArticleUri);
