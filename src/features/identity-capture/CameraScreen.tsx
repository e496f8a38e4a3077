/*
 * Leads from the viewfinder to the preview and back, with taken as the switch between them:
 * without a picture the camera shows, with one the preview. A retake clears it, and a decision
 * hands the picture to the opener and closes the page.
 */
import { useEffect, useState } from 'react';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { Taken } from '@/platform/pictures';
import { useLanguage } from '@/store/hooks';
import { Header } from '@/ui/Header';
import { CameraPreview } from './CameraPreview';
import { recordPhotoTap } from './recordPhotos';
import { live, preview, recordCamera, type Side, Viewfinder } from './Viewfinder';

interface Params {
  /** Gets the picture that the customer has decided for. */
  onPictureTaken: (picture: Taken) => void;
  /** The side that the camera starts on. */
  type: Side;
}

/** Takes one picture for whoever opened it. */
export default function CameraScreen({ route: { params = {} } }: PageProps<Params>) {
  const selectedLanguage = useLanguage();
  // Kept here and not in Viewfinder, which is gone during the preview, so a retake starts on the
  // side last used.
  const [facing, setFacing] = useState(params.type ?? 'back');
  const [taken, setTaken] = useState<Taken>();
  useEffect(recordCamera, []);
  // Closes the page from either view; taken only decides which of the two the report names.
  const leave = () => {
    recordPhotoTap(taken ? preview : live, 'icon chevron left', {}, true);
    back();
  };
  if (!taken) return <Viewfinder facing={facing} onTurn={setFacing} onTaken={setTaken} onLeave={leave} />;
  const retake = () => {
    recordPhotoTap(preview, 'retake');
    setTaken(undefined);
  };
  // The opener gets the picture before the page closes.
  const use = () => {
    recordPhotoTap(preview, 'use this photo');
    params.onPictureTaken?.(taken);
    back();
  };
  return (
    <CameraPreview uri={taken.uri} onRetakePress={retake} onUsePress={use} selectedLanguage={selectedLanguage}>
      <Header stepBarEnabled={false} onLeftPress={leave} />
    </CameraPreview>
  );
}
