import dayjs from 'dayjs';
import watermark from '@/assets/photos/watermark.png';
import { go } from '@/navigation/go';
import { checkImageSize } from '@/platform/imageSize';
import { pictureFiles } from '@/platform/pictureFiles';
import { pickPicture, stampPicture, type Taken } from '@/platform/pictures';
import { storage } from '@/platform/storage';
import { text } from '@/shared/language';
import { oneAtATime } from '@/shared/oneAtATime';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { showAlert } from '@/store/slices/global';
import { toggleLoader } from '@/store/slices/onboarding';
import { pictureOnRecord } from './picturesOnRecord';

const texts = textTable({
  unreadable: ['This picture can’t be read. Please choose another one.', 'ไม่สามารถเปิดรูปภาพนี้ได้ กรุณาเลือกรูปภาพอื่น'],
});

interface Stamped extends Taken {
  /** The stamp tells the time as well as the day. */
  withTime?: boolean;
  /** Size of the watermark's picture. */
  imageWidth?: number;
  imageHeight?: number;
}

/** A copy that can be used for nothing else: the company's mark over half of the picture, with the day in its middle. */
export async function watermarkImage({ withTime, imageWidth = 1504, imageHeight = 712, ...picture }: Stamped) {
  const { width, height } = picture;
  const scale = height < width ? height / 2 / imageHeight : width / 2 / imageWidth;
  return stampPicture(picture, {
    mark: watermark,
    scale,
    words: dayjs().format(withTime ? 'DD-MM-YYYY hh:mm:ss' : 'DD-MM-YYYY'),
    fontSize: (imageHeight * scale) / 7,
    color: '#919191',
  });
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

/**
 * What the two buttons of a `PhotoBox` do: each leads to a picture, and tells where the stamped one is. The page waits until
 * it has that: whatever is sent before would go without the picture.
 */
export function waysToPicture(
  accepted: (uri: string) => unknown,
  { withTime, takesUnstamped }: { withTime?: boolean; takesUnstamped?: boolean } = {},
) {
  let isChosen = false;
  const wait = () => {
    isChosen = true;
    store.dispatch(toggleLoader(true));
  };
  const stamp = (taken: Taken) =>
    acceptPicture(taken, withTime).catch((error) => {
      if (takesUnstamped) return taken.uri;
      throw error;
    });
  const accept = async (taking: Promise<Taken | undefined> | Taken) => {
    try {
      const taken = await taking;
      const uri = taken && (await stamp(taken));
      if (uri) await accepted(uri);
    } catch (error) {
      console.warn('No picture was taken.', error);
      if (isChosen) store.dispatch(showAlert({ type: 'error', title: '', message: text(texts.unreadable) }));
    } finally {
      isChosen = false;
      store.dispatch(toggleLoader(false));
    }
  };
  return {
    onCameraPress: () =>
      go('CameraScreen', {
        onPictureTaken(taken: Taken) {
          wait();
          return accept(taken);
        },
      }),
    onUploadPress: () => accept(pickPicture(wait)),
  };
}

/** Pictures that account opening keeps on the phone, for each customer. */
const keys = [
  'imageUri_front',
  'imageUri_back',
  'imageUri_selfie',
  'imageUri_passport',
  // The one that is printed on the card, as a shop has read it
  '_image_on_id_card',
] as const;
export type PictureKey = (typeof keys)[number];
const keyOf = (key: PictureKey) => store.getState().auth.id + key;

/** What is asked for while another picture is being kept, waits for that one. */
const inTurn = oneAtATime();

/** Puts the picture in the place of the former one, and tells where it is from now on. */
export const storePicture = (key: PictureKey, uri: string) =>
  inTurn(async () => {
    const former = await storage.read(keyOf(key));
    const name = await pictureFiles.keep(uri);
    await storage.write(keyOf(key), name);
    if (former) pictureFiles.remove(former);
    return pictureFiles.find(name) ?? uri;
  });

export const storedPicture = (key: PictureKey) =>
  inTurn(async () => {
    const name = await storage.read(keyOf(key));
    return name && pictureFiles.find(name);
  });

/** Where a picture of the application is to be seen: on this phone, else with the company. */
export const knownPicture = async (key: PictureKey) => (await storedPicture(key)) || pictureOnRecord(key);

/** For an application that begins anew. */
export const forgetPictures = () =>
  inTurn(async () => {
    for (const key of keys) {
      const name = await storage.take(keyOf(key));
      if (name) pictureFiles.remove(name);
    }
  });
