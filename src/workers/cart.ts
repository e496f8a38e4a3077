import { get, put as save } from '@/services/http';
import { ordersPaths } from '@/services/ordersPaths';
import type { Fund } from '@/services/types';
import type { RootState } from '@/store';
import {
  refreshRemoteCart,
  requestSelectFund,
  type StoredItem,
  setCartToRestore,
  setRemoteCart,
  successSelectFund,
  toggleRemoteCartLoading,
  unselectFund,
} from '@/store/slices/dashboard';
import { all, call, put, select } from './effects';
import { getFundByFundNo } from './funds';
import { getEffectiveDateSaga, validatePreOrderSaga } from './orderChecks';

const isSignedIn = ({ auth }: RootState) => auth.id !== '';
const cart = ({ dashboardReducer }: RootState) => dashboardReducer;

/** Puts a fund into the cart, with the date on which the order would be carried out. */
export function* selectFundSaga({ payload: { fund, fromRemoteCart } }: ReturnType<typeof requestSelectFund>) {
  yield* call(validatePreOrderSaga, { amount: fund.amount, fundNo: fund.fund_no, unit: 0 });
  const { data, errorCode, errorDetails } = yield* call(getEffectiveDateSaga, fund.fund_no);
  const refused = errorCode || errorDetails?.length;
  // On its way back from the stored cart it may have been ordered, or chosen anew.
  const { cartToRestore } = yield* select(cart);
  const isStale = fromRemoteCart && !cartToRestore?.some(({ fundNo }) => String(fundNo) === String(fund.fund_no));
  if (isStale) yield* put(successSelectFund(null, fund.fund_no, true));
  else if (data) yield* put(successSelectFund({ ...fund, ...data }, fund.fund_no, fromRemoteCart));
  else if (fromRemoteCart && refused) yield* put(unselectFund(fund.fund_no));
  else yield* put(successSelectFund(null, fund.fund_no, fromRemoteCart));
}

/** One write at a time: an older cart must not arrive after a newer one. */
let writing = false;
let changed = false;

/** Stores the cart, together with what is still to come back from the stored one. True once the service has it. */
export function* saveRemoteCartSaga({ payload }: { payload?: { fromRemoteCart?: boolean } } = {}) {
  if (payload?.fromRemoteCart || !(yield* select(isSignedIn))) return false;
  changed = true;
  if (writing) return false;
  writing = true;
  let saved = false;
  try {
    while (changed) {
      changed = false;
      if (!(yield* select(cart)).cartToRestore) yield* call(getRemoteCartSaga);
      const { selectedFunds, cartToRestore } = yield* select(cart);
      if (!cartToRestore) return false;
      const inCart = selectedFunds.map(({ fund_no, amount }): StoredItem => ({ fundNo: fund_no, amount }));
      const params = { data: JSON.stringify([...inCart, ...cartToRestore]) };
      const { data } = yield* call(save, ordersPaths.remoteStorageCart, { params });
      saved = data !== undefined;
      if (!changed) yield* call(getRemoteCartSaga);
    }
    return saved;
  } finally {
    writing = false;
  }
}

/** Undefined for what is no cart. */
function read(text?: string): StoredItem[] | undefined {
  try {
    const items = JSON.parse(text ?? '');
    return Array.isArray(items) ? items : undefined;
  } catch {
    return undefined;
  }
}

let reading = false;

/** Until it has been read once, nobody knows what the cart holds: that is a wait. */
function* readRemoteCart() {
  reading = true;
  const isFirst = !(yield* select(cart)).cartToRestore;
  if (isFirst) yield* put(toggleRemoteCartLoading(true));
  try {
    return yield* call(
      get<{ data: { data?: string }; message: string; errorCode: string }>,
      ordersPaths.remoteStorageCart,
    );
  } finally {
    reading = false;
    if (isFirst) yield* put(toggleRemoteCartLoading(false));
  }
}

/** Reads the stored cart. The first time after a sign-in, its funds come back into the cart. */
export function* getRemoteCartSaga() {
  if (!(yield* select(isSignedIn))) return;
  const { data, error, message, errorCode } = yield* call(readRemoteCart);
  if (!data && (error || message || errorCode)) return;
  const stored = read(data?.data);
  if (stored) yield* put(setRemoteCart(stored));
  const { cartToRestore, selectedFunds } = yield* select(cart);
  if (cartToRestore) return;
  const chosen = selectedFunds.map(({ fund_no }) => String(fund_no));
  yield* put(setCartToRestore((stored ?? []).filter(({ fundNo }) => !chosen.includes(String(fundNo)))));
  if (chosen.length && !writing) yield* put(refreshRemoteCart());
  yield* call(restoreCart);
}

const isForSale = (fund?: Fund | null): fund is Fund => fund?.active === true && fund.can_buy === true;

/** Puts back what the cart lacks of the stored one, once there is a catalogue. What only a failed call keeps out stays. */
function* restoreCart() {
  const { cartToRestore, cartLoading, allFunds } = yield* select(cart);
  if (!cartToRestore?.length || !allFunds.length) return;
  yield* put(toggleRemoteCartLoading(true));
  try {
    const catalogue = new Map(allFunds.filter(isForSale).map((fund) => [String(fund.fund_no), fund]));
    const waiting = cartToRestore.filter(({ fundNo }) => !cartLoading.map(String).includes(String(fundNo)));
    const found = yield* all(
      waiting.map(
        (item) =>
          function* () {
            const fund = catalogue.get(String(item.fundNo)) ?? (yield* call(getFundByFundNo, item.fundNo));
            return { item, fund };
          },
      ),
    );
    const gone = found.filter(({ fund }) => fund !== undefined && !isForSale(fund)).map(({ item }) => item);
    if (gone.length) {
      const left = (yield* select(cart)).cartToRestore ?? [];
      yield* put(setCartToRestore(left.filter((item) => !gone.includes(item))));
    }
    for (const { item, fund } of found) {
      if (isForSale(fund)) yield* put(requestSelectFund({ ...fund, amount: item.amount }, true));
    }
  } finally {
    yield* put(toggleRemoteCartLoading(false));
  }
}

/** Runs after each load of the catalogue. A stored cart that could not be read is asked for again. */
export function* loadDataForRemoteCartSaga() {
  if ((yield* select(cart)).cartToRestore) yield* call(restoreCart);
  else if (!reading) yield* call(getRemoteCartSaga);
}
