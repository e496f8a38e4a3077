/*
 * Turns the values of three earlier forms into the records that the steps of an application read.
 * Each method builds its sections from the typed values, the profile on record or both, writes
 * them one after another and settles its form last. A write that fails therefore leaves the form
 * unsettled.
 */
import { storage } from '@/platform/storage';
import { addressAs, addressIn } from '@/shared/addresses';
import { store } from '@/store';
import { resetForm } from '@/store/slices/form';
import { type Section, sameAsCardKey, sectionKey, storedSection } from './applicationRecords';
import { remove_spouse_detail, storeRecord } from './onboardingStorage';
import { profileSections } from './profileSections';

type Values = Record<string, unknown>;

const keep = (section: Section, record: object) => storeRecord(sectionKey(section), JSON.stringify(record));

const onRecord = () => profileSections(store.getState().profileReducer, [], 'thai');

/** Nothing in it is unsent any more. */
function settle(form: string) {
  // A form that isn't in the store, or has no values, is left alone.
  const values = store.getState().form[form]?.values;
  if (values) store.dispatch(resetForm(form, values));
}

/**
 * An earlier form asks at once for what several steps of an application ask for. Once it is accepted, the phone keeps it as
 * they would have: they go on from there.
 */
export const earlierRecords = {
  async person(values: Values) {
    // What the phone has stored wins over the profile, and what was typed wins over both.
    const known = { ...onRecord().details, ...(await storedSection('personal_detail')) };
    // A typed field that neither source has is dropped, and an undefined one doesn't erase what is
    // known.
    const said = Object.entries(values).filter(([field, value]) => field in known && value !== undefined);
    await keep('personal_detail', { ...known, ...Object.fromEntries(said) });
    const onCard = addressIn(values, '');
    const current = addressAs(values.sameAddress ? onCard : addressIn(values, 'contact'), 'contact');
    await storage.write(sameAsCardKey(), String(values.sameAddress === true));
    // The card's address goes in without a prefix and the current one under "contact", so neither
    // overwrites the other.
    await keep('residential_address', { ...addressAs(onCard, ''), ...current });
    await keep('contact_address', current);
    settle('Personal Details');
  },
  async family({ firstName, lastName }: Values) {
    const spouse = { spouseFirstName: firstName, spouseLastName: lastName, spouseIdentificationNo: '' };
    // Without a first name there is no spouse, and a record kept earlier has to go.
    if (firstName) await keep('spouse_detail', spouse);
    else await remove_spouse_detail(sectionKey('spouse_detail'));
    settle('familyDetails');
  },
  async work(values: Values) {
    await keep('occupation_detail', onRecord().occupation);
    const workplace = addressAs(addressIn(values, 'company'), 'company');
    await keep('workplace_address', { companyName: values.companyName ?? '', ...workplace });
    settle('Occupation Details');
  },
};
