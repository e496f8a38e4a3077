import { useCallback, useEffect, useRef } from 'react';
import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { mailSourceKey, sameAsCardKey, sectionKey, storedSection } from '@/services/applicationRecords';
import { storeRecord } from '@/services/onboardingStorage';
import { store } from '@/store';

const sections = [
  'personal_detail',
  'residential_address',
  'contact_address',
  'occupation_detail',
  'workplace_address',
  'document_address',
] as const;

/** Notes what the review shows now, and gives what puts it back. */
async function noted() {
  const { id } = store.getState().auth;
  const marks = [sameAsCardKey(), mailSourceKey(), `${id}_issuingCountry`, `${id}_mobile_no`];
  const before = await Promise.all([
    ...sections.map(async (section) => {
      const record = await storedSection(section);
      return () => record && storeRecord(sectionKey(section), JSON.stringify(record));
    }),
    ...marks.map(async (key) => {
      const mark = await storage.read(key);
      return () => (mark === null ? undefined : storage.write(key, mark));
    }),
  ]);
  return () => Promise.allSettled(before.map((putBack) => putBack()));
}

/** Leads from a correction back to the review, which goes on showing what the company has: nothing else is sent from there. */
export function useWayToReview(isEdit: boolean) {
  const before = useRef<ReturnType<typeof noted>>(undefined);
  useEffect(() => {
    if (isEdit) before.current ??= noted();
  }, [isEdit]);
  return useCallback(async () => {
    await (await before.current)?.();
    go('AllDetails', { message: '', type: '' });
  }, []);
}
