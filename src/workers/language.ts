/*
 * Loads anew what depends on the chosen language, fetches the list of languages and sends activity
 * records. The reload works in two ways: it puts actions that other workers answer, and it runs
 * sagas of ./funds, ./profile and ./reference itself through sideBySide. The loaders go on before
 * anything is asked.
 */
import { config } from '@/platform/config';
import { activityRecord } from '@/services/activity';
import { httpClient } from '@/services/http';
import { framePaths } from '@/services/paths/authPaths';
import { getUnitholderId } from '@/store/selectors';
import { requestPortfolio, toggleDashboardLoader } from '@/store/slices/dashboard';
import { requestFeed } from '@/store/slices/feed';
import { getAllFunds, requestFunds, toggleFundsLoader, turnAllFundLoader } from '@/store/slices/funds';
import type { storeActivityLog } from '@/store/slices/global';
import { failedLanguageList, receiveLanguageList } from '@/store/slices/languageSelection';
import { call, put, select, sideBySide } from './effects';
import { getFundsCategoriesSaga, getFundsListSaga, getFundsNamesSaga, translateExistingFunds } from './funds';
import {
  getContactAddressSaga,
  getMailingAddressSaga,
  getOccupationDetailsSaga,
  getResidentialAddressSaga,
  getWorkplacelAddressSaga,
} from './profile';
import { onBoardingLoading } from './reference';

/**
 * Joined to the reload only when somebody is signed in, as there is nobody to ask these five about
 * otherwise.
 */
const ofTheCustomer = [
  getContactAddressSaga,
  getResidentialAddressSaga,
  getWorkplacelAddressSaga,
  getMailingAddressSaga,
  getOccupationDetailsSaga,
];

/** Loads anew what the services answer in the chosen language. */
export function* loadDataWithNewLanguageSaga() {
  yield* put(turnAllFundLoader());
  yield* put(getAllFunds());
  yield* put(toggleFundsLoader(true));
  yield* put(toggleDashboardLoader(true));
  yield* put(requestFeed(yield* select(({ globalReducer }) => globalReducer.selectedLanguage)));
  const signedIn = yield* select(({ auth }) => auth.id !== '');
  yield* sideBySide([
    onBoardingLoading,
    getFundsNamesSaga,
    getFundsListSaga,
    getFundsCategoriesSaga,
    translateExistingFunds,
    ...(signedIn ? ofTheCustomer : []),
  ]);
  // Put only once sideBySide has returned.
  yield* put(requestFunds());
  // Without a unitholder ID no portfolio is asked for, so the dashboard loader that went on above
  // has to be switched off here.
  yield* put((yield* select(getUnitholderId)) ? requestPortfolio() : toggleDashboardLoader(false));
}

export function* languageWorkerSaga() {
  const answer = yield* call(httpClient.get<object>, config.LANGUAGE_LIST, { url: false });
  // An error in the answer decides; otherwise the whole answer is taken as the list, which the
  // cast lets past the type check.
  yield* put(answer.error ? failedLanguageList(answer.error) : receiveLanguageList(answer as never));
}

/** Sends a record to the activity log; nobody learns what became of it. */
export function* storeActivityLogDataSaga({ payload }: ReturnType<typeof storeActivityLog>) {
  const mobile = yield* select((state) => state.profileReducer.personalDetails?.mobile ?? '');
  const params = yield* call(activityRecord, payload.activity_type, payload.activity_data, mobile);
  yield* call(httpClient.put, framePaths.activityLog, { params });
}
