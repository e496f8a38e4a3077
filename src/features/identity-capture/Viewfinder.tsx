/*
 * Puts a header and a shutter over the camera and hands each picture to its parent. The parent
 * also owns the facing side: turning reports the opposite side and waits for the new prop. Without
 * access to the camera, NoCamera takes its place and gets the camera's own request to ask again.
 * The names for the activity records are kept here too, for the pages that use this view.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Camera, type Shutter } from '@/platform/Camera';
import type { Taken } from '@/platform/pictures';
import { useText } from '@/store/hooks';
import { Header } from '@/ui/Header';
import { Icon } from '@/ui/Icon';
import { scale, tone } from '@/ui/theme';
import { CameraHead } from './CameraHead';
import { NoCamera } from './NoCamera';
import { type Reported, recordPhotoPage, recordPhotoTap, reported } from './recordPhotos';
import { ShutterButton } from './ShutterButton';
import { turnCamera } from './texts';
import { useCapture } from './useCapture';

/** The page began with the bank book: the reports still call it so. */
export const live: Reported = ['ndid take photo book bank', 'seven eleven step 6 upload book bank'];
export const preview = reported('confirm taken photo');
/**
 * The page is recorded under the first name of preview and the second of live, while taps go under
 * live. A change to either constant therefore changes this record too.
 */
export const recordCamera = () => void recordPhotoPage([preview[0], live[1]]);

export type Side = 'back' | 'front';

interface Props {
  facing: Side;
  onTurn: (facing: Side) => void;
  onTaken: (picture: Taken) => void;
  onLeave: () => void;
}

/** What the camera sees, over the whole page, with all that it takes for one picture. */
export function Viewfinder({ facing, onTurn, onTaken, onLeave }: Props) {
  const t = useText();
  const { bottom } = useSafeAreaInsets();
  const shutter = useRef<Shutter>(null);
  const [isReady, setReady] = useState(false);
  const { busy, capture } = useCapture();
  // The work runs inside capture, whose busy state drives the shutter. The tap is recorded once
  // the camera has answered, even if it gave no picture, but onTaken is called just for a real
  // one.
  const take = () =>
    capture(async () => {
      const picture = await shutter.current?.take();
      recordPhotoTap(live, 'take photo');
      if (picture) onTaken(picture);
    });
  const turn = () => {
    recordPhotoTap(live, 'switch camera');
    onTurn(facing === 'back' ? 'front' : 'back');
  };
  return (
    <Camera
      ref={shutter}
      facing={facing}
      onReady={() => setReady(true)}
      over={
        <CameraHead>
          <Header
            stepBarEnabled={false}
            onLeftPress={onLeave}
            onRightPress={turn}
            rightLabel={t(turnCamera)}
            rightElement={<Icon name="camera-turn" size={scale(32)} color={tone.white} />}
          />
        </CameraHead>
      }
      below={
        <View style={[styles.footer, { paddingBottom: scale(20) + bottom }]}>
          <ShutterButton busy={busy} disabled={!isReady} onPress={take} />
        </View>
      }
      without={(ask) => <NoCamera onAllow={ask} onLeave={onLeave} />}
    />
  );
}

const styles = StyleSheet.create({ footer: { alignItems: 'center', paddingTop: scale(20) } });
