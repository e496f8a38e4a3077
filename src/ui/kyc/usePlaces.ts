import { useEffect, useRef } from 'react';
import type { AddressKind } from '@/shared/addresses';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import * as lists from '@/store/slices/reference';
import { useInFront } from '../useInFront';

/** Each kind of address has lists of its own: what one of them offers hangs on its own province. */
const listsOf = {
  '': ['districts', lists.requestDistricts, 'postcodes', lists.requestPostcode, 'retrievingPostcodes'],
  contact: [
    'currentDistrict',
    lists.requestDistricts_for_Current_Address,
    'currentPostcodes',
    lists.requestPostcode_for_Current_Address,
    'retrievingPostcodes2',
  ],
  company: [
    'workplaceDistrict',
    lists.requestDistricts_for_Workplace_Address,
    'workplacePostcodes',
    lists.requestPostcode_for_Workplace_Address,
    'retrievingPostcodes3',
  ],
  document: [
    'mailingDistrict',
    lists.requestDistricts_for_Mailing_Address,
    'mailingPostcodes',
    lists.requestPostcode_for_Mailing_Address,
    'retrievingPostcodes4',
  ],
} as const satisfies Record<AddressKind, unknown>;

/** The districts of a Thai province and the post codes of a district, as a `DropDownField` takes them. */
export function usePlaces(kind: AddressKind, province?: string, district?: string) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const isInFront = useInFront(true);
  const known = useAppSelector(({ editReducer }) => editReducer);
  const [districtList, askDistricts, postcodeList, askPostcodes, postcodesAsked] = listsOf[kind];
  const [districtError, postcodeError] = [useAppSelector(askDistricts.error), useAppSelector(askPostcodes.error)];

  const districts = known[districtList].filter(({ provinceCode }) => provinceCode === province);
  // The profile and pages below fill the same lists, with what lies around another address.
  const areOthers = isInFront && known[districtList].length > 0 && districts.length === 0;
  const asked = useRef('');
  useEffect(() => {
    const wanted = `${province} ${language}`;
    if (!province || (asked.current === wanted && !areOthers)) return;
    asked.current = wanted;
    dispatch(askDistricts(null, province));
  }, [province, language, areOthers, askDistricts, dispatch]);
  useEffect(() => {
    if (isInFront && province && district) dispatch(askPostcodes(null, province, district));
  }, [isInFront, province, district, askPostcodes, dispatch]);
  return {
    districts: {
      items: districts,
      busy: !!province && !districts.length && !districtError,
      retry: districtError ? () => void dispatch(askDistricts(null, province ?? '')) : undefined,
    },
    postcodes: {
      items: known[postcodesAsked] ? [] : known[postcodeList],
      busy: known[postcodesAsked],
      retry: district && postcodeError ? () => void dispatch(askPostcodes(null, province ?? '', district)) : undefined,
    },
  };
}
