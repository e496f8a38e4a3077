import { useMemo } from 'react';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { useProfileSections } from '@/ui/kyc/useProfileSections';
import { getLists, getRecord, namedValues } from './reviewValues';

/** What is on record of the application, as it is and as it shows, and what its choices offer. */
export function useReview() {
  const [record, lists] = [useAppSelector(getRecord), useAppSelector(getLists)];
  const [sections, language] = [useProfileSections(), useLanguage()];
  const values = useMemo(() => namedValues(record, lists, sections, language), [record, lists, sections, language]);
  return { record, lists, values };
}
