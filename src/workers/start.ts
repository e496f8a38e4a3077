import type { UnknownAction } from '@reduxjs/toolkit';
import { PURGE } from 'redux-persist';
import type { Task } from 'redux-saga';
import { call, cancel, delay, put, takeEvery } from 'redux-saga/effects';
import { forAnswer } from '@/shared/within';
import { login, toggleAuthLoader } from '@/store/slices/session';

type Watcher = (early: UnknownAction[]) => Generator;

/**
 * The first page doesn't wait for the table of workers. What is asked for before it is there is served then; but a sign-in ends
 * after a while, and can be pressed again.
 */
export function* startWatching(arriving: Promise<Watcher>) {
  let early: UnknownAction[] = [];
  const keeping: Task = yield takeEvery('*', function* (action: UnknownAction) {
    early = action.type === PURGE ? [] : [...early, action];
    if (action.type !== login.type) return;
    yield delay(forAnswer);
    early = early.filter((each) => each !== action);
    yield put(toggleAuthLoader(false));
  });
  const watcher: Watcher = yield arriving;
  yield cancel(keeping);
  yield call(watcher, early);
}
