import type { Address } from '@/shared/addresses';
import { applicationSections } from '@/shared/texts/profile';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Checkbox } from '@/ui/Checkbox';
import { AddressBlock, type AddressPart } from '@/ui/kyc/AddressBlock';
import { FieldGroup } from '@/ui/kyc/FieldGroup';

const texts = textTable({
  onCard: ['Address on your ID card', 'ที่อยู่ตามบัตรประชาชน'],
  current: ['Current Address', 'ที่อยู่ปัจจุบัน'],
  same: ['Same as the address on the ID card', 'ที่อยู่เดียวกับที่อยู่ตามบัตรประชาชน'],
  sameAsDocument: ['Same as the address above', 'ที่อยู่เดียวกับที่อยู่ตามเอกสาร'],
});

/** Where somebody is registered, and where they live. */
export interface Addresses {
  onCard: Address;
  current: Address;
  /** The current address is that on the card, whatever becomes of it. */
  isSame: boolean;
}

/** Where they live, by what was ticked. */
export const homeOf = ({ onCard, current, isSame }: Addresses) => (isSame ? onCard : current);

interface Props {
  addresses: Addresses;
  onChange: (change: (before: Addresses) => Addresses) => void;
  /** Comes with a passport: their country is not given. */
  isForeigner?: boolean;
  /** The box that makes both the same was ticked, or not any more. */
  onSame?: (isSame: boolean) => void;
  onLeave?: (block: 'onCard' | 'current', part: AddressPart, isValid: boolean) => void;
}

export function AddressesForm({ addresses, onChange, isForeigner = false, onSame, onLeave }: Props) {
  const t = useText();
  const block = (name: 'onCard' | 'current') => ({
    onChange: (change: Partial<Address>) =>
      onChange((before) => ({ ...before, [name]: { ...before[name], ...change } })),
    onLeave: onLeave && ((part: AddressPart, isValid: boolean) => onLeave(name, part, isValid)),
  });
  return (
    <>
      <FieldGroup title={t(isForeigner ? applicationSections.passportAddress : texts.onCard)}>
        <AddressBlock
          {...block('onCard')}
          kind=""
          address={addresses.onCard}
          fixedCountry={!isForeigner}
          countryFirst={isForeigner}
        />
      </FieldGroup>
      <FieldGroup title={t(texts.current)}>
        <Checkbox
          onBlue
          checked={addresses.isSame}
          onChange={(isSame) => {
            onChange((before) => ({ ...before, isSame }));
            onSame?.(isSame);
          }}
        >
          {t(isForeigner ? texts.sameAsDocument : texts.same)}
        </Checkbox>
        <AddressBlock
          {...block('current')}
          kind="contact"
          address={homeOf(addresses)}
          disabled={addresses.isSame}
          countryFirst={isForeigner}
        />
      </FieldGroup>
    </>
  );
}
