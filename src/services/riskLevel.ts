import { storage } from '@/platform/storage';
import { store } from '@/store';
import { saveRiskLevel } from '@/store/slices/riskQuiz';

/** Where the phone keeps the risk level until the next sign-in. */
export const riskLevelOf = (userId: string) => `${userId}_RISK_LEVEL`;

/** The customer has this level from now on. The fund list reads the stored one as soon as the state has it. */
export async function keepRiskLevel(level: string) {
  const { id } = store.getState().auth;
  await storage.write('saveRiskLevel', level);
  await storage.write(riskLevelOf(id), level);
  if (store.getState().auth.id === id) store.dispatch(saveRiskLevel(level));
}
