import type { RiskAnswer, RiskAnswerRecord, RiskScore } from '../src/services/types.ts';
import { ageAnswer, riskLevels, scoreToLevel } from '../src/shared/riskLevelMapping.ts';
import type { Person } from './people.ts';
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
 * What was answered before. The web platform's answers have run out, except where they have led to no level here yet. The
 * last question asks about foreign currencies: answer 2 accepts their risk.
 */
function earlier(person: Person): Assessment | undefined {
  const { fromFernlink } = person.record;
  if (!person.riskLevel && !fromFernlink) return undefined;
  const given = [ageAnswer(ages(person)), ...(riskLevels[Number(person.riskLevel || 3) - 1]?.usual ?? []), '1', '2'];
  return {
    answers: given.map((id, index) => ({ questionId: index + 1, answers: [{ id: Number(id), flag: 'Y' }] })),
    expireDate: fromFernlink && person.riskLevel ? '2024-06-30' : inTwoYears(),
  };
}

const saved = new WeakMap<Person, Assessment>();
const assessmentOf = (person: Person) => saved.get(person) ?? earlier(person);

const questions = 12;
/** The last two questions only serve as guidance. */
const counted = 10;

/** Of several answers the highest counts; who has no birth date has 0 for the age. Undefined for what is not complete. */
function scoreOf(answers: RiskAnswer[]) {
  const points = new Map(
    answers.map(({ questionId, answers: given }) => [
      Number(questionId),
      Math.max(...given.map(({ id }) => Number(id))),
    ]),
  );
  const complete = Array.from({ length: questions }, (_, index) => points.get(index + 1) ?? 0);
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

/** How the provident fund keeps what a customer has answered. */
export function fundProfileOf(person: Person) {
  const score = scoreOf(assessmentOf(person)?.answers ?? []);
  if (score === undefined) return undefined;
  const investorRisklevel = scoreToLevel(score);
  const [en, th, shortEn, shortTh] = names[investorRisklevel - 1] ?? [];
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

export const suitabilityRoutes = [
  own(`GET ${me}/riskAnswers`, ({ person }) => {
    const assessment = assessmentOf(person);
    return assessment ? { data: { answers: assessment.answers } } : {};
  }),
  own(`PUT ${me}/riskAnswers`, ({ person, body }) => {
    const answers: RiskAnswer[] = Array.isArray(body.data) ? body.data : [];
    const score = scoreOf(answers);
    if (score === undefined) throw new Refusal(400, { errorCode: 'ERA', message: 'The assessment is not complete.' });
    person.riskLevel = String(scoreToLevel(score)) as Person['riskLevel'];
    delete person.assessedOnPlatform;
    saved.set(person, { answers, expireDate: inTwoYears() });
    if (person.progress) {
      Object.assign(person.progress, { isRiskCompleted: true, riskCompletedAt: new Date().toISOString() });
    }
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
