import { useEffect, useState } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { Flag, LatestOrder } from '@/services/conversion/secretQuestions';
import { get, post, reasonOf } from '@/services/http';
import { fundsPaths } from '@/services/paths/fundsPaths';
import type { Fund, Id } from '@/services/types';
import { secretQuestionData } from '@/shared/texts/conversion';
import { textTable } from '@/shared/textTable';
import { within } from '@/shared/within';
import { useAppDispatch, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { DropDownField } from '@/ui/DropDownField';
import { Radio } from '@/ui/Radio';
import { useAnswer } from '@/ui/useAnswer';
import { QuestionCard, QuestionStep, type Told } from './QuestionStep';

const texts = textTable({
  specify: ['Specify Fund', 'ระบุกองทุน'],
  fund: ['FUND', 'กองทุน'],
  choose: ['Please choose', 'กรุณาเลือกกองทุน'],
});
const { questionTitle, Answer } = secretQuestionData.Data2;
const orders = ['BUY', 'RED', 'SWT'] as const;
const none = 4;

export interface AccountFlags {
  answerFlag_1: Partial<Record<'answerFlag_1_1' | 'answerFlag_1_2' | 'answerFlag_1_3', Flag>>;
}

/** Many know their fund by its code, which the list of the question doesn't tell. Without the catalogue the names do. */
async function readFunds() {
  const [{ data }, catalogue] = await Promise.all([
    get<{ data: { fund_name: string; FundNo: Id }[] }>(fundsPaths.getFundsList_URL),
    within(5000, post<{ data: Fund[] }>(fundsPaths.searchFundsByFundName, { params: { fundName: '' } })),
  ]);
  const codes = new Map(catalogue?.data?.map(({ fund_no, fund_code }) => [String(fund_no), fund_code?.[0]]));
  const named = data?.map(({ fund_name, FundNo }) => {
    const code = String(FundNo);
    return { value: [codes.get(code), fund_name].filter(Boolean).join(' · '), code };
  });
  return named?.length ? named : undefined;
}

/** The latest order of the account, with its fund. */
export default function SecretQuestion2({ route: { params = {} } }: PageProps<Told & AccountFlags>) {
  const { answerFlag_1, chosen } = params;
  const t = useText();
  const dispatch = useAppDispatch();
  const { answer: funds, retry } = useAnswer('funds', readFunds);
  const [choice, setChoice] = useState(chosen?.second?.choice);
  const [fund, setFund] = useState(chosen?.second?.fund);
  const order = orders[(choice ?? none) - 1];
  useEffect(() => {
    if (funds === null) dispatch(showAlert(reasonOf()));
  }, [funds, dispatch]);

  const next = () => {
    const answerFlag_2: LatestOrder = {
      answerFlag_2: order ? 'Y' : 'N',
      AnswerTransType: order ?? '',
      answerFundNo: order ? (fund?.code ?? '') : '',
    };
    go('SecretQuestion_3', { answerFlag_1, answerFlag_2, chosen });
  };
  const choices = (numbers: number[]) => (
    <Radio
      label={t(questionTitle)}
      options={numbers.map((value) => ({ value, label: t(Answer[(value - 1) as keyof typeof Answer]) }))}
      value={choice}
      onChange={(value) => setChoice(value === choice ? undefined : value)}
    />
  );
  return (
    <QuestionStep
      step={2}
      isComplete={order ? fund !== undefined : choice === none}
      waits={funds === undefined}
      onBack={() => go('SecretQuestion_1', { chosen: { ...chosen, second: { choice, fund } } })}
      onNext={next}
    >
      <QuestionCard title={t(questionTitle)}>
        {choices([1, 2, 3])}
        <DropDownField
          label={t(texts.specify)}
          heading={t(texts.fund)}
          placeholder={t(texts.choose)}
          items={funds ?? []}
          search
          disabled={!order}
          retry={funds === null ? retry : undefined}
          value={fund}
          onChange={setFund}
        />
        {choices([none])}
      </QuestionCard>
    </QuestionStep>
  );
}
