/** The languages of the app. Plain functions read the chosen one here; the store keeps it current. */
export type Language = 'thai' | 'english';

/** One text in both languages. */
export type TextEntry = Readonly<Record<Language, string>>;

let chosen: Language = 'thai';

export const language = () => chosen;

export function followLanguage(next: Language) {
  chosen = next;
}

/** The text in the language chosen at this moment. Components use `useText`, which follows a change. */
export const text = (entry: TextEntry) => entry[chosen];

/** What the back end calls each language. */
export const contentLanguage: Readonly<Record<Language, string>> = { english: 'en', thai: 'th' };

/** A language picker's choice, in lower case, to the language it means. */
export const languageMapping: Readonly<Record<string, Language>> = {
  english: 'english',
  ภาษาอังกฤษ: 'english',
  thai: 'thai',
  ภาษาไทย: 'thai',
};
