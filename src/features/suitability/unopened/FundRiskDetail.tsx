/*
 * Shows the recommended portfolio of one risk level, with its ring, its plan details and its fund
 * list, and lets the customer look at other levels. The level picked goes into useAllocation, and
 * what comes back decides what is drawn: undefined is still loading, null means there is no
 * portfolio, and a record fills the card and the tabs. A failure puts a retry in place of the
 * details. The customer's own level stays apart from the picked one, and taps are recorded along
 * the way.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { tapEvent } from '@/services/activity';
import type { AllocationRecord, Fund, Id } from '@/services/types';
import { fundFilter } from '@/shared/texts/funds';
import { riskProfileNames } from '@/shared/texts/risk';
import { textTable } from '@/shared/textTable';
import { orderFunds } from '@/store/fundOrder';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { evenLines } from '@/ui/evenLines';
import {
  AllocationDetails,
  AllocationFunds,
  AllocationLegend,
  AllocationSkeleton,
  type AllocationTab,
} from '@/ui/fund/Allocation';
import { FundCard } from '@/ui/fund/FundCard';
import { openFund } from '@/ui/fund/openFund';
import { PlanPicker } from '@/ui/fund/PlanPicker';
import { useAllocation } from '@/ui/fund/useAllocation';
import { Header } from '@/ui/Header';
import { PageTrouble } from '@/ui/PageTrouble';
import { size, tone } from '@/ui/theme';
import { ExpectedReturnChart, expectedReturnRing } from './ExpectedReturnChart';

/**
 * The title ends in a colon and a space because the profile name is joined straight onto it.
 */
const texts = textTable({
  title: ['Your Recommended Portfolio : ', 'แผนการลงทุนที่เหมาะสมกับคุณ : '],
  level: ['Risk level', 'ระดับความเสี่ยง'],
  none: ['There is no recommended portfolio\nfor your chosen risk level.', 'ไม่มีพอร์ตแนะนำสำหรับความเสี่ยงที่ท่านเลือก'],
  others: [
    'Sorry\nThere is no recommended portfolio for your risk level,\nPlease click dropdown above to see others investment\nplans.',
    'ขออภัย\nไม่มีพอร์ตแนะนำสำหรับความเสี่ยงที่ท่านเลือก\nกรุณาเลือกดูแผนการลงทุนอื่น',
  ],
});

/**
 * Ids and levels follow from the position, so the order of the names matters: 'Income' at index 2
 * becomes level 3.
 */
const levels = ['Very conservative', 'Conservative', 'Income', 'Balance', 'Growth'].map((name, index) => ({
  id: index + 1,
  level: index + 1,
  name,
}));

/**
 * Every event of this page goes through here, so that section and screen are the same in all of
 * them.
 */
const record = (event: string, element: string, location: string, type: string, more = {}) =>
  tapEvent(event, { section: 'asset allocation section', screen: 'asset allocation', element, location, type, more });

/** What a tap on a card is recorded with; a fund that is neither offered nor rated is not counted. */
function statusOf({ ipo_status, recommend }: Fund) {
  // Number() lets the flags come as text or as numbers: '1' and 1 count alike.
  const recommended = Number(recommend) === 1;
  if (Number(ipo_status) === 1) return recommended ? 'ipo recommended' : 'ipo';
  if (recommended) return 'recommended';
  // Only a fund without any ipo_status and with a recommend of 0 is 'default'. With ipo_status 0
  // and recommend 0 the result is undefined, and FundList then records nothing.
  return ipo_status == null && Number(recommend) === 0 ? 'default' : undefined;
}

/**
 * Made once out here, so every card gets the same object on each render.
 */
const dated = { date: true };

function FundList({ data }: Pick<AllocationRecord, 'data'>) {
  const t = useText();
  // The fund opens whether or not its tap was recorded.
  const open = (fund: Fund) => {
    const status = statusOf(fund);
    if (status) record('tap_card', fund.fund_code[0] ?? '', 'fund list tab', 'fund card', { element_status: status });
    openFund(fund);
  };
  // Only the first entry of data is listed, and without one the groups are undefined. The funds
  // are ordered by the same period that the cards show, so both must change together.
  const groups = data[0]?.map((group) => ({ ...group, data: orderFunds(group.data, 'return03y') }));
  return (
    <>
      <AppText type="t12" style={{ color: tone.loss }}>
        {t(fundFilter[8])}
      </AppText>
      <AllocationFunds groups={groups}>
        {(fund) => (
          <FundCard
            key={fund.fund_no}
            fund={fund}
            period="return03y"
            sign="+ "
            periodName={t(fundFilter[5])}
            shows={dated}
            onPress={open}
          />
        )}
      </AllocationFunds>
    </>
  );
}

/** What the company recommends to investors of each risk level. It opens with the customer's own. */
export default function FundRiskDetail({ route: { params } }: PageProps<{ riskLevel: Id }>) {
  // The parameter may be text, while the ids of the levels are numbers. Without it this is 0,
  // which matches none of the levels 1 to 5.
  const own = Number(params?.riskLevel ?? 0);
  const t = useText();
  const { top, bottom } = useSafeAreaInsets();
  // Begins with the customer's own level. Picking another changes only this state, so the title
  // and the picker's ownLevel stay as they were.
  const [level, setLevel] = useState(own);
  const [activeTab, setActiveTab] = useState<AllocationTab>('plan');
  // While found is undefined and nothing has failed, the skeleton shows. The difference between
  // null and undefined matters below: null brings up the two texts about a missing portfolio.
  const { found, hasFailed, retry } = useAllocation('riskLevel', level);
  // Recorded first, then left.
  const leave = () => {
    record('tap_button', 'icon chervon left', 'on screen', 'icon');
    back();
  };
  const turn = (kind: AllocationTab) => {
    const element = kind === 'plan' ? 'investment plan' : 'fund list';
    record('tap_tab', element, 'on pie chart card', 'tab', { tab_name: 'asset allocation detail and fund list' });
    setActiveTab(kind);
  };
  // The picker stands outside all conditions, so another level can be chosen while one is loading,
  // has failed or has no portfolio.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + size(24) }]}
      >
        <Header
          color={tone.ink}
          stepBarEnabled={false}
          headerTitle={t(texts.title) + (riskProfileNames[own] ?? '')}
          onLeftPress={leave}
          containerStyles={styles.header}
        />
        <Card style={styles.card}>
          <PlanPicker
            label={t(texts.level)}
            plans={levels}
            ownLevel={own}
            value={level}
            onChange={(picked, name) => {
              const element = 'recommended portfolio by risk level';
              record('tap_input', element, 'on pie chart card', 'text input', { element_value: name });
              // The new level goes to useAllocation on the next render, and the ring, legend and
              // funds follow from its answer. The open tab is kept.
              setLevel(picked);
            }}
          />
          {found === undefined && !hasFailed && <AllocationSkeleton {...expectedReturnRing} />}
          {found === null && (
            <AppText type="b14" style={styles.none}>
              {evenLines(t(texts.none))}
            </AppText>
          )}
          {found && (
            <>
              <ExpectedReturnChart data={found.chartData} />
              <AllocationLegend legend={found.chartData.legend} />
            </>
          )}
        </Card>
        {hasFailed ? (
          <PageTrouble onRetry={retry} />
        ) : (
          <AllocationDetails chartData={found?.chartData} tab={activeTab} onTurn={turn}>
            {found && <FundList data={found.data} />}
          </AllocationDetails>
        )}
        {found === null && (
          <AppText type="t14" style={styles.none}>
            {evenLines(t(texts.others))}
          </AppText>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The bottom padding of the content is added in the component, since it depends on the safe area.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.page },
  content: { gap: size(16), paddingHorizontal: size(24) },
  header: { height: 'auto', marginTop: size(24), paddingHorizontal: 0 },
  card: { gap: size(24) },
  none: { paddingVertical: size(24), textAlign: 'center', color: tone.grey },
});
