import { type ComponentProps, type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { evenLines } from './evenLines';
import { PrimaryButton } from './PrimaryButton';
import { type Descriptor, Picture } from './pictures/Picture';
import { Screen } from './Screen';
import { cardWidth, heightPercentageToDP, size, tone, widthPercentageToDP } from './theme';
import { WordsButton } from './WordsButton';

/** The words of a button and what it does; it can be `busy` or `disabled`, too. */
export type Action = Omit<ComponentProps<typeof PrimaryButton>, 'kind' | 'style'>;

type Link = Pick<ComponentProps<typeof WordsButton>, 'content' | 'onPress' | 'busy'>;

interface ActionsProps {
  /** Stands before the buttons. */
  before?: Link;
  /** Moves on. */
  action?: Action;
  /** The other way. */
  second?: Action;
  /** Parts them from what stands before them, or from the link; without either, from each other. */
  or?: string;
  /** The quietest way out, below the buttons. */
  link?: Link;
  onBlue?: boolean;
}

/** What leads on from a page, at its foot, in its middle. */
export function Actions({ before, action, second, or, link, onBlue }: ActionsProps) {
  const parting = or && (
    <AppText type="t14" style={[styles.or, onBlue && { color: tone.white }]}>
      {or}
    </AppText>
  );
  return (
    <View style={styles.actions}>
      {before && <WordsButton {...before} type="b16" color={onBlue ? tone.white : undefined} />}
      {before && parting}
      <View style={styles.buttons}>
        {action && <PrimaryButton {...action} />}
        {!before && !link && parting}
        {second && <PrimaryButton {...second} kind={onBlue ? 'clear' : 'outline'} />}
      </View>
      {!before && link && parting}
      {link && <WordsButton {...link} type="b16" color={onBlue ? tone.white : undefined} />}
    </View>
  );
}

interface Props extends Omit<ActionsProps, 'onBlue'> {
  /** One of the drawings `notice-…`. */
  picture: string | Descriptor;
  title: string;
  text?: string;
  ground?: 'blue' | 'grey';
  header?: ReactNode;
  /** What else there is to say. */
  children?: ReactNode;
}

/**
 * A whole page for one piece of news: its picture, what happened, and the way on. On a short screen the room above gives way,
 * and the picture gets smaller; below an arrow it may have to go, and then the space around the words.
 */
export function NoticePage({ picture, title, text, ground = 'blue', header, children, ...actions }: Props) {
  const onBlue = ground === 'blue';
  const color = onBlue ? tone.white : tone.ink;
  const [squeezed, setSqueezed] = useState(0);
  const isTight = squeezed > 0;
  /** None is left above the picture: something would lie behind the buttons. */
  const lookForRoom = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0 && layout.height < 1) setSqueezed(Math.min(squeezed + 1, header ? 3 : 1));
  };
  return (
    <Screen
      ground={ground}
      header={header && <View style={styles.head}>{header}</View>}
      footer={<Actions {...actions} onBlue={onBlue} />}
      style={squeezed > 2 ? styles.full : styles.page}
    >
      <View
        // Another one is measured anew.
        key={squeezed}
        onLayout={lookForRoom}
        style={[styles.room, { maxHeight: heightPercentageToDP(21) - size(header ? 104 : 48) }]}
      />
      {squeezed < 2 && (
        <Picture
          of={picture}
          on={onBlue ? 'blue' : 'white'}
          width={Math.min(size(128), heightPercentageToDP(isTight ? 9 : 17))}
        />
      )}
      <AppText
        type="b24"
        role="heading"
        style={[styles.title, isTight && styles.close, squeezed > 2 && styles.first, { color }]}
      >
        {evenLines(title)}
      </AppText>
      {text && (
        <AppText type="t16" style={[styles.text, isTight && styles.closer, { color }]}>
          {evenLines(text)}
        </AppText>
      )}
      {children}
    </Screen>
  );
}

const page = { alignItems: 'center', paddingHorizontal: '8%' } as const;
const styles = StyleSheet.create({
  /** As far in as the head of a form. */
  head: { marginHorizontal: size(7) },
  page,
  full: { ...page, paddingTop: 0, paddingBottom: 0 },
  room: { alignSelf: 'stretch', flexGrow: 1 },
  title: { marginTop: size(32), textAlign: 'center' },
  close: { marginTop: size(16) },
  first: { marginTop: 0 },
  text: { marginTop: size(16), textAlign: 'center' },
  closer: { marginTop: size(8) },
  or: { textAlign: 'center' },
  actions: { alignItems: 'center', gap: size(16), paddingBottom: heightPercentageToDP(4) },
  /** All as wide as the longest words need. */
  buttons: { gap: size(16), minWidth: Math.min(widthPercentageToDP(63), cardWidth), maxWidth: '100%' },
});
