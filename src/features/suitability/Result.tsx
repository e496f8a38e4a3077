/*
 * Turns the score from the route into a level, shows the matching entry of `DataRisk` above the
 * scores, and hands the level to `acceptLevel` when the button is pressed. While the store has
 * `isSubmitRisk` set, the processing page takes the place of all that.
 */
import { useEffect } from 'react';
import type { PageProps } from '@/navigation/pages';
import { recordScreen } from '@/services/activity';
import { scoreToLevel } from '@/shared/riskLevelMapping';
import { useAppSelector, useText } from '@/store/hooks';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { ProcessingPage } from '@/ui/ProcessingPage';
import { AssessmentResultCard } from '@/ui/suitability/AssessmentResultCard';
import { AssessmentScores } from '@/ui/suitability/AssessmentScores';
import { DataRisk } from '@/ui/suitability/riskResultData';
import { Styles } from '@/ui/suitability/suitabilityStyles';
import { acceptLevel } from './accepting';
import { SuitabilityPage } from './SuitabilityPage';

const accept = { english: 'Ok', thai: 'รับทราบ' };

/** The level that the answers lead to. It holds from the moment the customer accepts it. `screen` is where they began. */
export default function Result({ route: { params } }: PageProps<{ score: number; screen: string }>) {
  const t = useText();
  const submitting = useAppSelector((state) => state.reducerRiskQuiz.isSubmitRisk);
  useEffect(() => recordScreen('suitability flow', 'risk result'), []);
  const level = scoreToLevel(params?.score);
  // Levels count from 1 and the list from 0, so level 3 reads `DataRisk[2]`. A level without an
  // entry leaves out only the card.
  const found = DataRisk[level - 1];
  // Stands below the hooks, because React needs them in the same order on each render.
  if (submitting) return <ProcessingPage />;
  return (
    <SuitabilityPage>
      {found && <AssessmentResultCard data={found} />}
      <AssessmentScores />
      <PrimaryButton content={t(accept)} onPress={() => acceptLevel(level, params?.screen)} style={Styles.button} />
    </SuitabilityPage>
  );
}
