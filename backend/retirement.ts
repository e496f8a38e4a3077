import { randomUUID } from 'node:crypto';
import type { RetirementCalculation } from '../src/services/types.ts';
import type { Person } from './people.ts';
import { open, own, Refusal } from './service.ts';

const me = '/pvd/api/v1/me';

/** The planner's own tokens: each serves the customer whose session asked for it. */
const tokens = new Map<string, { person: Person; until: number }>();

const calculation = (
  person: Person,
  CalType: 'Y' | 'N',
  more: Partial<RetirementCalculation> = {},
): RetirementCalculation => ({
  MemberID: person.id,
  ValueDate: '2026-11-30',
  CalType,
  Age_Curr: '34',
  Age_RET: '60',
  Age_End: '85',
  Salary: '65000.00',
  Salary_Year: '780000.00',
  Salary_Up: '3.00',
  P_Pre_PVD: '4.50',
  P_Pre_INV: '5.00',
  P_Post: '3.00',
  P_Inf: '3.00',
  P_Want_Use: '35000.00',
  P_Ratio: '0.00',
  P_Withdraw: '0.00',
  P_PVD_MBR: '5.00',
  P_PVD_EMP: '5.00',
  Bal_401K: '612450.75',
  Bal_LTF: '0.00',
  Bal_RMF: '150000.00',
  Bal_Insurance: '0.00',
  Bal_Other: '80000.00',
  Pension_INS: '0.00',
  EeOtherAnnual: '0.00',
  Pension_SSO: '0.00',
  Pension_OTH: '0.00',
  ...more,
});

/** What the customer calculated last, by their letter. Anan has only begun; nobody else has been there. */
const calculations: Record<string, (person: Person) => RetirementCalculation> = {
  B: (person) => calculation(person, 'N', { Age_Curr: '41', P_Want_Use: '0.00', Bal_RMF: '0.00', Bal_Other: '0.00' }),
  C: (person) => calculation(person, 'Y'),
};

export const retirementRoutes = [
  own(`PUT ${me}/Token_GetNew`, ({ person, body }) => {
    if (body.P_API_Password !== (process.env.P_API_PASSWORD ?? 'demo')) throw new Refusal(401);
    const TokenID_Access = randomUUID();
    tokens.set(TokenID_Access, { person, until: person.refusesToken ? 0 : Date.now() + 600_000 });
    return { data: { Data: [{ TokenID_Access }] } };
  }),
  /** "09": the token has run out, or is none that the service accepts. */
  open(`PUT ${me}/TSN_Last_Parameter`, ({ headers, body }) => {
    const token = tokens.get(headers.authorization?.replace('Bearer ', '') ?? '');
    if (!token) throw new Refusal(401);
    const { person, until } = token;
    if (body.P_MemberID !== person.id) throw new Refusal(403);
    const found = calculations[person.key]?.(person);
    return { data: { Data: until < Date.now() ? [{ Code_Status: '09' }] : found ? [found] : [] } };
  }),
];
