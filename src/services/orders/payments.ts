import dayjs from 'dayjs';
import { go } from '@/navigation/go';
import { config } from '@/platform/config';
import { calendarDay, dayInDigits, thaiClock } from '@/shared/dates';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { showAlert } from '@/store/slices/global';
import type { BankWait, PaymentChannel } from '@/store/slices/payment';
import { get, reasonOf } from '../http';
import { ordersPaths } from '../paths/ordersPaths';
import type { AtsAccount, PaymentOrder, PendingOrder } from '../types';

/** Tells "SelectBank" that the order has just been placed. */
export const fromOrderWorker = 'orderPlaced';

/** Where an order waits that is not paid yet. */
export const openUnpaidOrders = () => go('Main2', { screen: 'Cart', params: { frompage: 'selectbank' } });

/** Where what was bought shows. */
export const openHoldings = () => go('Main2', { screen: 'Portfolio' });

/** Leads from the wait for a payment back to its order. */
export function openOrder() {
  const { orderNo, pendingOrders } = store.getState().paymentReducer;
  const item = pendingOrders?.find(({ OrderId }) => OrderId === orderNo);
  if (item) go('Payment', { screen: 'SelectBank', params: { item, param: 'cart' } });
  else openUnpaidOrders();
}

/** Tells of a payment that has failed. The bank may have refused it, or not say whether it was made: that is told otherwise. */
export const failPayment = (why?: 'refused' | 'unconfirmed') => go('FailedPayment', { why });

/** Ends a payment that came to nothing, or not yet: its order still waits, and shows there. Else the home page opens. */
export function leavePayment() {
  const { orderNo, pendingOrders } = store.getState().paymentReducer;
  if (pendingOrders?.some(({ OrderId }) => OrderId === orderNo)) openUnpaidOrders();
  else go('Main2');
}

export const wireChannel = { qr: '1', ats: '2', vud: '3', kb: '4' } as const;
/** A QR bill is always one of this bank's. */
const billBank = '004';

/** How an order is to be paid, as the order service takes it. The moment is now, in Thai time, where none is given. */
export function paymentOrder(
  { UnitholderId, OrderId, OrderAmount, OrderDetail }: PendingOrder,
  channel: PaymentChannel,
  account?: AtsAccount,
  date = thaiClock(),
): PaymentOrder {
  return {
    UnitholderId,
    OrderType: 'SUB',
    OrderDate: date,
    Amount: OrderAmount ?? OrderDetail.reduce((sum, { TransAmount }) => sum + Math.round(TransAmount * 100), 0) / 100,
    Unit: 0,
    PaymentType: channel === 'ats' ? 'A' : 'T',
    BankAccountNo: account?.BankAccountNo ?? '',
    BankCode: account?.BankCode ?? (channel === 'qr' ? billBank : ''),
    ModifiedBy: 'DORU',
    Channel: wireChannel[channel],
    PaymentDate: date,
    ConfirmPayment: 'Y',
    OrderId,
    OrderRefNo: '',
  };
}

/** The channel that an order has so far. */
export function channelOf({ PaymentChannel_EN, PaymentChannel_TH }: PendingOrder): PaymentChannel | '' {
  if (PaymentChannel_TH === 'QR Code') return 'qr';
  return (
    ({ 'Direct debit VUD': 'vud', 'Direct debit Kbank': 'kb', 'Direct debit ATS': 'ats' } as const)[
      PaymentChannel_EN
    ] ?? ''
  );
}

/** "28/12/2026": from when an unpaid order counts; "" once that day is over, since it will be the next business day. */
export function dayToCome(text: unknown) {
  const day = calendarDay(text);
  return day && day < thaiClock().slice(0, 10) ? '' : dayInDigits(day);
}

/** The first day on which money is needed for the order, as `dayToCome`. */
export function transferDate({ OrderDetail }: { OrderDetail: readonly { EffectiveDate: string }[] }) {
  const [first] = OrderDetail.map(({ EffectiveDate }) => calendarDay(EffectiveDate))
    .filter(Boolean)
    .sort();
  return dayToCome(first);
}

/** The apps in which a payment is approved. */
export const bankApps = textTable({
  vud: ['VUD Bank', 'ธนาคารวีอุด'],
  kb: ['K PLUS', 'K PLUS'],
});

/** Why an order takes no other payment now, or can't be cancelled, and until when. */
export function waitAtBank({ bank, verdict, until }: BankWait, isCancelling = false): TextEntry {
  const app = bankApps[bank];
  const time = dayjs(until).format('HH:mm');
  const english = `You can ${isCancelling ? 'cancel this order' : 'choose another payment channel'} after ${time}.`;
  const thai = `จึงยัง${isCancelling ? 'ยกเลิก' : 'เลือกช่องทางอื่น'}ไม่ได้จนถึงเวลา ${time} น.`;
  return verdict === 'silent'
    ? {
        english: `We are still waiting for ${app.english} to confirm this payment. ${english}`,
        thai: `ขณะนี้ ${app.thai} ยังไม่แจ้งผลการชำระเงินของรายการนี้ ${thai}`,
      }
    : {
        english: `This order waits for your approval in the ${app.english} app. ${english}`,
        thai: `รายการนี้รอการอนุมัติของท่านในแอป ${app.thai} ${thai}`,
      };
}

interface Bill {
  taxpayerIdentificationNo: string;
  UnitholderId: string;
  orderId: string;
  amount: number | string;
}

/** What the QR code of an order says: whom to pay, both references and the amount. */
export async function billOf(orderId: string) {
  const bill = await get<Bill>(ordersPaths.qrcode + encodeURIComponent(orderId));
  const parts = [bill.taxpayerIdentificationNo, bill.UnitholderId, bill.orderId, bill.amount];
  if (parts.some(Boolean)) return `|${parts.map((part) => part ?? '').join('\r')}`;
  store.dispatch(showAlert(reasonOf()));
  return undefined;
}

/** An address that names a user before its host has none here: "https://bank.com:x@other.com" is the other one's. */
const hostOf = (address = '') => /^https?:\/\/([a-z\d.-]+)(?::\d+)?(?=[/?#]|$)/i.exec(address)?.[1]?.toLowerCase();

/** Whether a page is the bank's own. Its host tells, never a word somewhere in the address. */
export function isBankPage(address: string) {
  const host = hostOf(address);
  const bank = config.KBANK_HOST || hostOf(config.ENDPOINT || globalThis.location?.origin);
  return host !== undefined && (host === bank || host.endsWith(`.${bank}`));
}
