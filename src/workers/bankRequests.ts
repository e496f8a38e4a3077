/*
 * Starts payments with the two banks and reduces their answers to one `Started` shape: a page to
 * show, a payment made, or a message with its finality. The exports at the end take a bank key and
 * hand over to that bank's own generator. For a page, the bank's reference goes into the store
 * before the page is returned, so that the payment can be asked after later. A debit without a
 * page needs a registration, and one that turns out to have ended leads back to the registration
 * page instead of a payment.
 */
import { get, post, reasonOf } from '@/services/http';
import { failPayment } from '@/services/orders/payments';
import { isNo, isYes } from '@/services/outcome';
import { bankPaymentPaths as paths } from '@/services/paths/bankPaymentPaths';
import type { Answer, Id } from '@/services/types';
import { thaiClock } from '@/shared/dates';
import { numberOf } from '@/shared/formats';
import { mapProfileDataToValues, normalizeData } from '@/shared/profileValues';
import { dropDownData } from '@/store/selectors';
import type { Bank } from '@/store/slices/dashboard';
import { setPaymentData, setVudRef } from '@/store/slices/payment';
import { call, put, select } from './effects';

/** What "WebViewPayment" shows: an address, or a form that posts itself to the bank. */
export type PageSource = { uri: string } | { html: string; baseUrl: string; method: 'post'; closeButton: true };

/** A page of the bank to go on with, a payment made, or why there is none. An error may have come after the debit: only the bank's own no `isFinal`. */
export type Started =
  { source: PageSource; refNo?: string } | { success: true } | { message: string; isFinal: boolean };

/**
 * Unless the caller says otherwise the matter stays open, as when an answer merely lacks the
 * address of a page.
 */
const refused = ({ message }: Answer, isFinal = false): Started => ({ message: reasonOf({ message }), isFinal });

/** An order or a payment that fails never ends in silence, also where the service has given no reason. */
export const errorHandlerSaga = () => failPayment();

/**
 * One pass over the text, so the "&" of a new reference isn't escaped again: `a"b` becomes
 * `a&#34;b`. Null and undefined become an empty value.
 */
const escaped = (value: unknown) => String(value ?? '').replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A page that at once posts these fields to the address. */
export function getHTML(formData: Record<string, unknown>, address: string) {
  const fields = Object.entries(formData).map(
    ([name, value]) => `<input type="hidden" name="${escaped(name)}" value="${escaped(value)}">`,
  );
  // The charset matters beyond display: a form is sent in the encoding of its document, so Thai
  // text goes out as UTF-8.
  return `<!doctype html><meta charset="utf-8"><body onload="document.forms[0].submit()"><form method="post" action="${escaped(address)}">${fields.join('')}</form>`;
}

// A page of the bank for one order

function* vudDsoInitPaymentSaga(orderNo: string) {
  const params = { backUrl: 'zolmapp://payment', orderNo };
  const answer = yield* call(post<Answer<{ url: string; refNo: string }>>, paths.vudDsoInitPaymentRequest, { params });
  if (!answer.data?.url) return refused(answer);
  const { url, refNo } = answer.data;
  yield* put(setVudRef(refNo));
  return { source: { uri: url }, refNo };
}

function* kbDsoInitPaymentSaga(orderNo: string) {
  const params = { backUrl: 'zolmapp://kBankPayment', orderNo };
  const answer = yield* call(
    post<Answer<{ url: string; refNo: string; formData?: Record<string, unknown> }>>,
    paths.kbDsoInitPaymentRequest,
    { params },
  );
  if (!answer.data?.url) return refused(answer);
  const { url, refNo, formData = {} } = answer.data;
  // `handleKBankPendingPaymentSaga` asks the bank by the `refNo` in the payment state, and does
  // nothing when there is none.
  yield* put(setPaymentData({ refNo }));
  // An answer without `formData` still gives a page, whose form posts no fields.
  return { source: { html: getHTML(formData, url), baseUrl: url, method: 'post', closeButton: true } as const, refNo };
}

// An account that the bank debits without a page, once it is registered

function* checkVudRegistration() {
  const { registerInquiry } = yield* call(get<{ registerInquiry: boolean }>, paths.getVudSsoRegisterInquiry);
  return Boolean(registerInquiry);
}
function* checkKBankRegistration() {
  const { data } = yield* call(get<{ data: { registered: boolean } }>, paths.getKbSsoRegister);
  // Here the flag lies under `data`, for the other bank at the top of the answer. A missing one
  // counts as not registered in both.
  return Boolean(data?.registered);
}

export function* vudSSORegistration() {
  const answer = yield* call(get<Answer<string>>, paths.getVudSsoRegister);
  return answer.data ? { source: { uri: answer.data } } : refused(answer);
}
export function* kBankSSORegistration() {
  const answer = yield* call(post<Answer<{ id?: Id; url?: string }>>, paths.kbSsoInitPayerOnlineRegister);
  const { id, url } = answer.data ?? {};
  if (!url) return refused(answer);
  if (id) yield* put(setPaymentData({ kBankRegistrationId: id }));
  return { source: { uri: url } };
}

/** The bank wants to know who pays. */
function* payer() {
  const { personalDetails, residentialAddress } = yield* select(({ profileReducer }) => profileReducer);
  const address = normalizeData(residentialAddress, 'residentialAddress');
  const lists = yield* select(dropDownData('Personal Details'));
  const values = mapProfileDataToValues({ ...normalizeData(personalDetails, 'personalDetails'), ...address }, lists);
  // `||` also replaces an empty address line by its fixed word, while `??` lets an empty name or
  // email through.
  return {
    cust_lname: 'cust_lname',
    cust_mname: 'cust_mname',
    cust_fname: values.name ?? '',
    cust_email: values.email ?? '',
    cust_address1: values.address1 || 'cust_address1',
    cust_address2: values.address2 || 'cust_address2',
    cust_city: 'Bangkok',
    cust_province: (values.province as { name?: string } | undefined)?.name ?? '',
    cust_zip: address.zipCode ?? '',
  };
}

interface VudPayment {
  payment_status_code?: Id;
  response_code?: string;
  payment_status?: string;
  response_msg?: string;
}

export function* vudSSO(orderNo: string, amount: Id) {
  // The amount goes as text with two decimals, 1500 as "1500.00", and the date as digits only.
  const params = {
    ref_no: orderNo,
    ref_date: thaiClock().replace(/\D/g, ''),
    amount: numberOf(amount).toFixed(2),
    ...(yield* payer()),
  };
  const answer = yield* call(post<VudPayment>, paths.vudSsoPay, { params });
  const { payment_status_code, response_code, payment_status, response_msg } = answer;
  // The registration holds no longer.
  const isOver = Number(payment_status_code) === 3 && ['23', '301'].includes(String(response_code));
  // Both conditions must hold: status 3 with code 23 or 301 gives the page, status 3 with another
  // code goes on below.
  if (isOver) return yield* vudSSORegistration();
  // Any other status that is filled in makes the refusal final. Without a status, nobody knows
  // whether the debit was made.
  return payment_status === 'Success'
    ? ({ success: true } as const)
    : refused({ message: response_msg }, Boolean(payment_status));
}

function* kbSsoMakePaymentSaga(orderNo: string) {
  const answer = yield* call(post<Answer<{ success: boolean; retMessage?: string }>>, paths.kbSsoMakePayment, {
    params: { orderNo },
  });
  const { success, retMessage } = answer.data ?? {};
  // A `success` that is neither a yes nor a no gives a message that isn't final.
  return isYes(success)
    ? ({ success: true } as const)
    : refused({ message: retMessage ?? answer.message }, isNo(success));
}

// The same, by the bank's key

type Request = Generator<unknown, Started, unknown>;

export const paymentDSORequestSaga = (orderNo: string, bank: Bank): Request =>
  ({ vud: vudDsoInitPaymentSaga, kb: kbDsoInitPaymentSaga })[bank](orderNo);
export const checkSSORegistration = (bank: Bank) => ({ vud: checkVudRegistration, kb: checkKBankRegistration })[bank]();
export const SSORegistration = (bank: Bank): Request => ({ vud: vudSSORegistration, kb: kBankSSORegistration })[bank]();
/**
 * Only `vudSSO` uses the amount; the other bank is sent the order number alone.
 */
export const paymentSSORequestSaga = (orderNo: string, amount: Id, bank: Bank): Request =>
  ({ vud: vudSSO, kb: kbSsoMakePaymentSaga })[bank](orderNo, amount);
