import { findsNothing, get, put as send } from '@/services/http';
import { outcomeOf } from '@/services/outcome';
import { ordersPaths } from '@/services/paths/ordersPaths';
import type { Answer, Fund } from '@/services/types';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import type { RootState } from '@/store';
import {
  type CartItem,
  followRemoteCart,
  requestSelectFund,
  type StoredItem,
  setCartToRestore,
  setRemoteCart,
  successSelectFund,
  toggleRemoteCartLoading,
  unselectFund,
} from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { all, aside, call, put, select, shared, wait } from './effects';
import { getFundByFundNo } from './funds';
import { getEffectiveDateSaga, validatePreOrderSaga } from './orderChecks';

const isSignedIn = ({ auth }: RootState) => auth.id !== '';
const cart = ({ dashboardReducer }: RootState) => dashboardReducer;

/** Each fund as it was last chosen, by its number. */
const chosen = new Map<string, CartItem>();

/** Puts a fund into the cart, with the date on which the order would be carried out. */
export function* selectFundSaga({ payload: { fund, fromRemoteCart } }: ReturnType<typeof requestSelectFund>) {
  chosen.set(String(fund.fund_no), fund);
  yield* call(validatePreOrderSaga, { amount: fund.amount, fundNo: fund.fund_no, unit: 0 });
  const { data, errorCode, errorDetails } = yield* call(getEffectiveDateSaga, fund.fund_no);
  const refused = errorCode || errorDetails?.length;
  const { cartToRestore, cartLoading } = yield* select(cart);
  // A late answer changes nothing: by now another amount was chosen, or the fund was removed.
  if (chosen.get(String(fund.fund_no)) !== fund || !cartLoading.some((no) => String(no) === String(fund.fund_no)))
    return;
  // On its way back from the stored cart it may have been ordered.
  const isStale = fromRemoteCart && !cartToRestore?.some(({ fundNo }) => String(fundNo) === String(fund.fund_no));
  if (isStale) yield* put(successSelectFund(null, fund.fund_no, true));
  else if (data) yield* put(successSelectFund({ ...fund, ...data }, fund.fund_no, fromRemoteCart));
  else if (fromRemoteCart && refused) yield* put(unselectFund(fund.fund_no));
  else yield* put(successSelectFund(null, fund.fund_no, fromRemoteCart));
}

// The service keeps the cart for all phones of the customer

/** The cart as it is to be stored, together with what is still to come back from the stored one. */
const whole = ({ selectedFunds, cartToRestore }: RootState['dashboardReducer']): StoredItem[] => [
  ...selectedFunds.map(({ fund_no, amount }) => ({ fundNo: fund_no, amount })),
  ...(cartToRestore ?? []),
];
const asText = (items: StoredItem[]) =>
  items
    .map(({ fundNo, amount }) => `${fundNo} ${amount}`)
    .sort()
    .join();
const isStored = (state: RootState) => asText(whole(cart(state))) === asText(cart(state).remoteCart);

/** Undefined for what is no cart. */
function read(text?: string): StoredItem[] | undefined {
  try {
    const items = JSON.parse(text ?? '');
    return Array.isArray(items) ? items : undefined;
  } catch {
    return undefined;
  }
}

const texts = textTable({
  left: [
    ': bought or removed on another device, so no longer in your cart.',
    ': ไม่อยู่ในตะกร้าแล้ว เนื่องจากมีการซื้อหรือลบบนอุปกรณ์อื่น',
  ],
  notStored: [
    'Your cart could not be saved. Please check your connection before you close the app, or your latest changes may be lost.',
    'บันทึกตะกร้าไม่สำเร็จ กรุณาตรวจสอบการเชื่อมต่ออินเทอร์เน็ตก่อนปิดแอป มิฉะนั้นการเปลี่ยนแปลงล่าสุดอาจหายไป',
  ],
});
const tell = (type: 'warn' | 'error', message: string) => put(showAlert({ type, title: '', message }));

/** What was sent to be stored and may have arrived: its answer was lost. */
let perhapsStored: StoredItem[] | undefined;

/** Reads the stored cart, and does here what was done to it elsewhere. False when the service doesn't say. */
function* look() {
  const isFirst = !(yield* select(cart)).cartToRestore;
  // Until it has been read once, nobody knows what the cart holds: that is a wait.
  if (isFirst) yield* put(toggleRemoteCartLoading(true));
  try {
    const ask = () => get<Answer<{ data?: string }>>(ordersPaths.remoteStorageCart);
    const first = yield* call(ask);
    // One odd answer is no empty cart: the next change would be written over what is there.
    const answer = isFirst && !first.data?.data ? yield* call(ask) : first;
    if (!answer.data && !findsNothing(answer)) return false;
    const { remoteCart, selectedFunds, cartToRestore } = yield* select(cart);
    const stored = read(answer.data?.data) ?? remoteCart;
    const isOwn = !isFirst && perhapsStored && asText(perhapsStored) === asText(stored);
    perhapsStored = undefined;
    yield* put(isOwn ? setRemoteCart(stored) : followRemoteCart(stored));
    const now = yield* select(cart);
    const left = selectedFunds.filter(({ fund_no }) => !now.selectedFunds.some((fund) => fund.fund_no === fund_no));
    if (left.length) yield* tell('warn', left.map(({ fund_code }) => fund_code[0]).join(', ') + text(texts.left));
    if ((now.cartToRestore?.length ?? 0) > (cartToRestore?.length ?? 0)) yield* aside(restoreCart);
    return true;
  } finally {
    if (isFirst) yield* put(toggleRemoteCartLoading(false));
  }
}

/** Nothing is written over a cart that has not been read: it would bring back what was bought elsewhere. */
function* bringTogether() {
  while (yield* call(look)) {
    if (yield* select(isStored)) return true;
    const items = whole(yield* select(cart));
    perhapsStored = items;
    const answer = yield* call(send, ordersPaths.remoteStorageCart, { params: { data: JSON.stringify(items) } });
    if (outcomeOf(answer) !== 'saved') return false;
    perhapsStored = undefined;
    yield* put(setRemoteCart(items));
    if (yield* select(isStored)) return true;
  }
  return false;
}

function* keep() {
  for (let tries = 1; !(yield* call(bringTogether)); tries++) {
    if (yield* select(isStored)) return;
    if (tries === 5) return yield* tell('error', text(texts.notStored));
    yield* wait(2000);
  }
}
const keepInTurn = shared(keep);

/** Makes one of this cart and the stored one. True once the service has it. */
export function* storeCart() {
  if (!(yield* select(isSignedIn))) return false;
  yield* keepInTurn();
  return (yield* select(cart)).cartToRestore !== null && (yield* select(isStored));
}

/** The same before an order, with a look at the stored cart that is newer than this moment. */
export function* storeCartAnew() {
  yield* keepInTurn();
  return yield* storeCart();
}

export function* saveRemoteCartSaga({ payload }: { payload?: { fromRemoteCart?: boolean } } = {}) {
  if (!payload?.fromRemoteCart) yield* call(storeCart);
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
  else yield* call(storeCart);
}
