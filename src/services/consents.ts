import type { RouteName } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { saveConsentVersion } from '@/store/slices/onboarding';
import { get, put } from './http';
import { authPaths, framePaths } from './paths/authPaths';
import { noteCustomer } from './perCustomer';
import type { ConsentVersion, Id } from './types';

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

/** What the customer has said to the text in force. Undefined when the service doesn't tell. */
async function consentOn(consent: Consent) {
  const { type } = consents[consent];
  const params = { version: versionOf(type), consentType: type };
  const { data } = await put<{ data: 'No Consent' | { status?: Id } }>(framePaths.consentByConsentType, { params });
  // A record of nothing is no consent, and no word that there is none.
  return data && Object.keys(data).length > 0 ? data : undefined;
}

/** Whether the customer has said yes or no to the text in force. Undefined when the service doesn't tell. */
export async function isAnswered(consent: Consent) {
  const said = await consentOn(consent);
  return said && said !== 'No Consent';
}

/** Writes down whether the customer accepts the privacy notice. */
export const answerPrivacyNotice = (agrees: boolean) =>
  put(authPaths.pdpaSet, { params: { status: agrees ? 'Y' : 'N' } });

const declined = '2';

/**
 * The privacy notice counts as accepted only where the service has the consent on record. A phone asks once. An answer that
 * comes too late says nothing for whoever signs in next.
 */
export async function confirmPrivacyNotice() {
  const isHere = noteCustomer();
  await loadConsentVersions();
  if ((await storage.read('isSetPdpa')) === 'true') return;
  const said = await consentOn('termsOfUse');
  if (!said || said === 'No Consent' || String(said.status) === declined) return;
  const { data } = await get<{ data: { status?: string } }>(authPaths.pdpaVerify);
  if (!data || !isHere()) return;
  if (data.status !== 'Y') await answerPrivacyNotice(true);
  if (isHere()) await storage.write('isSetPdpa', 'true');
}
