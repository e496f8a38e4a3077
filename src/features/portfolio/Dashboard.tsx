import { type ReactNode, startTransition, useCallback, useDeferredValue, useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import empty from '@/assets/pictures/notice-empty';
import { back, goToTab } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { callCenter } from '@/platform/callCenter';
import { onReturn } from '@/platform/onReturn';
import type { HeldFund } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import {
  getUnitholderId,
  integrateDashboardFundWithRsp,
  isApplicantRefused,
  isUserApproved,
  mustComplete,
} from '@/store/selectors';
import { requestPortfolio } from '@/store/slices/dashboard';
import { getRemoteStarage } from '@/store/slices/feed';
import { getAllFunds, getFundsCategories } from '@/store/slices/funds';
import { requestRSPList } from '@/store/slices/orderWizards';
import { AppText } from '@/ui/AppText';
import Prompt, { PromptBlock } from '@/ui/account/Prompt';
import { useUnknown } from '@/ui/account/useUnknown';
import { PageTrouble } from '@/ui/PageTrouble';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { RefreshControl } from '@/ui/RefreshControl';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { edge, radius, size, tone, widthPercentageToDP } from '@/ui/theme';
import { AccountHead } from './AccountHead';
import { HeldFundCard } from './HeldFundCard';
import { PortfolioDonutChart } from './PortfolioDonutChart';
import { PortfolioSkeleton } from './PortfolioSkeleton';
import { PortfolioTopPanel } from './PortfolioTopPanel';
import type { Position } from './Position';
import { mapDashboard } from './texts';

const texts = textTable({
  title: ['Mutual Fund', 'บัญชีกองทุนรวม'],
  number: ['Unit Holder No. ', 'เลขที่ผู้ถือหน่วย '],
  rounded: [
    '*Percentage of investment proportion is rounded.\nIt might affect values not equal to exact 100%.',
    '*ตัวเลขสัดส่วนการลงทุนมีการปัดเศษส่วน\nอาจทำให้ผลรวมของทุกสัดส่วนมีมากกว่าหรือน้อยกว่า 100%',
  ],
  start: ['Get started', 'เริ่มลงทุน'],
  select: ['Please select funds to proceed', 'โปรดกดปุ่มเลือกกองทุนและทำรายการ'],
  funds: ['Select funds', 'เลือกกองทุน'],
});

/** Loads what is held as the page opens, and anew whenever the app comes to the front. */
function useLoading() {
  const dispatch = useAppDispatch();
  const account = useAppSelector(getUnitholderId);
  const isApproved = useAppSelector(isUserApproved);
  const [hasAsked, setAsked] = useState(false);
  // The orders that begin here look their funds up in the catalogue.
  useEffect(() => {
    dispatch(getFundsCategories());
    if (store.getState().dashboardReducer.allFunds.length === 0) dispatch(getAllFunds());
  }, [dispatch]);
  useEffect(() => {
    if (!account) return;
    setAsked(true);
    dispatch(requestPortfolio());
    dispatch(requestRSPList());
  }, [dispatch, account]);
  // Their buttons lead on where they stopped.
  const isIncomplete = useAppSelector(mustComplete);
  useEffect(() => {
    if (isIncomplete) dispatch(getRemoteStarage());
  }, [dispatch, isIncomplete]);
  const refresh = useCallback(() => {
    if (account && isApproved !== false) dispatch(requestPortfolio(true));
  }, [dispatch, account, isApproved]);
  useEffect(() => onReturn(refresh), [refresh]);
  return { hasAsked, refresh };
}

/** The largest first. A fund without a holding has no card. */
function usePositions(funds: readonly HeldFund[]): Position[] {
  const { portfolio, chartPortData, chartColor } = useAppSelector((state) => state.dashboardReducer);
  return useMemo(() => {
    const holdings = new Map(portfolio.map((holding) => [String(holding.fundNo), holding]));
    const colors = new Map(chartPortData.map(({ x }, index) => [String(x), chartColor[index]]));
    return [...funds]
      .sort((one, other) => (other.investmentRatio ?? 0) - (one.investmentRatio ?? 0))
      .flatMap((fund) => {
        const holding = holdings.get(String(fund.fund_no));
        return holding ? { fund, holding, bulletColor: colors.get(String(fund.fund_no)) ?? '#0061A0' } : [];
      });
  }, [funds, portfolio, chartPortData, chartColor]);
}

/**
 * How many cards are drawn. The tap is answered with the total; then they come two at a time, as soon as the phone has
 * time for them, so that none has to be built while the page scrolls.
 */
function useReady(length: number) {
  const [ready, setReady] = useState(0);
  useEffect(() => {
    if (ready < length) startTransition(() => setReady(ready + 2));
  }, [ready, length]);
  return ready;
}

/** The mutual funds that the customer holds. It stands in the tab, or opens as a page of its own. */
export default function Dashboard({ route }: Partial<PageProps<{ fromMultiplePort: boolean }>>) {
  const t = useText();
  const { hasAsked, refresh } = useLoading();
  const funds = useAppSelector(integrateDashboardFundWithRsp);
  const positions = useDeferredValue(usePositions(funds));
  const pulled = useAppSelector((state) => state.dashboardReducer.pullToRequestLoading);
  const fromMultiplePort = Boolean(route?.params?.fromMultiplePort);
  const ready = useReady(positions.length);
  const leave = fromMultiplePort ? back : () => goToTab('Portfolio');
  const unitholderId = useAppSelector(getUnitholderId);
  const isRefused = useAppSelector(isApplicantRefused);
  const ownHead = route && (
    <AccountHead title={t(texts.title)} number={t(texts.number) + (unitholderId ?? '')} onLeave={leave} />
  );
  const head = ownHead ?? <PortfolioTopPanel />;
  if (funds.length === 0) {
    return <Nothing head={head} ownHead={ownHead} hasAsked={hasAsked} fromMultiplePort={fromMultiplePort} />;
  }
  return (
    <ScrollView style={styles.page} refreshControl={<RefreshControl refreshing={pulled} onRefresh={refresh} />}>
      {head}
      {isRefused && <PromptBlock texts={[27, 28, 29]} or={false} onPress={callCenter} />}
      <Total />
      {positions.slice(0, ready).map((position) => (
        <HeldFundCard key={position.fund.fund_no} {...position} />
      ))}
      {ready >= positions.length && <Foot />}
    </ScrollView>
  );
}

function Total() {
  const { chartPortData, chartColor, chartLabel } = useAppSelector((state) => state.dashboardReducer);
  return (
    <View style={styles.total}>
      <PortfolioDonutChart data={chartPortData} colorList={chartColor} label={chartLabel ?? {}} />
    </View>
  );
}

function Foot() {
  const t = useText();
  return (
    <View style={styles.foot}>
      <AppText style={styles.rounded}>{t(texts.rounded)}</AppText>
      <TapArea
        onPress={() => goToTab('Funds')}
        style={(pressed) => [styles.add, pressed && { backgroundColor: tone.sky }]}
      >
        <AppText type="b16" style={{ color: tone.deep }}>
          {t(mapDashboard.dashboard_addFund)}
        </AppText>
      </TapArea>
    </View>
  );
}

interface NothingProps {
  head: ReactNode;
  /** Of the page where it is none of the tabs. */
  ownHead: ReactNode;
  hasAsked: boolean;
  fromMultiplePort: boolean;
}

/** No fund to show: they are on their way, could not be loaded, or there are none. */
function Nothing({ head, ownHead, hasAsked, fromMultiplePort }: NothingProps) {
  const dispatch = useAppDispatch();
  const { loading, portfolioFailed, chartLabel } = useAppSelector((state) => state.dashboardReducer);
  const account = useAppSelector(getUnitholderId);
  const isRefused = useAppSelector(isApplicantRefused);
  const unknown = useUnknown([getUnitholderId], { skeleton: <PortfolioSkeleton /> });
  const waits = loading || !hasAsked;
  // Who is known to hold nothing is told so also during the next load.
  if (unknown || (account && !chartLabel && (waits || portfolioFailed))) {
    return (
      <View style={styles.page}>
        {head}
        {unknown ?? (waits ? <PortfolioSkeleton /> : <PageTrouble onRetry={() => dispatch(requestPortfolio())} />)}
      </View>
    );
  }
  return (
    <Screen header={ownHead} style={styles.start}>
      {fromMultiplePort && account && !isRefused ? <GetStarted /> : <Prompt place="dashboard" picture={empty} />}
    </Screen>
  );
}

function GetStarted() {
  const t = useText();
  return (
    <>
      <PortfolioDonutChart data={[{ x: 1, y: 1 }]} colorList={[tone.night]} />
      <AppText type="b24" role="heading" style={styles.startTitle}>
        {t(texts.start)}
      </AppText>
      <AppText type="t16" style={styles.startText}>
        {t(texts.select)}
      </AppText>
      <PrimaryButton content={t(texts.funds)} onPress={() => goToTab('Funds')} style={styles.startButton} />
    </>
  );
}

const startWidth = widthPercentageToDP(87);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.page },
  total: { marginTop: size(8), marginBottom: size(16) },
  foot: { gap: size(16), marginHorizontal: edge, marginBottom: size(24) },
  rounded: { color: tone.loss, fontSize: size(9), lineHeight: size(16) },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    height: size(56),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: tone.deep,
    borderRadius: radius.card,
  },
  start: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 0 },
  startTitle: { marginTop: size(32) },
  startText: {
    maxWidth: startWidth,
    marginTop: size(8),
    marginBottom: size(24),
    textAlign: 'center',
    color: tone.grey,
  },
  startButton: { width: startWidth },
});
