import { back, go, goToTab } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { callCenter } from '@/platform/callCenter';
import { storage } from '@/platform/storage';
import { activityLog, type Tap, tapEvent } from '@/services/activity';
import { startAnew } from '@/services/session/session';
import { store } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { bringsFunds, isConverting } from '@/store/selectors';
import { resetForm } from '@/store/slices/form';
import { ErrorDialog } from '@/ui/account/ErrorDialog';
import { type ErrorParams, errorKindOf } from '@/ui/account/errorKinds';

interface Params extends ErrorParams {
  /** "otp": the application could not be finished after its code. "address": what is wrong was typed in the step before. */
  step: string;
  /** "Feed": without its first code a new phone starts anew. "open_mf": the tax form belongs to an application. */
  message: string;
  /** Not the review has the data that are wrong, but the page below, or the one that `step` tells. */
  ndidOpenAccountFlow: boolean;
  convertedCustomer: boolean;
  hasConvertedCustomer: boolean;
}

const inKyc = { section: 'kyc flow', screen: 'ndid dopa field' };
const inConversion = { section: 'pvd convert flow', screen: 'convert dopa field' };
const record = (tap: Omit<Tap, 'location'>, location = 'dopa error') => tapEvent('tap_button', { ...tap, location });

async function recordEdit(converts: boolean) {
  if (converts) return record({ ...inConversion, element: 'edit information', type: 'icon' });
  const isNdid = (await storage.read('Account_Opening_Channel')) === 'NDID';
  record({ ...inKyc, ...(!isNdid && { screen: 'seven eleven dopa field' }), element: 'edit info' });
}

function recordDecline(converts: boolean) {
  if (converts) return record({ ...inConversion, element: 'reselect account' });
  record({ ...inKyc, element: 'not edit info', type: 'secondary btn' });
  activityLog('kyc method : not edit info', '');
}

/** The forms of an application that is given up. */
const forms = ['Personal Details', 'Occupation Details', 'familyDetails', 'bank_details'];

/** Who comes back from the call goes on where they were. */
async function call() {
  await storage.write('Phone', 'true').catch(() => {});
  callCenter();
  back();
}

/** The last step, which stands in the stack of the steps. */
const toReview = (params?: object) =>
  bringsFunds(store.getState()) ? go('Converted_step_7', params) : go('OnBoarding', { screen: 'AllDetails', params });

/** Who the applicant is. */
const toFirstStep = () =>
  go(bringsFunds(store.getState()) ? 'Converted_step_1' : 'NDID_Personal_Details', { message: 'go back' });

/** Whatever goes wrong on the way to an account is told here, over the page where it happened. */
export default function Modal({ route: { params = {} } }: PageProps<Params>) {
  const converts = useAppSelector(({ auth }) => auth.convertedCustomer);
  const isThai = useAppSelector(({ onboardingReducer }) => onboardingReducer.nationality === 'THAI');
  const kind = errorKindOf(params);
  const choosesAccount = params.convertedCustomer === true && !params.hasConvertedCustomer;

  const leave = () => {
    if (kind === 'connection' && params.message === 'Feed') return startAnew();
    if (kind === 'taxForm') return go(params.message === 'open_mf' ? 'Poll' : 'PrivacyPolicy');
    if (params.step === 'otp') return toReview();
    if (params.step === 'address' && kind === 'list') return toFirstStep();
    if (kind === 'register') record({ ...inKyc, element: 'retry' }, 'dopa error connection');
    back();
  };
  const edit = () => {
    if (kind === 'mismatch' || converts) recordEdit(converts);
    if (['E0', '500'].includes(params.errorCode ?? '')) go('VerifyByNDID');
    else if (params.step === 'address') toFirstStep();
    else if (kind === 'fundMismatch' || params.ndidOpenAccountFlow || choosesAccount) back();
    else toReview({ handleReturn: true });
  };
  const decline = () => {
    for (const form of forms) if (store.getState().form[form]) store.dispatch(resetForm(form));
    if (choosesAccount) go('Select_acc', { data_params: '' });
    else if (isConverting(store.getState())) startAnew();
    else goToTab();
    recordDecline(converts);
  };
  const answers = { leave, call, edit, decline };
  return (
    <ErrorDialog
      kind={kind}
      params={params}
      // Only an ID card is compared on the page below.
      withPassport={!isThai && !params.ndidOpenAccountFlow}
      hasOtherAccount={choosesAccount}
      onPress={(answer) => answers[answer]()}
    />
  );
}
