import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Address, type AddressKind, isThai, missingPart, type Place } from '@/shared/addresses';
import type { Entry } from '@/shared/fieldDefinition';
import { textTable } from '@/shared/textTable';
import type { ThaiAddress } from '@/shared/thaiAddressTable';
import { useLanguage, useText } from '@/store/hooks';
import { requestProvinces } from '@/store/slices/reference';
import { DropDownField } from '../DropDownField';
import { TextField } from '../TextField';
import { size } from '../theme';
import { useAsked } from './asked';
import { useCountries, useList } from './useList';
import { usePlaces } from './usePlaces';

export const addressLabels = textTable({
  address1: ['Address', 'ที่อยู่'],
  province: ['Province', 'จังหวัด'],
  district: ['District/Amphur', 'เขต / อำเภอ'],
  subDistrict: ['Sub-district/Tambon', 'แขวง / ตำบล'],
  zipCode: ['Postal Code', 'รหัสไปรษณีย์'],
  country: ['Country', 'ประเทศ'],
});
export type AddressPart = keyof typeof addressLabels;
type Part = AddressPart;

const missing = textTable<Part>({
  address1: ['Please fill in the address', 'กรุณากรอกที่อยู่'],
  province: ['Please fill in the province', 'กรุณากรอกจังหวัด'],
  district: ['Please fill in the district', 'กรุณากรอกเขต / อำเภอ'],
  subDistrict: ['Please fill in the sub-district', 'กรุณากรอกแขวง / ตำบล'],
  zipCode: ['Please fill in the postal code', 'กรุณากรอกรหัสไปรษณีย์'],
  country: ['Please fill in the country', 'กรุณาเลือกประเทศ'],
});

/** What to say of an address that isn't complete yet. */
export function addressComplaint(address: Address) {
  const part = missingPart(address);
  return part && missing[part];
}

let thaiAddresses: readonly ThaiAddress[] | undefined;

/** The sub-districts of Thailand, once they have come. `retry` is there when they could not be loaded. */
export function useThaiAddresses() {
  const [table, setTable] = useState(thaiAddresses);
  const [tries, setTries] = useState(0);
  const [failed, setFailed] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try loads it anew
  useEffect(() => {
    setFailed(false);
    import('@/shared/thaiAddressTable').then(
      (module) => {
        thaiAddresses = module.thaiAddressTable;
        setTable(thaiAddresses);
      },
      () => setFailed(true),
    );
  }, [tries]);
  return { table, retry: failed ? () => setTries(tries + 1) : undefined };
}

const codeOf = (place: Place) => (typeof place === 'string' ? undefined : place?.code);
const wordsOf = (place: Place) => (typeof place === 'string' ? place : (place?.value ?? ''));

interface Props {
  kind: AddressKind;
  address: Address;
  /** Is given what has changed, and what that empties or fills in as well. */
  onChange: (change: Partial<Address>) => void;
  /** It is told elsewhere, and only shows here. */
  disabled?: boolean;
  /** A Thai card has a Thai address. */
  fixedCountry?: boolean;
  /** Offers only countries that people may have to do with. */
  screened?: boolean;
  /** Whoever may live anywhere says first in which country: the other fields hang on it. */
  countryFirst?: boolean;
  /** A field was left, or something was chosen in it. */
  onLeave?: (part: Part, isValid: boolean) => void;
}

/** The fields of an address. In Thailand each place is chosen from those in the one before it. */
export function AddressBlock(props: Props) {
  const { kind, address, onChange, disabled, fixedCountry, countryFirst, screened, onLeave } = props;
  const t = useText();
  const language = useLanguage();
  const [left, setLeft] = useState<Partial<Record<Part, true>>>({});
  const isAsked = useAsked();
  const countries = useCountries(screened, address.country);
  const provinces = useList('provinces', requestProvinces);
  const { table, retry } = useThaiAddresses();
  const isAtHome = isThai(address);
  const [province, district] = isAtHome ? [codeOf(address.province), codeOf(address.district)] : [];
  const { districts, postcodes } = usePlaces(kind, province, district);
  const subDistricts = useMemo(
    () =>
      table
        ?.filter((row) => row.district_code === district)
        .map((row) => ({
          code: row.sub_district_th,
          value: language === 'thai' ? row.sub_district_th : row.sub_district_en,
          names: [row.sub_district_th, row.sub_district_en],
          zipcode: row.zipcode,
        })) ?? [],
    [table, district, language],
  );
  const subDistrict = subDistricts.find(({ names }) => names.includes(address.subDistrict));

  const tell = (part: Part, value: unknown) => {
    setLeft((before) => ({ ...before, [part]: true }));
    onLeave?.(part, Boolean(value));
  };
  const field = (part: Part) => ({
    label: t(addressLabels[part]),
    required: true,
    disabled,
    onBlue: true,
    error: (left[part] || isAsked) && !disabled && !wordsOf(address[part]).trim() ? t(missing[part]) : undefined,
  });
  const words = (part: Exclude<Part, 'country'>, maxLength: number) => (
    <TextField
      {...field(part)}
      value={wordsOf(address[part])}
      maxLength={maxLength}
      onChangeText={(value) => onChange({ [part]: value })}
      onBlur={() => tell(part, wordsOf(address[part]).trim())}
    />
  );
  const choose = (part: Part, change: (entry: Entry) => Partial<Address>) => (entry: Entry) => {
    onChange(change(entry));
    tell(part, true);
  };
  const country = (
    <DropDownField
      {...field('country')}
      search
      disabled={disabled || fixedCountry}
      {...countries}
      value={address.country}
      onChange={choose('country', (country) => ({
        country,
        // Codes and words don't mix.
        ...(isThai({ country }) !== isAtHome && { province: null, district: null, subDistrict: '', zipCode: null }),
      }))}
    />
  );
  return (
    <View style={styles.fields}>
      {countryFirst && country}
      {words('address1', 74)}
      {isAtHome ? (
        <>
          <DropDownField
            {...field('province')}
            search
            disabled={disabled || (countryFirst && !address.country)}
            {...provinces}
            value={address.province as Entry}
            onChange={choose('province', (chosen) => ({
              province: chosen,
              ...(chosen.code !== province && { district: null, subDistrict: '', zipCode: null }),
            }))}
          />
          <DropDownField
            {...field('district')}
            search
            disabled={disabled || !province}
            {...districts}
            value={address.district as Entry}
            onChange={choose('district', (chosen) => ({
              district: chosen,
              ...(chosen.code !== district && { subDistrict: '', zipCode: null }),
            }))}
          />
          <DropDownField
            {...field('subDistrict')}
            search
            disabled={disabled || !district}
            items={subDistricts}
            busy={!!district && !table && !retry}
            retry={retry}
            value={subDistrict ?? (address.subDistrict ? { value: address.subDistrict } : undefined)}
            onChange={choose('subDistrict', ({ code, value }) => {
              const zipcode = subDistricts.find((each) => each.code === code)?.zipcode ?? '';
              return { subDistrict: value, zipCode: { code: zipcode, value: zipcode } };
            })}
          />
          <DropDownField
            {...field('zipCode')}
            disabled={disabled || !district}
            {...postcodes}
            value={address.zipCode as Entry}
            onChange={choose('zipCode', (zipCode) => ({ zipCode }))}
          />
        </>
      ) : (
        <>
          {words('province', 50)}
          {words('district', 50)}
          {words('subDistrict', 50)}
          {words('zipCode', 10)}
        </>
      )}
      {!countryFirst && country}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: size(8) } });
