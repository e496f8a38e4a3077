import { useEffect } from 'react';
import type { Entry } from '@/shared/fieldDefinition';
import type { RootState } from '@/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type ListField, requestCountries, requestCountriesSanction } from '@/store/slices/reference';

interface Request {
  (): { type: string };
  error: (state: RootState) => string | undefined;
}

/** All countries, or those alone that people may have to do with. One that was chosen before keeps its name all the same. */
export function useCountries(screened = false, chosen?: Entry | null) {
  const all = useAppSelector(({ editReducer }) => editReducer.countries);
  const says = chosen?.code && all.find(({ code }) => code === chosen.code)?.name;
  const list = useList(
    screened ? 'countriesSanction' : 'countries',
    screened ? requestCountriesSanction : requestCountries,
  );
  return { ...list, says: says || undefined };
}

/**
 * A reference list as a `DropDownField` takes it: `<DropDownField {...useList('genders', requestGenders)} … />`. It is asked
 * for where it hasn't come yet, and again by a tap after that has failed.
 */
export function useList(field: ListField, request: Request) {
  const dispatch = useAppDispatch();
  const items = useAppSelector(({ editReducer }) => editReducer[field]);
  const error = useAppSelector(request.error);
  const isMissing = items.length === 0;
  const ask = () => void dispatch(request());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page
  useEffect(() => {
    if (isMissing) ask();
  }, []);
  return { items, busy: isMissing && !error, retry: isMissing && error ? ask : undefined };
}
