/*
 * Leads through a row of pictures with a title and a text under each. The carousel holds the
 * position and reports it through onPage. The index kept here follows it, picks the words and
 * decides whether Next moves on or ends. Each tap is recorded with its page before it acts.
 */
import { type ComponentProps, type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Carousel } from '@/ui/Carousel';
import { TermsButtons } from '@/ui/documents/TermsButtons';
import { evenLines } from '@/ui/evenLines';
import { Header } from '@/ui/Header';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { screenHeight, screenWidth, size, tone } from '@/ui/theme';

const texts = textTable({
  skip: ['Skip', 'ข้าม'],
  next: ['Next', 'ถัดไป'],
});

/**
 * Belongs to the picture at the same position in `pictures`, so both lists must keep the same
 * order and length.
 */
export interface TutorialPage {
  title: TextEntry;
  text: TextEntry;
}

interface Props {
  title: TextEntry;
  pages: readonly TutorialPage[];
  /** One for each page. */
  pictures: readonly string[];
  /** Hears of every tap, and of the page it was made on, from 1. `end` is the Next of the last one. */
  record: (tap: 'back' | 'skip' | 'next' | 'end', page: number) => void;
  /**
   * Called by Skip on any page as well as by Next on the last one. Only the recorded name, 'skip'
   * or 'end', tells the two apart.
   */
  onEnd: () => void;
}

/** A way explained in pictures, which can be skipped at any time. */
export function Tutorial({ title, pages, pictures, record, onEnd }: Props) {
  const t = useText();
  const carousel = useRef<ComponentRef<typeof Carousel>>(null);
  // Counts from 0, while `record` counts from 1: the third page has index 2 and is recorded as 3.
  const [index, setIndex] = useState(0);
  const isLast = index === pages.length - 1;
  // Undefined when there is no page at this index, and then no words are drawn.
  const page = pages[index];
  // Makes a handler and doesn't act at once. The record comes first, because `then` may leave the
  // page.
  const tap = (name: Parameters<typeof record>[0], then: () => void) => () => {
    record(name, index + 1);
    then();
  };
  // Next doesn't touch the index itself: the carousel moves, and its onPage brings the new one. Of
  // three pages, index 0 and 1 give 'next', and index 2 gives 'end'.
  const next = isLast ? tap('end', onEnd) : tap('next', () => carousel.current?.next());
  return (
    <Screen
      ground="blue"
      header={<Header stepBarEnabled={false} headerTitle={t(title)} onLeftPress={tap('back', back)} />}
      footer={
        <TermsButtons
          refuse={{ content: t(texts.skip), onPress: tap('skip', onEnd) }}
          accept={{ content: t(texts.next), onPress: next }}
        />
      }
      style={styles.page}
    >
      <View style={styles.room} />
      <Carousel ref={carousel} items={pictures} width={screenWidth} ends onBlue onPage={setIndex} renderItem={draw} />
      {page && (
        <View style={styles.words} aria-live="polite">
          <AppText type="b24" role="heading" style={styles.centred}>
            {evenLines(t(page.title))}
          </AppText>
          <AppText type="t16" style={styles.centred}>
            {evenLines(t(page.text))}
          </AppText>
        </View>
      )}
    </Screen>
  );
}

/**
 * Stands outside the component because it needs nothing from it, so the carousel gets the same
 * function at every render.
 */
const draw: ComponentProps<typeof Carousel<string>>['renderItem'] = (picture) => (
  <View style={styles.picture}>
    <Picture of={picture} width={size(180)} />
  </View>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: 0 },
  /** The same on every page, so that the pictures stand still; none on a short screen. */
  room: { height: Math.max(0, screenHeight - size(640)) / 3 },
  picture: { alignItems: 'center' },
  words: { gap: size(16), marginTop: size(24), paddingHorizontal: '8%' },
  centred: { color: tone.white, textAlign: 'center' },
});
