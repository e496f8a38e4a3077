/*
 * Shows what the chosen main fund holds and asks whether all of it leaves or a part. Moving all
 * builds the transfer here and skips the page for amounts, while moving a part hands the params on
 * unchanged to that page. Both ways meet again at the choice of the target plan.
 */
import { StyleSheet, View } from 'react-native';
import { push } from '@/navigation/go';
import { formatMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { size, tone } from '@/ui/theme';
import { ChangeStep } from '../ChangeStep';
import { PlanCard } from '../PlanCard';
import { GrandTotal } from '../PlanPreview';
import { changeTexts, planTitle } from '../texts';
import type { Leaving } from '../transfers';
import { usePlanRows } from '../usePlanRows';
import { leavingLines } from './leaving';

const texts = textTable({
  title: ['Select Transferring Type', 'เลือกประเภทการโอนย้ายเงิน'],
  from: ['Switching Out from', 'จากกองทุนต้นทาง :'],
  amount: ['Total Amount', 'จำนวนเงิน'],
  all: ['Transfer all amount', 'โอนย้ายออกทั้งหมด'],
  part: ['Transfer as specified amount', 'โอนย้ายออกแบบระบุจำนวนเงิน'],
});

/** Whether everything leaves a main fund, or amounts that are typed. */
export default function TransferTypes({ route: { params } }: { route: { params?: Leaving } }) {
  const t = useText();
  const { balance } = usePlanRows();
  // Without params the bare step is shown. The return must stay below the hooks, which have to run
  // in the same order on each render.
  if (!params) return <ChangeStep steps={[2, 5]} title={texts.title} />;
  const {
    message,
    dataStep2Edit,
    planDetails_A: plan,
    from_fund_No,
    from_fund_Name,
    to_fund_No,
    to_fund_Name,
  } = params;
  // The same text serves the card and the grand total, with zero standing in for a missing plan.
  const worth = formatMoney(plan?.totalAmount ?? 0);
  // Without typed amounts leavingLines keeps the share and total that each line already has. The
  // name of the receiving fund goes along for the heading of the next page.
  const moveAll = () =>
    push('PVD_Change_Investment_Transfer_step_3_select_plan', {
      message,
      transferType: 'ALL',
      from_fund_No,
      to_fund_No,
      to_fund_Name,
      from_subFundDetails: leavingLines(dataStep2Edit),
    });
  // The button for a part appears for the message Both alone. A fund marked
  // Transfer_All_Amount_Only can just be moved whole, and TargetPlan reads the same message later.
  return (
    <ChangeStep steps={[2, 5]} title={texts.title} lead={texts.from} about={from_fund_Name}>
      <PlanCard
        title={t(planTitle(plan?.planCode_Current_TH, plan?.planCode_Current_EN))}
        worth={[t(texts.amount), worth]}
        captions={[t(changeTexts.policy), t(texts.amount)]}
        rows={balance(dataStep2Edit)}
      />
      <GrandTotal amount={worth} />
      <AppText type="b16" role="heading" style={styles.words}>
        {t(texts.title)}
      </AppText>
      <View style={styles.types}>
        <PrimaryButton kind="white" content={t(texts.all)} onPress={moveAll} />
        {message === 'Both' && (
          <PrimaryButton
            kind="white"
            content={t(texts.part)}
            onPress={() => push('PVD_Change_Investment_Transfer_step_2_edit', params)}
          />
        )}
      </View>
    </ChangeStep>
  );
}

const styles = StyleSheet.create({
  words: { marginTop: size(16), marginBottom: size(16), color: tone.white },
  types: { gap: size(16) },
});
