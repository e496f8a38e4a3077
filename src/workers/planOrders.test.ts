/*
 * Runs the workers and the store against a demo server, and checks what becomes of a savings plan
 * when a request, an answer or a list is lost on the way. A test first says what goes wrong
 * through the server's troubles, then dispatches an action and waits for its flag in the state to
 * fall. After that it compares the plans in the server's own book with the response in the store
 * and the pages opened through go. Several tests then try again, since a second try must neither
 * add a second plan nor send a second cancellation for one that has ended.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import {
  type NewPlan,
  requestCancelRSP,
  requestCreateRSP,
  requestRSPEffectiveDate,
  requestRSPValidateRiskLevel,
} from '@/store/slices/orderWizards';
import { bookOf } from '../../backend/orders';
import type { Person } from '../../backend/person';
import type { Trouble } from '../../backend/world';
import { demo, runAllWorkers } from '../../tests/demo';

// Vitest hoists both mocks above the imports, so the workers load these in place of the real
// modules. This go does nothing but record its calls, and pages() reads the opened pages from
// them.
vi.mock('@/navigation/go', () => ({ go: vi.fn(), back: vi.fn(), backFrom: vi.fn() }));
vi.mock('./effects', async (original) => (await import('../../tests/hurried')).hurried(await original()));

const server = demo();
let chatri: Person;
beforeAll(runAllWorkers);
beforeEach(async () => {
  // Several tests order a plan for the same fund, so nothing that one has stored under this key
  // may be there for the next.
  await storage.remove('tradeUnderWay');
  chatri = server.signIn('chatri');
});

/**
 * Read afresh on each call, because chatri is another sign-in in each test.
 */
const plans = () => bookOf(chatri).plans;
const state = () => store.getState().rspReducer;
const pages = () => vi.mocked(go).mock.calls.map(([name]) => name);
/**
 * Replaces whatever troubles were set before. An entry fails once on the given path unless it says
 * otherwise, since its own fields are spread last: { path: list, after: 1 } keeps how 'fail' and
 * times 1, but strikes the list instead of the order.
 */
const spoil = (path: string, troubles: Partial<Trouble>[]) => {
  server.world.troubles = troubles.map((each) => ({ path, how: 'fail', times: 1, ...each }));
};
const list = 'getAllRSPAccounts';

const plan: NewPlan = {
  FundNo: 6,
  TransCode: 'SUB',
  TimeFreqCode: 'QUA',
  EveryDate: '3',
  Amount: '5000.00',
  Unit: 0,
  BankAccountNo: '4051872296',
  BankCode: '014',
  StartDate: '2027-03-03',
};
/**
 * Orders a plan as the page does and puts the end in one word. The second dispatch carries an
 * equal but separate object, so toBe(first) holds only if the response belongs to the first tap. A
 * plan found from an earlier try counts as 'made' too, because the worker reports it with a
 * description as well. 'open' means that no response is left in the store.
 */
async function create(more?: Partial<NewPlan>) {
  const first = { ...plan, ...more };
  store.dispatch(requestCreateRSP(first));
  // The thumb is impatient.
  store.dispatch(requestCreateRSP({ ...plan, ...more }));
  await vi.waitFor(() => expect(state().requestingCreateRSP).toBe(false));
  const { createRSPResponse: answer } = state();
  // The page knows its own plan by it.
  if (answer) expect(answer.plan).toBe(first);
  return answer ? (answer.description ? 'made' : 'refused') : 'open';
}

test.each<[what: string, troubles: Partial<Trouble>[], made: number, outcome: string, pages: string[]]>([
  ['nothing', [], 1, 'made', []],
  ['its answer', [{ how: 'drop' }], 1, 'made', []],
  ['the request', [{ how: 'cut' }], 0, 'open', []],
  ['the list before it', [{ path: list, how: 'fail' }], 0, 'open', []],
  [
    'its answer and the list after it',
    [{ how: 'drop' }, { path: list, after: 1 }],
    1,
    'open',
    ['HistoricalTransaction'],
  ],
])('a plan, with %s lost: nobody saves twice', async (_, troubles, made, outcome, opened) => {
  const before = plans().length;
  spoil('createRSPTopUp', troubles);
  // Without its answer the plan is found in the list, so it still counts as made. Without the
  // request the list shows no new plan, which is 'open' with an alert but no page. Only when the
  // list fails as well can nobody tell, and the page with the plans opens.
  expect(await create()).toBe(outcome);
  expect(plans()).toHaveLength(before + made);
  expect(pages()).toEqual(opened);
  if (outcome === 'open') {
    expect(store.getState().globalReducer.alert).toBeTruthy();
    // In the last case the first try did arrive, so this one has to find that plan and send
    // nothing. In the other open cases nothing had arrived, and this one makes the plan. Either
    // way the book ends up with exactly one more.
    expect(await create()).toBe('made');
  }
  expect(plans()).toHaveLength(before + 1);
});

test('a first plan is made though its service refuses to list none, and after a lost answer none that comes as text', async () => {
  const before = [...plans()];
  spoil(list, [{ how: 'answer', body: { value: 400, message: 'No plans.' }, times: 2 }]);
  expect(await create()).toBe('made');
  // Takes the new plan out of the same array again, so that the second half starts with the old
  // plans and can't find the one just made.
  plans().splice(0, plans().length, ...before);
  await storage.remove('tradeUnderWay');
  spoil('createRSPTopUp', [{ how: 'drop' }]);
  const asText = () =>
    plans().map((each) => ({ ...each, Amount: `${each.Amount}.00`, BankAccountNo: 'XXX-X-XX229-6' }));
  // Pushed here and not given to spoil, whose spread would read the getter at once, before the
  // plan exists. Read late, the body holds the new plan, with '.00' added to its amount and only
  // 2296 left of the digits of its account, which 4051872296 ends with.
  server.world.troubles.push({
    path: list,
    after: 1,
    times: 1,
    how: 'answer',
    get body() {
      return { data: asText() };
    },
  });
  expect(await create()).toBe('made');
  expect(plans()).toHaveLength(before.length + 1);
});

test('an account that is not approved is refused with the reason', async () => {
  expect(await create({ BankAccountNo: '0418820035', BankCode: '004' })).toBe('refused');
  expect(state().createRSPResponse).toMatchObject({ message: [expect.stringContaining('ยังไม่ได้รับอนุมัติ')] });
  // A description doesn't make a plan of it.
  const body = { value: 400, description: 'Bad request', message: ['No.'] };
  // With a description, numberIn takes the 400 for a number, so place doesn't stop at the refusal
  // but reads the list first. Only as no such plan shows there does the reason count. The worker
  // then blanks the description, or create() would read this as 'made'.
  server.world.troubles = [{ path: 'createRSPTopUp', how: 'fail', status: 200, body, times: 1 }];
  expect(await create()).toBe('refused');
});

test.each<[what: string, troubles: Partial<Trouble>[], ended: boolean, page: string]>([
  ['nothing', [], true, 'HasBeenCanceled'],
  ['its answer', [{ how: 'drop' }], true, 'HasBeenCanceled'],
  ['the request', [{ how: 'cut' }], false, 'ErrorMessageBack'],
  ['the list before it', [{ path: list, how: 'fail' }], false, 'ErrorMessageBack'],
  ['its answer and the list after it', [{ how: 'drop' }, { path: list, after: 1 }], true, 'HistoricalTransaction'],
])('the end of a plan, with %s lost, is told as it is', async (_, troubles, ended, page) => {
  const [first] = plans();
  if (!first) throw new Error('There is no plan.');
  // Puts the plan back to running, or the worker would see 'Cancel' in its list and send nothing.
  Object.assign(first, { StatusDesc: 'Approved' });
  spoil('cancelRSPTopUp', troubles);
  // The count is that of all pages so far, since the calls of go add up over both tries. The
  // worker asks for the list after it has opened the page, so a try is over only when that list is
  // in.
  const end = async (count: number) => {
    store.dispatch(requestCancelRSP(first));
    await vi.waitFor(() => expect(pages()).toHaveLength(count));
    await vi.waitFor(() => expect(state().requestingRSPList).toBe(false));
  };
  await end(1);
  expect(first.StatusDesc === 'Cancel').toBe(ended);
  expect(pages()).toEqual([page]);
  if (page === 'ErrorMessageBack')
    expect(vi.mocked(go).mock.calls[0]?.[1]).toMatchObject({ messages: [expect.any(String)] });
  // Emptied so that only the second try is counted: none is sent for a plan that the list shows as
  // ended, and one for a plan that still runs.
  server.world.calls = [];
  await end(2);
  expect(pages().at(-1)).toBe('HasBeenCanceled');
  expect(server.world.calls.filter(({ path }) => path.includes('cancelRSPTopUp'))).toHaveLength(ended ? 0 : 1);
});

test.each<[what: string, answer: Partial<Trouble>]>([
  ['no content', { status: 204 }],
  ['null', { body: null }],
  ['no data', { body: { data: null } }],
])('a plan is told as ended only when it has, though its list answers with %s', async (_, answer) => {
  const end = async (times: number, troubles: Trouble[] = []) => {
    const [first] = plans();
    if (!first) throw new Error('There is no plan.');
    first.StatusDesc = 'Approved';
    // Forgets the pages of the round before, so each round waits for one page and reads it at
    // index 0.
    vi.clearAllMocks();
    server.world.troubles = [{ path: list, how: 'answer', times, ...answer }, ...troubles];
    store.dispatch(requestCancelRSP(first));
    await vi.waitFor(() => expect(pages()).toHaveLength(1));
    await vi.waitFor(() => expect(state().requestingRSPList).toBe(false));
    return [first.StatusDesc, pages()[0]];
  };
  const lost = (how: Trouble['how']) => [{ path: 'cancelRSPTopUp', how, times: 1 }];
  // Such a list counts as empty, not as unread, so the cancellation is still sent. A plain yes
  // then settles it without another look, even when the list stays like that for all 99 times.
  expect(await end(1)).toEqual(['Cancel', 'HasBeenCanceled']);
  expect(await end(99)).toEqual(['Cancel', 'HasBeenCanceled']);
  // With the request cut, the list decides. If only the first one was odd, the next shows the plan
  // as running, and the page tells of the failure. If all are, nothing can be told, and the plans
  // are shown instead.
  expect(await end(1, lost('cut'))).toEqual(['Approved', 'ErrorMessageBack']);
  expect(await end(99, lost('cut'))).toEqual(['Approved', 'HistoricalTransaction']);
});

test('what the last plan was told of its date and its risk counts for no other one', async () => {
  const { FundNo, TransCode } = plan;
  const ask = (TimeFreqCode: string) => {
    store.dispatch(requestRSPEffectiveDate({ FundNo, TransCode, TimeFreqCode, EveryDate: '27' }));
    store.dispatch(requestRSPValidateRiskLevel({ FundNo, TransCode, TimeFreqCode, EveryDate: '27' }));
    // Checked right after the dispatch, before an answer can come: on the second round this shows
    // that the answers for 'QUA' are gone as soon as 'YEA' is asked for.
    expect([state().rspEffectiveDateResponse, state().rspValidatedRiskLevelResponse]).toEqual(['', null]);
    return vi.waitFor(() =>
      expect([state().requestingRSPEffectiveDate, state().requestingRSPValidateRiskLevel]).toEqual([false, false]),
    );
  };
  await ask('QUA');
  expect(state().rspEffectiveDateResponse).toMatchObject({ value: expect.stringMatching(/^\d{4}-\d\d-\d\d$/) });
  expect(state().rspValidatedRiskLevelResponse).toMatchObject({ AcceptRiskLevel_Status: 'N' });
  server.world.troubles = [
    { path: 'getFundEffectiveDate', how: 'answer', body: { value: 400, message: ['No.'] }, times: 1 },
    { path: 'rsp/api/v1/validateRiskLevel', how: 'fail', times: 1 },
  ];
  await ask('YEA');
  expect(state().rspValidatedRiskLevelResponse).toBeNull();
  expect(requestRSPValidateRiskLevel.error(store.getState())).toBeTruthy();
});
