import { Image, type ImageSourcePropType } from 'react-native';

/** A picture that is a file, cropped to a square or to the proportion given. */
export function Photo({
  source,
  width = 120,
  ratio = 1,
}: {
  source: ImageSourcePropType;
  width?: number;
  ratio?: number;
}) {
  return <Image aria-hidden source={source} style={{ width, height: width / ratio }} />;
}
