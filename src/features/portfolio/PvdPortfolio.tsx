import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import warning from '@/assets/pictures/notice-warning';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { config } from '@/platform/config';
import { links } from '@/platform/links';
import type { PvdPortfolio as Account, AssetPoint, HeldLine } from '@/services/types';
import { formatMoney, withoutZeros } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getMemberCode } from '@/store/selectors';
import { getPvdToken, setPvdLoadingFail } from '@/store/slices/dashboard';
import { AppText } from '@/ui/AppText';
import { accountTexts } from '@/ui/account/AccountRow';
import { Card } from '@/ui/Card';
import { Chip } from '@/ui/Chip';
import { Dialog } from '@/ui/Dialog';
import { chartColor } from '@/ui/fund/planChartColors';
import { Icon } from '@/ui/Icon';
import { LineChart } from '@/ui/LineChart';
import { PageTrouble } from '@/ui/PageTrouble';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { useChangeGates } from '@/ui/pvd/useChangeGates';
import { Ring } from '@/ui/Ring';
import { Row } from '@/ui/Row';
import { Segmented } from '@/ui/Segmented';
import { edge, size, tone } from '@/ui/theme';
import { AccountHead } from './AccountHead';
import { portfolioRing } from './PortfolioDonutChart';
import { PortfolioSkeleton } from './PortfolioSkeleton';
import { PvdEarningsChart, PvdInvestmentValueChart } from './PvdCharts';
import { type ChosenPlan, PlanDetail, PlanLists } from './PvdPlans';
import { PvdPortfolioTopPanel } from './PvdPortfolioTopPanel';
import { SubFundCard } from './SubFundCard';

const texts = textTable({
  title: ['Provident Fund', 'บัญชีกองทุนสำรองเลี้ยงชีพ'],
  views: ['Portfolio', 'พอร์ตลงทุน'],
  value: ['Value', 'มูลค่า'],
  earnings: ['Earnings', 'ผลประโยชน์'],
  plans: ['Investment Plan', 'แผนการลงทุน'],
  current: ['Current', 'ปัจจุบัน'],
  history: ['History', 'ย้อนหลัง'],
  noHistory: ['There is no history yet', 'ยังไม่มีข้อมูลย้อนหลัง'],
  rate: ['Change Contribution Rate', 'เปลี่ยนอัตราเงินสะสม'],
  plan: ['Manage Investment Plan', 'จัดการแผนการลงทุน'],
  app: ['Open Varnel PVD app', 'เปิดแอป Varnel PVD'],
  noApp: ['The Varnel PVD app could not be opened', 'ไม่สามารถเปิดแอป Varnel PVD ได้'],
  noAppText: ['Please install it on this phone first.', 'กรุณาติดตั้งแอปบนโทรศัพท์เครื่องนี้ก่อน'],
  close: ['Close', 'ปิด'],
  sorry: ['Sorry', 'ขออภัย'],
  failed: ['Connection Error\nPlease try again.[PO00]', 'เกิดข้อผิดพลาดในการเชื่อมต่อ\nกรุณาลองอีกครั้ง[PO00]'],
  again: ['Try again', 'ลองอีกครั้ง'],
  cancel: ['Cancel', 'ยกเลิก'],
});

type Kind = 'value' | 'earnings' | 'plans';

/**
 * What a member has in the provident fund. It stands in the tab of who holds nothing else, or opens as a page of its own. It
 * is asked for anew with every visit; what was there stays until then.
 */
export default function PvdPortfolio({ route }: Partial<PageProps<{ fromMultiplePort: boolean; param: string }>>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const member = useAppSelector(getMemberCode);
  const pvd_portfolio = useAppSelector((state) => state.dashboardReducer.pvd_portfolio);
  useFocusEffect(useCallback(() => void dispatch(getPvdToken()), [dispatch]));
  const number = t(accountTexts.member) + (member || '-');
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {route ? <AccountHead title={t(texts.title)} number={number} onLeave={back} /> : <PvdPortfolioTopPanel />}
      {pvd_portfolio ? (
        <Views
          portfolio={pvd_portfolio.api_portfolio.data}
          history={pvd_portfolio.api_assetMemberHistory?.data}
          number={number}
        />
      ) : (
        <Missing waiting={<PortfolioSkeleton />} />
      )}
      <Trouble />
    </ScrollView>
  );
}

/**
 * Stands where something has yet to come, or didn't. It alone follows the loader, which every visit switches on: what is
 * there is not drawn again for it.
 */
function Missing({ waiting, small }: { waiting: ReactNode; small?: boolean }) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.dashboardReducer.pvd_loading);
  return isLoading ? waiting : <PageTrouble small={small} onRetry={() => dispatch(getPvdToken())} />;
}

/** Says at which step the load has failed, once. */
function Trouble() {
  const t = useText();
  const dispatch = useAppDispatch();
  const isPvdLoadingFail = useAppSelector((state) => state.dashboardReducer.isPvdLoadingFail);
  const messageErrorPortfolio = useAppSelector((state) => state.dashboardReducer.messageErrorPortfolio);
  return (
    <Dialog
      visible={isPvdLoadingFail}
      picture={<Picture of={warning} on="white" width={size(120)} />}
      title={t(texts.sorry)}
      text={messageErrorPortfolio || t(texts.failed)}
      actions={
        <>
          <PrimaryButton content={t(texts.again)} onPress={() => dispatch(getPvdToken())} />
          <PrimaryButton kind="outline" content={t(texts.cancel)} onPress={() => dispatch(setPvdLoadingFail(false))} />
        </>
      }
    />
  );
}

interface ViewsProps {
  portfolio: Account;
  history?: readonly AssetPoint[];
  number: string;
}

function Views({ portfolio, history, number }: ViewsProps) {
  const t = useText();
  const [view, setView] = useState<Kind>('value');
  const [plan, setPlan] = useState<ChosenPlan>();
  const views: Kind[] = portfolio.planDetails ? ['value', 'earnings', 'plans'] : ['value', 'earnings'];
  const parts = views.map((value) => ({ value, label: t(texts[value]) }));
  const choose = (next: Kind) => {
    setPlan(undefined);
    setView(next);
  };
  return (
    <>
      <Segmented label={t(texts.views)} parts={parts} value={view} onChange={choose} style={styles.views} />
      {view === 'value' && <Value portfolio={portfolio} history={history} number={number} />}
      {view === 'earnings' && <Earnings portfolio={portfolio} date={history?.at(-1)?.asofDate} />}
      {view === 'plans' && !plan && <PlanLists plans={portfolio.planDetails ?? []} onChoose={setPlan} />}
      {view === 'plans' && plan && (
        <PlanDetail chosen={plan} portfolio={portfolio} onLeave={() => setPlan(undefined)} />
      )}
    </>
  );
}

const asPoint = ({ asofDate: date, totalAmount: value }: AssetPoint) => ({ date, value });

/** Today's value, or how it came to be, in the same place; below it what the member can do. */
function Value({ portfolio, history, number }: ViewsProps) {
  const t = useText();
  const [showsHistory, setHistory] = useState(false);
  const { rate, plan, notice } = useChangeGates(portfolio);
  const [lacksApp, setLacksApp] = useState(false);
  const openApp = async () => {
    const { userRefNo, access_token } = store.getState().auth;
    const address = `${config.PVD_APP}${userRefNo}/${access_token}`;
    if (await links.canOpen(address)) links.open(address).catch(() => setLacksApp(true));
    else setLacksApp(true);
  };
  const waiting = <Ring size={size(24)} />;
  return (
    <>
      <View style={styles.chart}>
        {!showsHistory && <PvdInvestmentValueChart portfolio={portfolio} />}
        {showsHistory && !history && (
          <View style={styles.unknown}>
            <Missing small waiting={<Ring size={size(32)} />} />
          </View>
        )}
        {showsHistory && history && history.length > 0 && (
          <View style={styles.lines}>
            <LineChart
              low={portfolioRing.width}
              points={history.map(asPoint)}
              format={formatMoney}
              formatRound={(value) => withoutZeros(Number(value))}
            />
          </View>
        )}
        {showsHistory && history?.length === 0 && (
          <AppText type="t16" style={styles.none}>
            {t(texts.noHistory)}
          </AppText>
        )}
      </View>
      <View style={styles.times}>
        <Chip white chosen={!showsHistory} onPress={() => setHistory(false)}>
          {t(texts.current)}
        </Chip>
        <Chip white chosen={showsHistory} onPress={() => setHistory(true)}>
          {t(texts.history)}
        </Chip>
      </View>
      <Card style={styles.controls}>
        <AppText type="b16" role="heading">
          {t(accountTexts.providentFund)}
        </AppText>
        <AppText type="t12" style={styles.number}>
          {number}
        </AppText>
        <Row icon="percent" title={t(texts.rate)} onPress={rate.start} end={rate.waits ? waiting : undefined} />
        <Row icon="sliders" title={t(texts.plan)} onPress={plan.start} end={plan.waits ? waiting : undefined} />
        <Row
          last
          icon="mobile"
          title={t(texts.app)}
          onPress={openApp}
          end={<Icon name="outside" size={size(24)} color={tone.blue} />}
        />
      </Card>
      {notice}
      <Dialog
        visible={lacksApp}
        onClose={() => setLacksApp(false)}
        title={t(texts.noApp)}
        text={t(texts.noAppText)}
        actions={<PrimaryButton content={t(texts.close)} onPress={() => setLacksApp(false)} />}
      />
    </>
  );
}

/** What each sub-fund has earned. One that has earned nothing yet has no card. One card at a time tells more. */
function Earnings({ portfolio, date }: { portfolio: Account; date?: string }) {
  const { policy_Current: lines = [], planDetails = [], totalAmount } = portfolio;
  const [open, setOpen] = useState<number>();
  // Two main funds may hold the same sub-fund.
  const isSplit = lines.some(({ fund_No }) => fund_No !== lines[0]?.fund_No);
  const fundOf = (line: HeldLine) => planDetails.find(({ fund_No }) => fund_No === line.fund_No)?.fund_Code;
  return (
    <>
      <View style={styles.chart}>
        <PvdEarningsChart portfolio={portfolio} />
      </View>
      {lines.map(
        (line, index) =>
          line.totalAmount !== 0 &&
          line.totalBnfAmt !== 0 && (
            <SubFundCard
              key={`${line.fund_No} ${line.subFund_Code}`}
              line={line}
              fund={isSplit ? fundOf(line) : undefined}
              color={chartColor[index] ?? '#C5C6C5'}
              share={totalAmount && (line.totalAmount / totalAmount) * 100}
              date={date}
              isOpen={index === open}
              onTurn={() => setOpen(index === open ? undefined : index)}
            />
          ),
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.page },
  content: { flexGrow: 1, paddingBottom: size(24) },
  views: { marginHorizontal: edge },
  chart: { marginVertical: size(16) },
  unknown: { height: portfolioRing.width, justifyContent: 'center', alignItems: 'center' },
  lines: { marginHorizontal: edge },
  none: { height: portfolioRing.width, textAlign: 'center', textAlignVertical: 'center', color: tone.grey },
  times: { flexDirection: 'row', justifyContent: 'center', gap: size(8) },
  controls: { marginTop: size(24), marginHorizontal: edge, paddingBottom: 0 },
  number: { marginBottom: size(8), color: tone.grey },
});
