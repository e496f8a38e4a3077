/*
 * Maps a status code to a kind, which picks both the tag and its text, and draws nothing for a
 * code that has no kind.
 */
import { View } from 'react-native';
import type { Id } from '@/services/types';
import { mapEditProfile } from '@/shared/texts/profile';
import { useText } from '@/store/hooks';
import { Tag } from '@/ui/Tag';

type Kinds = Partial<Record<Id, 'pending' | 'approved' | 'rejected' | 'inReview'>>;
const ofPaper: Kinds = { 1: 'pending', 2: 'approved', 3: 'rejected', 4: 'inReview' };
/**
 * Overrides one entry: 4 is inReview for a paper but pending for an application. 5 is known only
 * here.
 */
const ofApplication: Kinds = { ...ofPaper, 4: 'pending', 5: 'pending' };

/** What the company makes of an application, or of one of its papers. */
export function Status({ code, isPaper }: { code: Id; isPaper?: boolean }) {
  const t = useText();
  const kind = (isPaper ? ofPaper : ofApplication)[code];
  return (
    kind && (
      <View>
        <Tag kind={kind}>{t(mapEditProfile[kind])}</Tag>
      </View>
    )
  );
}
