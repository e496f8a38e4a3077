import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { recordScreen, recordTap, type Tap } from '@/services/activity';

/** What the reports call a page: for who is verified by a bank, and for all others. */
export type Reported = readonly [ndid: string, other: string];
export const reported = (name: string): Reported => [`ndid ${name}`, `seven eleven ${name}`];

const nameOf = async ([ndid, other]: Reported) =>
  (await storage.read('Account_Opening_Channel')) === 'NDID' ? ndid : other;

export const recordPhotoPage = async (page: Reported) => recordScreen('kyc flow', await nameOf(page));

/** With `logs` the activity log has the tap also where the build has the events switched off. */
export async function recordPhotoTap(page: Reported, element: string, more: Partial<Tap> = {}, logs = false) {
  if (!logs && config.FIREBASE_ANALYTIC_EVENT !== 'true') return;
  recordTap({ section: 'kyc flow', screen: await nameOf(page), element, type: 'icon', ...more });
}
