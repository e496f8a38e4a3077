import type { RootState } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { readApplication } from '@/store/slices/profile';
import { useUnknown } from '@/ui/account/useUnknown';
import { AwaitedFields } from '@/ui/kyc/KycStep';

const isRead = ({ profileReducer }: RootState) => profileReducer.isApplicationRead || undefined;
const request = [
  readApplication,
  ({ profileReducer }: RootState) => profileReducer.isApplicationRead === undefined,
] as const;

/**
 * Whoever saves a form saves all of it: it opens only once the customer's own sections have been read, since the profile may
 * still hold what the web platform once knew. Until then `awaited` stands in its place.
 */
export function useKnownProfile() {
  const awaited = useUnknown([isRead], { onBlue: true, skeleton: <AwaitedFields />, request });
  return { profile: useAppSelector(({ profileReducer }) => profileReducer), awaited };
}
