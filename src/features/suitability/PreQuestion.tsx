/*
 * Shows its set of questions with nothing answered beforehand, then hands the answers on to the
 * List page together with the level and screen it was opened with.
 */
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { QuestionPage } from './QuestionPage';
import { preQuestionData } from './questions';

/** Asks what the chosen risk level says nothing about. */
export default function PreQuestion({ route: { params } }: PageProps<{ id: number; screen: string }>) {
  return (
    <QuestionPage
      riskStep={2}
      questions={preQuestionData}
      answered={() => []}
      onConfirm={(ansPreQuestion) => go('List', { id: params?.id, screen: params?.screen, ansPreQuestion })}
    />
  );
}
