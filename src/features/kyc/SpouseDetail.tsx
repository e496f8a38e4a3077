/*
 * Asks for the applicant's spouse, saves the names through `saveSpouse` and only then stores them
 * on the device. The form starts from the stored section or from `noSpouse`, and the button hands
 * its current state to `next`. In a correction the save is bracketed by `beginCorrection` and the
 * function it returns, and the whole applicant is sent afterwards. Otherwise the way leads on to
 * the address page.
 */
import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { applicant, sectionKey, storedSection } from '@/services/account-opening/applicationRecords';
import { noteSent } from '@/services/account-opening/companyCopies';
import { kycRecords } from '@/services/account-opening/kycRecords';
import { save_milestone, write } from '@/services/account-opening/onboardingStorage';
import { beginCorrection } from '@/services/account-opening/openCorrection';
import { saveSpouse } from '@/services/account-opening/spouse';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { bringsFunds, getId, isForeignApplicant } from '@/store/selectors';
import { sendPersonalDetails } from '@/store/slices/onboarding';
import { KycStep, NextStep } from '@/ui/kyc/KycStep';
import { noSpouse, type Spouse, SpouseForm, spouseComplaint } from '@/ui/kyc/SpouseForm';
import { keepForm, useForm } from './typed';
import { useSending } from './useSending';

const texts = textTable({
  title: ['Personal Details', 'ข้อมูลส่วนตัว'],
  lead: ['Please complete your family details\n(If applicable)', 'กรุณากรอกข้อมูล\nคู่สมรส'],
});

const records = kycRecords({
  taps: 'step 1 spouse info',
  shop: 'seven eleven step 1 spouse information',
  other: 'ndid step 1 spouse information',
  section: 'Personal_Detail',
});

const knownSpouse = async () => (await storedSection<Spouse>('spouse_detail')) ?? noSpouse;

/** Step 1.2: whom the applicant is married to, if they want to say. */
export default function SpouseDetail({ route: { params } }: PageProps<{ message: string; type: string }>) {
  const dispatch = useAppDispatch();
  const id = useAppSelector(getId);
  const isForeigner = useAppSelector(isForeignApplicant);
  const converts = useAppSelector(bringsFunds);
  const sent = useSending();
  const message = params?.message ?? '';
  const isEdit = message === 'editing';
  const { form: spouse, change, keep } = useForm('SpouseDetail', knownSpouse);

  // The form is kept in a correction, too. The message 'editing' goes back with it, so that the
  // page before still knows that it is being corrected.
  const leave = () => {
    records.left();
    keep();
    if (converts) go('Converted_step_1', { message: isEdit ? message : 'go back' });
    else go('NDID_Personal_Details', { message: isEdit ? message : '', type: '', data: '' });
  };
  const next = async (typed: Spouse) => {
    // Noted before the first await, because the applicant may have moved to another page by the
    // time the save is through.
    const isHere = noteHere();
    // Names count without surrounding blanks: ' Anna ' is reported, saved and stored as 'Anna'.
    const [firstName, lastName] = [typed.spouseFirstName.trim(), typed.spouseLastName.trim()];
    // Undefined outside a correction, which is why it is called as `end?.()` below.
    const end = isEdit ? await beginCorrection() : undefined;
    if (message === 'id card') await save_milestone(`${id}_ID_CARD`, '2');
    records.next({ firstName, lastName, identificationNo: '0' });
    const isSaved = await sent(async () => {
      // A refusal is handed back at once, so the stored section, the note that it was sent and the
      // form stay untouched. Only names that were accepted get into storage.
      const refusal = await saveSpouse(firstName, lastName);
      if (refusal) return refusal;
      // The trimmed names come after the spread, so they replace the typed ones while the other
      // fields stay as they are.
      const values = { ...typed, spouseFirstName: firstName, spouseLastName: lastName };
      await write.stored_spouse_detail(sectionKey('spouse_detail'), JSON.stringify(values));
      await noteSent('spouse_detail');
      keepForm('SpouseDetail');
    });
    // After a failed save the applicant stays on this page. If they have left it meanwhile, they
    // aren't pulled on to the next one, even though the names are saved.
    if (!isSaved || !isHere()) return;
    await end?.();
    // What was changed on the page before goes along.
    if (isEdit) dispatch(sendPersonalDetails(await applicant(), message));
    else go('PersonalAdd', { message: message === 'id card' ? message : '', type: '' });
  };
  return (
    <KycStep
      step={1}
      marker="1.2"
      title={texts.title}
      lead={texts.lead}
      records={records}
      onLeave={leave}
      hidesArrow={isEdit}
    >
      {spouse && (
        <>
          <SpouseForm
            spouse={spouse}
            onChange={(fields) => change((now) => ({ ...now, ...fields }))}
            isForeigner={isForeigner}
            onLeave={(field, isValid) => {
              // Only leaving the surname is reported, and without its value: the report gets
              // undefined and whether the entry is valid.
              if (field === 'spouseLastName')
                records.entered('spouse surname', undefined, { type: 'text input', status: isValid });
            }}
          />
          <NextStep missing={spouseComplaint(spouse, isForeigner)} onPress={() => next(spouse)} />
        </>
      )}
    </KycStep>
  );
}
