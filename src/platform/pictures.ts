import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';

/** A picture from the camera or the photo library. */
export interface Taken {
  uri: string;
  width: number;
  height: number;
}

/** The largest size that a picture is made to fit in, and how much of its detail is kept. */
export interface Fit {
  width: number;
  height: number;
  quality: number;
}
/** Pictures of the photo library arrive in this size. */
export const options: Fit = { width: 1200, height: 720, quality: 0.5 };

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

/** Lets the customer choose from their photos. Undefined when they don't. */
export async function pickPicture(): Promise<Taken | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], exif: false });
  return assets?.[0] && fitPicture(assets[0].uri, options);
}
