/*
 * Explains how to take a picture before the camera opens. The route's name selects a step from a
 * table, which supplies the illustration, the words and the two ways out. Each handler records its
 * tap first and then acts, while the example photo opens in a dialog whose visibility is the sole
 * state held here.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import example from '@/assets/pictures/photo-selfie-card';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Dialog } from '@/ui/Dialog';
import { evenLines } from '@/ui/evenLines';
import { Header } from '@/ui/Header';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { heightPercentageToDP, size, tone, widthPercentageToDP } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';
import { photoStepStyles } from './photoStepStyles';
import { type Instruction, instructions, openStep } from './photoSteps';
import { recordPhotoTap } from './recordPhotos';

/** Tells how a picture is to be taken, and leads to the camera. */
export default function PhotoInstruction() {
  const t = useText();
  // A route that uses this page must have its name in instructions. The cast keeps the type
  // checker quiet about a missing one, and reading the fields of undefined would throw.
  const step = instructions[useRoute().name] as Instruction;
  const { picture, head, title, hint, hasExample, taps, leave, next } = step;
  const [showsExample, showExample] = useState(false);
  // The step is the same object at each render of one route, so it is opened once and not again
  // when the dialog appears or goes. Whatever openStep returns is handed to React as the cleanup.
  useEffect(() => openStep(step), [step]);
  // Some steps have no taps, and then nothing is recorded. The tuple type lets callers leave out
  // the details, as goBack does.
  const record = (...tap: [element: string, more?: object]) => taps && recordPhotoTap(taps, ...tap);
  const goBack = () => {
    record('icon chevron left');
    leave();
  };
  const goOn = () => {
    record('next', { type: 'primary btn' });
    next();
  };
  const seeExample = () => {
    record('example photo', { type: 'text' });
    showExample(true);
  };
  // Serves both the dialog's own closing and its button, so either one is recorded as 'ok'.
  const closeExample = () => {
    record('ok', { type: 'text', location: 'on example photo popup' });
    showExample(false);
  };
  return (
    <Screen
      ground="blue"
      header={<Header ofForm stepBarEnabled={false} headerTitle={t(head)} onLeftPress={goBack} />}
      footer={<PrimaryButton content={t(mapOnboarding.next)} onPress={goOn} style={styles.next} />}
      style={photoStepStyles.page}
    >
      <View style={styles.room} />
      <Picture of={picture} width={Math.min(size(256), heightPercentageToDP(30))} />
      <AppText type="b24" role="heading" style={[styles.words, styles.title]}>
        {evenLines(t(title))}
      </AppText>
      <AppText type="t16" style={styles.words}>
        {evenLines(t(hint))}
      </AppText>
      {hasExample && (
        <WordsButton content={t(mapOnboarding.ClicktoSee)} type="b16" color={tone.white} onPress={seeExample} />
      )}
      <Dialog
        visible={showsExample}
        onClose={closeExample}
        picture={<Picture of={example} on="white" width={size(200)} />}
        title={t(mapOnboarding.Example)}
        text={t(mapOnboarding.TakeaPicture)}
        actions={<PrimaryButton content={t(mapOnboarding.ok)} onPress={closeExample} />}
      />
    </Screen>
  );
}

/**
 * The picture and the space above it both follow the screen's height. At 700 high, 30% allows the
 * picture 210, which wins wherever size(256) is larger, and the space grows to 56 at most.
 */
const styles = StyleSheet.create({
  /** On a short screen it gives way. */
  room: { flexGrow: 1, maxHeight: heightPercentageToDP(8) },
  words: { color: tone.white, textAlign: 'center' },
  title: { marginTop: size(32), marginBottom: size(16) },
  next: { alignSelf: 'center', width: widthPercentageToDP(60), marginBottom: size(24) },
});
