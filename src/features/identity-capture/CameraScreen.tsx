import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { Camera, type Shutter } from '@/platform/Camera';
import type { Taken } from '@/platform/pictures';
import { useLanguage, useText } from '@/store/hooks';
import { Header } from '@/ui/Header';
import { Icon } from '@/ui/Icon';
import { scale, tone } from '@/ui/theme';
import { CameraHead } from './CameraHead';
import { CameraPreview } from './CameraPreview';
import { NoCamera } from './NoCamera';
import { type Reported, recordPhotoPage, recordPhotoTap, reported } from './recordPhotos';
import { ShutterButton } from './ShutterButton';
import { turnCamera } from './texts';
import { useCapture } from './useCapture';

/** The page began with the bank book: the reports still call it so. */
const live: Reported = ['ndid take photo book bank', 'seven eleven step 6 upload book bank'];
const preview = reported('confirm taken photo');

interface Params {
  /** Gets the picture that the customer has decided for. */
  onPictureTaken: (picture: Taken) => void;
  /** The side that the camera starts on. */
  type: 'back' | 'front';
}

/** Takes one picture for whoever opened it. */
export default function CameraScreen({ route: { params = {} } }: PageProps<Params>) {
  const t = useText();
  const selectedLanguage = useLanguage();
  const { bottom } = useSafeAreaInsets();
  const shutter = useRef<Shutter>(null);
  const [facing, setFacing] = useState(params.type ?? 'back');
  const [isReady, setReady] = useState(false);
  const [taken, setTaken] = useState<Taken>();
  const { busy, capture } = useCapture();
  useEffect(() => {
    recordPhotoPage([preview[0], live[1]]);
  }, []);
  const leave = () => {
    recordPhotoTap(taken ? preview : live, 'icon chevron left', {}, true);
    back();
  };
  const take = () =>
    capture(async () => {
      const picture = await shutter.current?.take();
      recordPhotoTap(live, 'take photo');
      setTaken(picture);
    });
  const turn = () => {
    recordPhotoTap(live, 'switch camera');
    setFacing(facing === 'back' ? 'front' : 'back');
  };
  const retake = () => {
    recordPhotoTap(preview, 'retake');
    setReady(false);
    setTaken(undefined);
  };
  const use = () => {
    recordPhotoTap(preview, 'use this photo');
    if (taken) params.onPictureTaken?.(taken);
    back();
  };
  const head = (
    <Header
      stepBarEnabled={false}
      onLeftPress={leave}
      onRightPress={taken ? undefined : turn}
      rightLabel={t(turnCamera)}
      rightElement={<Icon name="camera-turn" size={scale(32)} color={tone.white} />}
    />
  );
  if (taken) {
    return (
      <CameraPreview uri={taken.uri} onRetakePress={retake} onUsePress={use} selectedLanguage={selectedLanguage}>
        {head}
      </CameraPreview>
    );
  }
  return (
    <Camera
      ref={shutter}
      facing={facing}
      onReady={() => setReady(true)}
      over={<CameraHead>{head}</CameraHead>}
      below={
        <View style={[styles.footer, { paddingBottom: scale(20) + bottom }]}>
          <ShutterButton busy={busy} disabled={!isReady} onPress={take} />
        </View>
      }
      without={(ask) => <NoCamera onAllow={ask} onLeave={leave} />}
    />
  );
}

const styles = StyleSheet.create({ footer: { alignItems: 'center', paddingTop: scale(20) } });
