import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { recordScreen } from '@/services/activity';
import type { Id } from '@/services/types';
import { scoreToLevel } from '@/shared/riskLevelMapping';
import { RiskResults } from '@/shared/texts/risk';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { AssessmentResultCard } from '@/ui/suitability/AssessmentResultCard';
import { AssessmentScores } from '@/ui/suitability/AssessmentScores';
import { DataRisk } from '@/ui/suitability/riskResultData';
import { SuitabilityPage } from '@/ui/suitability/SuitabilityPage';
import { Styles } from '@/ui/suitability/suitabilityStyles';
import { Accepting, acceptLevel } from './accepting';

const texts = {
  accept: { english: 'Ok', thai: 'รับทราบ' },
  again: { english: 'Do the risk assessment', thai: 'ทำแบบประเมินความเสี่ยงใหม่' },
};

interface Params {
  score: number;
  /** Where the assessment was started. */
  screen: string;
  /** "VerifyExistUser_cc": shows the level of one account of a converted customer, with its number. */
  data: string;
  uh: string;
  RiskLevel: Id;
}

/** The level that the answers lead to. It holds from the moment the customer accepts it. */
export default function Result({ route: { params } }: PageProps<Params>) {
  const { score, screen, data, uh, RiskLevel } = params ?? {};
  const t = useText();
  const submitting = useAppSelector((state) => state.reducerRiskQuiz.isSubmitRisk);
  useEffect(() => recordScreen('suitability flow', 'risk result'), []);

  const ofAccount = data === 'VerifyExistUser_cc';
  const level = ofAccount ? Number(RiskLevel) : scoreToLevel(score);
  const found = DataRisk[level - 1];
  if (submitting) return <Accepting />;
  return (
    <SuitabilityPage data_params={data} uh={uh}>
      {found ? (
        <AssessmentResultCard data={found} />
      ) : (
        <Card>
          <AppText type="b18" style={styles.none}>
            {t(RiskResults[0])}
          </AppText>
        </Card>
      )}
      <AssessmentScores />
      {ofAccount ? (
        <PrimaryButton content={t(texts.again)} onPress={() => go('RiskAssessment')} />
      ) : (
        <PrimaryButton content={t(texts.accept)} onPress={() => acceptLevel(level, screen)} style={Styles.button} />
      )}
    </SuitabilityPage>
  );
}

const styles = StyleSheet.create({ none: { textAlign: 'center' } });
