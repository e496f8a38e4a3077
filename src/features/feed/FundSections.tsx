import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { activityLog, tapEvent } from '@/services/activity';
import type { Fund } from '@/services/types';
import { fundFilter } from '@/shared/texts/funds';
import { store } from '@/store';
import { applyFilter, storedFilter } from '@/store/fundFilter';
import { isRecommended, sorted, topPerformers } from '@/store/fundOrder';
import { useAppSelector, useText } from '@/store/hooks';
import { filterByYear, setFundListMenu } from '@/store/slices/funds';
import { Carousel } from '@/ui/Carousel';
import { FundCard } from '@/ui/fund/FundCard';
import { openFund } from '@/ui/fund/openFund';
import { screenWidth, size } from '@/ui/theme';
import { FeedSection, feedColumn } from './FeedSection';
import { feedPlace, recordViewAll } from './records';
import { feed } from './texts';

const topTitle = { english: 'Top Performance Funds', thai: 'กองทุนผลตอบแทนเด่น' };

/** Opens the fund list in one of its modes, with the returns of a period. A filter that is in force stays. */
function viewAll(location: string, mode: number, period: number, isLogged?: boolean) {
  recordViewAll(location, isLogged);
  store.dispatch(setFundListMenu(mode));
  store.dispatch(filterByYear(period));
  applyFilter(storedFilter());
  go('Funds');
}

function open(fund: Fund) {
  activityLog(`feed : ${fund.fund_code[0] ?? ''}`, '');
  openFund(fund);
}

/** A tap counts for everything that the fund is. */
const openCounted = (location: string) => (fund: Fund) => {
  const isOffered = fund.ipo_status === 1;
  const statuses = {
    ipo: isOffered,
    'ipo recommend': isOffered && isRecommended(fund),
    recommend: isRecommended(fund),
    default: !isRecommended(fund),
  };
  for (const [status, holds] of Object.entries(statuses)) {
    const element = fund.fund_code[0] ?? '';
    if (holds) tapEvent('tap_card', { ...feedPlace, element, location, type: 'fund card', status });
  }
  open(fund);
};

interface CardsProps {
  funds: readonly Fund[];
  draw: (fund: Fund) => React.ReactNode;
}
const Cards = ({ funds, draw }: CardsProps) => (
  <Carousel ends neighbours items={funds} width={slide} renderItem={draw} />
);

const openOffered = openCounted('ipo');
const offered = { ipo: true, date: false };
const drawOffered = (fund: Fund) => (
  <View style={styles.card}>
    <FundCard grows fund={fund} shows={offered} onPress={openOffered} />
  </View>
);

export function IpoFundsSection() {
  const t = useText();
  const funds = useAppSelector(({ feedReducer }) => feedReducer.ipoFunds);
  return (
    <FeedSection title={t(feed[3])}>
      <Cards funds={funds} draw={drawOffered} />
    </FeedSection>
  );
}

const openRecommended = openCounted('fund recommend');
const recommended = { recommended: true };
const drawRecommended = (fund: Fund) => (
  <View style={styles.card}>
    <FundCard grows fund={fund} shows={recommended} noNav="-" onPress={openRecommended} />
  </View>
);

export function RecommendedFundsSection() {
  const t = useText();
  const funds = useAppSelector(({ feedReducer }) => feedReducer.recommendFunds);
  return (
    <FeedSection title={t(feed[5])} onViewAll={() => viewAll('fund recommend', 2, 1)}>
      <Cards funds={sorted(funds, ({ Fund_Code }) => Fund_Code)} draw={drawRecommended} />
    </FeedSection>
  );
}

const yearly = { ipo: false, period: true };

export function TopPerformanceFundsSection() {
  const t = useText();
  const funds = useAppSelector(({ feedReducer }) => feedReducer.bestPerformanceFunds);
  return (
    <FeedSection
      title={t(topTitle)}
      warning={t(fundFilter[8])}
      onViewAll={() => viewAll('top performance funds', 1, 2, true)}
    >
      <View style={styles.list}>
        {topPerformers(funds).map((fund) => (
          <FundCard
            key={fund.fund_no}
            grows
            fund={fund}
            period="return12m"
            periodName={t(fundFilter[4])}
            shows={yearly}
            noNav="-"
            onPress={open}
          />
        ))}
      </View>
    </FeedSection>
  );
}

const slide = Math.round(0.75 * screenWidth) + 6 * Math.round(0.02 * screenWidth);

const styles = StyleSheet.create({
  card: { flexGrow: 1, width: feedColumn },
  list: { gap: size(8), width: feedColumn, alignSelf: 'center' },
});
