import { requestFamily, slice } from '../slice';

const languages = slice({ requesting_language_list: false, language_list: [] as unknown[] });

export const languageSelectionReducer = languages.reducer;

export const {
  request: requestLanguageList,
  receive: receiveLanguageList,
  failed: failedLanguageList,
} = requestFamily(languages, 'LANGUAGE_LIST', 'requesting_language_list', 'language_list', () => ({}));
