/*
 * Shows a picture after it was taken and lets the customer use it or go back for another. The
 * route's name picks a step from a table, and that step supplies the words, the storage key and
 * the handlers, so one component serves several pages. A hook shows the new picture and stores it,
 * or reads the stored one when the page comes back into focus. While the store reports sending, an
 * overlay replaces picture and buttons, so nothing can be submitted twice from here.
 */
import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Image, View } from 'react-native';
import type { PageProps } from '@/navigation/pages';
import { storedPicture, storePicture } from '@/services/account-opening/applicationPictures';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { Screen } from '@/ui/Screen';
import { cardWidth, radius, screenHeight, size } from '@/ui/theme';
import { PhotoButtons } from './PhotoButtons';
import { photoStepStyles } from './photoStepStyles';
import { type Confirmation, confirmations, openStep } from './photoSteps';
import { recordPhotoTap } from './recordPhotos';

const takeFirst = { english: 'Please take a photo first', thai: 'กรุณาถ่ายภาพก่อน' };

/** The picture as it is kept. One that was just taken shows at once, and is kept only once: it may be replaced elsewhere. */
function useKeptPicture(key: Confirmation['keeps'], taken?: string) {
  const kept = useRef<string>(undefined);
  const [picture, setPicture] = useState<string | null>();
  // Runs at each focus, and again if the key or the picture changes meanwhile. With a new picture
  // 'a' it shows and stores 'a'; on the next focus kept already holds 'a', so the stored picture
  // is read instead. Without useCallback it would run after every render.
  useFocusEffect(
    useCallback(() => {
      // Storage may answer after the page has lost focus or got another picture. The cleanup turns
      // this off, so that a late answer can't overwrite the newer state.
      let wanted = true;
      const show = (uri: string | null) => wanted && setPicture(uri);
      if (taken && taken !== kept.current) {
        kept.current = taken;
        setPicture(taken);
        // If storing fails the picture is taken off the page again, since going on would rely on a
        // copy that was not kept.
        storePicture(key, taken).catch(() => show(null));
      } else storedPicture(key).then(show);
      return () => {
        wanted = false;
      };
    }, [key, taken]),
  );
  return picture;
}

/** The whole picture, as wide as its card. On a short screen it gets smaller, so that the buttons stay in sight. */
function WholePicture({ uri }: { uri: string }) {
  // Three to four is assumed until the real size is known, and stays if the size can't be read.
  const [ratio, setRatio] = useState(3 / 4);
  useEffect(() => {
    Image.getSize(
      uri,
      (width, height) => setRatio(width / height),
      () => {},
    );
  }, [uri]);
  const width = cardWidth - size(16);
  // The height is limited first and the width follows from it, so the proportions hold. With a
  // width of 320 and a ratio of 0.75 the full height would be about 427; if the screen leaves 320,
  // the picture becomes 240 by 320. The limit never falls below size(280).
  const height = Math.min(width / ratio, Math.max(size(280), screenHeight - size(380)));
  return (
    <Image
      role="img"
      source={{ uri }}
      style={{ width: height * ratio, height, alignSelf: 'center', borderRadius: radius.card }}
    />
  );
}

interface Params {
  /** The picture that was just taken. */
  sendImageUri: string;
}

/** Shows the picture that was taken: it is used, or taken again. */
export default function PhotoConfirmation({ route: { params = {} } }: PageProps<Params>) {
  const t = useText();
  // The cast hides a missing entry: each route that shows this page needs its name in
  // confirmations, or the next line throws.
  const step = confirmations[useRoute().name] as Confirmation;
  const { head, caption, keeps, taps, leave, retake, next } = step;
  const isSending = useAppSelector(({ onboardingReducer }) => onboardingReducer.loading);
  const picture = useKeptPicture(keeps, params.sendImageUri);
  useEffect(() => openStep(step), [step]);
  // Builds a handler that records the tap before it moves on. A step without taps moves on
  // unrecorded.
  const pressing = (element: string, type: string, then: () => void) => () => {
    if (taps) recordPhotoTap(taps, element, { type });
    then();
  };
  const header = (
    <Header
      ofForm
      stepBarEnabled={false}
      headerTitle={t(head)}
      onLeftPress={pressing('icon chevron left', 'icon', leave)}
    />
  );
  if (isSending) {
    return (
      <Screen ground="blue" header={header}>
        <ProcessingOverlay />
      </Screen>
    );
  }
  return (
    <Screen
      ground="blue"
      header={header}
      footer={
        <PhotoButtons
          onRetake={pressing('retake', keeps === 'imageUri_selfie' ? 'icon' : 'primary btn', retake)}
          next={{
            content: t(mapOnboarding.next),
            missing: !picture && { words: t(takeFirst) },
            onPress: pressing('next', 'primary btn', () => next(picture as string)),
          }}
        />
      }
      style={photoStepStyles.page}
    >
      <View style={photoStepStyles.card}>
        <AppText type="t14" style={photoStepStyles.caption}>
          {t(caption)}
        </AppText>
        <View style={{ minHeight: size(280), marginTop: size(16), justifyContent: 'center' }}>
          {picture && <WholePicture uri={picture} />}
        </View>
      </View>
    </Screen>
  );
}
