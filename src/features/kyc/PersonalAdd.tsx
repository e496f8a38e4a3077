/*
 * Asks for the registered and the current address, fills in what is known, and sends both together
 * with the personal details stored in step 1. knownAddresses() prepares the form, useForm holds
 * it, and next() checks the nationality, stores the sections and only then dispatches. The same
 * component serves the route Converted_step_2, where the reports, the way back and the key for
 * sending differ. Step 1 must have stored personal_detail, because both directions read it.
 */
import { useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import {
  cardAddress,
  currentAddress,
  sameAsCardKey,
  sectionKey,
  storedSection,
} from '@/services/account-opening/applicationRecords';
import { identityRecord } from '@/services/account-opening/identityRecord';
import { addressParts, kycRecords } from '@/services/account-opening/kycRecords';
import { save_milestone, write } from '@/services/account-opening/onboardingStorage';
import { toReview } from '@/services/account-opening/wayToReview';
import { addressAs, emptyAddress, isThai, thailand } from '@/shared/addresses';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { bringsFunds, getId, isForeignApplicant } from '@/store/selectors';
import { sendPersonalDetails } from '@/store/slices/onboarding';
import { addressComplaint } from '@/ui/kyc/AddressBlock';
import { AwaitedFields, KycStep, NextStep } from '@/ui/kyc/KycStep';
import { type Addresses, AddressesForm, homeOf } from './AddressesForm';
import { keepForm, useForm } from './typed';

const texts = textTable({
  title: ['Residential Address &\nCurrent Address', 'ที่อยู่ตามเอกสารและที่อยู่ปัจจุบัน'],
  lead: ['Please complete your\naddress details', 'กรุณากรอกข้อมูล\nที่อยู่ของท่าน'],
});

const taps = 'step 2 address info';
const ofApplicants = kycRecords({
  taps,
  shop: 'seven eleven step 2 id card address',
  other: 'ndid step 2 personal address',
});
const ofConverting = kycRecords({
  taps,
  leaves: `ndid ${taps}`,
  shop: 'seven eleven step 2 personal address',
  section: 'personal address',
});

/** What was filled in before, else what stands on the card. */
async function knownAddresses(isForeigner: boolean, converts: boolean): Promise<Addresses> {
  // Read first because its country decides whether the stored pair may be used at all. A Thai
  // applicant whose stored address lies abroad falls through to the card below, as if nothing had
  // been stored.
  const onCard = await cardAddress();
  // A Thai card has no address abroad: that was on a passport.
  if ((await storedSection('residential_address')) && (isForeigner || isThai(onCard))) {
    // The flag is stored as text. A missing one isn't 'true', so the current address is then read
    // by itself.
    const isSame = (await storage.read(sameAsCardKey())) === 'true';
    // Whoever lives elsewhere after all begins with an empty one.
    const current = isSame ? { ...emptyAddress, country: onCard.country } : await currentAddress();
    return { onCard, current, isSame };
  }
  // A foreigner starts without a country and has to choose one, while the others start with
  // Thailand.
  const empty = { ...emptyAddress, country: isForeigner ? null : thailand };
  // Customers of the earlier systems have proved who they are in another way.
  const { customerAddressIdCard: card } = converts ? {} : await identityRecord();
  // Converting customers always end here when nothing usable is stored, since their identity
  // record isn't read. Both blocks then start blank.
  if (!card) return { onCard: empty, current: empty, isSame: false };
  // The form asks for the table once more when it got lost. Until then the places are chosen by hand.
  const table = await import('@/shared/thaiAddressTable').catch(() => undefined);
  // Without the table, places is undefined, and spreading it below adds nothing. The street still
  // comes from the card, and only the places are left blank.
  const places = table?.placesNamed({
    province: card.idCardAddressProvince,
    district: card.idCardAddressDistrict,
    subDistrict: card.idCardAddressSubdistrict,
    zipCode: card.idCardAddressZipcode,
  });
  // The card says nothing about where somebody lives now, so the current address stays blank and
  // isn't assumed to be the same.
  return {
    onCard: { ...empty, ...places, address1: card.idCardStreetAddress1 ?? '' },
    current: empty,
    isSame: false,
  };
}

/** Step 2: where the applicant is registered, and where they live. */
export default function PersonalAdd({ route: { params } }: PageProps<{ message: string; type: string }>) {
  const dispatch = useAppDispatch();
  const id = useAppSelector(getId);
  const isForeigner = useAppSelector(isForeignApplicant);
  const converts = useAppSelector(bringsFunds);
  /** Customers of the earlier systems who come back to their address, or correct it, photograph their card after it. */
  const leadsToPhotos = useRoute().name === 'Converted_step_2';
  const records = leadsToPhotos ? ofConverting : ofApplicants;
  const message = params?.message ?? '';
  const isEdit = message === 'editing';
  const read = useCallback(() => knownAddresses(isForeigner, converts), [isForeigner, converts]);
  const { form: addresses, change, keep } = useForm('PersonalAdd', read, isEdit);

  // A correction goes straight to the review without keep(). Otherwise the page before depends on
  // step 1: marital code 'M' leads to SpouseDetail, except on Converted_step_2, and any other code
  // to the first page. The message 'go back' is what keeps NDID_Personal_Details from uploading
  // the picture again.
  const leave = async () => {
    records.left();
    if (isEdit) return toReview();
    keep();
    const { maritalStatus } = (await storedSection<{ maritalStatus: { code?: string } }>('personal_detail')) ?? {};
    const first = converts ? 'Converted_step_1' : 'NDID_Personal_Details';
    const before = maritalStatus?.code === 'M' && !leadsToPhotos ? 'SpouseDetail' : first;
    go(before, { message: 'go back', type: '' });
  };
  const next = async () => {
    if (!addresses) return;
    const person = await storedSection<{ nationality: { code?: string } }>('personal_detail');
    // homeOf() is used instead of addresses.current, which is blank when the form was read with
    // isSame set. In the merge below, the addresses come after the person and win wherever keys
    // coincide.
    const onCard = addressAs(addresses.onCard, '');
    const current = addressAs(homeOf(addresses), 'contact');
    const values = { ...person, ...onCard, ...current };
    records.next(values);
    // Asked again here because the stored nationality may be one that can't go on. It stands
    // before the first write, so no address, milestone or request results from such an attempt.
    if (person?.nationality?.code === '1') return go('UnableToProceed', { error: 'ERROR', step: '' });
    if (message === 'id card') await save_milestone(`${id}_ID_CARD`, '3');
    // Writes 'true' or 'false', the text that knownAddresses() compares with when the page is
    // opened again.
    await storage.write(sameAsCardKey(), String(addresses.isSame));
    // This section holds both addresses, and its presence is what makes knownAddresses() skip the
    // card. The contact section below repeats the current address alone.
    await write.stored_residential_address(
      sectionKey('residential_address'),
      JSON.stringify({ ...onCard, ...current }),
    );
    await write.stored_contact_address(sectionKey('contact_address'), JSON.stringify(current));
    keepForm('PersonalAdd');
    // Only these two messages are passed on; 'go back' or none gives undefined. On
    // Converted_step_2 the key is 'converted_customer' whatever the message, so even 'editing'
    // doesn't get through there. Sending comes last, after all the writes have finished.
    const key = ['id card', 'editing'].includes(message) ? message : undefined;
    dispatch(sendPersonalDetails(values, leadsToPhotos ? 'converted_customer' : key));
  };
  // The current address is checked only once the one on the card has no complaint, so one message
  // shows at a time, in the order of the form.
  const complaint = addresses && (addressComplaint(addresses.onCard) ?? addressComplaint(homeOf(addresses)));
  return (
    <KycStep step={2} title={texts.title} lead={texts.lead} records={records} onLeave={leave} hidesArrow={isEdit}>
      {addresses ? (
        <>
          <AddressesForm
            addresses={addresses}
            onChange={change}
            isForeigner={isForeigner}
            onSame={(isSame) => records.entered('same as id card address', isSame, { type: 'checkbox' })}
            onLeave={(block, part, isValid) =>
              records.entered(addressParts[part], isValid, {
                location: block === 'onCard' ? 'id card address' : 'current address',
                type: part === 'address1' ? 'text input' : 'dropdown',
              })
            }
          />
          <NextStep missing={complaint} onPress={next} />
        </>
      ) : (
        <AwaitedFields />
      )}
    </KycStep>
  );
}
