import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import Marker, { ImageFormat, Position } from 'react-native-image-marker';
import { type Fit, options, type Stamp, type Taken } from './pictureSizes';

export * from './pictureSizes';

/** The picture as a file that fits. A small one keeps its size. */
export async function fitPicture(uri: string, { quality, ...box }: Fit): Promise<Taken> {
  let picture = await ImageManipulator.manipulate(uri).renderAsync();
  const scale = Math.min(box.width / picture.width, box.height / picture.height);
  if (scale < 1) {
    const width = Math.round(picture.width * scale);
    picture = await ImageManipulator.manipulate(picture).resize({ width }).renderAsync();
  }
  return picture.saveAsync({ compress: quality, format: SaveFormat.JPEG });
}

/** A copy of the picture with the stamp on it. */
export async function stampPicture({ uri, width, height }: Taken, { mark, scale, words, ...style }: Stamp) {
  const position = { position: Position.center };
  const { uri: stamped } = await Marker.mark({
    // Android would enlarge a picture of unknown size, and not the mark with it.
    backgroundImage: { src: { uri, width, height } },
    watermarks: [
      { type: 'image', src: mark, scale, position },
      // The line that begins it moves the words down.
      { type: 'text', text: `\n${words}`, position, style },
    ],
    quality: 100,
    saveFormat: ImageFormat.jpg,
  });
  return stamped.startsWith('/') ? `file://${stamped}` : stamped;
}

/** Lets the customer choose from their photos, and tells as soon as they have. Undefined when they don't. */
export async function pickPicture(chosen?: () => void): Promise<Taken | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], exif: false });
  if (!assets?.[0]) return undefined;
  chosen?.();
  return fitPicture(assets[0].uri, options);
}
