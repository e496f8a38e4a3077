import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { go, leave } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { Taken } from '@/platform/pictures';
import { LoadingModal } from '@/ui/LoadingModal';
import { recordPhotoTap } from './recordPhotos';
import { live, recordCamera, type Side, Viewfinder } from './Viewfinder';

/** The applicant photographs themselves. The next page shows the picture, and leads back here for another one. */
export default function Selfie({ route: { params: { isReKyc } = {} } }: PageProps<{ isReKyc: boolean }>) {
  // No camera runs below another page.
  const isInFront = useIsFocused();
  const { isFocused } = useNavigation();
  const [facing, setFacing] = useState<Side>('front');
  useEffect(() => {
    recordCamera();
    // The next page is there by the time that the picture is.
    import('./ShowSelfie');
  }, []);
  const goBack = () => {
    recordPhotoTap(live, 'icon chevron left', {}, true);
    leave({ dismiss: isReKyc });
  };
  const show = ({ uri }: Taken) => {
    if (isFocused()) go('ShowSelfie', { uri, isReKyc });
  };
  if (!isInFront) return <LoadingModal />;
  return <Viewfinder facing={facing} onTurn={setFacing} onTaken={show} onLeave={goBack} />;
}
