import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { back } from '@/navigation/go';
import type { PvdRefusal } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { PageTrouble } from '@/ui/PageTrouble';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { RefusalDialog } from '@/ui/pvd/RefusalDialog';
import { refusalOf } from '@/ui/pvd/refusals';
import { size, tone, widthPercentageToDP } from '@/ui/theme';
import { useLasting } from '@/ui/useLasting';
import { WizardStep } from '@/ui/WizardStep';
import type { Opening } from './useOpening';

interface Props {
  /** The page before the first step has none. */
  steps?: readonly [now: number, all: number];
  title: TextEntry;
  lead?: TextEntry;
  /** The fund that it names. */
  about?: string;
  /** What the page needs before it can show anything. */
  opening?: Opening<unknown>;
  /** Follows the reason why the fund gives nothing to show. Otherwise the page stays, and lets one try again. */
  onRefused?: () => void;
  /** The words of the button that closes this reason. */
  closeWords?: TextEntry;
  /** What its buttons ask of the fund, by `useFundWork`. */
  work?: { runs: boolean; notice: ReactNode };
  /** The button that moves on. */
  next?: { content: TextEntry; disabled?: boolean; onPress: () => void };
  children?: ReactNode;
}

/** A step on the way to a change of a membership. It waits, and tells what is in the way, by itself. */
export function ChangeStep(props: Props) {
  const { steps, title, lead, about, opening, onRefused, closeWords, work, next, children } = props;
  const t = useText();
  const [read, setRead] = useState<PvdRefusal>();
  const isAsking = useLasting(work?.runs ?? false);
  const { waits = false, refusal, retry } = opening ?? {};
  const isOpen = !opening || opening.answer !== undefined;
  const reason = refusal && t({ english: refusal.errorDesc_EN ?? '', thai: refusal.errorDesc_TH ?? '' });
  const close = () => {
    setRead(refusal);
    onRefused?.();
  };
  return (
    <>
      <WizardStep
        steps={steps}
        spaced
        title={t(title)}
        lead={lead && isOpen ? t(lead) : undefined}
        holds="cards"
        waits={waits || isAsking}
        onLeave={back}
        foot={
          next &&
          isOpen && (
            <PrimaryButton
              content={t(next.content)}
              disabled={next.disabled}
              onPress={next.onPress}
              style={{ alignSelf: 'center', width: widthPercentageToDP(60) }}
            />
          )
        }
      >
        {isOpen && about && (
          <AppText type="b16" style={styles.about}>
            {about}
          </AppText>
        )}
        {isOpen ? children : !waits && retry && <PageTrouble onBlue reason={reason} onRetry={retry} />}
      </WizardStep>
      <RefusalDialog
        refusal={refusal && refusal !== read ? refusalOf(refusal, { close: closeWords }) : undefined}
        onClose={close}
      />
      {work?.notice}
    </>
  );
}

const styles = StyleSheet.create({
  /** Stands nearer to the title than what follows. */
  about: { marginTop: size(-8), marginBottom: size(16), color: tone.white },
});
