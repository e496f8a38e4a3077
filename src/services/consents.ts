import type { RouteName } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { saveConsentVersion } from '@/store/slices/onboarding';
import { authPaths, framePaths } from './authPaths';
import { get, put } from './http';
import type { ConsentVersion } from './types';

/**
 * What customers agree to: the type under which the service knows it, and the page that asks for it. The list of versions
 * has one for each type, in their order.
 */
export const consents = {
  termsOfUse: { type: '1', page: 'PrefixPdpa' },
  marketing: { type: '2', page: 'ConsentMarketing' },
  fundTerms: { type: '3', page: 'TermsAndCondition' },
  taxDeduction: { type: '4', page: 'ConsentFund' },
  identityProviders: { type: '5', page: 'Disclaimer' },
} as const satisfies Record<string, { type: string; page: RouteName }>;

export type Consent = keyof typeof consents;

/** The text of a type that is in force; an empty one while nobody knows. */
export const versionOf = (type: string) =>
  store.getState().onboardingReducer.consentVersion[Number(type) - 1]?.consentVersion ?? '';

/** An answer as `updateUserPdpa` takes it. */
export function consentRecord(consent: Consent, agrees: boolean) {
  const { type } = consents[consent];
  return { status: agrees ? '1' : '2', consentType: type, version: versionOf(type) } as const;
}

/** Reads which texts are in force. False when they can't be had. */
export async function loadConsentVersions() {
  const { data } = await get<{ data: ConsentVersion[] }>(authPaths.consentVersion);
  if (data) store.dispatch(saveConsentVersion(data));
  return data !== undefined && data.length > 0;
}

/** Whether the customer has said yes or no to the text in force. Undefined when the service doesn't tell. */
export async function isAnswered(consent: Consent) {
  const { type } = consents[consent];
  const params = { version: versionOf(type), consentType: type };
  const { data } = await put<{ data: unknown }>(framePaths.consentByConsentType, { params });
  return data === undefined ? undefined : data !== 'No Consent';
}

/** Writes down whether the customer accepts the privacy notice. */
export const answerPrivacyNotice = (agrees: boolean) =>
  put(authPaths.pdpaSet, { params: { status: agrees ? 'Y' : 'N' } });

const declined = '2';

/** The privacy notice counts as accepted only where the service has the consent on record. A phone asks once. */
export async function confirmPrivacyNotice() {
  await loadConsentVersions();
  if ((await storage.read('isSetPdpa')) === 'true') return;
  const { type } = consents.termsOfUse;
  const consent = await put<{ data: 'No Consent' | { status?: string } }>(framePaths.consentByConsentType, {
    params: { version: versionOf(type), consentType: type },
  });
  if (!consent.data || consent.data === 'No Consent' || consent.data.status === declined) return;
  const { data } = await get<{ data: { status?: string } }>(authPaths.pdpaVerify);
  if (!data) return;
  if (data.status !== 'Y') await answerPrivacyNotice(true);
  await storage.write('isSetPdpa', 'true');
}
