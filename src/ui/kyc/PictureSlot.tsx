import { type ComponentProps, useMemo, useRef } from 'react';
import { requestPermission } from '@/platform/permissions';
import { waysToPicture } from '@/services/account-opening/documentPictures';
import { PhotoBox } from '../pictures/PhotoBox';

interface Props extends Omit<ComponentProps<typeof PhotoBox>, 'onCameraPress' | 'onUploadPress'> {
  /** Gets where the new picture is, stamped and fit for sending. */
  onPicture: (uri: string) => unknown;
  /** A picture that can't be stamped serves as it is. */
  takesUnstamped?: boolean;
  /** Asks for the camera here: who refuses stays on the page. */
  asksFirst?: boolean;
}

/** The place of one picture in a form. */
export function PictureSlot({ onPicture, takesUnstamped, asksFirst, ...box }: Props) {
  const accepted = useRef(onPicture);
  accepted.current = onPicture;
  const ways = useMemo(() => waysToPicture((uri) => accepted.current(uri), { takesUnstamped }), [takesUnstamped]);
  const { onCameraPress: openCamera, onUploadPress } = ways;
  // Its own page says what is wrong with a camera that can't be asked for.
  const onCameraPress = asksFirst ? () => requestPermission('camera', openCamera, openCamera) : openCamera;
  return <PhotoBox borderStyle="dashed" {...box} onCameraPress={onCameraPress} onUploadPress={onUploadPress} />;
}
