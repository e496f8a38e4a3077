import { weakMapMemoize } from '@reduxjs/toolkit';
import { get, post, reasonOf } from '@/services/http';
import { fundsPaths as paths } from '@/services/paths/fundsPaths';
import { ordersPaths } from '@/services/paths/ordersPaths';
import type { Fund, FundTag, Holding, Id, NavPoint, TopHolding } from '@/services/types';
import { mapRiskLevelToFundLevel } from '@/shared/riskLevelMapping';
import { fundCategoryTable } from '@/shared/texts/fundCategories';
import { mapFund } from '@/shared/texts/funds';
import type { RootState } from '@/store';
import { catalogueOrder, inceptionOrder, isRecommended } from '@/store/fundOrder';
import { getActiveFunds, getRiskLevel, getUnitholderId, isFilterActiveSelector } from '@/store/selectors';
import { setAllFunds, setCart, successPortfolio } from '@/store/slices/dashboard';
import * as funds from '@/store/slices/funds';
import { showAlert } from '@/store/slices/global';
import { all, call, inTime, put, select, until } from './effects';

type Funds = { data: Fund[] };

// The catalogue

const searchByCategory = (category: object) => post<Funds>(paths.searchFundsByFundCategory, { params: { category } });
const everything = { type: [], dividend: 'A', riskLevel: [], country: 'A' };

/** The levels of the funds that each risk option stands for. */
const fundLevels: Readonly<Record<string, string[]>> = {
  11: ['1'],
  12: ['2', '3', '4'],
  13: ['5'],
  14: ['6', '7'],
  15: ['8'],
};

/** The stored filter as the service takes it; undefined without one. */
function filterBody({ fundsReducer, globalReducer }: RootState) {
  const {
    fundCategoryFilterList: categories,
    fundDividendFilterList: [dividend],
    fundRiskLevelFilterList: levels,
    fundCountryFilterList: [country],
  } = fundsReducer;
  if (!categories.length && !dividend && !levels.length && !country) return undefined;
  return {
    type: categories.map(({ value, titleEn }) => (globalReducer.selectedLanguage === 'thai' ? value : titleEn)),
    dividend: dividend ? (dividend.id === '10' ? 'N' : 'Y') : 'A',
    riskLevel: levels.flatMap(({ id = '' }) => fundLevels[id] ?? []),
    country: country ? (country.id === '16' ? 'Y' : 'N') : 'A',
  };
}

const holdings = () => get<{ data: Holding[] }>(ordersPaths.getPortfolio);

/** The catalogue, with what the customer holds. The list keeps its mode and its filter. There is no empty catalogue. */
export function* fundListWorker() {
  const state = yield* select((current) => current);
  const filter = filterBody(state);
  const [catalogue, portfolio, filtered] = yield* all([
    () => searchByCategory(everything),
    // The list isn't held up for long by what is held.
    () => (getUnitholderId(state) ? inTime(5000, holdings) : undefined),
    () => (filter ? searchByCategory(filter) : undefined),
  ]);
  if (catalogue.data?.length) {
    // That nothing is held is for the portfolio's own load to find out.
    if (portfolio?.data?.length) yield* put(successPortfolio(portfolio.data));
    const list = portfolio?.data ? inceptionOrder(catalogue.data) : catalogue.data;
    yield* put(setAllFunds(list));
    yield* put(funds.setFundsNames(names(list)));
    const now = yield* select(({ fundsReducer }) => fundsReducer);
    const filteredAnew = now.filterLoading || now.filteredValue !== state.fundsReducer.filteredValue;
    const shown = filter ? filtered?.data && inceptionOrder(filtered.data) : list;
    if (shown && !filteredAnew) yield* show(shown);
    yield* put(funds.receiveFunds(list));
  } else yield* put(funds.failedFunds(reasonOf(catalogue)));
}

const names = (list: Fund[]) => list.map(({ fund_name }) => fund_name);

export function* getAllFundsSaga() {
  yield* put(funds.turnAllFundLoader());
  const { data } = yield* call(post<Funds>, paths.searchFundsByFundName, { params: { fundName: '' } });
  if (data?.length) {
    yield* put(setAllFunds(data));
    yield* put(funds.setFundsNames(names(data)));
  } else yield* put(funds.failedAllFunds());
}

export function* getFundsNamesSaga() {
  const { data } = yield* call(get<Funds>, paths.getFundsName);
  if (data) yield* put(funds.setFundsNames(names(data)));
}

export function* getFundsListSaga() {
  const { data } = yield* call(get<{ data: { fund_name: string; FundNo: Id }[] }>, paths.getFundsList_URL);
  if (data) yield* put(funds.setFundsList(data.map(({ fund_name, FundNo }) => ({ fund_name, FundNo }))));
}

export function* getFundsCategoriesSaga() {
  const title = yield* select(({ globalReducer }) => mapFund.fund_all[globalReducer.selectedLanguage]);
  yield* put(funds.setFundsCategories([{ title, value: 'All' }, ...fundCategoryTable]));
}

/** Null for a number that the service doesn't know, undefined when it could not say. */
export function* getFundByFundNo(fundNo: Id) {
  const { data } = yield* call(get<Funds>, paths.getFundByFundNoEndpoint + fundNo);
  return data && (data[0] ?? null);
}

// One fund

export function* receiveFundHoldingsWorker({ fundId }: ReturnType<typeof funds.receiveFundHoldings>) {
  const { data } = yield* call(get<{ data: TopHolding[] }>, paths.getTopHoldingByFundNo + fundId);
  if (data) yield* put(funds.fundHoldingsReceived({ [fundId]: data }));
}

export function* receivePerformanceChartData({ payload }: ReturnType<typeof funds.getPerformanceChartData>) {
  const { data } = yield* call(post<{ data: { HistoryNAV?: NavPoint[] | null } }>, paths.FundNAV_History, {
    params: payload,
  });
  yield* put(
    data
      ? funds.performanceChartReceived({ [payload.fund_no]: data.HistoryNAV ?? [] })
      : funds.failedPerformanceChart(),
  );
}

// The list

/** The active funds of the catalogue, also when that is only on its way. */
function* activeFunds() {
  yield* until(({ dashboardReducer }) => !dashboardReducer.allFundsLoading);
  return yield* select(getActiveFunds);
}

const suitable = (list: Fund[], riskLevel: number) => {
  const levels = mapRiskLevelToFundLevel(riskLevel) ?? [];
  return list.filter((fund) => levels.includes(fund.risk_level));
};

/** Lists what the mode lets through. A search goes on among these funds. */
function* show(list: Fund[]) {
  const state = yield* select((current) => current);
  const { fundsReducer } = state;
  const { fundListMenu: mode, search } = fundsReducer;
  const shown = mode === 2 ? list.filter(isRecommended) : mode === 3 ? suitable(list, getRiskLevel(state) ?? 0) : list;
  yield* put(funds.receiveFundsFromFilter(shown));
  yield* put(funds.setFilteredFundsNames(names(shown)));
  if (search) yield* put(funds.requestFundsFromSearch(search));
}

/** The same list for the same catalogue, so that nothing is ordered or drawn anew. */
const oldestFirst = weakMapMemoize(inceptionOrder);

/** Without options it lists the catalogue in hand. A filter that fails leaves the list as it was. */
export function* filterFundSaga({ payload }: ReturnType<typeof funds.requestFundsFromFilter>) {
  const filter = payload.categories?.length ? yield* select(filterBody) : undefined;
  if (!filter) return yield* show(oldestFirst(yield* activeFunds()));
  const answer = yield* call(searchByCategory, filter);
  if (answer.data) return yield* show(inceptionOrder(answer.data));
  yield* put(funds.failedFundsFromFilter());
  yield* put(showAlert(reasonOf(answer)));
}

export function* filterRecommendFundSaga() {
  yield* show((yield* activeFunds()).filter(isRecommended));
}

export function* filterRecommendRiskFundSaga({
  payload: { categories = [] },
}: ReturnType<typeof funds.requestRecommendRiskFundsFromFilter>) {
  const list = yield* activeFunds();
  const riskLevel = (yield* select(getRiskLevel)) ?? 0;
  yield* show(
    suitable(list, riskLevel).filter(
      ({ fund_category }) => !categories.length || categories.includes(fund_category ?? ''),
    ),
  );
}

// Search

/** A word joiner keeps names whole where a line breaks; nobody types it. */
const plain = (text: string) => text.replaceAll('\u2060', '').toLowerCase();

/** What a fund is found by, prepared once: each letter typed looks through all of them. */
const words = new WeakMap<Fund, string>();
function wordsOf(fund: Fund) {
  const { fund_name, FundCode, FundNameThai, FundNameEng } = fund;
  const known = words.get(fund) ?? plain([fund_name, FundCode, FundNameThai, FundNameEng].join('\n'));
  words.set(fund, known);
  return known;
}

export function* searchFundSaga({ payload }: ReturnType<typeof funds.requestFundsFromSearch>) {
  const text = plain(payload || (yield* select(({ fundsReducer }) => fundsReducer.search)));
  const among = yield* select((state) =>
    isFilterActiveSelector(state) ? state.fundsReducer.fundsFromFilter : getActiveFunds(state),
  );
  const found = among.filter((fund) => wordsOf(fund).includes(text));
  yield* put(funds.receiveFundsFromSearch(text ? catalogueOrder(found) : []));
}

export function* getAllRecommendFundsTagSaga() {
  const { data = [] } = yield* call(get<{ data: FundTag[] }>, paths.getFundRecommendTag);
  yield* put(funds.receiveFundsRecommendTag(data));
}

/** Whoever has typed something meanwhile wants that. */
export function* getFundsTagResult({ payload }: ReturnType<typeof funds.getFundTagById>) {
  const answer = yield* call(get<Funds>, paths.searchRecommendFundList + payload);
  if (yield* select(({ fundsReducer }) => fundsReducer.search)) return;
  yield* put(funds.receiveFundsFromSearch(catalogueOrder(answer.data ?? [])));
  if (!answer.data) yield* put(showAlert(reasonOf(answer)));
}

// Language

/** Gives the cart and the list their names in the new language, once the catalogue has come in it. */
export function* translateExistingFunds() {
  const list = yield* activeFunds();
  yield* put(funds.onChangeSearch(''));
  yield* put(funds.receiveFundsFromSearch([]));
  const { selectedFunds, allFunds } = yield* select(({ dashboardReducer }) => dashboardReducer);
  const renamed = new Map(allFunds.map((fund) => [String(fund.fund_no), fund]));
  if (selectedFunds.length)
    yield* put(setCart(selectedFunds.map((item) => ({ ...item, ...renamed.get(String(item.fund_no)) }))));
  yield* show(oldestFirst(list));
}
