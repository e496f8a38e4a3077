/*
 * Shows a selfie at full size, and either sends it or returns to the camera. Sending is a
 * dispatch, and the store's loading flag then swaps picture and button for an overlay. The header
 * stays in both states, so the customer can still turn back while sending runs.
 */
import { useRoute } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { go, removePage } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { cancelSendSelfie, sendSelfie } from '@/store/slices/onboarding';
import { CheckButton } from '@/ui/CheckButton';
import { Header } from '@/ui/Header';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { size } from '@/ui/theme';
import { CameraHead } from './CameraHead';

interface Params {
  /** Where the picture is. */
  uri: string;
  isReKyc: boolean;
}

/** The selfie that was just taken: it becomes the portrait of the application, or is taken again. */
export default function ShowSelfie({ route: { params: { uri = '', isReKyc } = {} } }: PageProps<Params>) {
  const dispatch = useAppDispatch();
  // Kept so that retake can name this very page for removal after another one has come to the
  // front.
  const { key } = useRoute();
  const { bottom } = useSafeAreaInsets();
  const isSending = useAppSelector(({ onboardingReducer }) => onboardingReducer.loading);
  // The order counts: a running send is cancelled first, then the camera is brought up, and last
  // this page is removed by its key. isReKyc goes along because Selfie uses it to decide how to
  // leave.
  const retake = () => {
    dispatch(cancelSendSelfie());
    // The camera lies below this page, unless this one was opened by itself.
    go('Selfie', { isReKyc });
    removePage(key);
  };
  return (
    <View style={styles.page}>
      {isSending ? (
        <ProcessingOverlay />
      ) : (
        <>
          <Image source={{ uri }} resizeMode="contain" style={StyleSheet.absoluteFill} />
          <CheckButton
            whiteButton
            onCheckPressed={() => dispatch(sendSelfie(uri))}
            style={[styles.accept, { bottom: bottom + size(24) }]}
          />
        </>
      )}
      <CameraHead>
        <Header onLeftPress={retake} />
      </CameraHead>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  accept: { position: 'absolute', right: size(24) },
});
