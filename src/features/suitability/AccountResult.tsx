import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { back, go } from '@/navigation/go';
import type { Next, PageProps } from '@/navigation/pages';
import { recordScreen, tapEvent } from '@/services/activity';
import { pvdPaths } from '@/services/paths/pvdPaths';
import { takeOverProfile } from '@/services/pvd/joining';
import { pvdRequest, pvdVerdict } from '@/services/pvd/pvdRequest';
import type { FundLevelRow, FundProfile, Id } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { scoreToLevel } from '@/shared/riskLevelMapping';
import { LanguageRiskAssessment } from '@/shared/texts/risk';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { getMemberCode, getRiskLevel, getUnitholderId } from '@/store/selectors';
import { accountTexts } from '@/ui/account/AccountRow';
import { useUnknown } from '@/ui/account/useUnknown';
import { Actions } from '@/ui/NoticePage';
import { PageTrouble } from '@/ui/PageTrouble';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { SwitchButton } from '@/ui/Segmented';
import { AssessmentResultCard, PvdAssessmentResultCard } from '@/ui/suitability/AssessmentResultCard';
import { AssessmentScores, PvdAssessmentScores } from '@/ui/suitability/AssessmentScores';
import { DataRisk } from '@/ui/suitability/riskResultData';
import { useAnswer } from '@/ui/useAnswer';
import { useWork } from '@/ui/useWork';
import { recordAccepting } from './accepting';
import { acceptFundLevel, copyAnswers, type FundAssessment } from './fundAssessment';
import { SuitabilityPage } from './SuitabilityPage';

const texts = textTable({
  title: ['Account risk level', 'ระดับความเสี่ยงของบัญชี'],
  titleOfNew: ['Account Risk Level', 'ระดับความเสี่ยงของบัญชี'],
  unitholder: ['Unitholder Number: ', 'เลขผู้ถือหน่วยลงทุน : '],
  mutualFund: ['Mutual Fund', 'กองทุนรวม'],
  providentFund: ['Provident Fund', 'กองทุนสำรองเลี้ยงชีพ'],
  assess: ['Do the risk assessment ', 'ทำแบบประเมินความเสี่ยงใหม่'],
  again: ['Please retake the suitability assessment', 'ทำแบบประเมินความเสี่ยงใหม่'],
  submit: ['SUBMIT', 'ยืนยันความเสี่ยง'],
  submitOfNew: ['Submit', 'ยืนยันความเสี่ยง'],
  ok: ['Ok', 'รับทราบ'],
});

const section = 'new to pvd suitabilities flow';
const [result, confirmation] = ['new to pvd risk result', 'new to pvd suitabilities'];
const tap = (screen: string, element: string) => tapEvent('tap_button', { section, screen, element, type: 'icon' });

interface Params extends FundAssessment {
  /** Of the mutual funds, and of the provident fund. */
  riskLevel: Id | null;
  riskLevel2: Id | null;
  /** What the provident fund makes of the answers. */
  dataRiskPvd: FundProfile | '';
  score: Id;
  userRefno: string;
  /** The member code. */
  unitholderNo: string;
  /** Where the assessment was started. */
  screen: string;
  /** An account of a converted customer, and its level. */
  uh: string;
  RiskLevel: Id;
}

interface Kind {
  title: TextEntry;
  /** Takes the place of the usual way back. */
  leave?: () => void;
  /** The page shows the provident fund as well, and this begins its assessment anew. */
  retake?: (params: Partial<Params>) => void;
  /** Keeps the level as it is. */
  submit?: readonly [words: TextEntry, element: string];
}

const kinds = {
  /** Of a converted customer. */
  Risk_Result: { title: texts.title },
  RiskResultCurrentMF: { title: texts.title, leave: back },
  /** Of a member who holds mutual funds, too, and of everybody whom the fund has assessed. */
  RiskResultPVDwithMF: {
    title: texts.title,
    leave() {
      tap(result, 'icon chevron left');
      back();
    },
    retake({ resultValue, memberId }) {
      tap(result, 'accept');
      go('comp_pvd_risk_screen_1', { resultValue, memberId, message: 'Confirm-pvdOnboarding-next_with_mf' });
    },
    submit: [texts.submit, 'confirm suitabilities(HaveMF)'],
  },
  /** Of who has just joined, and holds nothing else. */
  RiskResultPVDwithNewPVDMF: {
    title: texts.titleOfNew,
    leave: back,
    retake({ unitholderNo, resultValue: userRefno, memberId, message }) {
      tap(confirmation, 'redo suitabilities');
      go('Unitholder_New_Risk', { unitholderNo, userRefno, memberId, message });
    },
    submit: [texts.submitOfNew, 'confirm suitabilities'],
  },
  /** The same, where the score alone decides. */
  RiskResultPVDwithoutMF: {
    title: LanguageRiskAssessment[0],
    retake: ({ resultValue, memberId }) =>
      go('comp_pvd_risk_screen_1', { resultValue, memberId, message: 'Confirm-pvdOnboarding-next' }),
  },
} satisfies Record<string, Kind>;

/** The first of these that is a level. */
const levelIn = (...levels: (Id | null | undefined)[]) =>
  levels.find((level) => DataRisk[Number(level) - 1]) ?? undefined;

/** The risk level of an account. The name of the page tells whose it is, and what leads on. */
export default function AccountResult({ route }: PageProps<Params>) {
  const t = useText();
  const name = useRoute().name as keyof typeof kinds;
  const { title, leave, retake, submit }: Kind = kinds[name];
  const isNew = name === 'RiskResultPVDwithNewPVDMF';
  const isScored = name === 'RiskResultPVDwithoutMF';
  const { userRefno, ...params } = route.params ?? {};
  const { resultValue = userRefno, memberId, uh, screen, score, dataRiskPvd } = params;
  const [showsFund, setShowsFund] = useState(retake !== undefined);

  // On the way here the fund may have failed to say.
  const { answer: told, retry } = useAnswer('profile', async () =>
    isNew && dataRiskPvd === undefined ? takeOverProfile() : '',
  );
  const profile = dataRiskPvd || told || undefined;
  const scored = Number(score) ? String(scoreToLevel(Number(score))) : undefined;
  const fundLevel = levelIn(isScored ? scored : params.riskLevel2, profile?.investorRisklevel);
  const kept = useAppSelector(getRiskLevel);
  const level = isScored ? fundLevel : levelIn(params.riskLevel, params.RiskLevel, kept);
  const unknown = useUnknown(level ? [] : [getRiskLevel], { onBlue: true });
  // Until the fund has assessed a member, the level of the mutual funds stands for both.
  const ofFund = showsFund && (profile !== undefined || isNew);
  const record = DataRisk[Number(level) - 1];

  const unitholder = useAppSelector(getUnitholderId);
  const unitholderNo = useAppSelector(getMemberCode) || params.unitholderNo || '';
  const numbers = [
    uh && t(accountTexts.unitholder) + uh,
    !isNew && !isScored && unitholder && t(texts.unitholder) + unitholder,
    showsFund && unitholderNo && t(accountTexts.member) + unitholderNo,
  ];

  const { answer: guideline } = useAnswer(name, async () => {
    if (!retake) return undefined;
    const member = { userRefno: resultValue, memberId };
    const reply = await pvdRequest<{ data: FundLevelRow[] }>(pvdPaths.riskGuideline, member);
    return pvdVerdict(reply) ? reply.data : undefined;
  });
  useEffect(() => {
    if (name === 'Risk_Result') recordScreen('suitability flow', 'risk result');
    return name === 'RiskResultPVDwithMF' ? copyAnswers() : undefined;
  }, [name]);

  const accept = useWork(async (): Promise<Next> => {
    recordAccepting(isScored ? undefined : { section, screen: result });
    const outcome = await acceptFundLevel(fundLevel, isScored);
    if (outcome === 'saved') return ['RiskSuccess', { screen: isScored ? 'portfolio' : 'risk', skip: false }];
    return outcome === 'refused' && !isScored ? ['Main2'] : undefined;
  });
  const confirm = () => {
    if (submit) tap(confirmation, submit[1]);
    go('RiskSuccess', { screen: 'portfolio', skip: false });
  };

  function controls() {
    const assess = () => go('RiskAssessment', screen ? { screen } : undefined);
    if (!retake) return <PrimaryButton content={t(texts.assess)} onPress={assess} />;
    if (fundLevel && (isScored || (ofFund && !isNew))) {
      return <Actions onBlue action={{ content: t(texts.ok), busy: accept.waits, onPress: accept.start }} />;
    }
    const again = { content: t(texts.again), onPress: () => retake({ ...params, resultValue, unitholderNo }) };
    // Without any level there is nothing to confirm. What the fund has just found is accepted on its own tab, and whoever
    // has nothing else must not believe it done beside it.
    const stands = ofFund ? profile : level && (isNew || !profile || unitholder);
    const action = submit && stands ? { content: t(submit[0]), onPress: confirm } : undefined;
    return <Actions onBlue before={again} action={action} />;
  }

  return (
    <SuitabilityPage
      key={profile?.score}
      account={{ title: t(title), number: numbers.find(Boolean) || undefined }}
      onLeave={leave}
    >
      {retake && (
        <SwitchButton
          label={t(title)}
          labels={{ mutualFund: t(texts.mutualFund), providentFund: t(texts.providentFund) }}
          detailsSelected={!showsFund}
          onPress={(kind) => setShowsFund(kind === 'providentFund')}
        />
      )}
      {!record && !ofFund && unknown}
      {record && !ofFund && (
        <>
          <AssessmentResultCard data={record} />
          <AssessmentScores />
        </>
      )}
      {ofFund && told === null && <PageTrouble small onBlue onRetry={retry} />}
      {profile && ofFund && (
        <>
          <PvdAssessmentResultCard dataRiskPvd={profile} level={fundLevel} />
          <PvdAssessmentScores guidelineRisk={guideline} />
        </>
      )}
      {controls()}
    </SuitabilityPage>
  );
}
