import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { TextEntry } from '@/shared/language';
import type { RootState } from '.';

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = () => useDispatch();

export const useLanguage = () => useAppSelector((state) => state.globalReducer.selectedLanguage);

/** `const t = useText()`, then `t(entry)`: the text in the chosen language, redrawn when that changes. */
export function useText() {
  const language = useLanguage();
  return useCallback((entry: TextEntry) => entry[language], [language]);
}
