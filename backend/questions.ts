import { productOf } from './catalogue.ts';
import { acceptPaper, isConverting } from './earlier.ts';
import type { Person } from './person.ts';
import { listOf, own, Refusal } from './service.ts';
import type { World } from './world.ts';

/** After so many wrong sets in a row nobody gets in by guessing: only the company's desk lets them try again. */
const mostWrong = 4;

/** Three about the account, the latest order with its fund, the bank account: as the app writes each of them. */
const answersOf = ({ earlier }: Person) => earlier?.answers ?? ['N', 'N', 'N', 'N', 'N'];
const written = (answer: Record<string, unknown>) =>
  ['AnswerFlag', 'AnswerTransType', 'AnswerFundNo', 'AnswerBankCode', 'AnswerBankAccountNo']
    .flatMap((field) => answer[field] ?? [])
    .join(' ');

const isBlocked = ({ earlier }: Person) => (earlier?.wrongSets ?? 0) >= mostWrong;

export const questionRoutes = [
  /** Questions that only the owner of an account can answer. Nobody learns which of the answers was wrong. */
  own('PUT /customer/api/v1/me/CreateAccount/QuestionNaire/VerifyCustomer', (call) => {
    const { person, body } = call;
    const { earlier } = person;
    if (!earlier || !isConverting(person)) throw new Refusal(403);
    const sets = listOf(body.questionnaire);
    const ids = earlier.accounts.map(({ UnitholderId }) => UnitholderId);
    if (sets.some(({ UnitholderId }) => !ids.includes(String(UnitholderId)))) throw new Refusal(403);
    const given = sets.flatMap(({ Answer }) => listOf(Answer).map(written));
    const isRight = !isBlocked(person) && given.join() === answersOf(person).join();
    // The answer to a set that comes again was lost.
    const set = `${body.setName}: ${given}`;
    const isAgain = body.setName !== undefined && set === earlier.lastSet;
    earlier.lastSet = set;
    earlier.wrongSets = isRight ? 0 : (earlier.wrongSets ?? 0) + (isAgain ? 0 : 1);
    if (isRight) acceptPaper(call);
    const WrongSets = earlier.wrongSets;
    return { verifyCustomer_QuestionNaireResult: { ResultSatus: isRight ? 'SUC' : 'ERR', WrongSets } };
  }),
];

/** For whoever plays the customer, and for the desk. */
export const questionsOf = (person: Person) => ({
  answers: answersOf(person)
    .join(', ')
    .replace(/(?<=(BUY|RED|SWT) )\d+/, (no) => String(productOf(no)?.code)),
  isBlocked: isBlocked(person),
});

/** At the desk of the company, once it has spoken with the customer. */
export function liftBlock(world: World, key = '') {
  const earlier = world.people.find((person) => person.key === key && isBlocked(person))?.earlier;
  if (!earlier) throw new Refusal(404);
  earlier.wrongSets = 0;
}
