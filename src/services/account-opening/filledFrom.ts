import type { ProfileState } from '@/store/slices/profile';

const isBlank = (value: unknown) => value === undefined || value === null || value === '';

/** The record with the fields that it lacks from another one; the same record where it lacks nothing. */
function over<Fields extends object>(record?: Fields, other?: Fields): Fields | undefined {
  const lacking = Object.entries(other ?? {}).filter(
    ([name, value]) => isBlank(record?.[name as keyof Fields]) && !isBlank(value),
  );
  return lacking.length > 0 ? ({ ...record, ...Object.fromEntries(lacking) } as Fields) : record;
}

/**
 * The sections of the profile that lack something which the web platform has told long ago, with that. An address or an account
 * comes from there as a whole or not at all. Whoever has no family on record has taken them off.
 */
export function filledFrom(profile: ProfileState): Partial<ProfileState> {
  const { onPlatform: known, personalDetails, residentialAddress, contactAddress, workplaceAddress } = profile;
  if (!known) return {};
  const person = over(personalDetails, known.detail);
  const identification = over(person?.identification, known.detail?.identification);
  const filled = {
    personalDetails: identification === person?.identification ? person : { ...person, identification },
    occupationDetails: over(profile.occupationDetails, known.occupation),
    residentialAddress: residentialAddress?.address1 ? residentialAddress : known.residentialAddress,
    contactAddress: contactAddress?.address1 ? contactAddress : known.contactAddress,
    workplaceAddress: workplaceAddress?.address1 ? workplaceAddress : known.workplaceAddress,
    bankDetails: profile.bankDetails?.accountNo ? profile.bankDetails : known.bank,
  };
  const isNew = ([name, section]: [string, unknown]) => section && section !== profile[name as keyof typeof filled];
  return Object.fromEntries(Object.entries(filled).filter(isNew));
}
