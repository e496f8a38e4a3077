import type { ProfileState } from '@/store/slices/profile';

const isBlank = (value: unknown) => value === undefined || value === null || value === '';

/** The record, with the fields that it lacks from another one. */
const over = <Fields extends object>(record: Fields | undefined, other: Fields | undefined) =>
  ({ ...other, ...Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => !isBlank(value))) }) as Fields;

/**
 * The sections of the profile, with what they lack from the record of the web platform. An address or an account comes from
 * there as a whole or not at all. Whoever has no family on record has taken them off.
 */
export function filledFrom(profile: ProfileState) {
  const { onPlatform: known, personalDetails, residentialAddress, contactAddress, workplaceAddress } = profile;
  if (!known) return {};
  const identification = over(personalDetails?.identification, known.detail?.identification);
  return {
    personalDetails: { ...over(personalDetails, known.detail), identification },
    occupationDetails: over(profile.occupationDetails, known.occupation),
    residentialAddress: residentialAddress?.address1 ? residentialAddress : known.residentialAddress,
    contactAddress: contactAddress?.address1 ? contactAddress : known.contactAddress,
    workplaceAddress: workplaceAddress?.address1 ? workplaceAddress : known.workplaceAddress,
    bankDetails: profile.bankDetails?.accountNo ? profile.bankDetails : known.bank,
  } satisfies Partial<ProfileState>;
}
