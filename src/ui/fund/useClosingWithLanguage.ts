import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { removePage } from '@/navigation/go';
import { useLanguage } from '@/store/hooks';

/** The fund came in the language of before: the page goes, also from under another one, which stays. */
export function useClosingWithLanguage() {
  const { key } = useRoute();
  const language = useLanguage();
  const opened = useRef(language);
  useEffect(() => {
    if (language !== opened.current) removePage(key);
  }, [language, key]);
}
