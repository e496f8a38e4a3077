import type { ComponentProps } from 'react';
import { AppText } from '@/ui/AppText';
import { applyTextStyle } from '@/ui/applyTextStyle';
import type { FaqEntry } from './faqEntries';

/** The answer as one paragraph, its parts in their styles. */
export const FaqAnswer = ({
  entry: { answer, textStyle },
  ...paragraph
}: { entry: FaqEntry } & Omit<ComponentProps<typeof AppText>, 'children'>) =>
  textStyle ? applyTextStyle(answer, textStyle, paragraph) : <AppText {...paragraph}>{answer}</AppText>;
