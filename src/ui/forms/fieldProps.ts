import type { FieldDefinition } from '@/shared/fieldDefinition';
import type { TextEntry } from '@/shared/language';
import { useText } from '@/store/hooks';

export interface Focusable {
  focus: () => void;
}

/** What the builder of a form gives each of its fields. */
export interface FieldProps {
  name: string;
  definition: FieldDefinition;
  autoFocus: boolean;
  isLast: boolean;
  onReturn: () => void;
  ref: (input: Focusable | null) => void;
}

/** Definitions hold texts in both languages, or one that is the same in both. */
export function useWords() {
  const t = useText();
  return (text: TextEntry | string = '') => (typeof text === 'string' ? text : t(text));
}

/** Only what is typed is made right on its way. */
export const rulesOf = ({ validate, defaultValue }: FieldDefinition) => ({ validate, defaultValue });

/** How a text is typed, as inputs take it. */
export const typingOf = ({ definition, autoFocus, isLast, onReturn }: FieldProps) => {
  const { validate, maxLength, keyboardType, autoCapitalize, autoCorrect, blurOnSubmit, secureTextEntry } = definition;
  return {
    ...{ maxLength, keyboardType, autoCapitalize, autoCorrect, blurOnSubmit, secureTextEntry, autoFocus },
    enablesReturnKeyAutomatically: !validate,
    returnKeyType: isLast ? ('go' as const) : ('next' as const),
    onSubmitEditing: onReturn,
  };
};
