import type { Language } from '@/shared/language';
import { imageSizeNotice } from '@/shared/validation';

/** Goes on with `accepted` when the picture may be sent. One whose size cannot be read counts as fit. */
export async function checkImageSize(path: string, accepted: (error?: unknown) => void, language?: Language) {
  let notice: ReturnType<typeof imageSizeNotice>;
  try {
    const picture = await fetch(path).then((response) => response.blob());
    notice = imageSizeNotice(picture.size, language);
  } catch (error) {
    return accepted(error);
  }
  if (notice) window.alert(notice.join('\n'));
  else accepted();
}
