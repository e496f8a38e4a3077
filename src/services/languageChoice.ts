import { storage } from '@/platform/storage';
import type { Language } from '@/shared/language';
import { store } from '@/store';
import { changeLanguage } from '@/store/slices/global';
import { tapEvent } from './activity';

/** Changes the language, for later starts as well. What was tapped has settled by then, and the page changes as a whole. */
export async function chooseLanguage(language: Language) {
  await storage.write('_LANGUAGE_KEY', language);
  await new Promise((resolve) => setTimeout(resolve, 500));
  store.dispatch(changeLanguage(language));
}

/** The same by the flags on the pages before the sign-in. */
export async function switchLanguage(language: Language) {
  if (language === store.getState().globalReducer.selectedLanguage) return;
  try {
    await chooseLanguage(language);
  } catch {
    return;
  }
  tapEvent('tap_input', {
    section: 'login flow',
    screen: 'login',
    element: 'lang switcher',
    type: 'dropdown',
    more: { element_value: language === 'thai' ? 'thai' : 'eng' },
  });
}
