import dayjs from 'dayjs';
import watermark from '@/assets/photos/watermark.png';
import { go } from '@/navigation/go';
import { checkImageSize } from '@/platform/imageSize';
import { pickPicture, stampPicture, type Taken } from '@/platform/pictures';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { showAlert } from '@/store/slices/global';
import { toggleLoader } from '@/store/slices/onboarding';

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
      if (isChosen) store.dispatch(showAlert(text(texts.unreadable)));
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
