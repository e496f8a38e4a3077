import { type RootState, store } from '.';
import * as funds from './slices/funds';

/** The list of the store that keeps the choices of each group. */
const groups = {
  1: funds.setCategoryFilterList,
  2: funds.setDividendFilterList,
  3: funds.setRiskLevelFilterList,
  4: funds.setFundCountryFilterList,
} as const;

export function storedFilter({ fundsReducer: stored }: RootState = store.getState()) {
  return [
    ...stored.fundCategoryFilterList,
    ...stored.fundDividendFilterList,
    ...stored.fundRiskLevelFilterList,
    ...stored.fundCountryFilterList,
  ];
}

function storeFilter(chosen: funds.FilterOption[]) {
  for (const [type, keep] of Object.entries(groups)) {
    store.dispatch(keep(chosen.filter((option) => option.type === type)));
  }
  store.dispatch(funds.setFilteredCategories(chosen));
}

/** Lists the funds that fit the choices, or all of them without one. They are stored first: the answer may come at once. */
export function applyFilter(chosen: funds.FilterOption[]) {
  storeFilter(chosen);
  store.dispatch(funds.requestFundsFromFilter({ categories: chosen }));
}
