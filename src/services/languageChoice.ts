import { storage } from '@/platform/storage';
import type { Language } from '@/shared/language';
import { store } from '@/store';
import { changeLanguage } from '@/store/slices/global';

/** Changes the language, for later starts as well. What was tapped has settled by then, and the page changes as a whole. */
export async function chooseLanguage(language: Language) {
  await storage.write('_LANGUAGE_KEY', language);
  await new Promise((resolve) => setTimeout(resolve, 500));
  store.dispatch(changeLanguage(language));
}
