import type { UnknownAction } from '@reduxjs/toolkit';
import { PURGE } from 'redux-persist';
import type { Task } from 'redux-saga';
import { call, cancel, takeEvery } from 'redux-saga/effects';

type Watcher = (early: UnknownAction[]) => Generator;

/** The first page doesn't wait for the table of workers. What is asked for before it is there is served then. */
export function* startWatching(arriving: Promise<Watcher>) {
  let early: UnknownAction[] = [];
  const keeping: Task = yield takeEvery('*', (action: UnknownAction) => {
    early = action.type === PURGE ? [] : [...early, action];
  });
  const watcher: Watcher = yield arriving;
  yield cancel(keeping);
  yield call(watcher, early);
}
