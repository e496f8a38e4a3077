/*
 * Lets the applicant choose where documents are sent: to one of the addresses given before or to
 * another one typed here. On each focus the four addresses and the stored choice are read into
 * known and source, from which the options, the address block and the values to send are derived.
 * choose() and change() store their part at once, so leaving needs no saving, and next() only
 * reports, marks the milestone and sends. Nothing can be sent before both known and source are
 * set.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { addressFrom, type MailSource, mailSourceKey, sectionKey } from '@/services/account-opening/applicationRecords';
import { addressParts, kycRecords } from '@/services/account-opening/kycRecords';
import { save_milestone, write } from '@/services/account-opening/onboardingStorage';
import { toReview } from '@/services/account-opening/wayToReview';
import { type Address, addressAs, missingPart, thailand } from '@/shared/addresses';
import { applicationSections } from '@/shared/texts/profile';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { bringsFunds, getId, isForeignApplicant } from '@/store/selectors';
import { sendMailingAddress } from '@/store/slices/onboarding';
import { ChosenCards } from '@/ui/account/ChosenCards';
import { AddressBlock, addressComplaint } from '@/ui/kyc/AddressBlock';
import { KycStep, NextStep } from '@/ui/kyc/KycStep';
import { Radio } from '@/ui/Radio';
import { size } from '@/ui/theme';

const texts = textTable({
  title: ['Mailing Address', 'ที่อยู่ในการจัดส่งเอกสาร'],
  lead: ['Please complete your\nmail address details', 'กรุณากรอกข้อมูล\nที่อยู่ในการจัดส่งเอกสาร'],
  missing: ['Please select where to send your documents', 'โปรดเลือกที่อยู่ในการจัดส่งเอกสาร'],
});
const sources = textTable<MailSource>({
  1: ['Address on your ID card', 'ที่อยู่ตามบัตรประชาชน'],
  2: ['Current address', 'ที่อยู่ปัจจุบัน'],
  3: ['Workplace address', 'ที่อยู่ที่ทำงาน'],
  4: ['Other address', 'ที่อยู่อื่น'],
});

/**
 * Converting customers give KycStep no records, but leave(), choose() and next() report through
 * this object on their road too.
 */
const records = kycRecords({
  taps: 'step 4 mailing address info',
  shop: 'seven eleven step 4 personal address document',
  other: 'ndid step 4 personal address document',
});
const reportedSources: Readonly<Record<MailSource, string>> = {
  1: 'same as identification document',
  2: 'same as current address',
  3: 'same as workplace address',
  4: 'other',
};

type Known = Readonly<Record<MailSource, Address>>;

async function knownAddresses(): Promise<Known> {
  // The four reads run side by side, and each keeps its source next to its address. The result
  // therefore has an entry for every source, and known[source] can be used without a check.
  const all = (['1', '2', '3', '4'] as const).map(async (source) => [source, await addressFrom(source)]);
  return Object.fromEntries(await Promise.all(all));
}

/** Step 4: where the company sends documents. One of the addresses given before is read from there each time. */
export default function PersonalAddforDoc({ route: { params } }: PageProps<{ message: string; type: string }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const id = useAppSelector(getId);
  const isForeigner = useAppSelector(isForeignApplicant);
  const converts = useAppSelector(bringsFunds);
  const [known, setKnown] = useState<Known>();
  const [source, setSource] = useState<MailSource>();
  /** The address that mail goes to may have gone with the workplace: then another one has to be chosen. */
  const [wasComplete, setComplete] = useState<boolean>();
  const message = params?.message ?? '';
  const isEdit = message === 'editing';
  // Runs each time the page gets the focus, not just on mounting, because the earlier addresses
  // may have been corrected on another page meanwhile.
  useFocusEffect(
    useCallback(() => {
      // Reading may outlast the visit. The cleanup clears this flag, so a late result is dropped
      // instead of replacing what a newer focus has read.
      let isHere = true;
      Promise.all([knownAddresses(), storage.read(mailSourceKey())]).then(([addresses, stored]) => {
        if (!isHere) return;
        // An address that was never typed has no country yet. It gets Thailand, or none for a
        // foreigner, who has to choose it.
        const other = { ...addresses[4], country: addresses[4].country ?? (isForeigner ? null : thailand) };
        // Sources 1 to 3 are replaced by what was just read, but an address 4 already in state
        // stays. Otherwise returning to the page could undo typing whose write hadn't finished.
        setKnown((before) => ({ ...addresses, 4: before?.[4] ?? other }));
        setSource((stored as MailSource | null) ?? undefined);
        // Decided at the first reading and kept afterwards. It is true when nothing was stored or
        // the stored address lacks nothing. With '3' stored and the workplace address gone, it is
        // false, and a correction then gets no way back until another address has been sent. While
        // it is still undefined, a correction can't be left either.
        setComplete((before) => before ?? !(stored && missingPart(addresses[stored as MailSource])));
      });
      return () => {
        isHere = false;
      };
    }, [isForeigner]),
  );

  const leave = () => {
    records.left();
    if (isEdit) return toReview();
    go(converts ? 'Converted_step_3' : 'PersonalOcc', { message: 'go back', type: '' });
  };
  // The choice is stored as soon as it is tapped, since the next focus reads it from storage
  // again. A failed write is ignored; the choice still holds on this page through the state.
  const choose = (chosen: MailSource) => {
    records.entered(reportedSources[chosen], true, { type: 'radio' });
    setSource(chosen);
    storage.write(mailSourceKey(), chosen).catch(() => {});
  };
  // Changes source 4 alone, as the block is disabled for the others. The part is merged into the
  // whole address first, because the stored section is replaced completely on each change.
  const change = (part: Partial<Address>) => {
    if (!known) return;
    const typed = { ...known[4], ...part };
    setKnown({ ...known, 4: typed });
    write
      .stored_document_address(sectionKey('document_address'), JSON.stringify(addressAs(typed, 'document')))
      .catch(() => {});
  };
  const next = async () => {
    if (!known || !source) return;
    // Takes zipCode out so that it can be sent as zipcode, with address2 always blank. Source '2'
    // with the zip code '10110' gives type '2', the other address fields, address2 '' and zipcode
    // '10110'.
    const { zipCode: zipcode, ...address } = known[source];
    const values = { type: source, ...address, address2: '', zipcode };
    // Saved before the dispatch and only for 'id card', so a correction or a return from a later
    // page doesn't touch the milestone.
    if (message === 'id card') await save_milestone(`${id}_ID_CARD`, '5');
    records.next(values);
    // A message such as 'go back' is turned into undefined and doesn't reach the sending.
    dispatch(sendMailingAddress(values, ['id card', 'editing'].includes(message) ? message : undefined));
  };

  // A workplace counts as present once it has a first address line. Without one, the options are
  // '1', '2' and '4'.
  const hasWorkplace = !!known?.[3].address1;
  const offered = (['1', '2', '3', '4'] as const).filter((each) => each !== '3' || hasWorkplace);
  // May be undefined although source is set: a stored '3' that is no longer offered selects no
  // radio, shows no block and leaves NextStep with the request to choose. It is also the key of
  // AddressBlock, so switching the source mounts a new block instead of carrying over the state of
  // the old one.
  const chosen = offered.find((each) => each === source);
  return (
    <KycStep
      step={4}
      title={texts.title}
      lead={texts.lead}
      records={converts ? undefined : records}
      onLeave={isEdit && !wasComplete ? undefined : leave}
      hidesArrow={isEdit}
    >
      {known && (
        <>
          {converts && <ChosenCards />}
          <Radio
            onBlue
            label={t(texts.title)}
            options={offered.map((value) => ({
              value,
              label: t(value === '1' && isForeigner ? applicationSections.passportAddress : sources[value]),
            }))}
            value={chosen}
            onChange={choose}
          />
          <View style={styles.address}>
            {chosen && (
              <AddressBlock
                key={chosen}
                kind="document"
                address={known[chosen]}
                disabled={chosen !== '4'}
                countryFirst={isForeigner}
                onChange={change}
                onLeave={(part, isValid) => records.entered(addressParts[part], isValid, { location: 'other address' })}
              />
            )}
          </View>
          <NextStep missing={chosen ? addressComplaint(known[chosen]) : texts.missing} onPress={next} />
        </>
      )}
    </KycStep>
  );
}

const styles = StyleSheet.create({ address: { marginVertical: size(24) } });
