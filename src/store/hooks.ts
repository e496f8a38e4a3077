import { createContext, use } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Language, TextEntry } from '@/shared/language';
import type { RootState } from '.';

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = () => useDispatch();

/** The store's language, handed down once: nearly everything reads it, and need not ask the store after each action. */
export const ChosenLanguage = createContext<Language>('thai');
export const useLanguage = () => use(ChosenLanguage);

const readers: Record<Language, (entry: TextEntry) => string> = {
  thai: (entry) => entry.thai,
  english: (entry) => entry.english,
};

/** `const t = useText()`, then `t(entry)`: the text in the chosen language, redrawn when that changes. */
export const useText = () => readers[useLanguage()];
