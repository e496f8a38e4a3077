import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import { TermsCheckRow } from '@/ui/documents/TermsCheckRow';
import { Header } from '@/ui/Header';
import { NextButton } from '@/ui/NextButton';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { Screen } from '@/ui/Screen';
import { screenHeight, size } from '@/ui/theme';
import { useFelt } from '@/ui/useFelt';

interface Props {
  /** How far the wizard has come, and how many steps it has. */
  steps: readonly [now: number, all: number];
  /** Something is being asked: the page waits for it. */
  busy?: boolean;
  /** What the next step needs is still on its way. */
  isEarly?: boolean;
  onBack?: () => void;
  onNext: () => void;
  /** What is confirmed. */
  children: ReactNode;
}

/** The last look at an order: it goes on once the terms have been accepted. */
export function Confirmation({ steps: [now, all], busy, isEarly = false, onBack = back, onNext, children }: Props) {
  const [isAgreed, setAgreed] = useState(false);
  const waits = useFelt(busy === true);
  return (
    <Screen
      ground="blue"
      header={<Header stepBarLength={all} active={now} onLeftPress={onBack} />}
      footer={
        <View style={[styles.foot, waits && styles.away]}>
          <View style={styles.terms}>
            <TermsCheckRow isChecked={isAgreed} onClick={() => setAgreed(!isAgreed)} />
          </View>
          <NextButton
            whiteButton
            isCheckDisabled={!isAgreed}
            loading={isAgreed && isEarly}
            onCheckPressed={isEarly ? undefined : onNext}
            buttonStyle={styles.next}
          />
        </View>
      }
    >
      <View style={waits && styles.away}>{children}</View>
      {waits && <ProcessingOverlay />}
    </Screen>
  );
}

/** On a short screen the whole order stays in sight. */
const gap = size(screenHeight < 600 ? 8 : 24);

const styles = StyleSheet.create({
  foot: { gap },
  terms: { paddingTop: gap, borderTopWidth: 1, borderTopColor: 'rgba(255,255,255,0.4)' },
  next: { alignSelf: 'flex-end' },
  away: { opacity: 0 },
});
