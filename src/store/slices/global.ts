import type { Language } from '@/shared/language';
import { payload, signal, slice } from '../slice';

/** A message for the drop-down banner at the top of the app. */
export interface Alert {
  type: 'error' | 'info' | 'warn' | 'success';
  title: string;
  message: string;
}

export interface GlobalState {
  selectedLanguage: Language;
  is_register_pincode: boolean;
  /** Picture of a customer without a photo of their own: a key of the top panel's pictures. */
  profileImage: 'userImageNoneWhite';
  completedSoftOnboarding: boolean;
  completedRiskAssessment: boolean;
  /** The first payment option is chosen, not the second. */
  paymentGateway: boolean;
  keyboardHeight: number;
  /** The alert on show, or the next one to be shown. */
  alert: Alert | null;
  /** Alerts that were raised while another one had not been shown yet. */
  waitingAlerts: Alert[];
  /** Null while nobody knows. Only a definite false counts as offline. */
  isInternetReached: boolean | null;
  isResetPasswordJourney: boolean;
  /** Why the session ended by itself, until its customer has read it: nobody used it, or nothing renews it any more. */
  sessionEnded: 'idle' | 'lost' | null;
}

const { reducer, initial, on, set, fix } = slice<GlobalState>({
  selectedLanguage: 'thai',
  is_register_pincode: false,
  profileImage: 'userImageNoneWhite',
  completedSoftOnboarding: false,
  completedRiskAssessment: false,
  paymentGateway: true,
  keyboardHeight: 291,
  alert: null,
  waitingAlerts: [],
  isInternetReached: true,
  isResetPasswordJourney: false,
  sessionEnded: null,
});

export { initial as globalReducerInitialState, reducer as globalReducer };

export const changeLanguage = on(
  'CHANGE_LANGUAGE',
  (selectedLanguage: Language) => ({ selectedLanguage }),
  (_, { selectedLanguage }) => ({ selectedLanguage }),
);
export const changePaymentMethod = on(
  'CHANGE_PAYMENT_METHOD',
  (paymentGateway: boolean) => ({ paymentGateway }),
  (_, { paymentGateway }) => ({ paymentGateway }),
);
export const completedSoftOnboarding = fix('COMPLETED_SOFTONBOARDING', { completedSoftOnboarding: true });
export const completedRiskAssessment = fix('COMPLETED_RISK_ASSESSMENT', { completedRiskAssessment: true });
export const saveHeightKeyboard = set('SAVE_HEIGHT_KEYBOARD', 'keyboardHeight');
export const internetConnectionChanged = set('INTERNET_CONNECTION_CHANGED', 'isInternetReached');
/** The connection is known to be lost. */
export const isOffline = (state: { globalReducer: GlobalState }) => state.globalReducer.isInternetReached === false;
/** Its type ends in T. */
export const resetPasswordJourney = set('RESET_PASSWORD_JOURNET', 'isResetPasswordJourney');

/** The session may not go on. What lies above the pages ends it and says why. */
export const expireSession = set('EXPIRE_SESSION', 'sessionEnded');

export const isSame = (one: Alert, other: Alert) =>
  one.type === other.type && one.title === other.title && one.message === other.message;

/**
 * Alerts queue. One that says nothing, or what a waiting one says already, is left out; what shows is told anew. A mere text
 * tells of an error.
 */
export const showAlert = on(
  'SHOW_ALERT',
  (alert: Alert | string) =>
    payload<Alert>(typeof alert === 'string' ? { type: 'error', title: '', message: alert } : alert),
  (state, { payload: alert }) => {
    const isKnown = state.waitingAlerts.some((each) => isSame(each, alert));
    if (!(alert.title?.trim() || alert.message?.trim()) || isKnown) return {};
    return state.alert && !isSame(state.alert, alert) ? { waitingAlerts: [...state.waitingAlerts, alert] } : { alert };
  },
);
/** The alert has been dealt with: the next one moves up. */
export const resetAlert = on(
  'RESET_ALERT',
  () => ({}),
  ({ waitingAlerts: [next, ...rest] }) => ({ alert: next ?? null, waitingAlerts: rest }),
);

export const logOut = signal('LOG_OUT');
export const internetLost = signal('INTERNET_LOST');
/** The app has come to the front again: much may have happened outside of it. */
export const returnedToApp = signal('RETURNED_TO_APP');
export const storeActivityLog = signal(
  'STORE_ACTIVITY_LOG',
  (entry: { activity_type: string; activity_data?: unknown }) => ({
    payload: entry,
    requestingToStoreActivityLog: true,
  }),
);
