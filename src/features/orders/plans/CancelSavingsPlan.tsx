import { StyleSheet } from 'react-native';
import { leave, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { SavingsPlan } from '@/services/types';
import { mapRSPCancel as texts } from '@/shared/texts/savingsPlan';
import { useText } from '@/store/hooks';
import type { EndedPlan } from '@/store/slices/orderWizards';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { NextButton } from '@/ui/NextButton';
import { size, tone } from '@/ui/theme';

/** What the service is told of it. */
const ended = (plan: SavingsPlan): EndedPlan => {
  const { FundNo, TransCode, StartDate, TimeFreqCode, EveryDate, Amount, BankAccountNo, BankCode, TransNo } = plan;
  return { FundNo, TransCode, StartDate, TimeFreqCode, EveryDate, Amount, BankAccountNo, BankCode, TransNo };
};

/** Lets the customer think again before a plan ends. */
export default function CancelSavingsPlan({ route: { params } }: PageProps<{ data: SavingsPlan }>) {
  const t = useText();
  const plan = params?.data;
  const next = () =>
    plan &&
    push('OTP_Transaction', {
      message: 'Cancel-RSP',
      nextScreen: 'SendCancelRequest',
      backScreen: 'CancelSavingsPlan',
      title: t(texts.rspCancelPassword),
      ...ended(plan),
    });
  return (
    <BluePage
      isLarge
      title={t(texts.sureCancel)}
      leave={{ icon: 'x', onPress: () => leave({ dismiss: true }) }}
      footer={<NextButton whiteButton isCheckDisabled={!plan} onCheckPressed={next} buttonStyle={styles.next} />}
    >
      {plan && (
        <AppText type="b16" style={[styles.white, styles.plan]}>
          {plan.Fund_Code}
        </AppText>
      )}
      <AppText type="t16" style={styles.white}>
        {t(texts.chooseToCancel)}
      </AppText>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  white: { color: tone.white },
  plan: { marginTop: size(24), marginBottom: size(8) },
  next: { alignSelf: 'flex-end' },
});
