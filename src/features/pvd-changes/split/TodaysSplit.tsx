/*
 * Shows the split of both main funds in the middle of a transfer and decides where the transfer
 * goes next. The route name picks one of two modes: a single confirm button when contributions
 * follow the money, or two buttons to keep or change the split. Each button starts the same work
 * with its choice. Keeping and following lead to the summary with a message that steers it, while
 * changing first looks for waiting orders and then opens the page for new shares.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Next, PageProps, RouteName } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type { CurrentPlan, CurrentSplit } from '@/services/pvd/pvdChanges';
import { countWaiting } from '@/services/pvd/pvdOrders';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { evenLines } from '@/ui/evenLines';
import { PrimaryButton } from '@/ui/PrimaryButton';
import type { Refusal } from '@/ui/pvd/refusals';
import { useFundWork } from '@/ui/pvd/useFundWork';
import { size, tone } from '@/ui/theme';
import { ChangeStep } from '../ChangeStep';
import { FundPlan } from '../FundPlan';
import { Rule } from '../PlanPreview';
import { changeTexts, nameOf, planTitle } from '../texts';
import { type ChosenTransfer, transferIn } from '../transfers';
import { useOpening } from '../useOpening';
import { ways } from '../ways';

/**
 * The Thai words of choose end in blanks, which trim cuts off before the lines are evened.
 */
const texts = textTable({
  title: ['Contribution Allocation', 'สัดส่วนเงินเข้ากองทุน'],
  today: ['Current Contribution Allocation', 'สัดส่วนเงินเข้ากองทุนเดิม'],
  newShare: ['New proportion', 'สัดส่วนเข้าใหม่'],
  follows: [
    'You are transferring between funds but your\nemployer allow you to select only one fund,\nplease switch reallocation plan to the fund\nyou selected.',
    'เนื่องจากท่านกำลังโอนย้ายเงินระหว่างกองทุน\nแต่นายจ้างของท่านอนุญาตให้เลือกกองทุนเดียว  ท่านต้องสับเปลี่ยนแผนการลงทุนเงินเข้าใหม่\nเป็นกองที่ท่านเลือก',
  ],
  choose: [
    'You are transferring between funds.\nYou have to select\ncontribution allocation type.',
    'เนื่องจากท่านกำลังโอนย้ายเงินระหว่างกองทุน\nท่านต้องเลือกประเภทสัดส่วนเงินเข้ากองทุน  ',
  ],
  keep: ['Use the current contribution allocation', 'ใช้สัดส่วนเงินเข้ากองทุนเดิม'],
  change: ['Specify contribution allocation', 'กำหนดสัดส่วนเงินเข้ากองทุน'],
  close: ['CLOSE', 'ยกเลิก'],
});

/**
 * The name serves three ends: it is compared with the route, it is the stem of the message for
 * following, and it tells the pending page where the member came from. TargetPlan opens the same
 * two routes by their full names, so they must change together.
 */
const page = 'PVD_Change_Investment_Transfer_step_4_contribution_allocation';

/**
 * How new contributions are split today, while money is moved. They go on so, or get a new split; where the employer allows
 * only one fund, they follow the money. The name of the page tells which.
 */
export default function TodaysSplit({ route: { params: transfer = {} } }: PageProps<ChosenTransfer>) {
  const t = useText();
  // Whatever route is not exactly this page counts as following the money, so a further route to
  // this component would get that mode too.
  const followsMoney = useRoute().name !== page;
  // Both funds must be in the answer, as the list below is built from the two without looking at
  // them again.
  const opening = useOpening('split', () =>
    askFund<CurrentSplit>(
      pvdChangePaths.switchingFund.inquiryCurrentMenuReallocate,
      transferIn(transfer),
      (data) => data.from_Fund_MenuReallocate_Current && data.to_Fund_MenuReallocate_Current,
    ),
  );
  /** The summary does what suits the page that it was opened from. */
  const keep = (message: RouteName): Next => [
    ways.transfer.end,
    { ...transfer, message, change_Contribution_Allocation: 'N' },
  ];
  // The message decides what TransferSummary does on confirming. The name of the plan page makes
  // it order at once, so that is sent for keeping. The name ending in select_one_only makes it ask
  // for a preview of the reallocation first.
  const work = useFundWork(async (choice: 'keep' | 'change' | 'follow'): Promise<Next | Refusal> => {
    if (choice === 'follow') return keep(`${page}_select_one_only`);
    if (choice === 'keep') return keep('PVD_Change_Investment_Transfer_step_3_select_plan');
    const { totalRecord } = await countWaiting(
      pvdChangePaths.contributionAllocation.inquiryChangeContributionAllocation_Pending,
    );
    // Number lets 0 and "0" count alike. A missing count becomes NaN, which is not 0, so it leads
    // to the pending page rather than on to the new shares.
    if (Number(totalRecord) === 0) {
      return ['PVD_Change_Investment_Transfer_step_4_specify_proportion', transfer];
    }
    // The transfer goes along as dataToContinue, so that what was chosen so far is not lost on the
    // pending page.
    return {
      order: ['PVD_Change_Investment_Transfer_Transaction_Pending', { fromPage: page, dataToContinue: transfer }],
      close: texts.close,
    };
  });

  // The order matters: captionsOf takes index 0 for the fund that money leaves and index 1 for the
  // one that gets it.
  const funds = opening.answer && [
    opening.answer.from_Fund_MenuReallocate_Current,
    opening.answer.to_Fund_MenuReallocate_Current,
  ];
  // Where the money is followed, the English title is replaced by one with a prefix, and the rest
  // of planTitle's entry stays.
  const titleOf = ({ planName_TH, planName_EN }: CurrentPlan): TextEntry => {
    const title = planTitle(planName_TH, planName_EN);
    return followsMoney ? { ...title, english: `Investment Plan : ${planName_EN}` } : title;
  };
  // Both captions mean the new share, but the first fund's English one has a capital P and the
  // second's has not. When there is a choice, undefined leaves the captions to FundPlan.
  const captionsOf = (index: number) =>
    followsMoney ? ([index ? texts.newShare : changeTexts.newShare, texts.newShare] as const) : undefined;
  return (
    <ChangeStep
      steps={[4, 5]}
      title={texts.title}
      lead={texts.today}
      opening={opening}
      work={work}
      next={followsMoney ? { content: changeTexts.confirm, onPress: () => work.start('follow') } : undefined}
    >
      <View style={styles.funds}>
        {funds?.map((fund, index) => (
          <FundPlan
            key={fund.fund_No}
            fund={nameOf(fund)}
            share={fund.contribution_Allocation_Rate}
            title={fund.planId === '' ? undefined : titleOf(fund)}
            lines={fund.subFundDetails}
            captions={captionsOf(index)}
          />
        ))}
      </View>
      <Rule />
      <AppText type="t14" style={styles.notice}>
        {evenLines(t(followsMoney ? texts.follows : texts.choose).trim())}
      </AppText>
      {!followsMoney && (
        <View style={styles.choices}>
          <PrimaryButton kind="white" content={t(texts.keep)} onPress={() => work.start('keep')} />
          <PrimaryButton kind="white" content={t(texts.change)} onPress={() => work.start('change')} />
        </View>
      )}
    </ChangeStep>
  );
}

const styles = StyleSheet.create({
  funds: { gap: size(24) },
  notice: { textAlign: 'center', color: tone.white },
  choices: { gap: size(16), marginTop: size(24) },
});
