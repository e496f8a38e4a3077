import { randomUUID } from 'node:crypto';
import type { Attempt, Purchase } from './book.ts';
import { bookOf, unpaid } from './orders.ts';
import { findForBank, ownerOf, pay } from './payments.ts';
import type { Person } from './person.ts';
import { type Call, open, own, Refusal } from './service.ts';
import type { World } from './world.ts';

type Bank = Attempt['bank'];

const minutes = 60_000;

/** Accounts that the banks debit without a page. */
const registered = new WeakMap<Person, Set<Bank>>();
const accountsOf = (person: Person) => {
  const accounts = registered.get(person) ?? new Set<Bank>();
  registered.set(person, accounts);
  return accounts;
};
/** Who registers with which bank, by the secret part of the page's address. */
const registrations = new Map<string, { person: Person; bank: Bank }>();

const orderOf = (call: Call, orderNo: unknown) => {
  const purchase = findForBank(call, orderNo);
  if (!purchase || !unpaid(purchase).length) throw new Refusal(400, { message: 'This order cannot be paid.' });
  return purchase;
};

function begin(call: Call, bank: Bank) {
  const purchase = orderOf(call, call.body.orderNo);
  const ref = randomUUID();
  purchase.attempts.push({ bank, ref, state: 'open', until: 0 });
  return { ref, url: `${call.origin}/demo/bank/${bank}/${ref}` };
}

/** For a reference that it doesn't know, a bank has taken no money. */
const attemptOf = ({ person, part }: Call): Pick<Attempt, 'state' | 'until'> =>
  bookOf(person)
    .purchases.flatMap(({ attempts }) => attempts)
    .find(({ ref }) => ref === part.ref) ?? { state: 'refused', until: 0 };

/** What the customer does on the bank's page, or in its app. */
export function decide(world: World, ref: string, how: string) {
  const { purchase } = ownerOf(world, ({ attempts }) => attempts.some((each) => each.ref === ref));
  const attempt = purchase.attempts.find((each) => each.ref === ref) as Attempt;
  if (attempt.state === 'paid' || attempt.state === 'refused') return attempt;
  if (how === 'wait') Object.assign(attempt, { state: 'waiting', until: Date.now() + 15 * minutes });
  else attempt.state = how === 'pay' && pay(purchase) ? 'paid' : 'refused';
  return attempt;
}

// Pages

const names = { vud: 'VUD', kb: 'K PLUS' };

/**
 * A frame tells the page around it where it is, and what link it follows: a phone's web view sees both by itself.
 */
const script = (link: string) => `<script>
const tell = (event) => parent !== window && parent.postMessage(event, '*');
tell({ type: 'page', url: location.href, title: document.title });
const link = ${JSON.stringify(link)};
if (link && parent === window) location.href = link;
else if (link) tell({ type: 'link', url: link });
</script>`;

const page = (bank: Bank, title: string, content: string, link = '') => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>
body{margin:0;font:16px/1.5 system-ui,sans-serif;color:#1b2733;background:#f2f5f8}
header{padding:18px 24px;font-weight:600;color:#fff;background:${bank === 'kb' ? '#0b7a53' : '#6b2f8f'}}
main{margin:24px 16px;padding:24px;background:#fff;border-radius:14px}
dl{display:grid;grid-template-columns:auto auto;margin:0 0 24px}dt{color:#5b6b7a}dd{margin:0;text-align:right;font-weight:600}
button{display:block;width:100%;margin-top:12px;padding:14px;font:inherit;font-weight:600;border:1px solid #b9c4ce;border-radius:28px;background:#fff;color:inherit}
button:first-of-type{border:0;color:#fff;background:${bank === 'kb' ? '#0b7a53' : '#6b2f8f'}}
</style><header>${names[bank]} · demo bank</header><main class="container">${content}</main>${script(link)}</html>`;

const button = (how: string, label: string) => `<button name="how" value="${how}">${label}</button>`;

function paymentPage(world: World, bank: Bank, ref: string) {
  const { purchase } = ownerOf(world, ({ attempts }) => attempts.some((each) => each.ref === ref));
  const amount = unpaid(purchase).reduce((sum: number, line: Purchase['lines'][number]) => sum + (line.amount ?? 0), 0);
  const facts = `<dl><dt>Pay to</dt><dd>VARNEL</dd><dt>Order</dt><dd>${purchase.orderId}</dd><dt>Amount</dt><dd>${amount.toLocaleString('en-US', { minimumFractionDigits: 2 })} THB</dd></dl>`;
  const buttons = button('pay', 'Pay') + button('refuse', 'Refuse') + button('wait', 'Decide in the bank’s app');
  return page(
    bank,
    'Payment',
    `${facts}<form method="post" action="/demo/bank/${bank}/${ref}/decide">${buttons}</form>`,
  );
}

const back = { vud: 'zolmapp://payment', kb: 'zolmapp://kBankPayment' };

export const bankRoutes = [
  own('POST /vud-dso/api/v1/me/initPaymentRequest', (call) => {
    const { ref, url } = begin(call, 'vud');
    return { data: { url, refNo: ref } };
  }),
  own('POST /kb-dso/api/v1/me/initPaymentRequest', (call) => {
    const { ref, url } = begin(call, 'kb');
    return { data: { url, refNo: ref, method: 'POST', formData: { merchant: 'VARNEL "Funds" & Co', ref } } };
  }),
  own('PUT /vud-dso/api/v1/me/inquiryPaymentByRefNo/:ref', (call) => {
    const attempt = attemptOf(call);
    const sipStatus = { open: '001', waiting: '001', paid: '002', refused: '003' }[attempt.state];
    return { data: { sipStatus } };
  }),
  own('PUT /kb-dso/api/v1/me/inquiryPaymentByRefNo/:ref', (call) => {
    const attempt = attemptOf(call);
    const responseCode = { open: '', waiting: '02', paid: '00', refused: '05' }[attempt.state];
    return {
      data: {
        success: attempt.state === 'paid',
        responseCode,
        timeoutAt: attempt.until ? new Date(attempt.until).toISOString() : null,
      },
    };
  }),

  open('GET /demo/bank/:bank/:ref', ({ world, part }) => paymentPage(world, part.bank as Bank, part.ref ?? '')),
  /** One of the banks is sent a form. */
  open('POST /demo/bank/:bank/:ref', ({ world, part }) => paymentPage(world, part.bank as Bank, part.ref ?? '')),
  open('POST /demo/bank/:bank/:ref/decide', ({ world, part, body }) => {
    const bank = part.bank as Bank;
    const how = body.how ?? new URLSearchParams(String(body)).get('how') ?? '';
    const { state } = decide(world, part.ref ?? '', how);
    if (bank === 'kb' && state === 'waiting') {
      return page(bank, 'PayPlus Processing', 'Payment Request is sent to K&nbsp;PLUS.');
    }
    const result = { paid: 'success', refused: 'fail', waiting: 'pending', open: 'pending' }[state];
    return page(
      bank,
      'Payment',
      `Back to the shop: ${result}.`,
      bank === 'vud' ? `${back.vud}?response=${result}` : back.kb,
    );
  }),

  own('GET /vud-sso/api/v1/register/inquiry', ({ person }) => ({ registerInquiry: accountsOf(person).has('vud') })),
  own('GET /vud-sso/api/v1/register', (call) => ({ data: registrationPage(call, 'vud').url })),
  own('POST /vud-sso/api/v1/pay', (call) => {
    if (!accountsOf(call.person).has('vud')) return { payment_status_code: '003', response_code: '301' };
    const isPaid = pay(orderOf(call, call.body.ref_no));
    return isPaid ? { payment_status: 'Success' } : { payment_status: 'Failed', response_msg: 'This order is paid.' };
  }),
  own('GET /kb-sso/api/v1/me/registeredAccount', ({ person }) => ({
    data: { registered: accountsOf(person).has('kb') },
  })),
  own('POST /kb-sso/api/v1/me/initPayerOnlineRegister', (call) => ({ data: registrationPage(call, 'kb') })),
  own('GET /kb-sso/api/v1/me/registerStatus', ({ person }) => ({
    data: { registered: accountsOf(person).has('kb'), retCode: 'K0000' },
  })),
  own('POST /kb-sso/api/v1/me/makePayment', (call) => {
    const success = accountsOf(call.person).has('kb') && pay(orderOf(call, call.body.orderNo));
    return { data: { success, retMessage: success ? '' : 'The account was not debited.' } };
  }),

  open('GET /demo/registration/:ref', ({ part }) => {
    const { bank } = registrationOf(part.ref);
    const form = `<form method="post" action="/demo/registration/${part.ref}">${button('yes', 'Register')}${button('no', 'Refuse')}</form>`;
    return page(bank, 'Registration', `<p>Let VARNEL debit your account.</p>${form}`);
  }),
  open('POST /demo/registration/:ref', ({ part, body }) => {
    const { person, bank } = registrationOf(part.ref);
    const isAccepted = (body.how ?? new URLSearchParams(String(body)).get('how')) === 'yes';
    if (isAccepted) accountsOf(person).add(bank);
    // The app knows one of the banks by its titles, the other by its link.
    const title = bank === 'vud' ? 'Registration' : isAccepted ? 'Registration Success' : 'Application Failed';
    const link = `zolmapp://paymentRegisterVUD?response=${isAccepted ? 'success' : 'fail'}`;
    return page(bank, title, title, bank === 'vud' ? link : '');
  }),
];

function registrationPage({ person, origin }: Call, bank: Bank) {
  const id = randomUUID();
  registrations.set(id, { person, bank });
  return { id, url: `${origin}/demo/registration/${id}` };
}
function registrationOf(ref = '') {
  const found = registrations.get(ref);
  if (!found) throw new Refusal(404);
  return found;
}
