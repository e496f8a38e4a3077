import { useState } from 'react';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { Flag } from '@/services/conversion/secretQuestions';
import { secretQuestionData } from '@/shared/texts/conversion';
import { useText } from '@/store/hooks';
import { Radio } from '@/ui/Radio';
import { QuestionCard, QuestionStep, type Told } from './QuestionStep';

const { questionTitle, questionSubTitle, preAnswer } = secretQuestionData.Data1;
const questions = [questionSubTitle[0], questionSubTitle[1], questionSubTitle[2]];

/** Three things about the account, each with its yes and no. */
export default function SecretQuestion1({ route: { params: { chosen } = {} } }: PageProps<Told>) {
  const t = useText();
  const [flags, setFlags] = useState<(Flag | undefined)[]>([undefined, undefined, undefined]);
  const choose = (index: number, flag: Flag) =>
    setFlags((before) => before.map((each, at) => (at !== index ? each : each === flag ? undefined : flag)));
  const [answerFlag_1_1, answerFlag_1_2, answerFlag_1_3] = flags;
  const next = () =>
    go('SecretQuestion_2', { answerFlag_1: { answerFlag_1_1, answerFlag_1_2, answerFlag_1_3 }, chosen });
  return (
    <QuestionStep step={1} isComplete={!flags.includes(undefined)} onBack={back} onNext={next}>
      {questions.map((question, index) => (
        <QuestionCard key={question.english} title={index === 0 ? t(questionTitle) : undefined} text={t(question)}>
          <Radio
            label={t(question)}
            options={[
              { value: 'Y', label: t(preAnswer[1]) },
              { value: 'N', label: t(preAnswer[0]) },
            ]}
            value={flags[index]}
            onChange={(flag: Flag) => choose(index, flag)}
          />
        </QuestionCard>
      ))}
    </QuestionStep>
  );
}
