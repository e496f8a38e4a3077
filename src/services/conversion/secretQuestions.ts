import { put } from '../http';
import { once } from '../paths/paths';

/** Each wrong set counts, so none goes out twice. */
const verifyAnswers = once('/customer/api/v1/me/CreateAccount/QuestionNaire/VerifyCustomer');

export type Flag = 'Y' | 'N';
export interface LatestOrder {
  answerFlag_2: Flag;
  AnswerTransType: '' | 'BUY' | 'RED' | 'SWT';
  answerFundNo: string;
}
export interface BankAccount {
  code: string;
  accountNo: string;
}

const answer = (AnswerId: number, AnswerFlag: Flag, more?: object) => ({
  AnswerId: String(AnswerId),
  AnswerFlag,
  ...more,
});

/**
 * Whether all three questions are answered right, and how many wrong sets came in a row, where the service counts them.
 * Undefined when it could not say. A set that goes out again, since its answer was lost, keeps its name and counts once.
 */
export async function checkAnswers(
  setName: string,
  unitholderId: string,
  account: readonly Flag[],
  order: LatestOrder,
  bank?: BankAccount,
) {
  const { answerFlag_2, AnswerTransType, answerFundNo: AnswerFundNo } = order;
  const answers = [
    account.map((flag, index) => answer(index + 1, flag)),
    [answer(1, answerFlag_2, answerFlag_2 === 'Y' ? { AnswerTransType, AnswerFundNo } : undefined)],
    [bank ? answer(1, 'Y', { AnswerBankCode: bank.code, AnswerBankAccountNo: bank.accountNo }) : answer(1, 'N')],
  ];
  const questionnaire = answers.map((Answer, index) => ({
    UnitholderId: unitholderId,
    QuestionId: index + 1,
    ModifiedBy: 'DORU',
    Answer,
  }));
  type Said = { verifyCustomer_QuestionNaireResult: { ResultSatus: string; WrongSets?: number } };
  const said = await put<Said>(verifyAnswers, { params: { questionnaire, setName } });
  const { ResultSatus, WrongSets: wrongSets } = said.verifyCustomer_QuestionNaireResult ?? {};
  return ResultSatus === 'SUC' || ResultSatus === 'ERR' ? { isRight: ResultSatus === 'SUC', wrongSets } : undefined;
}
