import { storage } from '@/platform/storage';
import { type Address, addressAs, addressIn } from '@/shared/addresses';
import { store } from '@/store';
import { storedRecord } from './onboardingStorage';
import { ownDetails } from './ownDetails';

/** What the first steps ask for. The bank account is sent by itself. */
export const filledSections = [
  'personal_detail',
  'spouse_detail',
  'residential_address',
  'contact_address',
  'occupation_detail',
  'workplace_address',
  'document_address',
] as const;
export type Section = (typeof filledSections)[number] | 'bank_detail';

const ofCustomer = (name: string) => `${store.getState().auth.id}_${name}`;

/** Where a section of the application is kept on the phone. */
export const sectionKey = (section: Section) => ofCustomer(section);

/** A browser forgets the code on the back of the card whenever it loads the app anew: then it comes from the service. */
export async function storedSection<Values extends object = Record<string, unknown>>(section: Section) {
  const record = await storedRecord<Values>(sectionKey(section));
  if (section !== 'personal_detail' || !record || 'lazerCode' in record) return record;
  const isForeigner = (record as { typeId?: string }).typeId === '2';
  return isForeigner ? record : { ...record, lazerCode: (await ownDetails()).lazerCode };
}

/** How the steps keep that one address is the same as another: no copy is made, so that both stay the same. */
export const sameAsCardKey = () => ofCustomer('ndid_step_2_setActiveCheckbox');
export const mailSourceKey = () => ofCustomer('checkbox');

export const cardAddress = async () => addressIn(await storedSection('residential_address'), '');

/** Where the applicant lives. */
export async function currentAddress() {
  const isSame = (await storage.read(sameAsCardKey())) === 'true';
  return isSame ? cardAddress() : addressIn(await storedSection('contact_address'), 'contact');
}

/** "1" the address on the card, "2" the current one, "3" that of the workplace, "4" another one. */
export type MailSource = '1' | '2' | '3' | '4';

const sources: Readonly<Record<MailSource, () => Promise<Address>>> = {
  1: cardAddress,
  2: currentAddress,
  3: async () => addressIn(await storedSection('workplace_address'), 'company'),
  4: async () => addressIn(await storedSection('document_address'), 'document'),
};
export const addressFrom = (source: MailSource) => sources[source]();

/** Where mail goes, read from its source each time. Undefined before the customer has chosen one. */
export async function mailingAddress() {
  const type = ((await storage.read(mailSourceKey())) ?? '') as MailSource | '';
  return type ? { type, address: await addressFrom(type) } : undefined;
}

/** All that the second step sends: who the applicant is, and both addresses. */
export const applicant = async (): Promise<Record<string, unknown>> => ({
  ...(await storedSection('personal_detail')),
  ...addressAs(await cardAddress(), ''),
  ...addressAs(await currentAddress(), 'contact'),
});
