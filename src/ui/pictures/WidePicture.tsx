import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import withCachedImage from '../CachedImage';
import { Bitmap, type BitmapProps } from './Bitmap';
import { DefaultArticleUri } from './defaultImage';

/** A picture as wide as its place, and as high as it is by nature. Most are 16:9, so that nothing moves when they come. */
export const WidePicture = withCachedImage<BitmapProps>(({ source, style }) => {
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
  return <Bitmap source={source} style={[{ width: '100%', aspectRatio: ratio }, style]} />;
}, DefaultArticleUri);
