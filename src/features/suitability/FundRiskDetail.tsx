/*
 * Shows the model portfolio of one risk level and lets the customer look at those of the other
 * levels. The dropdown sets the level, useAllocation requests the portfolio for it, and the page
 * chooses by the outcome between a ring, a notice, a retry and the portfolio itself. The chart and
 * its legend sit in the card, while the tab below switches between the plan's HTML text and the
 * fund list without a new request. Taps are recorded through one helper before they take effect.
 */
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { tapEvent } from '@/services/activity';
import { fundsPaths } from '@/services/fundsPaths';
import { post } from '@/services/http';
import type { AllocationRecord, Fund, Id } from '@/services/types';
import { fundFilter } from '@/shared/texts/funds';
import { riskProfileNames } from '@/shared/texts/risk';
import { textTable } from '@/shared/textTable';
import { orderFunds } from '@/store/fundOrder';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { DropDownField } from '@/ui/DropDownField';
import { ExpectedReturnChart } from '@/ui/fund/ExpectedReturnChart';
import { FundCard } from '@/ui/fund/FundCard';
import { openFund } from '@/ui/fund/openFund';
import { Header } from '@/ui/Header';
import { HtmlText } from '@/ui/HtmlText';
import { PageTrouble } from '@/ui/PageTrouble';
import { Ring } from '@/ui/Ring';
import { Segmented } from '@/ui/Segmented';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['Your Recommended Portfolio : ', 'แผนการลงทุนที่เหมาะสมกับคุณ : '],
  level: ['Risk level', 'ระดับความเสี่ยง'],
  own: ['(Recommend)', '(เหมาะสมกับคุณ)'],
  portfolio: ['Recommended portfolio', 'พอร์ตแนะนำ'],
  plan: ['Investment plan', 'รายละเอียดแผนการลงทุน'],
  funds: ['Fund list', 'รายชื่อกองทุน'],
  none: ['There is no recommended portfolio\nfor your chosen risk level.', 'ไม่มีพอร์ตแนะนำสำหรับความเสี่ยงที่ท่านเลือก'],
  others: [
    'Sorry\nThere is no recommended portfolio for your risk level,\nPlease click dropdown above to see others investment\nplans.',
    'ขออภัย\nไม่มีพอร์ตแนะนำสำหรับความเสี่ยงที่ท่านเลือก\nกรุณาเลือกดูแผนการลงทุนอื่น',
  ],
});

/**
 * These values are also keys of texts, from which the tab labels are read, so a new tab needs an
 * entry there under the same name.
 */
const tabs = ['plan', 'funds'] as const;
type Tab = (typeof tabs)[number];

/**
 * The position plus one is the level: 'Income' at index 2 is level 3. The order therefore decides
 * what is requested, and a number with no name here counts as a level without a portfolio.
 */
const levels = ['Very conservative', 'Conservative', 'Income', 'Balance', 'Growth'];

const record = (event: string, element: string, location: string, type: string, more = {}) =>
  tapEvent(event, { section: 'asset allocation section', screen: 'asset allocation', element, location, type, more });

/** What a tap on a card is recorded with; a fund that is neither offered nor rated is not counted. */
function statusOf({ ipo_status, recommend }: Fund) {
  // Number lets the flag come as 1 or as '1'.
  const recommended = Number(recommend) === 1;
  if (Number(ipo_status) === 1) return recommended ? 'ipo recommended' : 'ipo';
  if (recommended) return 'recommended';
  // The loose comparison takes both null and undefined as no offer status. Number(null) is 0, so a
  // recommend of null still gives 'default', whereas undefined becomes NaN and gives no status. A
  // fund with ipo_status 0 and recommend 0 gives none either.
  return ipo_status == null && Number(recommend) === 0 ? 'default' : undefined;
}

/** The model portfolio of a level: null when there is none, undefined while it is on its way or could not be had. */
function useAllocation(level: number) {
  // The language is not sent in the params here; it is read so that a change of it runs the effect
  // again.
  const language = useLanguage();
  const [found, setFound] = useState<AllocationRecord | null>();
  const [hasFailed, setFailed] = useState(false);
  // The number itself is not used. Raising it changes the effect's dependencies, which is what
  // repeats a request for the same level and language.
  const [tries, setTries] = useState(1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the service names the funds in the chosen language
  useEffect(() => {
    // An earlier failure is cleared first, also for a level that needs no request; otherwise the
    // retry panel would stay beside the new outcome.
    setFailed(false);
    // Level 0 looks up index -1 and finds undefined, so the result is null at once and no request
    // is sent.
    if (!levels[level - 1]) return setFound(null);
    // Belongs to this run of the effect alone. After a quick change from level 2 to level 4, the
    // cleanup has set the flag of the first run to false, and a late answer for level 2 cannot
    // replace that of level 4.
    let wanted = true;
    // Drops the previous portfolio, so that the ring shows instead of figures that belong to
    // another level.
    setFound(undefined);
    post<AllocationRecord>(fundsPaths.getAssetAllocation, { params: { riskLevel: level } }).then((answer) => {
      if (!wanted) return;
      // An empty list means that the level has no portfolio. This is tested before chartData,
      // because an empty answer without a chart would otherwise count as a failure. An answer that
      // lacks data or chartData ends in the retry panel.
      if (answer.data?.length === 0) setFound(null);
      else if (answer.data && answer.chartData) setFound(answer as AllocationRecord);
      else setFailed(true);
    });
    return () => {
      wanted = false;
    };
  }, [level, language, tries]);
  // The updater form needs no value from outside, so the callback can stay the same function
  // across renders.
  return { found, hasFailed, retry: useCallback(() => setTries((count) => count + 1), []) };
}

/**
 * Kept outside the component so that each FundCard gets the same object at every render.
 */
const dated = { date: true };

const Dot = ({ color }: { color: string }) => <View style={[styles.dot, { backgroundColor: color }]} />;

/**
 * Draws the groups found in the first element of data; if there is none, just the remark appears.
 * Within a group the funds are ordered by 'return03y', the same period that the cards are told to
 * show, so the two should be changed together.
 */
function AllocationFundList({ data }: Pick<AllocationRecord, 'data'>) {
  const t = useText();
  const language = useLanguage();
  // A fund without a status is left out of the records but still opens.
  const open = (fund: Fund) => {
    const status = statusOf(fund);
    if (status) record('tap_card', fund.fund_code[0] ?? '', 'fund list tab', 'fund card', { element_status: status });
    openFund(fund);
  };
  return (
    <>
      <AppText type="t12" style={styles.remark}>
        {t(fundFilter[8])}
      </AppText>
      {data[0]?.map((group) => (
        <View key={group.asset_class_th} style={styles.group}>
          <View style={styles.legend}>
            <Dot color={group.color} />
            <AppText type="b16">
              {`${language === 'thai' ? group.asset_class_th : group.asset_class_en} ${group.ratio}%`}
            </AppText>
          </View>
          {orderFunds(group.data, 'return03y').map((fund) => (
            <FundCard
              key={fund.fund_no}
              fund={fund}
              period="return03y"
              sign="+ "
              periodName={t(fundFilter[5])}
              shows={dated}
              onPress={open}
            />
          ))}
        </View>
      ))}
    </>
  );
}

/** What the company recommends to investors of each risk level. It opens with the customer's own. */
export default function FundRiskDetail({ route: { params } }: PageProps<{ riskLevel: Id }>) {
  // Without the parameter this is 0, which matches no level: the page then opens with the notice
  // that there is no portfolio, and no dropdown item is marked. The value stays as it is while
  // level changes, so the header goes on naming the customer's own profile when another level is
  // viewed.
  const own = Number(params?.riskLevel ?? 0);
  const t = useText();
  const language = useLanguage();
  const { top, bottom } = useSafeAreaInsets();
  const [level, setLevel] = useState(own);
  // Held by the page and not tied to the level, so the fund list stays open when another level is
  // chosen.
  const [activeTab, setActiveTab] = useState<Tab>('plan');
  const { found, hasFailed, retry } = useAllocation(level);
  // The codes run from '1' to '5' as texts, to be compared with String(level). With own at 3, the
  // third item reads 'Income (Recommend)' in English.
  const items = levels.map((name, index) => ({
    code: String(index + 1),
    value: index + 1 === own ? `${name} ${t(texts.own)}` : name,
  }));
  const leave = () => {
    record('tap_button', 'icon chervon left', 'on screen', 'icon');
    back();
  };
  const turn = (kind: Tab) => {
    const element = kind === 'plan' ? 'investment plan' : 'fund list';
    record('tap_tab', element, 'on pie chart card', 'tab', { tab_name: 'asset allocation detail and fund list' });
    setActiveTab(kind);
  };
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
          <DropDownField
            label={t(texts.level)}
            items={items}
            value={{ code: String(level) }}
            onChange={({ code, value }) => {
              const element = 'recommended portfolio by risk level';
              // The recorded value is the item's text as displayed, including the mark on the
              // customer's own level and in the language of that mark.
              record('tap_input', element, 'on pie chart card', 'text input', { element_value: value });
              // Turns the code back into a number, since the lookup in levels and the comparison
              // with own work on numbers. The new level starts the request in useAllocation.
              setLevel(Number(code));
            }}
          />
          {found === undefined && !hasFailed && (
            <View style={styles.wait}>
              <Ring size={size(32)} />
            </View>
          )}
          {found === null && (
            <AppText type="b14" style={styles.none}>
              {t(texts.none)}
            </AppText>
          )}
          {found && (
            <>
              <ExpectedReturnChart data={found.chartData} />
              <View style={styles.list}>
                {found.chartData.legend.map(({ color, name_th, name_en, ratio }) => (
                  <View key={name_en} style={styles.legend}>
                    <Dot color={color} />
                    <AppText type="t14" style={styles.name}>
                      {language === 'thai' ? name_th : name_en}
                    </AppText>
                    <AppText type="b14">{`${ratio}%`}</AppText>
                  </View>
                ))}
              </View>
            </>
          )}
        </Card>
        {hasFailed ? (
          <PageTrouble onRetry={retry} />
        ) : (
          <Segmented
            label={t(texts.portfolio)}
            parts={tabs.map((value) => ({ value, label: t(texts[value]) }))}
            value={activeTab}
            onChange={turn}
          />
        )}
        {found === null && (
          <AppText type="t14" style={styles.none}>
            {t(texts.others)}
          </AppText>
        )}
        {found &&
          (activeTab === 'plan' ? (
            <Card>
              <HtmlText
                html={language === 'thai' ? found.chartData.risk_content_th : found.chartData.risk_content_en}
              />
            </Card>
          ) : (
            <AllocationFundList data={found.data} />
          ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.page },
  content: { gap: size(16), paddingHorizontal: size(24) },
  header: { height: 'auto', marginTop: size(24), paddingHorizontal: 0 },
  card: { gap: size(24) },
  wait: { alignItems: 'center', justifyContent: 'center', height: size(288) },
  none: { paddingVertical: size(24), textAlign: 'center', color: tone.grey },
  list: { gap: size(8) },
  legend: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  dot: { width: size(8), height: size(8), borderRadius: size(4) },
  name: { flex: 1 },
  remark: { color: tone.loss },
  group: { gap: size(8) },
});
