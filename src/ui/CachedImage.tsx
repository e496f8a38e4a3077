import { type ComponentType, useEffect, useState } from 'react';
import { Image, type ImageProps } from 'react-native';
import { imageStorage } from '@/platform/imageStorage';
import { Bitmap } from './pictures/Bitmap';
import { DefaultArticleUri, DefaultImageUri } from './pictures/defaultImage';

interface Address {
  uri?: string;
}

/** What shows before the picture has been fetched. */
const first = (address: string, instead: string) =>
  imageStorage.find(address) ?? (address && !imageStorage.isInvalidUri(address) ? address : instead);

/** Lets a picture component show a picture of the back end: from its own file, and the default one where there is none. */
export default function withCachedImage<Props extends { source?: unknown }>(
  Picture: ComponentType<Props>,
  instead = DefaultImageUri,
) {
  return function WithCachedImage({ source, ...rest }: Omit<Props, 'source'> & { source?: Address | null }) {
    const address = source?.uri ?? '';
    const [found, setFound] = useState<{ address: string; uri: string }>();
    useEffect(() => {
      if (!address) return;
      let wanted = true;
      const show = (uri: string) => wanted && setFound({ address, uri });
      imageStorage.fetch(address).then(show, () => show(instead));
      return () => {
        wanted = false;
      };
    }, [address]);
    const uri = found?.address === address ? found.uri : first(address, instead);
    return <Picture {...(rest as unknown as Props)} source={{ uri }} />;
  };
}

export const CachedImage = withCachedImage<ImageProps>(Image);
/** The same for articles, which have another picture to stand in. */
export const ArticleImage = withCachedImage(Bitmap, DefaultArticleUri);
