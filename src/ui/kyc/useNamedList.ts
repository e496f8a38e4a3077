import { get } from '@/services/http';
import type { Answer } from '@/services/types';
import { useLanguage } from '@/store/hooks';
import { useAnswer } from '../useAnswer';

interface Named {
  code: string;
  nameEn: string;
  nameTh: string;
}

/** A list that comes in both languages at once, as a `DropDownField` takes it. An empty one has got lost on the way. */
export function useNamedList(path: string) {
  const isThai = useLanguage() === 'thai';
  const { answer, retry } = useAnswer(path, async () => {
    const { data } = await get<Answer<Named[]>>(path);
    return data?.length ? data : undefined;
  });
  return {
    items: answer?.map(({ code, nameEn, nameTh }) => ({ code, name: isThai ? nameTh : nameEn })) ?? [],
    busy: answer === undefined,
    retry: answer === null ? retry : undefined,
  };
}
