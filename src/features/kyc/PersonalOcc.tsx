/*
 * Shows the occupation and workplace step, fills it from what is stored and writes it back when
 * the applicant goes on. `knownWork` joins two stored sections into one `Work`, the form edits
 * that through `change`, and `next` splits it again into an occupation record and a workplace
 * record. Both records are written before anything is dispatched, and the values sent also carry
 * the stored personal details. The same component serves the ordinary step and the route
 * `Converted_step_3`, which differ in the page before, the progress that is saved and the key that
 * is sent.
 */
import { useRoute } from '@react-navigation/native';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { sectionKey, storedSection } from '@/services/account-opening/applicationRecords';
import { kycRecords } from '@/services/account-opening/kycRecords';
import { save_milestone, write } from '@/services/account-opening/onboardingStorage';
import { toReview } from '@/services/account-opening/wayToReview';
import { addressAs, addressIn, thailand } from '@/shared/addresses';
import { hasWorkplace, occupationIn, settled } from '@/shared/occupation';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getId } from '@/store/selectors';
import { saveProgress, sendOccupationDetails } from '@/store/slices/onboarding';
import { KycStep, NextStep } from '@/ui/kyc/KycStep';
import { OccupationForm, type Work, workComplaint } from '@/ui/kyc/OccupationForm';
import { keepForm, useForm } from './typed';

const texts = textTable({
  title: ['Source of Income', 'แหล่งที่มารายได้'],
});

/**
 * Both record sets below use these two names, so a change here reaches the ordinary step and the
 * converted one alike.
 */
const taps = 'step 3 occupation info';
const shop = 'seven eleven step 3 personal occupation';
const records = kycRecords({
  taps,
  shop,
  other: 'ndid step 3 occupation info',
  otherLogged: 'ndid step 3 personal occupation',
});
const recordsMetAgain = kycRecords({ taps, shop, section: 'personal occupation' });

/** How the reports call each field, and what kind it is to them. */
const reported: Readonly<Record<string, readonly [element: string, type?: string, location?: string]>> = {
  occupation: ['occupation'],
  occupationOther: ['occupation etc.', 'text input'],
  businessType: ['occupation type', 'text input'],
  businessOther: ['occupation type etc.', 'text input'],
  position: ['position'],
  monthlyIncome: ['monthly income'],
  sourceOfIncome: ['source of income'],
  sourceOfIncomeOther: ['source of income etc.', 'text input'],
  sourceOfFund: ['source of fund'],
  purpose_of_investment: ['investment objective', 'dropdown', 'investment objective'],
  companyName: ['company name', 'text input', 'workplace'],
  address1: ['address number', 'text input', 'workplace'],
  province: ['province', 'dropdown', 'workplace'],
  district: ['district amphur', 'dropdown', 'workplace'],
  subDistrict: ['subdistrict tambon', 'dropdown', 'workplace'],
  zipCode: ['postal code', 'dropdown', 'workplace'],
  country: ['country', 'dropdown', 'workplace'],
};
/**
 * A field without an entry in the table yields an empty list, so `element` is undefined and
 * nothing is reported. Entries give only what differs from the defaults: `position` is reported as
 * a dropdown in 'occupation', `companyName` as a text input in 'workplace'.
 */
function report(field: string, value: unknown) {
  const [element, type = 'dropdown', location = 'occupation'] = reported[field] ?? [];
  if (element) records.entered(element, value, { type, location });
}

/** What was filled in before. */
async function knownWork(): Promise<Work> {
  // There may be no stored workplace yet; the optional access below then gives an empty company
  // name, and the country falls back to Thailand.
  const company = await storedSection<{ companyName?: string }>('workplace_address');
  const workplace = addressIn(company, 'company');
  return {
    occupation: occupationIn(await storedSection('occupation_detail')),
    companyName: company?.companyName ?? '',
    workplace: { ...workplace, country: workplace.country ?? thailand },
  };
}

/** The workplace as it is kept and sent: blank where there is none. */
function workplaceRecord({ occupation, companyName, workplace }: Work): Record<string, unknown> {
  // Turns the address back into the 'company' form that `knownWork` reads with `addressIn`, so
  // both calls have to use the same word.
  const record = { companyName, ...addressAs(workplace, 'company') };
  // Without a workplace each key stays and only its value is blanked: { companyName: 'A' } becomes
  // { companyName: '' }. The record written to storage thus replaces an earlier workplace instead
  // of leaving it behind.
  return hasWorkplace(occupation) ? record : Object.fromEntries(Object.keys(record).map((name) => [name, '']));
}

/** Step 3: what the applicant lives on, and where they work. */
export default function PersonalOcc({ route: { params } }: PageProps<{ message: string; type: string }>) {
  const dispatch = useAppDispatch();
  const id = useAppSelector(getId);
  const lists = useAppSelector(({ editReducer }) => editReducer);
  // The empty string equals none of the messages compared below, so a visit without params counts
  // neither as a first pass nor as a correction.
  const message = params?.message ?? '';
  /** Customers of the earlier systems who come back to it, or correct it, go through all later steps once more. */
  const isMetAgain = useRoute().name === 'Converted_step_3';
  const isEdit = message === 'editing';
  const { form: work, change, keep } = useForm('PersonalOcc', knownWork, isEdit);

  // A correction returns to the review before `keep` is reached; on the other ways out `keep` runs
  // before the page changes.
  const leave = () => {
    records.left();
    if (isEdit) return toReview();
    keep();
    go(isMetAgain ? 'Converted_step_2' : 'PersonalAdd', { message: 'go back', type: '' });
  };
  const next = async () => {
    // The form is undefined or null until the stored sections have been read.
    if (!work) return;
    const occupation = settled(work.occupation);
    const workplace = workplaceRecord(work);
    // The milestone moves on only in the first pass. For the id 'A1' the key is 'A1_ID_CARD'.
    if (message === 'id card') await save_milestone(`${id}_ID_CARD`, '4');
    // The settled occupation is what is stored and sent, while `workplaceRecord` judges by the
    // occupation as it stands in the form.
    await write.stored_occupation_detail(sectionKey('occupation_detail'), JSON.stringify(occupation));
    await write.stored_workplace_address(sectionKey('workplace_address'), JSON.stringify(workplace));
    keepForm('PersonalOcc');
    // The countries are checked for a person.
    const values = { ...occupation, ...workplace, ...(await storedSection('personal_detail')) };
    // The personal details are spread last into `values`, so they win over an occupation or
    // workplace value of the same name. If none are stored, the spread adds nothing.
    records.next(values);
    if (isMetAgain) dispatch(saveProgress({ milestone: 8, nationality: 'THAI' }));
    // 'id card' and 'editing' are handed on as they are; 'go back' or an empty message gives
    // undefined, and so does every message on the converted route.
    const key = !isMetAgain && ['id card', 'editing'].includes(message) ? message : undefined;
    dispatch(sendOccupationDetails(values, key));
  };
  return (
    <KycStep
      step={3}
      title={texts.title}
      records={isMetAgain ? recordsMetAgain : records}
      onLeave={leave}
      hidesArrow={isEdit}
    >
      {work && (
        <>
          <OccupationForm work={work} onChange={change} onLeave={report} />
          <NextStep missing={workComplaint(work, lists)} onPress={next} />
        </>
      )}
    </KycStep>
  );
}
