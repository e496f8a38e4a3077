import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { storage } from '@/platform/storage';
import { sameAsCardKey } from '@/services/account-opening/applicationRecords';
import { addressCorrection, isSameAddress, mailCorrection, mailGoesTo } from '@/services/account-opening/corrections';
import { kycRecords } from '@/services/account-opening/kycRecords';
import { type Address, type AddressKind, addressRecord } from '@/shared/addresses';
import { applicationSections as titles } from '@/shared/texts/profile';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { type Correction, type ProfileState, saveInOrder } from '@/store/slices/profile';
import { AddressBlock, type AddressPart, addressComplaint } from '@/ui/kyc/AddressBlock';
import { FieldGroup } from '@/ui/kyc/FieldGroup';
import { useIsForeigner } from '@/ui/kyc/useIsForeigner';
import { useProfileSections } from '@/ui/kyc/useProfileSections';
import { EditStep } from './EditStep';

interface Step {
  kind: AddressKind;
  section: 'card' | 'home' | 'mail';
  marker?: string;
  /** What is sent, by the profile as it was when the step was opened. */
  correct(address: Address, before: ProfileState): Correction[] | Promise<Correction[]>;
}

/** Some addresses were declared the same as this one, or take the mail for it. */
async function correctCard(address: Address, before: ProfileState) {
  const record = addressRecord(address);
  const isDeclared = (await storage.read(sameAsCardKey())) === 'true';
  const isSame = isDeclared && isSameAddress(before.residentialAddress, before.contactAddress);
  return [
    addressCorrection('residentialAddress', record),
    ...(isSame ? [addressCorrection('contactAddress', record)] : []),
    ...(mailGoesTo(before, '1', ...(isSame ? ['2'] : [])) ? [mailCorrection(address, '1')] : []),
  ];
}

const steps: Readonly<Record<string, Step>> = {
  EditProfileStep_3: { kind: '', section: 'card', correct: correctCard },
  EditProfileStep_4: {
    kind: 'contact',
    section: 'home',
    marker: '2',
    correct: (address, before) => [
      addressCorrection('contactAddress', addressRecord(address)),
      ...(mailGoesTo(before, '2') ? [mailCorrection(address, '2')] : []),
    ],
  },
  EditProfileStep_7: {
    kind: 'document',
    section: 'mail',
    marker: '2',
    // Confirmed as it was, it goes on following the address that it is the same as.
    correct(address, { mailingAddress }) {
      const isAsBefore = isSameAddress(addressRecord(address), mailingAddress);
      return [mailCorrection(address, (isAsBefore && mailingAddress?.mailingAddressType) || '4')];
    },
  },
};

const records = kycRecords({ taps: 'step 2 address info', shop: '', other: '' });
const reported: Partial<Record<AddressPart, string>> = {
  province: 'province',
  district: 'district amphur',
  zipCode: 'postal code',
};

/** Corrects the address on the ID card, the current one or that of the mail: the name of the page tells which. */
export default function EditAddress() {
  const t = useText();
  const dispatch = useAppDispatch();
  const { kind, section, marker, correct } = steps[useRoute().name] as Step;
  const profile = useAppSelector(({ profileReducer }) => profileReducer);
  const [before] = useState(profile);
  const known = useProfileSections()[section];
  const [address, setAddress] = useState(known);
  const isForeigner = useIsForeigner();
  const report = (part: AddressPart, isValid: boolean) => {
    const element = reported[part];
    if (element) records.entered(element, isValid, { location: 'id card address' });
  };
  return (
    <EditStep
      marker={marker}
      missing={addressComplaint(address)}
      onSave={async () => dispatch(saveInOrder(await correct(address, before)))}
    >
      <FieldGroup title={t(titles[section === 'card' && isForeigner ? 'passportAddress' : section])}>
        <AddressBlock
          kind={kind}
          address={address}
          countryFirst={isForeigner}
          onChange={(change) => setAddress((now) => ({ ...now, ...change }))}
          onLeave={section === 'mail' ? report : undefined}
        />
      </FieldGroup>
    </EditStep>
  );
}
