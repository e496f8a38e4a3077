/*
 * Lists the funds that a held one can be switched into, to be searched by name and ordered by the
 * return of a period. useTargets loads the list into switchReducer and tells whether what lies
 * there belongs to this fund. Search and period only work on the loaded list and ask the service
 * for nothing. A tap on a card leads to the page of that fund, with the held one handed along.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import notFound from '@/assets/pictures/notice-not-found';
import { back, go } from '@/navigation/go';
import { fundNumber } from '@/services/orders/fundNumber';
import type { Fund } from '@/services/types';
import { FundSearch, fundFilter, mapFund } from '@/shared/texts/funds';
import { mapSwitch } from '@/shared/texts/orders';
import { getFundReturnColumn, sortFundsResult } from '@/store/fundOrder';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { getFundToSwitch } from '@/store/slices/orderWizards';
import { AppText } from '@/ui/AppText';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { FundCard, fundCardHeight } from '@/ui/fund/FundCard';
import { Header } from '@/ui/Header';
import { LongList, listMargin } from '@/ui/LongList';
import { PageTrouble } from '@/ui/PageTrouble';
import { Picture } from '@/ui/pictures/Picture';
import { GradientBackground } from '@/ui/Screen';
import { SearchField } from '@/ui/SearchField';
import { Segmented } from '@/ui/Segmented';
import { StateNotice } from '@/ui/StateNotice';
import { size, tone } from '@/ui/theme';
import { forFund } from '../forFund';

/**
 * The place in this list plus 1 is the number of the period that the sorting and the return column
 * are given, so the order must not change: fundFilter[3] is period 1 and fundFilter[7] is period
 * 5.
 */
const periods = [fundFilter[3], fundFilter[4], fundFilter[5], fundFilter[6], fundFilter[7]];
const periodOfReturn = { english: 'Period of the return', thai: 'ช่วงเวลาของผลตอบแทน' };

/** So many letters are searched for. */
const least = 3;

/** Names hold word joiners, which nobody types. */
const holds = (words: string | undefined, text: string) =>
  words?.replaceAll('\u2060', '').toLowerCase().includes(text.toLowerCase()) ?? false;
/**
 * One match among the four names is enough, and a name that is missing counts as no match.
 */
const search = (funds: readonly Fund[], text: string) =>
  funds.filter(({ fund_name, FundCode, FundNameThai, FundNameEng }) =>
    [fund_name, FundCode, FundNameThai, FundNameEng].some((words) => holds(words, text)),
  );

/** Loads what the fund can be switched into, in the language of the app. */
function useTargets(fund: Fund) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const fundNo = fundNumber(fund) ?? '';
  // biome-ignore lint/correctness/useExhaustiveDependencies: the names come in the language of the request
  const load = useCallback(() => void dispatch(getFundToSwitch(fundNo)), [dispatch, fundNo, language]);
  // The language is among the dependencies of load, so a change of language makes a new load and
  // this effect fetches the names again.
  useEffect(load, [load]);
  const { fundList, fundListOf, isFundFetching, fundListFailed } = useAppSelector((state) => state.switchReducer);
  // The store may still hold the targets of a fund looked at before. Until the list is marked with
  // this number the page counts as loading, even on the first render, before the effect has run.
  // Both sides become text, since the number may come as either type.
  const isAsked = String(fundListOf) === String(fundNo);
  // A failure counts only while there is nothing to show; if a later request fails, the funds
  // already there stay on the page.
  return {
    funds: fundList,
    isLoading: !isAsked || isFundFetching,
    hasFailed: fundListFailed && !fundList.length,
    load,
  };
}

/** The funds that a held one can be switched into, the best of the chosen period first. */
export default forFund<{ fund: Fund }>(['fund'], function SelectFundToSwitch({ fund: given }) {
  const t = useText();
  // The language may have changed since the fund was given.
  const known = useAppSelector((state) => state.dashboardReducer.allFunds);
  // Takes the entry of the same number from all funds, or the given one if there is none. The memo
  // keeps the object the same between renders, so the row function below isn't made anew with each
  // letter typed.
  const currentFund = useMemo(
    () => known.find(({ fund_no }) => String(fund_no) === String(fundNumber(given))) ?? given,
    [known, given],
  );
  const { top } = useSafeAreaInsets();
  const [typed, setTyped] = useState('');
  // Keyboards put a blank behind a word.
  const text = typed.trim();
  // Period 3 is the middle one of the five, fundFilter[5].
  const [period, setPeriod] = useState(3);
  const { funds, isLoading, hasFailed, load } = useTargets(currentFund);
  // With fewer than three letters nothing is searched: "ab" gives an empty list, which must not be
  // read as "not found".
  const found = useMemo(() => (text.length < least ? [] : search(funds, text)), [funds, text]);
  // Sorted apart from the matches, so typing doesn't sort the whole list again.
  const all = useMemo(() => sortFundsResult(funds, period), [funds, period]);
  const some = useMemo(() => sortFundsResult(found, period), [found, period]);
  // Made anew only when the period, the searched text or the held fund changes, as these are all a
  // card depends on besides its own fund.
  const row = useCallback(
    (fund: Fund) => (
      <FundCard
        fund={fund}
        period={getFundReturnColumn(period)}
        zero="+0%"
        noNav="-"
        mark={text}
        onPress={() => go('FundInfoSwitch', { fund, currentFund })}
      />
    ),
    [period, text, currentFund],
  );
  const parts = periods.map((entry, index) => ({ value: index + 1, label: t(entry) }));
  // The order of the cases counts. A failed load comes first, then a search of three or more
  // letters without a match, and the list takes the rest. An empty result can therefore reach the
  // list only from a short text, and all funds are shown then: "ab" lists everything, while "abc"
  // without a match brings the notice.
  return (
    <GradientBackground>
      <View style={{ paddingTop: top }}>
        <Header closes stepBarLength={3} active={0} onLeftPress={back} containerStyles={styles.top} />
      </View>
      <View style={styles.head}>
        <AppText type="l24" role="heading" style={styles.white}>
          {t(mapSwitch.switch_PleaseSelect)}
        </AppText>
        <SearchField
          placeholder={t(mapFund.fund_search)}
          autoCorrect={false}
          value={typed}
          onChangeText={setTyped}
          onClear={() => setTyped('')}
        />
        <Segmented label={t(periodOfReturn)} parts={parts} value={period} onChange={setPeriod} />
      </View>
      {hasFailed && !isLoading ? (
        <PageTrouble onBlue onRetry={load} />
      ) : text.length >= least && found.length === 0 ? (
        <StateNotice
          onBlue
          picture={<Picture of={notFound} on="blue" width={size(120)} />}
          title={t(FundSearch[2])}
          text={`'${t(FundSearch[3])} ${text}'`}
        />
      ) : (
        <LongList
          onBlue
          top={
            <AppText type="t14" style={styles.remark}>
              {t(fundFilter[8])}
            </AppText>
          }
          items={some.length ? some : all}
          rowHeight={fundCardHeight + size(8)}
          row={row}
          subject={`${period} ${text}`}
        />
      )}
      <FullScreenLoader isLoading={isLoading} />
    </GradientBackground>
  );
});

const styles = StyleSheet.create({
  white: { color: tone.white },
  /** The line of the cross, not its box, begins at the list. */
  top: { paddingHorizontal: listMargin - size(12) },
  head: { gap: size(8), marginTop: size(8), marginBottom: size(8), paddingHorizontal: listMargin },
  remark: { marginBottom: size(8), color: tone.white },
});
