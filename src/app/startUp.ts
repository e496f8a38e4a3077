import { Keyboard, Platform } from 'react-native';
// Every start leads to the sign-in: its code comes with the app's first file.
import '@/features/session/Login';
import { analytics } from '@/platform/analytics';
import { appControl } from '@/platform/appControl';
import { appState } from '@/platform/appState';
import { biometry } from '@/platform/biometry';
import { config } from '@/platform/config';
import { watchConnectivity } from '@/platform/connectivity';
import { links } from '@/platform/links';
import { onReturn } from '@/platform/onReturn';
import { storage } from '@/platform/storage';
import { signOut } from '@/services/session/session';
import type { Language } from '@/shared/language';
import { store } from '@/store';
import { toggleIsSupported } from '@/store/slices/biometric';
import {
  changeLanguage,
  internetConnectionChanged,
  internetLost,
  resetAlert,
  returnedToApp,
  saveHeightKeyboard,
} from '@/store/slices/global';
import { obeyBench } from './benchCommands';
import { restOfApp } from './restOfApp';

const { dispatch } = store;
const current = () => store.getState().globalReducer;

async function identifyInstallation() {
  if (!(await storage.read('FID'))) await storage.write('FID', await analytics.installationId());
}

async function restoreLanguage() {
  const stored = (await storage.read('_LANGUAGE_KEY'))?.toLowerCase() as Language | undefined;
  // A phone on which nobody has chosen keeps the language it has.
  if (stored === undefined && Platform.OS === 'android') return;
  dispatch(changeLanguage(stored || current().selectedLanguage));
}

const keepLanguage = (state: string) => {
  if (state !== 'active') storage.write('_LANGUAGE_KEY', current().selectedLanguage).catch(() => {});
};

async function findSensor() {
  const supportType = await biometry.sensor().catch(() => null);
  dispatch(toggleIsSupported({ isSupported: Boolean(supportType), supportType }));
}

function measureKeyboard() {
  const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
    dispatch(saveHeightKeyboard(endCoordinates.height));
    shown.remove();
  });
}

function followConnectivity() {
  let before: boolean | null = true;
  watchConnectivity((reachable) => {
    // Not knowing is no loss.
    if (before !== false && reachable === false) dispatch(internetLost());
    before = reachable;
    if (reachable !== current().isInternetReached) dispatch(internetConnectionChanged(reachable));
  });
}

async function start() {
  Keyboard.dismiss();
  const identified = identifyInstallation().catch(() => {});
  await restoreLanguage();
  appState.watch(keepLanguage);
  // What this sets off counts as activity: the check for an idle session looks first.
  onReturn(() => setTimeout(() => dispatch(returnedToApp())));
  await signOut();
  findSensor();
  setTimeout(appControl.hideSplash, 5000);
  dispatch(resetAlert());
  measureKeyboard();
  followConnectivity();
  const first = await links.first();
  links.watch((url) => restOfApp.then(({ handleDeepLink }) => handleDeepLink(url)));
  Promise.all([restOfApp, identified]).then(([{ handleDeepLink }]) => handleDeepLink(first, { startsApp: true }));
  if (config.DEMO) obeyBench();
  restOfApp.then(({ followPushMessages, fetchAhead }) => {
    followPushMessages().catch((error) => console.error('Push messages are not followed.', error));
    fetchAhead();
  });
}

let started: Promise<void> | undefined;
let isOver = false;
export const hasStartedUp = () => isOver;

/** Runs once for each start of the app, however often the root is drawn: it signs out and ends what was left open. */
export function startUp() {
  started ??= start().finally(() => {
    isOver = true;
  });
  return started;
}
