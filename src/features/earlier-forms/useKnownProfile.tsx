import type { RootState } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { type ProfileState, receiveProfileAndWorkplaceData } from '@/store/slices/profile';
import { useUnknown } from '@/ui/account/useUnknown';
import { AwaitedFields } from '@/ui/kyc/KycStep';

const request = [receiveProfileAndWorkplaceData, ({ profileReducer }: RootState) => profileReducer.reloads] as const;

/**
 * Whoever saves a form saves all of it: it opens only once these sections are known. Until then `awaited` stands in its place.
 */
export function useKnownProfile(...sections: (keyof ProfileState)[]) {
  const facts = sections.map(
    (name) =>
      ({ profileReducer }: RootState) =>
        profileReducer[name],
  );
  const awaited = useUnknown(facts, { onBlue: true, skeleton: <AwaitedFields />, request });
  return { profile: useAppSelector(({ profileReducer }) => profileReducer), awaited };
}
