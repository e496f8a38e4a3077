import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, use, useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { KycRecords } from '@/services/account-opening/kycRecords';
import { save_milestone } from '@/services/account-opening/onboardingStorage';
import type { TextEntry } from '@/shared/language';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppSelector, useText } from '@/store/hooks';
import { getId } from '@/store/selectors';
import { AwaitingButton } from '../AwaitingButton';
import { Skeleton } from '../Skeleton';
import { size, widthPercentageToDP } from '../theme';
import { useLasting } from '../useLasting';
import { WizardStep } from '../WizardStep';
import { Asked } from './asked';

interface Props {
  /** 1 to 7; none where a section of it is corrected by itself. */
  step?: number;
  /** An earlier form has dots in place of the bar, and only says what is to be done. */
  dots?: readonly [now: number, all: number];
  title?: TextEntry;
  /** Where the application goes on another day, if that isn't the number of the step. False: where it went on before. */
  marker?: string | false;
  records?: Pick<KycRecords, 'opened'>;
  /** Without it the page is left by its button alone. */
  onLeave?: () => void;
  /** No arrow shows: the browser's Back and the phone's lead out alone. */
  hidesArrow?: boolean;
  /** What the menu at the right opens. */
  onMenu?: () => void;
  /** What is to be done here. */
  lead?: TextEntry;
  /** What stands there reaches over the whole screen, and keeps its own distance from the sides. */
  wide?: boolean;
  children: ReactNode;
}

/** The page of one step of the application. While something is sent it lies below the loader, and keeps what was typed. */
export function KycStep({
  step,
  dots,
  title,
  marker = step ? String(step) : false,
  records,
  onLeave,
  hidesArrow,
  onMenu,
  lead,
  wide,
  children,
}: Props) {
  const t = useText();
  const id = useAppSelector(getId);
  const isSending = useLasting(useAppSelector(({ onboardingReducer }) => onboardingReducer.loading));
  useEffect(() => void records?.opened(), [records]);
  useFocusEffect(
    useCallback(() => {
      if (marker) save_milestone(`${id}_onboarding_step`, marker).catch(() => {});
    }, [id, marker]),
  );
  const [isAsked, setAsked] = useState(false);
  const asked = useMemo(() => ({ isAsked, ask: () => setAsked(true) }), [isAsked]);
  return (
    <Asked value={asked}>
      <WizardStep
        steps={step ? [step, 7] : undefined}
        dots={dots}
        title={title && t(title)}
        waits={isSending}
        onLeave={isSending ? undefined : onLeave}
        hidesArrow={hidesArrow}
        onMenu={onMenu}
        lead={lead && t(lead)}
        holds={wide ? 'wide' : 'form'}
      >
        {children}
      </WizardStep>
    </Asked>
  );
}

/** Holds the place of a form until it is known what stands in it. */
export const AwaitedFields = () => <Skeleton rows={6} lines={[[32, 112]]} />;

interface NextProps {
  /** What the page still lacks. */
  missing?: TextEntry;
  content?: TextEntry;
  onPress: () => void;
}

/** The button that ends a step, or says what is missing. */
export function NextStep({ missing, content = mapOnboarding.next, onPress }: NextProps) {
  const t = useText();
  const { ask } = use(Asked);
  return (
    <AwaitingButton
      content={t(content)}
      missing={missing && { words: t(missing) }}
      onMissing={ask}
      onPress={onPress}
      style={styles.next}
    />
  );
}

const styles = StyleSheet.create({
  next: { alignSelf: 'center', width: widthPercentageToDP(60), marginTop: size(8) },
});
