import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Entry } from '@/shared/fieldDefinition';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { evenLines } from '@/ui/evenLines';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { size, tone, widthPercentageToDP } from '@/ui/theme';
import { WizardStep } from '@/ui/WizardStep';

const texts = textTable({
  question: ['Question', 'คำถามข้อที่'], // its number follows
  heading: ['Identity verification questions', 'คำถามยืนยันตัวตน'],
  note: ['Please answer the questions to verify an identity', 'กรุณาตอบคำถามเพื่อยืนยันตัวตน'],
});

/** What the steps before have told, and what stood on those that were gone back from. Nothing else keeps it. */
export interface Told {
  chosen: {
    second?: { choice?: number; fund?: Entry };
    third?: { choice?: number; bank?: Entry; accountNo: string };
  };
}

interface Props {
  step: 1 | 2 | 3;
  isComplete: boolean;
  waits?: boolean;
  onBack: () => void;
  onNext: () => void;
  children: ReactNode;
}

/** One of the three questions that prove who a customer of the earlier systems is. */
export function QuestionStep({ step, isComplete, waits, onBack, onNext, children }: Props) {
  const t = useText();
  return (
    <WizardStep
      steps={[step, 3]}
      spaced
      title={`${t(texts.question)} ${step}`}
      lead={t(texts.heading)}
      holds="cards"
      waits={waits}
      onLeave={onBack}
      foot={
        <PrimaryButton
          content={t(mapOnboarding.next)}
          disabled={!isComplete}
          onPress={onNext}
          style={{ alignSelf: 'center', width: widthPercentageToDP(60) }}
        />
      }
    >
      <AppText type="t16" style={styles.note}>
        {evenLines(t(texts.note))}
      </AppText>
      <View style={styles.cards}>{children}</View>
    </WizardStep>
  );
}

interface QuestionProps {
  title?: string;
  text?: string;
  children: ReactNode;
}

export const QuestionCard = ({ title, text, children }: QuestionProps) => (
  <Card style={styles.card}>
    {title && <AppText type="b16">{evenLines(title)}</AppText>}
    {text && <AppText type="t16">{evenLines(text)}</AppText>}
    {children}
  </Card>
);

const styles = StyleSheet.create({
  note: { marginBottom: size(16), color: tone.white },
  cards: { gap: size(16) },
  card: { gap: size(16) },
});
