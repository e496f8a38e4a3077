import { StyleSheet, View } from 'react-native';
import { CameraButton } from '@/ui/CameraButton';
import { UserAvatar } from '@/ui/home/TopPanelUser';
import { size } from '@/ui/theme';

interface Props {
  /** Without one there is a drawing. */
  avatar?: string | null;
  takePhoto: () => void;
}

/** The applicant's selfie, and the way to another one. */
export const ProfileImage = ({ avatar, takePhoto }: Props) => (
  <View style={styles.portrait}>
    <UserAvatar round={size(104)} picture={avatar || null} />
    <CameraButton takePhoto={takePhoto} />
  </View>
);

const styles = StyleSheet.create({
  portrait: {
    alignSelf: 'center',
    width: size(104),
    height: size(104),
    marginBottom: size(8),
    justifyContent: 'center',
  },
});
