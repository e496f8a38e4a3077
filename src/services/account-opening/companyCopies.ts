import { storage } from '@/platform/storage';
import { addressAs } from '@/shared/addresses';
import { withCountryCode } from '@/shared/mobileNumber';
import { hasWorkplace, settled } from '@/shared/occupation';
import { store } from '@/store';
import type { ProfileState } from '@/store/slices/profile';
import { filledSections, mailSourceKey, type Section, sameAsCardKey, sectionKey } from './applicationRecords';
import { replaceAccount } from './bankRecord';
import { isSameAddress } from './corrections';
import { storedRecord, storeRecord } from './onboardingStorage';
import { profileSections } from './profileSections';

type Records = Partial<Record<Section, object>>;

/** Some forms have written "-" for a name that nobody told. */
const isNamed = (name?: string) => !!name && name !== '-';

/** "1" the address on the card, "2" the current one, "3" that of the workplace, else one of its own. */
function mailSourceOf({ mailingAddress, residentialAddress, contactAddress, workplaceAddress }: ProfileState) {
  const type = String(mailingAddress?.mailingAddressType ?? '');
  const source = { 1: residentialAddress, 2: contactAddress, 3: workplaceAddress }[type];
  return isSameAddress(source, mailingAddress) ? type : '4';
}

/** What the company has of an application, as the steps keep it. A section that it doesn't have is left out. */
async function recordsOf(profile: ProfileState): Promise<{ records: Records; marks: Record<string, string> }> {
  const { thaiAddressTable } = await import('@/shared/thaiAddressTable');
  const { selectedLanguage } = store.getState().globalReducer;
  const known = profileSections(profile, thaiAddressTable, selectedLanguage);
  const { personalDetails = {}, occupationDetails, residentialAddress, contactAddress, mailingAddress } = profile;
  const { details } = known;
  const occupation = settled(known.occupation);
  const works = hasWorkplace(occupation);
  const workplace = { companyName: known.workplace.name, ...addressAs(known.workplace.address, 'company') };
  const home = addressAs(known.home, 'contact');
  const source = mailingAddress?.address1 && mailSourceOf(profile);
  // That both are the same may be chance, but for who has said so here.
  const isSame = (await storage.read(sameAsCardKey())) === 'true' && isSameAddress(residentialAddress, contactAddress);
  return {
    records: {
      personal_detail: {
        ...details,
        phone: details.phone && withCountryCode(details.phone),
        maritalStatus: personalDetails.maritalStatusCode ? details.maritalStatus : null,
        issuingCountry: details.typeId === '2' ? details.issuingCountry : '',
      },
      ...(isNamed(known.spouse.spouseFirstName) && { spouse_detail: known.spouse }),
      ...(residentialAddress?.address1 && { residential_address: { ...addressAs(known.card, ''), ...home } }),
      ...(contactAddress?.address1 && { contact_address: home }),
      ...(occupationDetails?.occupationCode && {
        occupation_detail: occupation,
        workplace_address: works
          ? workplace
          : Object.fromEntries(Object.keys(workplace).map((name): [string, string] => [name, ''])),
      }),
      ...(source === '4' && { document_address: addressAs(known.mail, 'document') }),
      ...(known.account.accountNumber && { bank_detail: known.account }),
    },
    marks: { [sameAsCardKey()]: String(isSame), ...(source && { [mailSourceKey()]: source }) },
  };
}

const copiesKey = () => `${store.getState().auth.id}_copied_sections`;
const copiesOf = async () => (await storedRecord<Record<string, string | null>>(copiesKey())) ?? {};
/** Notes that the steps were filled in from what the company has, and not only sent from here. */
const isFilledIn = 'isFilledIn';

/** Whether the steps hold nothing but what the company has told. The bank account is sent by itself. */
export async function areCopies() {
  const copies = await copiesOf();
  if (!copies[isFilledIn]) return false;
  const keys = [...filledSections.map(sectionKey), sameAsCardKey(), mailSourceKey()];
  const texts = await Promise.all(keys.map((key) => storage.read(key)));
  return keys.every((key, index) => (copies[key] ?? null) === texts[index]) && texts.some((text) => text !== null);
}

/** The company has these sections now, as they stand on this phone: whatever it tells of them later is newer. */
export async function noteSent(...sent: readonly Section[]) {
  const copies = await copiesOf();
  const marks = [
    ...(sent.includes('contact_address') ? [sameAsCardKey()] : []),
    ...(sent.includes('document_address') ? [mailSourceKey()] : []),
  ];
  for (const key of [...sent.map(sectionKey), ...marks]) copies[key] = await storage.read(key);
  // Without the note it counts as typed here: it goes out once more.
  await storage.write(copiesKey(), JSON.stringify(copies)).catch(() => {});
}

/**
 * Fills in the records of the steps from what the company has. What was typed on this phone and not sent yet stays. Anything
 * else may have been corrected elsewhere since, and so may the sections that a form has just `sent`: they are copied anew.
 */
export async function copySections(sent: readonly Section[] = []) {
  const copies = await copiesOf();
  const { records, marks } = await recordsOf(store.getState().profileReducer);
  const copy = async (key: string, isSent: boolean, write: () => unknown) => {
    const before = await storage.read(key);
    if (before !== null && before !== copies[key] && !isSent) return;
    await write();
    copies[key] = await storage.read(key);
  };
  for (const section of [...filledSections, 'bank_detail'] as const) {
    const [key, record] = [sectionKey(section), records[section]];
    await copy(key, sent.includes(section), () => {
      if (section === 'bank_detail') return replaceAccount(record);
      return record ? storeRecord(key, JSON.stringify(record)) : storage.remove(key);
    });
  }
  for (const [key, mark] of Object.entries(marks)) await copy(key, false, () => storage.write(key, mark));
  await storage.write(copiesKey(), JSON.stringify({ ...copies, [isFilledIn]: 'true' }));
}
