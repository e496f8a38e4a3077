import { get } from '@/services/http';
import { referenceDataPaths } from '@/services/referenceDataPaths';
import type { Answer } from '@/services/types';
import { useLanguage } from '@/store/hooks';
import { useAnswer } from '../useAnswer';

interface Nationality {
  code: string;
  nameEn: string;
  nameTh: string;
}

const ask = async () => (await get<Answer<Nationality[]>>(referenceDataPaths.getNationalityNames)).data;

/** The nationalities as a `DropDownField` takes them. */
export function useNationalities() {
  const isThai = useLanguage() === 'thai';
  const { answer, retry } = useAnswer('nationalities', ask);
  return {
    items: answer?.map(({ code, nameEn, nameTh }) => ({ code, name: isThai ? nameTh : nameEn })) ?? [],
    busy: answer === undefined,
    retry: answer === null ? retry : undefined,
  };
}
