import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { leave } from '@/navigation/go';
import type { TextEntry } from '@/shared/language';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { submitForm } from '@/store/slices/form';
import { useTellMissing } from '@/ui/AwaitingButton';
import { KycStep } from '@/ui/kyc/KycStep';
import { NextButton } from '@/ui/NextButton';
import { size } from '@/ui/theme';

interface Props {
  /** Which of the six dots is the current one, counted from 1. */
  dot: number;
  /** What is to be done here. */
  lead: TextEntry;
  /** The application goes on with this page after a while: back leads to where the customer came from. */
  isReKyc?: boolean;
  /** What the page lacks before its arrow leads on. */
  missing?: TextEntry;
  /** Without it the page has no arrow. */
  onNext?: () => void;
  children: ReactNode;
}

/** The page of one of the earlier forms. Its arrow looks off while something is missing, and then says what. */
export function EarlierForm({ dot, lead, isReKyc, missing, onNext, children }: Props) {
  const t = useText();
  const tell = useTellMissing();
  return (
    <KycStep dots={[dot, 6]} lead={lead} onLeave={() => leave({ dismiss: isReKyc })}>
      {children}
      {onNext && <Arrow isOff={!!missing} onPress={missing ? () => tell({ words: t(missing) }) : onNext} />}
    </KycStep>
  );
}

/** The arrow below the fields of a form of the kit: it submits them, and they say what is wrong. */
export function FormArrow({ form }: { form: string }) {
  const dispatch = useAppDispatch();
  const isIncomplete = useAppSelector(({ form: { [form]: state } }) =>
    Object.keys(state?.syncErrors ?? {}).some((field) => !state?.values[field]),
  );
  return <Arrow isOff={isIncomplete} onPress={() => dispatch(submitForm(form))} />;
}

const Arrow = ({ isOff, onPress }: { isOff: boolean; onPress: () => void }) => (
  <NextButton whiteButton looksOff={isOff} onCheckPressed={onPress} buttonStyle={styles.arrow} />
);

const styles = StyleSheet.create({ arrow: { alignSelf: 'flex-end', marginTop: size(24) } });
