import { StyleSheet, type ViewStyle } from 'react-native';
import { go } from '@/navigation/go';
import { useText } from '@/store/hooks';
import { Icon } from './Icon';
import { TapArea } from './TapArea';
import { radius, shadow, size, tone } from './theme';

const changePicture = { english: 'Change profile picture', thai: 'เปลี่ยนภาพโปรไฟล์' };

interface Props {
  /** Takes the place of the camera for the profile picture. */
  takePhoto?: () => void;
  style?: ViewStyle;
}

/** Lies on the edge of a portrait. */
export function CameraButton({ takePhoto = () => go('take_photo', { data: 'profile' }), style }: Props) {
  const t = useText();
  return (
    <TapArea
      label={t(changePicture)}
      hitSlop={size(8)}
      onPress={takePhoto}
      style={(pressed) => [styles.camera, pressed && styles.pressed, style]}
    >
      <Icon name="camera" size={size(20)} color={tone.white} />
    </TapArea>
  );
}

const styles = StyleSheet.create({
  camera: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: size(32),
    height: size(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: tone.deep,
    ...shadow.lift,
  },
  pressed: { backgroundColor: tone.press },
});
