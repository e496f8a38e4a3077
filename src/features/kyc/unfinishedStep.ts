import type { RouteName } from '@/navigation/pages';
import { storedSection } from '@/services/account-opening/applicationRecords';
import { emptyAddress } from '@/shared/addresses';
import { detailComplaints, isMarried } from '@/shared/applicantDetails';
import { withoutGone } from '@/shared/fieldDefinition';
import { localNumber } from '@/shared/mobileNumber';
import { store } from '@/store';
import { isForeignApplicant, mustComplete } from '@/store/selectors';
import { addressComplaint } from '@/ui/kyc/AddressBlock';
import { accountComplaint, noAccount } from '@/ui/kyc/BankAccountForm';
import { workComplaint } from '@/ui/kyc/OccupationForm';
import { type Spouse, spouseComplaint } from '@/ui/kyc/SpouseForm';
import type { Application } from './reviewedApplication';

/**
 * The first step that has not been filled in, or would not let the applicant go on: the forms of earlier days asked for less.
 * Undefined when the application is complete.
 */
export async function unfinishedStep(application: Application): Promise<RouteName | undefined> {
  const { details, card, home, occupation, workplace, mail, account } = application;
  const state = store.getState();
  const isForeigner = isForeignApplicant(state);
  const spouse = await storedSection<Spouse>('spouse_detail');
  const { onboardingSurvey } = state.profileReducer;
  const lists = state.editReducer;
  const hasDeclared = !mustComplete(state) || Object.keys(onboardingSurvey ?? {}).length > 0;
  const work = occupation && {
    occupation,
    companyName: workplace?.name ?? '',
    workplace: workplace?.address ?? emptyAddress,
  };
  // The steps keep a number by the code of its country.
  const person = details && {
    ...withoutGone(details, { maritalStatus: lists.maritalStatuses }),
    phone: localNumber(details.phone),
  };
  const steps: [step: RouteName, isMissing: unknown][] = [
    ['NDID_Personal_Details', !person || Object.keys(detailComplaints(person, isForeigner)).length > 0],
    ['SpouseDetail', isMarried(details?.maritalStatus) && (!spouse || spouseComplaint(spouse, isForeigner))],
    ['PersonalAdd', !card || !home || addressComplaint(card) || addressComplaint(home)],
    ['PersonalOcc', !work || workComplaint(work, lists)],
    ['PersonalAddforDoc', !mail || addressComplaint(mail)],
    ['Poll', !hasDeclared],
    ['UploadBankDetails', accountComplaint({ ...noAccount, ...account })],
  ];
  return steps.find(([, isMissing]) => isMissing)?.[0];
}
