import { go } from '@/navigation/go';
import type { RouteName } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { uploadIdCard } from '@/store/slices/onboarding';

/** The page of each step that an account opening can have stopped at, and whether it is told the channel. */
const steps: Readonly<Record<string, [page: RouteName, withType?: true]>> = {
  '': ['idcard_front_example', true],
  'take an id card': ['idcard_front_example', true],
  'take a selfie': ['selfie_idcard_example', true],
  '1': ['NDID_Personal_Details', true],
  '1.2': ['SpouseDetail'],
  '2': ['PersonalAdd', true],
  '3': ['PersonalOcc'],
  '4': ['PersonalAddforDoc'],
  '5': ['Poll'],
  '6': ['UploadBankDetails'],
  '7': ['AllDetails'],
};

/** Leads back to where the customer stopped. The first numbered step comes after the photos. */
export async function resumeAccountOpening(userId: string, type: string) {
  const step = (await storage.read(`${userId}_onboarding_step`)) ?? '';
  if (Number(step) >= 1) store.dispatch(uploadIdCard(true));
  const [page, withType] = steps[step] ?? ['NDID_Personal_Details', true];
  go(page, withType && { type });
}
