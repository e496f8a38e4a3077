import { put } from './http';
import { once } from './paths';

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

/** Whether all three questions are answered right. Undefined when the service could not say. */
export async function areRight(unitholderId: string, account: readonly Flag[], order: LatestOrder, bank?: BankAccount) {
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
  type Said = { verifyCustomer_QuestionNaireResult: { ResultSatus: string } };
  const said = await put<Said>(verifyAnswers, { params: { questionnaire } });
  const status = said.verifyCustomer_QuestionNaireResult?.ResultSatus;
  return status === 'SUC' ? true : status === 'ERR' ? false : undefined;
}
