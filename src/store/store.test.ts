import { PURGE } from 'redux-persist';
import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '@/platform/storage';
import { language } from '@/shared/language';
import { setIsBiometricEnabled, toggleIsPasswordVerified } from './slices/biometric';
import { followRemoteCart } from './slices/dashboard';
import { changeLanguage, internetConnectionChanged, resetAlert, showAlert } from './slices/global';
import { receiveCountries, receiveDistricts, receiveDistricts_for_Current_Address } from './slices/reference';
import { setUser, toggleAuthLoader } from './slices/session';
import { store } from './whole';

const purge = () => store.dispatch({ type: PURGE, key: 'root', result: () => {} });

beforeEach(() => {
  purge();
  store.dispatch(resetAlert());
});

test('a purge keeps the language and the biometric choice, also in storage', async () => {
  store.dispatch(changeLanguage('english'));
  store.dispatch(setIsBiometricEnabled(true));
  store.dispatch(toggleIsPasswordVerified(true));
  store.dispatch(setUser({ id: 'a' }));
  store.dispatch(internetConnectionChanged(false));
  purge();
  const { globalReducer, biometricreducer, auth } = store.getState();
  expect(globalReducer).toMatchObject({ selectedLanguage: 'english', isInternetReached: false });
  expect(language()).toBe('english');
  expect(biometricreducer).toMatchObject({ isBiometricEnabled: true, isPasswordVerified: false });
  expect(auth.id).toBe('');
  await vi.waitFor(async () => {
    const stored = JSON.parse((await storage.read('persist:root')) ?? '{}');
    expect(JSON.parse(stored.biometricreducer).isBiometricEnabled).toBe(true);
    expect(stored.auth).toBeUndefined();
  });
});

test('the sign-in loader is not activity, everything else is', async () => {
  // The clock is noted once in a second.
  const later = Date.now() + 2000;
  const clock = vi.spyOn(Date, 'now').mockReturnValue(later);
  await storage.remove('lastActivity');
  store.dispatch(toggleAuthLoader(false));
  expect(await storage.read('lastActivity')).toBeNull();
  store.dispatch({ type: 'SOMETHING' });
  expect(await storage.read('lastActivity')).toBe(String(later));
  clock.mockRestore();
});

test('a timer that never paused keeps a session, one that wakes up after its end does not', async () => {
  const start = Date.now() + 10_000;
  const clock = vi.spyOn(Date, 'now');
  const actAt = async (minute: number) => {
    clock.mockReturnValue(start + minute * 60_000);
    store.dispatch({ type: 'SOMETHING' });
    return (Number(await storage.read('lastActivity')) - start) / 60_000;
  };
  await actAt(0);
  store.dispatch(setUser({ id: 'a' }));
  const noted = [];
  for (const minute of [4, 8, 480, 481]) noted.push(await actAt(minute));
  expect(noted).toEqual([4, 8, 8, 8]);
  clock.mockRestore();
});

test('alerts queue, the same one once, empty ones never', () => {
  const alert = (message: string) => ({ type: 'error' as const, title: '', message });
  const shown = () => store.getState().globalReducer.alert?.message;
  for (const message of ['one', 'two', 'one', '', 'two', 'three']) store.dispatch(showAlert(alert(message)));
  const seen = [];
  for (; shown(); store.dispatch(resetAlert())) seen.push(shown());
  expect(seen).toEqual(['one', 'two', 'three']);
});

test('reference lists carry what a drop-down shows, and every district is kept once', () => {
  store.dispatch(receiveCountries([{ code: '77', name: 'Thailand' }]));
  store.dispatch(receiveDistricts([{ code: '1001', name: 'พระนคร' }]));
  store.dispatch(
    receiveDistricts_for_Current_Address([
      { code: '1001', name: 'Phra Nakhon' },
      { code: '1002', name: 'Dusit' },
    ]),
  );
  const { countries, currentDistrict, globalDistricts } = store.getState().editReducer;
  expect(countries).toEqual([{ code: '77', name: 'Thailand', value: 'Thailand' }]);
  expect(currentDistrict).toHaveLength(2);
  expect(globalDistricts.map((district) => district.name)).toEqual(['พระนคร', 'Dusit']);
  store.dispatch(receiveCountries());
  expect(store.getState().editReducer.countries).toEqual([]);
});

test('a stored cart whose amounts are text is one of numbers: more of a fund adds up', () => {
  store.dispatch(followRemoteCart([{ fundNo: '1', amount: '12,000.50' as unknown as number }]));
  expect(store.getState().dashboardReducer.cartToRestore).toEqual([{ fundNo: '1', amount: 12_000.5 }]);
});
