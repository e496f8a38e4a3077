import { storage } from '@/platform/storage';
import { knownPicture } from '@/services/account-opening/applicationPictures';
import {
  cardAddress,
  currentAddress,
  mailingAddress,
  storedSection,
} from '@/services/account-opening/applicationRecords';
import { storedBankRecord } from '@/services/account-opening/bankRecord';
import { addressIn } from '@/shared/addresses';
import type { ApplicantDetails } from '@/shared/applicantDetails';
import { hasWorkplace, occupationIn } from '@/shared/occupation';
import { store } from '@/store';
import { bringsFunds, isByPassport } from '@/store/selectors';
import type { Spouse } from '@/ui/kyc/SpouseForm';

/** All that the steps have kept of the application on this phone. What they haven't is undefined. */
export async function reviewedApplication() {
  const { auth, onboardingReducer } = store.getState();
  const { channel } = onboardingReducer.progress;
  const isForeigner = isByPassport({ channel });
  // Whoever has gone from the shop to a bank still has its mark.
  const isFromShop = channel === 'counter_service' && (await storage.read(`${auth.id}_type`)) === '7-11';
  const spouse = await storedSection<Spouse>('spouse_detail');
  const work = await storedSection('occupation_detail');
  const occupation = work && occupationIn(work);
  const company = await storedSection<{ companyName?: string }>('workplace_address');
  return {
    details: await storedSection<ApplicantDetails>('personal_detail'),
    // Nobody has to name theirs.
    spouse: spouse?.spouseFirstName ? spouse : undefined,
    card: (await storedSection('residential_address')) && (await cardAddress()),
    home: (await storedSection('contact_address')) && (await currentAddress()),
    occupation,
    workplace:
      company && occupation && hasWorkplace(occupation)
        ? { name: company.companyName ?? '', address: addressIn(company, 'company') }
        : undefined,
    mail: (await mailingAddress())?.address,
    // The earlier systems have the account of whoever comes from there.
    account: bringsFunds(store.getState()) ? undefined : await storedBankRecord(),
    // Whoever has changed from a card to a passport, or back, sends the pictures of one of them.
    imageUri_passport: isForeigner ? await knownPicture('imageUri_passport') : undefined,
    imageUri_front: isForeigner ? undefined : await knownPicture('imageUri_front'),
    imageUri_back: isForeigner ? undefined : await knownPicture('imageUri_back'),
    imageUri_selfie: isFromShop ? undefined : await knownPicture('imageUri_selfie'),
  };
}
export type Application = Awaited<ReturnType<typeof reviewedApplication>>;
