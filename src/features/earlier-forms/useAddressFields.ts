import { type AddressKind, fieldOf } from '@/shared/addresses';
import type { Entry, FieldDefinition } from '@/shared/fieldDefinition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeField, untouchFields } from '@/store/slices/form';
import { requestProvinces } from '@/store/slices/reference';
import { useList } from '@/ui/kyc/useList';
import { usePlaces } from '@/ui/kyc/usePlaces';

/** A list as the definition of a field takes it. Without what it hangs on it can't be opened. */
const offer = ({ items, busy, retry }: ReturnType<typeof useList>, isOpen = true): FieldDefinition => ({
  dropDownData: items,
  loader: isOpen && busy,
  retry: isOpen ? retry : undefined,
  editable: isOpen,
});

/**
 * What province, district and post code of a Thai address offer in a form of the kit, by the names of their fields:
 * `province`, `contactProvince`, `companyProvince` … Another province empties the other two, another district the last.
 */
export function useAddressFields(form: string, kind: AddressKind): Readonly<Record<string, FieldDefinition>> {
  const dispatch = useAppDispatch();
  const [province, district, zipCode] = [
    fieldOf(kind, 'province'),
    fieldOf(kind, 'district'),
    fieldOf(kind, 'zipCode'),
  ];
  const codeIn = (field: string) => (state: { form: Readonly<Record<string, { values: object } | undefined>> }) =>
    (state.form[form]?.values as Record<string, Entry | undefined> | undefined)?.[field]?.code;
  const [inProvince, inDistrict] = [useAppSelector(codeIn(province)), useAppSelector(codeIn(district))];
  const { districts, postcodes } = usePlaces(kind, inProvince, inDistrict);
  const emptying =
    (before: string | undefined, ...fields: string[]) =>
    ({ code }: Entry) => {
      if (code === before) return;
      for (const field of fields) dispatch(changeField(form, field, undefined));
      dispatch(untouchFields(form, ...fields));
    };
  return {
    [province]: {
      ...offer(useList('provinces', requestProvinces)),
      callback: emptying(inProvince, district, zipCode),
    },
    [district]: { ...offer(districts, !!inProvince), callback: emptying(inDistrict, zipCode) },
    [zipCode]: offer(postcodes, !!inDistrict),
  };
}
