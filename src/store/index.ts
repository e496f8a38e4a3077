import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  combineReducers,
  configureStore,
  type Middleware,
  type Reducer,
  type ReducersMapObject,
  type StateFromReducersMapObject,
  Tuple,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { PERSIST, PURGE, persistReducer, persistStore, REHYDRATE } from 'redux-persist';
import createSagaMiddleware from 'redux-saga';
import { storage } from '@/platform/storage';
import { followLanguage } from '@/shared/language';
import { idleLimit, lastTouch } from './activity';
import type { LaterState } from './laterSlices';
import { failures } from './slice';
import { biometricInitialState, biometricreducer } from './slices/biometric';
import { globalReducer, globalReducerInitialState, returnedToApp } from './slices/global';
import { navReducer, routesReducer, setCurrentRoute } from './slices/navigation';
import { auth, toggleAuthLoader } from './slices/session';
import { settingsReducer } from './slices/settings';

const first = { globalReducer, auth, settingsReducer, nav: navReducer, routesReducer, biometricreducer, failures };
export type RootState = StateFromReducersMapObject<typeof first> & LaterState;

let slices: Reducer<RootState> = combineReducers(first as ReducersMapObject<RootState>);
const addition = 'ADD_SLICES';

/** The first page needs few tables, `whole.ts` adds the others. This action gives them their first state. */
export function addSlices(later: ReducersMapObject<LaterState>) {
  slices = combineReducers({ ...first, ...later });
  store.dispatch({ type: addition });
}

/**
 * The end of a session empties everything but the language, the choice of biometry, what was measured of the phone and why
 * it ended.
 */
const rootReducer: Reducer<RootState> = (state, action) => {
  if (action.type !== PURGE || !state) return slices(state, action);
  const { isBiometricEnabled, hasUserSelected, supportType } = state.biometricreducer;
  const { selectedLanguage, isInternetReached, keyboardHeight, sessionEnded } = state.globalReducer;
  const kept: Partial<RootState> = {
    globalReducer: { ...globalReducerInitialState, selectedLanguage, isInternetReached, keyboardHeight, sessionEnded },
    biometricreducer: { ...biometricInitialState, isBiometricEnabled, hasUserSelected, supportType },
  };
  return slices(kept as RootState, action);
};

/** Only the biometric choice outlives the app. */
export const persistConfig = { key: 'root', storage: AsyncStorage, whitelist: ['biometricreducer'] };

const unstamped = [PERSIST, REHYDRATE, addition, toggleAuthLoader.type, returnedToApp.type] as string[];

let stamped = 0;

/**
 * Every action counts as activity of the customer, but for those that come by themselves. Once in a second is enough. On a
 * phone that wakes up after the session's time, a page's own timer may be the first to act: that keeps no session.
 */
const activityStamp: Middleware = (api) => (next) => (action) => {
  const now = Date.now();
  const comesTooLate = api.getState().auth.id && now - Math.max(stamped, lastTouch()) > idleLimit;
  if (!comesTooLate && Math.abs(now - stamped) >= 1000 && !unstamped.includes((action as UnknownAction).type)) {
    stamped = now;
    storage.write('lastActivity', String(now)).catch(() => {});
  }
  return next(action);
};

/** A purge deletes the stored record. The next change of state writes it again, with the choices that were kept. */
const keepChoices: Middleware = (api) => (next) => (action) => {
  const result = next(action);
  if ((action as UnknownAction).type === PURGE) api.dispatch(setCurrentRoute([]));
  return result;
};

const workers = createSagaMiddleware({
  onError: (error) => console.error('A worker ended unexpectedly.', error),
});

export const store = configureStore({
  reducer: persistReducer<RootState>(persistConfig, rootReducer),
  middleware: () => new Tuple(activityStamp, keepChoices, workers),
  devTools: false,
});
export default store;

store.subscribe(() => followLanguage(store.getState().globalReducer.selectedLanguage));

export const persistor = persistStore(store);

/** The app starts its workers here, once: the store itself knows none of them. */
export const runWorkers = workers.run;

/** Resolves with the first state that passes the test, the present one included, or when the signal ends the wait. */
export function until(test: (state: RootState) => boolean, signal?: AbortSignal): Promise<void> {
  return new Promise((resolve) => {
    if (signal?.aborted || test(store.getState())) return resolve();
    const end = () => {
      stop();
      resolve();
    };
    const stop = store.subscribe(() => test(store.getState()) && end());
    signal?.addEventListener('abort', end, { once: true });
  });
}
