import { memo, type ReactNode, useEffect, useRef, useState } from 'react';
import { Image, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import sampleBook from '@/assets/pictures/photo-bank-book';
import sampleBack from '@/assets/pictures/photo-card-back';
import sampleCard from '@/assets/pictures/photo-card-front';
import sampleSelfie from '@/assets/pictures/photo-selfie-card';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { PrimaryButton } from '../PrimaryButton';
import { Ring } from '../Ring';
import { isPad, radius, size, tone } from '../theme';
import { Picture } from './Picture';

const texts = textTable({
  take: ['Take a photo', 'ถ่ายภาพ'],
  choose: ['Choose a photo', 'เลือกรูปภาพ'],
});

const samples: Readonly<Record<string, string>> = {
  id_front_default: sampleCard,
  id_back_default: sampleBack,
  passport_front_default: sampleCard,
  id_selfie_default: sampleSelfie,
  bank_book_default: sampleBook,
};

const patience = 10_000;
/** One try for all frames: a place that is broken is not asked for over and over. */
let lastRetry = Number.NEGATIVE_INFINITY;

/** The picture, loaded once more where it fails. `isLoading` ends after a while, whatever comes of it. */
function usePicture(uri?: string) {
  const [isLoading, setLoading] = useState(false);
  const [tries, setTries] = useState(0);
  const limit = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(limit.current), []);
  const end = () => {
    clearTimeout(limit.current);
    setLoading(false);
  };
  const events = {
    onLoadStart() {
      clearTimeout(limit.current);
      limit.current = setTimeout(setLoading, patience, false);
      setLoading(true);
    },
    onLoadEnd: end,
    onError() {
      end();
      if (performance.now() - lastRetry < 11_000) return;
      lastRetry = performance.now();
      setTries((count) => count + 1);
    },
  };
  return { isLoading, key: `${uri} ${tries}`, events };
}

interface Props {
  /** What the picture shows: words, or any content with `useViewAsChildrenContainer`. */
  children: ReactNode;
  useViewAsChildrenContainer?: boolean;
  /** Where the picture is. */
  image?: string;
  /** Names the sample that shows while there is none. */
  checkImage?: string;
  onCameraPress: () => void;
  onUploadPress: () => void;
  /** False: the picture can only be seen. */
  editMode?: boolean;
  disabled?: boolean;
  /** A ring in the place of the picture; nothing can be pressed. */
  loading?: boolean;
  /** The picture is on its way: until it has arrived there is no way to another one. */
  sends?: boolean;
  borderStyle?: ViewStyle['borderStyle'];
  containerStyle?: StyleProp<ViewStyle>;
  textContainer?: StyleProp<ViewStyle>;
}

/** The picture of a paper, and the two ways to another one: `waysToPicture` gives them. */
export const PhotoBox = memo(function PhotoBox({
  children,
  useViewAsChildrenContainer = false,
  image,
  checkImage = '',
  onCameraPress,
  onUploadPress,
  editMode = true,
  disabled = false,
  loading = false,
  sends = false,
  borderStyle,
  containerStyle,
  textContainer,
}: Props) {
  const t = useText();
  const { isLoading, key, events } = usePicture(image);
  const sample = image ? undefined : samples[checkImage];
  const isOff = disabled || loading || sends || isLoading;
  const ways = [
    { label: t(texts.take), icon: 'camera', onPress: onCameraPress },
    { label: t(texts.choose), icon: 'upload', onPress: onUploadPress },
  ] as const;
  return (
    <View style={[styles.frame, disabled && styles.disabled, containerStyle]}>
      <View style={[styles.caption, textContainer]}>
        {useViewAsChildrenContainer ? children : <AppText type="b16">{children}</AppText>}
      </View>
      <View style={styles.picture}>
        {loading ? (
          <Ring size={size(48)} />
        ) : (
          <>
            {sample && <Picture of={sample} on="white" width={size(200)} />}
            {!!image && (
              <Image
                key={key}
                {...events}
                source={{ uri: image, cache: 'force-cache' }}
                resizeMode="contain"
                style={StyleSheet.absoluteFill}
              />
            )}
            {(isLoading || sends) && <Ring size={size(sends ? 48 : 24)} />}
          </>
        )}
      </View>
      {editMode && (
        <View style={styles.ways}>
          {ways.map(({ label, icon, onPress }) => (
            <PrimaryButton
              key={icon}
              kind="smallOutline"
              label={label}
              content={<Icon name={icon} size={size(24)} color={isOff ? tone.faint : tone.deep} />}
              disabled={isOff}
              onPress={onPress}
              style={{ flex: 1, minHeight: size(48), borderStyle }}
            />
          ))}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    marginBottom: size(8),
    padding: size(16),
    borderRadius: radius.sheet,
    backgroundColor: tone.white,
  },
  disabled: { opacity: 0.5 },
  caption: { marginBottom: size(16) },
  picture: {
    height: isPad ? 200 : size(Platform.OS === 'ios' ? 275 : 225),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  ways: { flexDirection: 'row', gap: size(16), marginTop: size(16) },
});
