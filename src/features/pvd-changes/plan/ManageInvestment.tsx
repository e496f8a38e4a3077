import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { push } from '@/navigation/go';
import type { Next, PageProps } from '@/navigation/pages';
import { pvdChangePaths, pvdPaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type { MainFundCheck } from '@/services/pvd/pvdChanges';
import { pvdRequest, pvdVerdict } from '@/services/pvd/pvdRequest';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { ChoiceCard } from '@/ui/ChoiceCard';
import { evenLines } from '@/ui/evenLines';
import type { IconName } from '@/ui/Icon';
import { PageTrouble } from '@/ui/PageTrouble';
import type { Wording } from '@/ui/pvd/refusals';
import { refusalTexts } from '@/ui/pvd/refusals';
import { useFundWork } from '@/ui/pvd/useFundWork';
import { Row } from '@/ui/Row';
import { size, tone } from '@/ui/theme';
import { ChangeStep } from '../ChangeStep';
import { changeTexts } from '../texts';
import { useOpening } from '../useOpening';
import { type Begun, isOfOne } from './planChange';

const texts = textTable({
  title: ['Manage Investment Plan', 'จัดการแผนการลงทุน'],
  choose: ['Please select type of transaction', 'เลือกประเภทรายการ\nที่ท่านต้องการทำรายการ'],
  specify: ['Specify contribution allocation', 'กำหนดสัดส่วนเงินเข้ากองทุน'],
  switch: ['Switching', 'สับเปลี่ยนแผนการลงทุน'],
  switchWithin: ['Switching ', 'สับเปลี่ยนแผนการลงทุน\n'],
  withinFund: ['within fund', 'ภายในกองทุน'],
  transfer: ['Transfer ', 'โอนย้ายเงิน'],
  betweenFunds: ['between funds', 'ระหว่างกองทุน'],
  history: ['Investment plan management history', 'ประวัติการจัดการแผนการลงทุน'],
  historyOfOne: ['Investment plan management history', 'ประวัติการเปลี่ยนแผนการลงทุน'],
});

interface Entry {
  /** Which money it is about. */
  heading?: TextEntry;
  icon: IconName;
  /** The second part is underlined. */
  title: readonly [TextEntry, TextEntry?];
  /** Whether the fund takes it now. */
  ask: (begun: Partial<Begun>) => Promise<Next>;
  wording?: Wording;
}

const { rebalance, contributionAllocation, switchingFund } = pvdChangePaths;

const ofOne: readonly Entry[] = [
  {
    icon: 'repeat',
    title: [texts.switch],
    ask: async (begun) => {
      await askFund(rebalance.inquirySwitchingType, { fund_No: begun.fund_No });
      return ['PVD_Change_Investment_Single_step_1', begun];
    },
  },
];

const allocation: Entry = {
  heading: changeTexts.reallocation,
  icon: 'split',
  title: [texts.specify],
  ask: async () => {
    const { mainFundName } = await askFund<MainFundCheck>(
      contributionAllocation.validateContributionAllocation_Investor,
      {},
      (data) => data.mainFundName?.length,
    );
    await askFund(contributionAllocation.validateContributionAllocation, {
      mainFundDetails: mainFundName.map(({ fund_No, fund_Code, contribution_Allocation_Rate }) => ({
        fund_No,
        fund_Code,
        contribution_Allocation_Rate: Number(contribution_Allocation_Rate),
      })),
    });
    return ['PVD_Change_Investment_Specify_Contribution_Allocation_step_1'];
  },
  wording: {
    period: refusalTexts.splitPeriod,
    order: [
      'PVD_Change_Investment_Specify_Contribution_Allocation_Pending',
      { fromPage: 'PVD_Change_Investment_Specify_Contribution_Allocation_Cancel' },
    ],
  },
};
const ofSeveral: readonly Entry[] = [
  {
    heading: changeTexts.rebalancing,
    icon: 'repeat',
    title: [texts.switchWithin, texts.withinFund],
    ask: async ({ PVD_portfolio }) => ['PVD_Change_Investment_Multiple_step_1', { PVD_portfolio }],
  },
  {
    icon: 'swap',
    title: [texts.transfer, texts.betweenFunds],
    ask: async ({ PVD_portfolio, policy_data_New, policy_data_Current }) => {
      await askFund(switchingFund.validateSwitching_Investor);
      return ['PVD_Change_Investment_Transfer_step_1', { PVD_portfolio, policy_data_New, policy_data_Current }];
    },
    wording: { period: refusalTexts.noTransferNow },
  },
];

/** Only between two main funds contributions can be split. The fund names them also when it takes no change now. */
async function askForSplit() {
  const answer = await pvdRequest<{ data: Partial<MainFundCheck> }>(pvdPaths.validatePlanChange);
  if (pvdVerdict(answer) === undefined) return 'unknown';
  return (answer.data?.mainFundName?.length ?? 0) > 1 ? 'open' : 'closed';
}

/** What a member can do about their plans. The name of the page tells whether they have one main fund or several. */
export default function ManageInvestment({ route: { params = {} } }: PageProps<Begun>) {
  const t = useText();
  const isOne = isOfOne(useRoute().name);
  const opening = useOpening('split', async () => (isOne ? 'closed' : askForSplit()));
  const work = useFundWork(
    ({ ask }: Entry) => ask(params),
    ({ wording }) => wording ?? {},
  );
  const split = opening.answer;
  const titleOf = ({ title: [words, underlined] }: Entry) =>
    evenLines(
      t(words),
      underlined && (
        <AppText type="b16" style={{ textDecorationLine: 'underline' }}>
          {t(underlined)}
        </AppText>
      ),
    );
  const entries = isOne ? ofOne : [...(split === 'open' ? [allocation] : []), ...ofSeveral];
  return (
    <ChangeStep title={texts.title} lead={texts.choose} opening={opening} work={work}>
      <View style={styles.entries}>
        {entries.map((entry) => (
          <View key={entry.icon}>
            {entry.heading && (
              <AppText type="b16" role="heading" style={styles.heading}>
                {t(entry.heading)}
              </AppText>
            )}
            <ChoiceCard icon={entry.icon} title={titleOf(entry)} onPress={() => work.start(entry)} />
          </View>
        ))}
        {split === 'unknown' && <PageTrouble small onBlue onRetry={opening.retry} />}
      </View>
      <Row
        onBlue
        icon="clock"
        title={t(isOne ? texts.historyOfOne : texts.history)}
        onPress={() => push('transactionHistoryProvidenceFund')}
      />
    </ChangeStep>
  );
}

const styles = StyleSheet.create({
  entries: { gap: size(8), marginBottom: size(16) },
  heading: { marginTop: size(8), marginBottom: size(8), color: tone.white },
});
