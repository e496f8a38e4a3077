import type { RiskTolerance } from '../src/services/pvd/pvdChanges.ts';
import type {
  FundLevelRow,
  FundProfile,
  FundQuestion,
  RiskAnswer,
  RiskAnswerRecord,
  RiskScore,
} from '../src/services/types.ts';
import { ageAnswer, riskLevels, scoreToLevel } from '../src/shared/riskLevelMapping.ts';
import { riskQuestions } from '../src/shared/texts/riskQuestions.ts';
import type { Person } from './person.ts';
import { open, own, Refusal } from './service.ts';

const me = '/customer/api/v1/me';

/** A risk profile holds for two years. */
interface Assessment {
  answers: RiskAnswer[];
  expireDate: string;
}
const inTwoYears = () => {
  const date = new Date();
  date.setFullYear(date.getFullYear() + 2);
  return date.toISOString().slice(0, 10);
};

const ages = (person: Person) => {
  const { birthDate } = person.profile.personalDetails ?? {};
  return birthDate ? Math.floor((Date.now() - Date.parse(birthDate)) / 31_557_600_000) : undefined;
};

/**
 * What was answered before. The last question asks about foreign currencies: answer 2 accepts their risk. Who hasn't told a
 * birth date has told an age.
 */
function earlier(person: Person): Assessment | undefined {
  if (!person.riskLevel && !person.onPlatform) return undefined;
  const given = [
    ageAnswer(ages(person) ?? 40),
    ...(riskLevels[Number(person.riskLevel || 3) - 1]?.usual ?? []),
    '1',
    '2',
  ];
  return {
    answers: given.map((id, index) => ({ questionId: index + 1, answers: [{ id: Number(id), flag: 'Y' }] })),
    expireDate: person.isRiskExpired ? '2024-06-30' : inTwoYears(),
  };
}

const saved = new WeakMap<Person, Assessment>();
const assessmentOf = (person: Person) => saved.get(person) ?? earlier(person);

const isOpen = ({ expireDate }: Assessment) => expireDate >= new Date().toISOString().slice(0, 10);

/** From now on these answers count. The same ones again change nothing while they hold. */
function assess(person: Person, answers: RiskAnswer[], score: number) {
  const before = assessmentOf(person);
  if (person.progress) {
    Object.assign(person.progress, { isRiskCompleted: true, riskCompletedAt: new Date().toISOString() });
  }
  const isSame = before && String(pointsOf(before.answers)) === String(pointsOf(answers));
  if (isSame && person.riskLevel && isOpen(before)) return;
  person.riskLevel = String(scoreToLevel(score)) as Person['riskLevel'];
  delete person.assessedOnPlatform;
  saved.set(person, { answers, expireDate: inTwoYears() });
}

const questions = 12;
/** The last two questions only serve as guidance. */
const counted = 10;

/** What each question gives. Of several answers the highest counts. */
function pointsOf(answers: RiskAnswer[]) {
  const points = new Map(
    answers.map(({ questionId, answers: given }) => [
      Number(questionId),
      Math.max(...given.map(({ id }) => Number(id))),
    ]),
  );
  return Array.from({ length: questions }, (_, index) => points.get(index + 1) ?? 0);
}

/** Who has no birth date has 0 for the age. Undefined for what is not complete. */
function scoreOf(answers: RiskAnswer[]) {
  const complete = pointsOf(answers);
  const known = complete.every((id, index) => id >= (index ? 1 : 0) && id <= 4);
  if (answers.length !== questions || !known) return undefined;
  return complete.slice(0, counted).reduce((sum, id) => sum + id, 0);
}

const names: [en: string, th: string, shortEn: string, shortTh: string][] = [
  ['You prefer to keep your money safe.', 'ท่านให้ความสำคัญกับความปลอดภัยของเงินต้น', 'Low', 'เสี่ยงต่ำ'],
  [
    'You accept a little risk for a steady return.',
    'ท่านยอมรับความเสี่ยงได้เล็กน้อยเพื่อผลตอบแทนที่สม่ำเสมอ',
    'Moderate to low',
    'เสี่ยงปานกลางค่อนข้างต่ำ',
  ],
  [
    'You accept that your investment rises and falls.',
    'ท่านยอมรับความผันผวนของเงินลงทุนได้',
    'Moderate to high',
    'เสี่ยงปานกลางค่อนข้างสูง',
  ],
  ['You accept high risk for a high return.', 'ท่านยอมรับความเสี่ยงสูงเพื่อผลตอบแทนสูง', 'High', 'เสี่ยงสูง'],
  [
    'You accept large losses for the highest return.',
    'ท่านยอมรับการขาดทุนจำนวนมากได้เพื่อผลตอบแทนสูงสุด',
    'Very high',
    'เสี่ยงสูงมาก',
  ],
];

const atFund = new WeakMap<Person, RiskAnswer[]>();
/** What they have accepted there who also hold mutual funds: the company goes by other answers. */
const acceptedAtFund = new WeakMap<Person, RiskAnswer[]>();

function profileOf(answers: RiskAnswer[]): FundProfile | undefined {
  const score = scoreOf(answers);
  if (score === undefined) return undefined;
  const investorRisklevel = scoreToLevel(score);
  const [en = '', th = '', shortEn = '', shortTh = ''] = names[investorRisklevel - 1] ?? [];
  return {
    riskSatus: 'SUC',
    score,
    investorRisklevel,
    investorRiskDescEN: en,
    investorRiskDescTH: th,
    investorRiskShortDescEN: shortEn,
    investorRiskShortDescTH: shortTh,
  };
}

/** The provident fund keeps what a member answers now, or has answered before, and tells what it makes of that. */
export function fundProfileOf(person: Person, answers = assessmentOf(person)?.answers ?? []) {
  const profile = profileOf(answers);
  if (profile) atFund.set(person, answers);
  return profile;
}

/** The fund's own Target Date Funds that suit each level, by their years: none for who wants to keep everything safe. */
const suitable = [[], [2037], [2047], [2052], [2057, 2062]];
/** What the fund tells its members of themselves when they choose a plan. */
export function toleranceOf(person: Person): RiskTolerance | undefined {
  const known = person.lacksFundLevel ? undefined : assessmentOf(person)?.answers;
  const profile = profileOf(acceptedAtFund.get(person) ?? known ?? []);
  return (
    profile && {
      riskDesc_TH: profile.investorRiskShortDescTH,
      riskDesc_EN: profile.investorRiskShortDescEN,
      riskInvestmentDetails: (suitable[Number(profile.investorRisklevel) - 1] ?? []).map((year) => ({
        planDesc_TH: `วาร์เนล เกษียณ ${year + 543}`,
        planDesc_EN: `Varnel Retirement ${year}`,
      })),
    }
  );
}

/** The member accepts that profile. Who holds nothing else has no other one. False without any. */
export function acceptFundProfile(person: Person) {
  const answers = atFund.get(person) ?? [];
  const score = scoreOf(answers);
  if (score === undefined) return false;
  delete person.lacksFundLevel;
  if (person.unitholderId) acceptedAtFund.set(person, answers);
  else assess(person, answers, score);
  return true;
}

/** The fund takes one answer to each question, also where the company takes several. */
const forOneAnswer = (words: string) => words.replace(/ (Choose all that apply\.|\(เลือกได้มากกว่า 1 ข้อ\))$/, '');

/** How the fund asks, and which scores lead to which level. */
export const fundQuestions = riskQuestions.map(
  ({ question, answers }, index): FundQuestion => ({
    questionId: String(index + 1),
    questionDesc_TH: forOneAnswer(question.thai),
    questionDesc_EN: forOneAnswer(question.english),
    riskAnswerChoices: answers.map(({ thai, english }) => ({ answerDesc_TH: thai, answerDesc_EN: english })),
  }),
);
export const fundGuideline = riskLevels.map(
  ({ level, from, to }): FundLevelRow => ({ riskScore: `${from}-${to}`, riskLevelDescTH: names[level - 1]?.[3] ?? '' }),
);

export const suitabilityRoutes = [
  own(`GET ${me}/riskAnswers`, ({ person }) => {
    const assessment = assessmentOf(person);
    return assessment ? { data: { answers: assessment.answers } } : {};
  }),
  own(`PUT ${me}/riskAnswers`, ({ person, body }) => {
    const answers: RiskAnswer[] = Array.isArray(body.data) ? body.data : [];
    const score = scoreOf(answers);
    if (score === undefined) throw new Refusal(400, { errorCode: 'ERA', message: 'The assessment is not complete.' });
    assess(person, answers, score);
    return { data: { success: true } };
  }),
  own(`GET ${me}/existingRiskProfile`, ({ person }) => {
    const assessment = assessmentOf(person);
    return person.record.fromFernlink && assessment ? { data: assessment } : {};
  }),
  open('POST /risk-profile/api/v1/calculateRiskScore', ({ body }): { data: RiskScore } => {
    const answers = ((body.riskquestionnaire ?? []) as RiskAnswerRecord[]).map(
      ({ QuestionId, RiskAnswer: given }): RiskAnswer => ({
        questionId: QuestionId,
        answers: given.map(({ AnswerId }) => ({ id: AnswerId })),
      }),
    );
    const Score = scoreOf(answers);
    if (Score === undefined) throw new Refusal(400, { errorCode: 'ERA', message: 'The assessment is not complete.' });
    const level = scoreToLevel(Score);
    const [en = '', th = '', shortEn = '', shortTh = ''] = names[level - 1] ?? [];
    return {
      data: {
        Score,
        InvestorRisklevel: String(level),
        FundRisklevel: String(riskLevels[level - 1]?.fundLevels.at(-1) ?? ''),
        InvestorRiskDescEN: en,
        InvestorRiskDescTH: th,
        InvestorRiskShortDescEN: shortEn,
        InvestorRiskShortDescTH: shortTh,
      },
    };
  }),
];
