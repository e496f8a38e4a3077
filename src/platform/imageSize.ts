import { File } from 'expo-file-system';
import { Alert } from 'react-native';
import type { Language } from '@/shared/language';
import { imageSizeNotice } from '@/shared/validation';

/** Goes on with `accepted` when the picture may be sent. One whose size cannot be read counts as fit. */
export async function checkImageSize(path: string, accepted: (error?: unknown) => void, language?: Language) {
  let notice: ReturnType<typeof imageSizeNotice>;
  try {
    notice = imageSizeNotice(new File(path).info().size, language);
  } catch (error) {
    return accepted(error);
  }
  if (notice) Alert.alert(...notice);
  else accepted();
}
