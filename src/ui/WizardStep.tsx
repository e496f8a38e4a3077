import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { BelowLoader } from './BelowLoader';
import { evenLines } from './evenLines';
import { Header } from './Header';
import { Screen } from './Screen';
import { Steps } from './Steps';
import { size, tone } from './theme';

interface Props {
  /** Its place among how many. A page that stands by itself has none. */
  steps?: readonly [now: number, all: number];
  /** The same as dots in the head of the page, which then has no title but its lead. */
  dots?: readonly [now: number, all: number];
  /** Writes "1 / 3" in place of "1/3". */
  spaced?: boolean;
  title?: string;
  /** Something is asked or sent: the page lies below the loader, and keeps what was typed. */
  waits?: boolean;
  /** Without it the page is left by its buttons alone. */
  onLeave?: () => void;
  /** No arrow shows: the browser's Back and the phone's lead out alone. */
  hidesArrow?: boolean;
  /** What the menu at the right opens. */
  onMenu?: () => void;
  /** What is to be done here. */
  lead?: string;
  /** White cards use more of the width than a form. What is wide places itself, over the whole screen. */
  holds?: 'form' | 'cards' | 'wide';
  /** Ends the page. While that is short, it keeps to the bottom edge. */
  foot?: ReactNode;
  children?: ReactNode;
}

/** The page of one step of a wizard. Its title and how far one has come stay while the rest scrolls. */
export function WizardStep({
  steps,
  dots,
  spaced,
  title,
  waits = false,
  onLeave,
  hidesArrow,
  onMenu,
  lead,
  holds = 'form',
  foot,
  children,
}: Props) {
  const way = {
    stepBarEnabled: !!dots,
    stepBarLength: dots?.[1],
    active: dots && dots[0] - 1,
    ofForm: holds !== 'cards',
    onBack: onLeave,
    onLeftPress: hidesArrow ? undefined : onLeave,
    onRightPress: onMenu,
  };
  const head = steps ? (
    <View style={styles.head}>
      <Header {...way} containerStyles={styles.arrow} />
      <Steps step={steps[0]} of={steps[1]} spaced={spaced} title={title} />
    </View>
  ) : (
    <Header {...way} headerTitle={title} />
  );
  return (
    <BelowLoader waits={waits}>
      <Screen ground="blue" header={head} style={{ ...columns[holds], ...(steps && styles.below) }}>
        {lead && (
          <AppText
            type="l24"
            role={title ? undefined : 'heading'}
            style={[styles.lead, holds === 'cards' && styles.overCards]}
          >
            {evenLines(lead)}
          </AppText>
        )}
        {children}
        {foot && <View style={styles.foot}>{foot}</View>}
      </Screen>
    </BelowLoader>
  );
}

const columns = {
  form: { paddingHorizontal: '8%' },
  cards: { paddingHorizontal: '6.5%' },
  wide: { paddingHorizontal: 0 },
} as const;

const styles = StyleSheet.create({
  /** What scrolls ends before it reaches the bar. */
  head: { paddingTop: size(36), paddingBottom: size(8) },
  below: { paddingTop: size(16) },
  arrow: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  lead: { marginBottom: size(24), color: tone.white },
  overCards: { marginBottom: size(16) },
  foot: { marginTop: 'auto', paddingTop: size(32) },
});
