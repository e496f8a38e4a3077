/*
 * Shows the parts of the risk assessment with choices that can be tried out. The chosen level
 * lives here: the radio list sets it, and the result card below follows it. The question card
 * works in the same way with the chosen answer. Neither choice leaves this component.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { riskQuestions } from '@/shared/texts/riskQuestions';
import { useText } from '@/store/hooks';
import { AssessmentResultCard } from '@/ui/suitability/AssessmentResultCard';
import { AssessmentScores } from '@/ui/suitability/AssessmentScores';
import { QuestionCard } from '@/ui/suitability/QuestionCard';
import { RiskLevelRadioList } from '@/ui/suitability/RiskLevelRadioList';
import { DATA } from '@/ui/suitability/riskLevelChoices';
import { DataRisk } from '@/ui/suitability/riskResultData';
import { size } from '@/ui/theme';
import { Part } from '../Part';

export default function Risk() {
  const t = useText();
  const [level, setLevel] = useState(3);
  // Holds the translated title of the chosen answer, which isChosen compares with the titles on
  // show. Until the first press mustAnswer is true.
  const [answer, setAnswer] = useState('');
  // The twelfth question, as the index starts at 0. Without one the whole part is left out.
  const question = riskQuestions[11];
  // Levels count from 1 and the list from 0: level 3, the first shown, reads index 2.
  const result = DataRisk[level - 1];
  return (
    <>
      <Part name="RiskLevelRadioList">
        <View role="radiogroup" style={{ gap: size(8) }}>
          {DATA.map((item) => (
            <RiskLevelRadioList key={item.id} item={item} currentId={level} selectItem={setLevel} />
          ))}
        </View>
      </Part>
      <Part name="AssessmentResultCard">{result && <AssessmentResultCard data={result} />}</Part>
      <Part name="AssessmentScores" note="AccordionList, Carousel">
        <AssessmentScores />
      </Part>
      {question && (
        <Part name="QuestionCard">
          <QuestionCard
            title={t(question.question)}
            info={question.notification && t(question.notification)}
            mustAnswer={!answer}
            options={question.answers.map((entry) => ({ title: t(entry) }))}
            isChosen={({ title }) => title === answer}
            onPress={({ title }) => setAnswer(title)}
          />
        </Part>
      )}
    </>
  );
}
