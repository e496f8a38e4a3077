/*
 * Takes or picks the pictures of the account opening. The route's name and params.data choose a
 * mode, which sets the frame, the instruction, the way out and the page that follows. Camera and
 * picture library both end in use: with a next page the picture is accepted and sent on, without
 * one it becomes the portrait and is previewed here first. Taps are reported for take_photo alone.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import cardFrame from '@/assets/pictures/photo-frame-card';
import faceFrame from '@/assets/pictures/photo-frame-face';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { Camera, type Shutter } from '@/platform/Camera';
import { pickPicture, type Taken } from '@/platform/pictures';
import { acceptPicture } from '@/services/account-opening/documentPictures';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { sendProfilePic } from '@/store/slices/onboarding';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { Icon, type IconName } from '@/ui/Icon';
import { LoadingModal } from '@/ui/LoadingModal';
import { Picture } from '@/ui/pictures/Picture';
import { TapArea } from '@/ui/TapArea';
import { heightPercentageToDP, size, tone, widthPercentageToDP } from '@/ui/theme';
import { CameraHead } from './CameraHead';
import { type CaptureMode, captureModes } from './captureModes';
import { NoCamera } from './NoCamera';
import { PortraitPreview } from './PortraitPreview';
import { recordPhotoPage, recordPhotoTap, reported } from './recordPhotos';
import { ShutterButton } from './ShutterButton';
import { turnCamera } from './texts';
import { useCapture } from './useCapture';

/**
 * The words name what a press will do, while the icon shows the present state: with the flash on,
 * the label offers to turn it off.
 */
const texts = textTable({
  flashOn: ['Turn the flash on', 'เปิดแฟลช'],
  flashOff: ['Turn the flash off', 'ปิดแฟลช'],
  choose: ['Choose a photo', 'เลือกรูปภาพ'],
});

/** The reports know the camera by the first picture that is taken with it. */
const page = reported('take front id card photo');

/**
 * The icon is 32 wide and hitSlop adds 8 on either side, so about 48 can be tapped.
 */
const Control = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => (
  <TapArea label={label} hitSlop={8} onPress={onPress} style={(pressed) => pressed && { opacity: 0.5 }}>
    <Icon name={icon} size={size(32)} color={tone.white} />
  </TapArea>
);

/** White lines that show on white paper, too: each has a dark edge. */
const Lines = ({ of, width }: { of: string; width: number }) => (
  <View>
    <View style={styles.edge}>
      <Picture of={of.replace('#FFFFFF', tone.ink)} width={width} />
    </View>
    <View>
      <Picture of={of} width={width} />
    </View>
  </View>
);

/** Where the paper goes, and the face above it. */
const Frame = ({ of }: { of: CaptureMode['frame'] }) => {
  // Both frames are sized by height here, so that face and card fit above each other: 32 and 15
  // per cent of the screen, with the width following from the ratio. On a height of 800 the face
  // is 256 high and about 218 wide.
  const face = heightPercentageToDP(32) * (92 / 108);
  // With a face above it the card is 15 per cent high: 120 of 800, so about 174 wide. Alone it
  // takes 84 per cent of the width, 336 of 400.
  const card = of === 'face' ? heightPercentageToDP(15) * (148 / 102) : widthPercentageToDP(84);
  return (
    <View style={styles.frame}>
      {of === 'face' && <Lines of={faceFrame} width={face} />}
      {of && <Lines of={cardFrame} width={card} />}
    </View>
  );
};

interface Params {
  /** What is photographed. */
  data: string;
  /** Gets the portrait that the customer has decided for. */
  onPictureTaken: (picture: Taken) => void;
}

/** The camera of the account opening. `take_photo` also takes the customer's portrait. */
export default function CaptureHub({ route: { params = {} } }: PageProps<Params>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { name } = useRoute();
  // A function that answers at the moment it is called. After a wait, isInFront would still hold
  // the value of an earlier render.
  const { isFocused } = useNavigation();
  const modes = captureModes[name] ?? {};
  // A route that opens this page needs a mode for its data or one under the empty key, or there is
  // nothing to take apart here.
  const { frame, instruction, leave, next } = (modes[params.data ?? ''] ?? modes['']) as CaptureMode;
  // No camera runs below another page.
  const isInFront = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const shutter = useRef<Shutter>(null);
  const [facing, setFacing] = useState<'back' | 'front'>('back');
  const [flash, setFlash] = useState(false);
  const [portrait, setPortrait] = useState<Taken>();
  const { busy, capture } = useCapture();
  const tells = name === 'take_photo';
  useEffect(() => {
    if (tells) recordPhotoPage(page);
  }, [tells]);
  // The next page is there by the time that the picture is.
  useEffect(() => void import('./PhotoConfirmation'), []);
  // Callers need not ask which route they are on: without tells nothing is sent.
  const record = (element: string) => tells && recordPhotoTap(page, element);

  // No picture means that none was taken or picked, and the camera simply stays. The same holds
  // when acceptPicture gives nothing back.
  const use = async (taken?: Taken) => {
    if (!taken) return;
    if (!next) return setPortrait(taken);
    const sendImageUri = await acceptPicture(taken, true);
    // Who has gone back meanwhile wants none.
    if (sendImageUri && isFocused()) go(next, { sendImageUri });
  };
  // The whole way through use runs inside capture, so the picture is accepted within the same call
  // that took it. If the camera is not mounted, take gives undefined and use stops at once.
  const take = () => {
    record('take photo');
    capture(async () => use(await shutter.current?.take()));
  };
  const choose = () => {
    record('upload picture');
    capture(async () => use(await pickPicture()));
  };
  const turn = () => {
    record('switch camera');
    setFacing(facing === 'back' ? 'front' : 'back');
  };
  // Leaves by the mode's own way and not by a plain back. The header and NoCamera share it.
  const goBack = () => {
    record('icon chevron left');
    leave();
  };

  // Stands after the hooks, which must run in the same order at each render. A retake clears the
  // portrait and brings the camera back with facing and flash as they were, since both live in
  // this component.
  if (portrait) {
    // The opener gets the portrait first, then it is sent as the profile picture, and the page
    // closes without waiting for that.
    const accept = () => {
      params.onPictureTaken?.(portrait);
      dispatch(sendProfilePic(portrait.uri));
      back();
    };
    return <PortraitPreview uri={portrait.uri} onRetake={() => setPortrait(undefined)} onAccept={accept} />;
  }
  if (!isInFront) return <LoadingModal />;
  // Without the camera a picture can still be chosen: NoCamera offers the same choose as the panel
  // does, and ask as the way to allow the camera.
  return (
    <Camera
      ref={shutter}
      facing={facing}
      flash={flash}
      over={
        <View style={styles.over}>
          <CameraHead>
            <Header
              stepBarEnabled={false}
              onLeftPress={goBack}
              onRightPress={() => setFlash(!flash)}
              rightLabel={t(flash ? texts.flashOff : texts.flashOn)}
              rightElement={<Icon name={flash ? 'flash' : 'flash-off'} size={size(28)} color={tone.white} />}
            />
          </CameraHead>
          <Frame of={frame} />
        </View>
      }
      below={
        <View style={[styles.panel, { paddingBottom: bottom + size(24) }]}>
          <AppText type="b16" style={styles.instruction}>
            {t(instruction)}
          </AppText>
          <View style={styles.controls}>
            <Control icon="picture" label={t(texts.choose)} onPress={choose} />
            <ShutterButton busy={busy} onPress={take} />
            <Control icon="camera-turn" label={t(turnCamera)} onPress={turn} />
          </View>
        </View>
      }
      without={(ask) => (
        <NoCamera onAllow={ask} onLeave={goBack} second={{ content: t(texts.choose), busy, onPress: choose }} />
      )}
    />
  );
}

/**
 * The dark copy in edge is shifted by 1.5 and taken out of the layout, so the white one alone sets
 * the size. The minimum height of the instruction keeps the controls in place when the words are
 * short.
 */
const styles = StyleSheet.create({
  over: { flex: 1 },
  edge: { position: 'absolute', top: 1.5, left: 1.5, opacity: 0.6 },
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: size(8) },
  panel: { paddingTop: size(16), paddingHorizontal: size(24), backgroundColor: tone.blue },
  instruction: { minHeight: size(48), color: tone.white, textAlign: 'center' },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: size(16),
    paddingHorizontal: size(24),
  },
});
