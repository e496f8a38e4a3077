/*
 * Shows the code of an application or a paper as a tag with its wording, and nothing for a code
 * that its table lacks.
 */
import type { Id } from '@/services/types';
import { mapEditProfile } from '@/shared/texts/profile';
import { useText } from '@/store/hooks';
import { Tag } from '@/ui/Tag';

const ofPaper = { 1: 'pending', 2: 'approved', 3: 'rejected', 4: 'inReview' } as const;
/**
 * Code 4 is the difference: a paper is in review, while an application is still pending, as it is
 * with 5.
 */
const ofApplication = { ...ofPaper, 4: 'pending', 5: 'pending' } as const;

/** What the company makes of an application, or of one of its papers. */
export function Status({ code, isPaper }: { code: Id; isPaper?: boolean }) {
  const t = useText();
  const kinds: Partial<Record<Id, keyof typeof mapEditProfile & ('pending' | 'approved' | 'rejected' | 'inReview')>> =
    isPaper ? ofPaper : ofApplication;
  const kind = kinds[code];
  return kind && <Tag kind={kind}>{t(mapEditProfile[kind])}</Tag>;
}
