import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import type { Next, PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { checkAnswers, type LatestOrder } from '@/services/conversion/secretQuestions';
import { reasonOf } from '@/services/http';
import { secretQuestionData } from '@/shared/texts/conversion';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { DropDownField } from '@/ui/DropDownField';
import { Radio } from '@/ui/Radio';
import { TextField } from '@/ui/TextField';
import { size } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { QuestionCard, QuestionStep, type Told } from './QuestionStep';
import type { AccountFlags } from './SecretQuestion2';

const texts = textTable({
  bank: ['Bank', 'ธนาคาร'],
  choose: ['Please choose', 'กรุณาเลือกธนาคาร'],
  account: ['Account No.', 'หมายเลขบัญชี'],
});
const banks = {
  '002': { english: 'Bangkok Bank Public Company Limited', thai: 'ธนาคารกรุงเทพ จำกัด (มหาชน)' },
  '004': { english: 'Kasikornbank Public Company Limited', thai: 'ธนาคารกสิกรไทย จำกัด (มหาชน)' },
  '014': { english: 'VUD Bank PCL', thai: 'ธนาคารวีอุด จำกัด (มหาชน)' },
  '006': { english: 'Krung Thai Bank Public Company Limited', thai: 'ธนาคารกรุงไทย จำกัด (มหาชน)' },
};
const bankOrder = ['002', '004', '014', '006'] as const;
const { questionTitle, Answer } = secretQuestionData.Data3;
const [yes, no] = [1, 2];

/** After so many wrong sets in a row only the call centre can help. */
const mostWrong = 4;

/**
 * Notes how many wrong sets came in a row. The service knows of other phones, and of the desk that lets a customer try again;
 * where it doesn't tell, this phone counts.
 */
async function countWrong(unitholderId: string, { isRight, wrongSets }: { isRight: boolean; wrongSets?: number }) {
  const key = `secret_question_3:checkStatus_${unitholderId}`;
  const count = isRight ? 0 : (wrongSets ?? Number((await storage.read(key).catch(() => null)) ?? 0) + 1);
  await storage.write(key, String(count)).catch(() => {});
  return count;
}

/** The bank account of the redemptions. With it all three answers are checked. */
export default function SecretQuestion3({
  route: { params = {} },
}: PageProps<Told & AccountFlags & { answerFlag_2: LatestOrder }>) {
  const { answerFlag_1 = {}, answerFlag_2, chosen } = params;
  const t = useText();
  const dispatch = useAppDispatch();
  const unitholderId = useAppSelector(
    ({ fernlinkReducer }) => fernlinkReducer.userDetails_Fernlink?.unitHolderAll?.[0]?.UnitholderId,
  );
  const [choice, setChoice] = useState(chosen?.third?.choice);
  const [bank, setBank] = useState(chosen?.third?.bank);
  const [accountNo, setAccountNo] = useState(chosen?.third?.accountNo ?? '');
  const [setName] = useState(() => `${Date.now()}`);

  const check = useWork(async (): Promise<Next> => {
    const { answerFlag_1_1 = 'N', answerFlag_1_2 = 'N', answerFlag_1_3 = 'N' } = answerFlag_1;
    const account = choice === yes && bank?.code ? { code: bank.code, accountNo } : undefined;
    const id = String(unitholderId ?? '');
    const flags = [answerFlag_1_1, answerFlag_1_2, answerFlag_1_3];
    const verdict = answerFlag_2 && (await checkAnswers(setName, id, flags, answerFlag_2, account));
    if (!verdict) {
      dispatch(showAlert(reasonOf()));
      return undefined;
    }
    const wrong = await countWrong(id, verdict);
    if (verdict.isRight) return ['Otp_form', { message: 'VerifyExistUser_cc_mobile' }];
    return ['Wrong_Answer', { result: wrong < mostWrong ? 'wrong' : 'block' }];
  });

  const fields = (
    <View style={styles.fields}>
      <DropDownField
        label={t(texts.bank)}
        placeholder={t(texts.choose)}
        items={bankOrder.map((code) => ({ code, value: t(banks[code]) }))}
        value={bank}
        onChange={setBank}
      />
      <TextField
        label={t(texts.account)}
        value={accountNo}
        keyboardType="number-pad"
        maxLength={20}
        // As it stands in the bank book it has dashes.
        onChangeText={(typed) => setAccountNo(typed.replace(/\D/g, '').slice(0, 10))}
      />
    </View>
  );
  return (
    <QuestionStep
      step={3}
      isComplete={choice === yes ? bank !== undefined && accountNo !== '' : choice === no}
      waits={check.runs}
      onBack={() => go('SecretQuestion_2', { chosen: { ...chosen, third: { choice, bank, accountNo } } })}
      onNext={check.start}
    >
      <QuestionCard title={t(questionTitle)}>
        <Radio
          label={t(questionTitle)}
          options={[
            { value: yes, label: t(Answer[0]), more: fields },
            { value: no, label: t(Answer[1]) },
          ]}
          value={choice}
          onChange={(value) => setChoice(value === choice ? undefined : value)}
        />
      </QuestionCard>
    </QuestionStep>
  );
}

const styles = StyleSheet.create({ fields: { gap: size(16), marginVertical: size(16) } });
