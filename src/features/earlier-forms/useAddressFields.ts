import { shallowEqual } from 'react-redux';
import { type AddressKind, addressIn, fieldOf, isThai, type Place } from '@/shared/addresses';
import type { DropDownItem, Entry, FieldDefinition, FieldDefinitions } from '@/shared/fieldDefinition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeField, untouchFields } from '@/store/slices/form';
import { requestProvinces } from '@/store/slices/reference';
import { useList } from '@/ui/kyc/useList';
import { usePlaces } from '@/ui/kyc/usePlaces';

interface Offer {
  items: readonly DropDownItem[];
  busy?: boolean;
  retry?: () => void;
}

/** A list as the definition of a field takes it. Without what it hangs on it can't be opened. */
export const offered = ({ items, busy, retry }: Offer, isOpen = true): FieldDefinition => ({
  dropDownData: items,
  loader: isOpen && busy,
  retry: isOpen ? retry : undefined,
  editable: isOpen,
});

/** Elsewhere places are typed. */
const typed: FieldDefinition = { dropDown: false, editable: true, maxLength: 50 };

/**
 * What province, district and post code of an address offer in a form of the kit, by the names of their fields: `province`,
 * `contactProvince`, `companyProvince` … Another province empties the other two, another district the last.
 */
export function useAddressFields(form: string, kind: AddressKind): Readonly<Record<string, FieldDefinition>> {
  const dispatch = useAppDispatch();
  const { country, ...places } = useAppSelector(({ form: { [form]: state } }) => {
    const { country, province, district } = addressIn(state?.values, kind);
    return { country, province, district };
  }, shallowEqual);
  const isAtHome = isThai({ country });
  const codeOf = (place: Place) => (isAtHome && typeof place === 'object' ? place?.code : undefined);
  const [inProvince, inDistrict] = [codeOf(places.province), codeOf(places.district)];
  const { districts, postcodes } = usePlaces(kind, inProvince, inDistrict);
  const provinces = useList('provinces', requestProvinces);
  const [province, district, zipCode] = (['province', 'district', 'zipCode'] as const).map((part) =>
    fieldOf(kind, part),
  ) as [string, string, string];
  if (!isAtHome) return { [province]: typed, [district]: typed, [zipCode]: typed };
  const emptying =
    (before: string | undefined, ...fields: string[]) =>
    ({ code }: Entry) => {
      if (code === before) return;
      for (const field of fields) dispatch(changeField(form, field, undefined));
      dispatch(untouchFields(form, ...fields));
    };
  return {
    [province]: { ...offered(provinces), callback: emptying(inProvince, district, zipCode) },
    [district]: { ...offered(districts, !!inProvince), callback: emptying(inDistrict, zipCode) },
    [zipCode]: offered(postcodes, !!inDistrict),
  };
}

/** A set of fields, some of them changed. */
export const adapted = (fields: FieldDefinitions, changes: Readonly<Record<string, FieldDefinition>>) =>
  Object.fromEntries(Object.entries(fields).map(([name, field]) => [name, { ...field, ...changes[name] }]));
