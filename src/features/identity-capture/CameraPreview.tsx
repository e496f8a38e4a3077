/*
 * Shows a picture that was just taken, with two buttons below it and the caller's controls over
 * its head. It decides nothing itself: both presses go to the caller, which keeps the picture and
 * clears it or hands it on.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Language } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { scale, tone } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';
import { CameraHead } from './CameraHead';

const texts = textTable({
  retake: ['Retake photo', 'ถ่ายภาพใหม่'],
  use: ['Use this photo', 'ใช้รูปนี้'],
});

interface Props {
  uri: string;
  onRetakePress: () => void;
  onUsePress: () => void;
  /**
   * Picks the words directly from the table, so the caller has to pass the current language.
   */
  selectedLanguage: Language;
  /** Lies over the picture, at its head. */
  children?: ReactNode;
}

/** The picture just taken, over the whole page: to be used, or to be taken again. */
export function CameraPreview({ uri, onRetakePress, onUsePress, selectedLanguage, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  // The head comes last so that it is painted over the picture. The margin lifts the bar above the
  // safe area: an inset of 34 leaves 34 of black below it.
  return (
    <View style={styles.page}>
      <Image source={{ uri }} resizeMode="contain" style={styles.picture} />
      <View style={[styles.bar, { marginBottom: bottom }]}>
        <WordsButton content={texts.retake[selectedLanguage]} type="t16" color={tone.white} onPress={onRetakePress} />
        <WordsButton content={texts.use[selectedLanguage]} type="t16" color={tone.white} onPress={onUsePress} />
      </View>
      <View style={styles.head}>
        <CameraHead>{children}</CameraHead>
      </View>
    </View>
  );
}

/**
 * The picture takes what the bar leaves. As contain shows it whole, black fills the rest.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  picture: { flex: 1 },
  head: { position: 'absolute', top: 0, left: 0, right: 0 },
  bar: {
    height: scale(80),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scale(24),
  },
});
