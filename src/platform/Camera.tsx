import { CameraView } from 'expo-camera';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCameraAccess } from './cameraAccess';
import { cameraSize, fitPicture, type Taken } from './pictures';

export interface Shutter {
  /** Fails when the camera does. */
  take: () => Promise<Taken>;
}

interface Props {
  ref: Ref<Shutter>;
  facing: 'back' | 'front';
  flash?: boolean;
  onReady?: () => void;
  /** Lies over what it sees. */
  over?: ReactNode;
  /** Stands below it. */
  below?: ReactNode;
  /** Takes the place of all that while the camera can't be used. `ask` leads to where it can be allowed. */
  without: (ask: () => void) => ReactNode;
}

/** What the camera sees, and the controls around it. */
export function Camera({ ref, facing, flash, onReady, over, below, without }: Props) {
  const view = useRef<CameraView>(null);
  const { isAllowed, ask, refuse } = useCameraAccess();
  useImperativeHandle(ref, () => ({
    async take() {
      const picture = await view.current?.takePictureAsync({ quality: cameraSize.quality, imageType: 'jpg' });
      if (!picture) throw new Error('There is no camera yet.');
      return fitPicture(picture.uri, cameraSize);
    },
  }));
  if (isAllowed === false) return without(ask);
  return (
    <View style={styles.page}>
      <View style={styles.page}>
        {isAllowed && (
          <CameraView
            ref={view}
            facing={facing}
            flash={flash ? 'on' : 'off'}
            onCameraReady={onReady}
            onMountError={refuse}
            style={StyleSheet.absoluteFill}
          />
        )}
        {over}
      </View>
      {below}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#000' } });
