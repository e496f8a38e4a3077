/*
 * Shows the catalogue of funds as one long list with two faces: the funds of the chosen mode and
 * period, or the results of a search. Choosing a mode or a period only dispatches to the store,
 * and the list follows from the state that comes back. Sorting also needs the risk level saved on
 * the phone, which is read asynchronously, so an empty list counts as loading until it is there.
 * Placeholders, notices and search hints fill the room below the bar when there are no cards.
 */
import { weakMapMemoize } from '@reduxjs/toolkit';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import notFound from '@/assets/pictures/notice-not-found';
import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import type { Fund } from '@/services/types';
import { FundSearch } from '@/shared/texts/funds';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { storedFilter } from '@/store/fundFilter';
import { getFundReturnColumn, sortingFundsListByRules } from '@/store/fundOrder';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { fundsAreUnavailable, getFundsForRender } from '@/store/selectors';
import * as funds from '@/store/slices/funds';
import { AppText } from '@/ui/AppText';
import { fundCardHeight } from '@/ui/fund/FundCard';
import { Icon } from '@/ui/Icon';
import { LongList } from '@/ui/LongList';
import { PageTrouble } from '@/ui/PageTrouble';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Skeleton } from '@/ui/Skeleton';
import { StateNotice } from '@/ui/StateNotice';
import { size, tone } from '@/ui/theme';
import { useFelt } from '@/ui/useFelt';
import { FoundFund, FundListItem } from './FundListItem';
import { openWaitingFund } from './FundListLoading';
import { FundListModeBar, FundListRemarks } from './FundListModeBar';
import { recordMode, recordPeriod } from './FundListTaps';
import { FundSearchBox, FundSearchHints, useFundSearch } from './FundSearchBox';

const texts = textTable({
  none: ["Sorry, We don't have any funds \n by the result in your search.", 'ขออภัย ไม่พบกองทุน\nจากการค้นหาของท่าน'],
  editFilter: ['Edit Filter', 'แก้ไขตัวกรอง'],
});

/**
 * One shared array, so that an empty list keeps its identity from render to render.
 */
const none: Fund[] = [];

/** Each order of a list is worked out once: going back to a mode or a period costs nothing. */
const inOrder = weakMapMemoize((list: Fund[], mode: number, period: number, riskLevel: number) =>
  sortingFundsListByRules(list, mode, period, riskLevel).filter(({ active }) => active !== false),
);

/**
 * 1 asks for the filtered funds, 2 for the recommended ones, and any other mode for those
 * recommended by risk. The mode is stored before its request is sent, so the list already knows
 * which funds it is waiting for.
 */
function chooseMode(mode: number) {
  recordMode(mode);
  store.dispatch(funds.setFundListMenu(mode));
  store.dispatch(funds.fundListAllTabDisplay(mode === 1));
  if (mode === 1) store.dispatch(funds.requestFundsFromFilter());
  else if (mode === 2) store.dispatch(funds.requestRecommendFundsFromFilter());
  else {
    store.dispatch(funds.requestRecommendRiskFundsFromFilter());
    // Reset only after the request has been dispatched, and only in this mode; the other two keep
    // the customer's filter.
    store.dispatch(funds.resetFilters());
  }
}

function choosePeriod(period: number) {
  recordPeriod(period);
  store.dispatch(funds.filterByYear(period));
}

/** The level that was last saved, as the phone keeps it: an assessment under way changes nothing. */
function useSavedRiskLevel() {
  const result = useAppSelector((state) => state.reducerRiskQuiz.result);
  const saving = useAppSelector((state) => state.reducerRiskQuiz.isSubmitRisk);
  // Stays `undefined` until the first read is done, which `FundList` takes as a reason to wait.
  const [level, setLevel] = useState<number>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new or an accepted result tells that another level may be stored
  useEffect(() => {
    // Read again whenever a result changes or a submission starts or ends. The stored text becomes
    // a number: '3' gives 3.
    storage.read('saveRiskLevel').then((text) => setLevel(Number(text)));
  }, [result, saving]);
  return level;
}

/** The list in its modes and periods, with what filters it and what searches in it. `head` scrolls away with the cards. */
export function FundList({ head }: { head: ReactNode }) {
  const search = useFundSearch();
  const mode = useAppSelector((state) => state.fundsReducer.fundListMenu);
  const yearRange = useAppSelector((state) => state.fundsReducer.yearRange);
  const fundsFromSearch = useAppSelector((state) => state.fundsReducer.fundsFromSearch);
  const filterLoading = useAppSelector((state) => state.fundsReducer.filterLoading);
  const requestingFunds = useAppSelector((state) => state.fundsReducer.requestingFunds);
  const renderFunds = useAppSelector(getFundsForRender);
  const savedLevel = useSavedRiskLevel();
  // In mode 2 the cards get no period.
  const period = mode === 2 ? undefined : getFundReturnColumn(yearRange);

  // The result is remembered by the identity of `renderFunds` together with mode, period and
  // level, so a new array is sorted anew even if its funds are the same. Only `active: false`
  // hides a fund; one without the field stays.
  const listed = inOrder(renderFunds, mode, yearRange, savedLevel ?? 0);
  const isEmpty = listed.length === 0;
  const filtering = useFelt(filterLoading);
  // Filtering hides the cards even when there are some, whereas a plain request counts only while
  // nothing is listed. With 12 funds on the screen a refresh leaves them in place; with none, the
  // skeleton appears.
  const loading = filtering || (isEmpty && (requestingFunds || savedLevel === undefined));

  // biome-ignore lint/correctness/useExhaustiveDependencies: with the funds a link may have come
  useEffect(() => void openWaitingFund(), [listed.length]);

  // The callbacks keep their identity until period or search term changes, so the rows needn't be
  // drawn again for other reasons.
  const row = useCallback((fund: Fund) => <FundListItem fund={fund} period={period} />, [period]);
  const found = useCallback((fund: Fund) => <FoundFund fund={fund} term={search.term} />, [search.term]);
  // An open search that hasn't asked yet gives `false`, as does a list that is loading. Both end
  // as the shared empty array, which leaves the room to the children.
  const items = search.open ? search.asked && fundsFromSearch : !loading && listed;
  // `subject` sums up what the list is about in one string: mode 1, period 3, 12 funds and no
  // search give '1,3,12,false'. It changes when any of these four does.
  return (
    <LongList
      top={<View>{head}</View>}
      bar={
        <View style={styles.bar}>
          <FundSearchBox search={search} />
          {!search.open && <FundListModeBar empty={isEmpty} onMode={chooseMode} onPeriod={choosePeriod} />}
        </View>
      }
      items={items || none}
      rowHeight={fundCardHeight + size(8)}
      row={search.open ? found : row}
      subject={[mode, yearRange, listed.length, search.open].join()}
    >
      {search.open ? (
        <FundSearchHints search={search} />
      ) : (
        <View style={isEmpty && styles.fills}>
          {(loading || !isEmpty) && (
            <View style={styles.remarks}>
              <FundListRemarks />
            </View>
          )}
          {loading ? <Skeleton /> : isEmpty && <NoFunds />}
        </View>
      )}
    </LongList>
  );
}

function NoFunds() {
  const t = useText();
  const dispatch = useAppDispatch();
  const unavailable = useAppSelector(fundsAreUnavailable);
  // Decides whether the filter can be blamed for the empty list.
  const filtered = useAppSelector((state) => storedFilter(state).length > 0);
  // Comes before the notice, so that funds which could not be loaded are never reported as not
  // found. It stands after all hooks, whose order must not change between renders.
  if (unavailable) return <PageTrouble onRetry={() => dispatch(funds.requestFunds())} />;
  const editFilter = (
    <PrimaryButton
      kind="small"
      label={t(texts.editFilter)}
      content={
        <View style={styles.filter}>
          <Icon name="filter" size={size(24)} color={tone.white} />
          <AppText type="b14" style={{ color: tone.white }}>
            {t(texts.editFilter)}
          </AppText>
        </View>
      }
      onPress={() => go('Filter')}
    />
  );
  // With a filter set, the notice has its own text and a button that leads to 'Filter'. Without
  // one, `action` is `false` and there is no button.
  return (
    <View style={styles.middle}>
      <StateNotice
        picture={<Picture of={notFound} on="white" width={size(120)} />}
        title={t(filtered ? FundSearch[2] : texts.none)}
        action={filtered && editFilter}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: size(8), paddingVertical: size(8), backgroundColor: tone.page },
  remarks: { gap: size(8), marginBottom: size(22) },
  fills: { flex: 1 },
  filter: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  middle: { flex: 1, justifyContent: 'center' },
});
