import { useEffect, useRef } from 'react';
import { push } from '@/navigation/go';
import { onReturn } from '@/platform/onReturn';
import { storage } from '@/platform/storage';
import { recordScreen } from '@/services/activity';
import { allUnitholders } from '@/services/pvd/providentFund';
import type { Fund } from '@/services/types';
import { store } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { fundsAreExist, getRiskLevel, getUnitholderPVD } from '@/store/selectors';
import { getRemoteCart } from '@/store/slices/dashboard';
import { getAllRecommendFundsTag, getFundsCategories, requestFunds } from '@/store/slices/funds';

function read(text: string | null): Fund | undefined {
  try {
    return JSON.parse(text ?? '') ?? undefined;
  } catch {
    return undefined;
  }
}

let isTaking = false;

/** Opens the fund that a link has left on the phone: once, also when two moments ask for it together. */
export async function openWaitingFund() {
  if (isTaking) return;
  isTaking = true;
  const fund = read(await storage.take('deeplink_fund'));
  isTaking = false;
  if (fund?.fund_no) push('FundInfo', { fund, amount: 0, isSelected: false, fromCart: false });
}

/** Loads what the list needs, and loads the funds anew with each new risk level and each time the app comes to the front. */
export function useFundListLoading() {
  useEffect(() => {
    const state = store.getState();
    recordScreen('Search_Funds', 'Search_Funds');
    store.dispatch(getRemoteCart());
    store.dispatch(getAllRecommendFundsTag());
    store.dispatch(getFundsCategories());
    // The tab bar has asked for the funds already, unless this page stands alone.
    if (!fundsAreExist(state) && !state.fundsReducer.requestingFunds) store.dispatch(requestFunds());
    if (!getUnitholderPVD(state)) allUnitholders();
    openWaitingFund();

    return onReturn(() => {
      openWaitingFund();
      store.dispatch(requestFunds());
    });
  }, []);

  const level = useAppSelector(getRiskLevel);
  const loaded = useRef(level);
  useEffect(() => {
    if (level && level !== loaded.current) store.dispatch(requestFunds());
    loaded.current = level;
  }, [level]);
}
