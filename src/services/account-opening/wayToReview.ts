import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { getReviewPage } from '@/store/selectors';
import { filledSections, mailSourceKey, sameAsCardKey, sectionKey, storedSection } from './applicationRecords';
import { noteBankRecord } from './bankRecord';
import { storeRecord } from './onboardingStorage';

/** Gives what puts back all that the review shows now. */
async function noted() {
  const { id } = store.getState().auth;
  const marks = [sameAsCardKey(), mailSourceKey(), `${id}_issuingCountry`, `${id}_mobile_no`];
  const before = await Promise.all([
    noteBankRecord(),
    ...filledSections.map(async (section) => {
      const key = sectionKey(section);
      const record = await storedSection(section);
      return () => (record ? storeRecord(key, JSON.stringify(record)) : storage.remove(key));
    }),
    ...marks.map(async (key) => {
      const mark = await storage.read(key);
      return () => (mark === null ? undefined : storage.write(key, mark));
    }),
  ]);
  return () => Promise.allSettled(before.map((putBack) => putBack()));
}

let shown: ReturnType<typeof noted> | undefined;

/** Whatever the review shows is noted: a correction may begin there. */
export const noteReview = () => {
  shown = noted();
};

/** Leads from a correction back to the review, which shows what it showed before. */
export async function toReview() {
  await (await shown)?.();
  go(getReviewPage(store.getState()), { message: '', type: '' });
}
