import dayjs from 'dayjs';
import Marker, { ImageFormat, Position } from 'react-native-image-marker';
import watermark from '@/assets/photos/watermark.png';
import { checkImageSize } from '@/platform/imageSize';
import { pictureFiles } from '@/platform/pictureFiles';
import type { Taken } from '@/platform/pictures';
import { storage } from '@/platform/storage';
import { store } from '@/store';

interface Stamped extends Taken {
  /** The stamp tells the time as well as the day. */
  withTime?: boolean;
  /** Size of the watermark's picture. */
  imageWidth?: number;
  imageHeight?: number;
}

/** A copy that can be used for nothing else: the company's mark over half of the picture, with the day in its middle. */
export async function watermarkImage({ uri, width, height, withTime, ...mark }: Stamped) {
  const { imageWidth = 1504, imageHeight = 712 } = mark;
  const scale = height < width ? height / 2 / imageHeight : width / 2 / imageWidth;
  // The line that begins it moves the day just below the middle.
  const text = `\n${dayjs().format(withTime ? 'DD-MM-YYYY hh:mm:ss' : 'DD-MM-YYYY')}`;
  const position = { position: Position.center };
  const { uri: stamped } = await Marker.mark({
    backgroundImage: { src: { uri } },
    watermarks: [
      { type: 'image', src: watermark, scale, position },
      { type: 'text', text, position, style: { color: '#919191', fontSize: (imageHeight * scale) / 7 } },
    ],
    quality: 100,
    saveFormat: ImageFormat.jpg,
  });
  return stamped.startsWith('/') ? `file://${stamped}` : stamped;
}

/**
 * The way that each picture of a paper takes: it is stamped, and its size must be fit for sending; else the customer is told.
 * Undefined when it can't be used.
 */
export async function acceptPicture(taken: Taken, withTime?: boolean) {
  const uri = await watermarkImage({ ...taken, withTime });
  let accepted: string | undefined;
  const accept = () => {
    accepted = uri;
  };
  await checkImageSize(uri, accept, store.getState().globalReducer.selectedLanguage);
  return accepted;
}

/** Pictures that account opening keeps on the phone, for each customer. */
export type PictureKey = `imageUri_${'front' | 'back' | 'selfie' | 'passport'}`;
const keyOf = (key: PictureKey) => store.getState().auth.id + key;

/** Puts the picture in the place of the former one, and tells where it is from now on. */
export async function storePicture(key: PictureKey, uri: string) {
  const former = await storage.read(keyOf(key));
  const name = await pictureFiles.keep(uri);
  await storage.write(keyOf(key), name);
  if (former) pictureFiles.remove(former);
  return pictureFiles.find(name) ?? uri;
}

export async function storedPicture(key: PictureKey) {
  const name = await storage.read(keyOf(key));
  return name && pictureFiles.find(name);
}
