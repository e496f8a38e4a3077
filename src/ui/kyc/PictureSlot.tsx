import { type ComponentProps, useMemo, useRef } from 'react';
import { waysToPicture } from '@/services/documentPictures';
import { PhotoBox } from '../pictures/PhotoBox';

interface Props extends Omit<ComponentProps<typeof PhotoBox>, 'onCameraPress' | 'onUploadPress'> {
  /** Gets where the new picture is, stamped and fit for sending. */
  onPicture: (uri: string) => unknown;
  /** A picture that can't be stamped serves as it is. */
  takesUnstamped?: boolean;
}

/** The place of one picture in a form. */
export function PictureSlot({ onPicture, takesUnstamped, ...box }: Props) {
  const accepted = useRef(onPicture);
  accepted.current = onPicture;
  const ways = useMemo(() => waysToPicture((uri) => accepted.current(uri), { takesUnstamped }), [takesUnstamped]);
  return <PhotoBox borderStyle="dashed" {...box} {...ways} />;
}
