import type { UnknownAction } from '@reduxjs/toolkit';
import { PURGE } from 'redux-persist';
import type { Task } from 'redux-saga';
import { call, cancel, delay, fork, put, race, take } from 'redux-saga/effects';
import { loadPatiently } from '@/navigation/loadPatiently';
import { reasonOf } from '@/services/answer';
import { forAnswer } from '@/shared/within';
import { endOf } from '@/store/slice';
import { showAlert } from '@/store/slices/global';

type Worker = (action: never) => unknown;
/** What happens when an action comes while its worker still runs: it starts over, or runs beside, or the action is dropped. */
type Policy = 'latest' | 'every' | 'first';
interface Watch {
  load: () => Promise<void>;
  /** Once its file is loaded it starts at once: what it does without waiting is done when the dispatch returns. */
  worker: () => Worker | undefined;
  policy: Policy;
}

const table = new Map<string, Watch[]>();
/** What loads each file of workers. */
export const workerFiles = new Set<() => Promise<object>>();

/**
 * The actions that one file of workers serves, by type. The file is loaded with the first of them. Another policy than
 * the usual one, the latest wins, is given for the whole call.
 */
export function watch<Workers extends object>(
  load: () => Promise<Workers>,
  served: Record<string, keyof Workers>,
  policy: Policy = 'latest',
) {
  workerFiles.add(load);
  let file: Workers | undefined;
  const fetchFile = async () => {
    file = await load();
  };
  for (const [type, name] of Object.entries(served)) {
    const worker = () => file?.[name] as Worker | undefined;
    table.set(type, [...(table.get(type) ?? []), { load: fetchFile, worker, policy }]);
  }
}

/** What customers press for, and wait for. */
export const pressed = new Set<string>();

/**
 * A worker that fails is reported, and whoever waits for it is told. It takes no other one along, and serves its next
 * action as ever.
 */
function* guarded(watch: Watch, action: UnknownAction) {
  try {
    if (!watch.worker()) {
      // What is cancelled at once is not even fetched.
      yield delay(0);
      // Nothing that was pressed without a connection is done later, when nobody expects it any more.
      if (pressed.has(action.type)) yield race([call(watch.load), delay(forAnswer)]);
      else yield call(loadPatiently, watch.load);
    }
    const worker = watch.worker();
    if (!worker) throw new Error('Its file has not come.');
    yield call(worker, action as never);
  } catch (error) {
    console.error(`The worker of ${action.type} failed.`, error);
    const end = endOf(action);
    if (end) yield put(end);
    if (pressed.has(action.type)) yield put(showAlert(reasonOf()));
  }
}

function* serve(early: UnknownAction[]) {
  const running = new Map<Watch, Task>();
  while (true) {
    const action: UnknownAction = early.shift() ?? (yield take((each: { type: string }) => table.has(each.type)));
    for (const each of table.get(action.type) ?? []) {
      const before = running.get(each);
      if (before?.isRunning() && each.policy === 'first') continue;
      if (before && each.policy === 'latest') yield cancel(before);
      running.set(each, yield fork(guarded, each, action));
    }
  }
}

/** All asynchronous work of the app. A purge ends whatever runs, and the workers start afresh. */
export function* watcherSaga(early: UnknownAction[] = []) {
  while (true) yield race({ work: call(serve, early), purge: take(PURGE) });
}
