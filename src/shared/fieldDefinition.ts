import type { TextEntry } from './language';

/** All values of a form, by field. A drop-down's value is the entry that was chosen. */
export type FormValues = Readonly<Record<string, unknown>>;

/** Nothing when the value may stay, else what to tell in the chosen language. */
export type Validator = (value: unknown, values?: FormValues) => string | undefined;

export interface DropDownItem {
  name?: string;
  value?: string;
  code?: string;
  abbr?: string;
  /** What the web investing platform calls the same choice. */
  fernlinkCode?: string;
}

/** What a form keeps of a choice. */
export interface Entry {
  value: string;
  code?: string;
  abbr?: string;
}

/** The choices that a list offers; what has no text is left out. */
export const dropDownEntries = (items: readonly DropDownItem[] = []): Entry[] =>
  items
    .map(({ name, value, code, abbr }) => ({ value: name || value || code || '', code, ...(abbr && { abbr }) }))
    .filter(({ value }) => value);

/** It may come from an older record, or not have been chosen yet. */
export type Chosen = Partial<Entry> | null | undefined;

/** What was chosen, in its list. Some records have a country by its short name alone. */
export const chosenIn = <Item extends DropDownItem>(items: readonly Item[], chosen: Chosen) =>
  items.find(({ code, abbr }) =>
    chosen?.abbr && !chosen.code ? abbr === chosen.abbr : code !== undefined && String(code) === String(chosen?.code),
  );

/**
 * Whether a choice from an older record shows nothing, since its list has come without it: then it has to be made anew. Until
 * the list is there, nobody knows.
 */
export const isGone = (items: readonly DropDownItem[] = [], chosen: Chosen) =>
  !!chosen?.code && !chosen.value && items.length > 0 && !chosenIn(items, chosen);

/** The values of a form without the choices that are gone from these lists. */
export function withoutGone<Values extends object>(
  values: Values,
  lists: { readonly [Field in keyof Values]?: readonly DropDownItem[] },
): Values {
  const gone = (Object.keys(lists) as (keyof Values)[]).filter((field) =>
    isGone(lists[field], values[field] as Chosen),
  );
  return { ...values, ...Object.fromEntries(gone.map((field) => [field, null])) };
}

/** One entry of a form: a field, or a heading, a line or an element between the fields. */
export interface FieldDefinition {
  hide?: boolean;

  /** A heading that shows `text`. */
  title?: boolean;
  text?: TextEntry | string;
  /** A thin line between two groups. */
  line?: boolean;
  /** Drawn as it is. */
  component?: React.ReactElement;

  /** What the field is; a text field without any of these. The last one set wins. */
  dropDown?: boolean;
  password?: boolean;
  date?: boolean;
  radioButtons?: boolean;

  placeholder?: TextEntry | string;
  /** The placeholder stands above the field instead of in it. */
  label?: boolean;
  /** `required` when absent; an empty list makes the field optional. */
  validate?: readonly Validator[];
  /** What the form keeps of a typed text, given the text before it. */
  normalize?: (value: string, previous?: string) => string;
  /** What the field holds until something else is entered. */
  defaultValue?: unknown;
  disabled?: boolean;
  editable?: boolean;
  /** Shows its value, well legible, and a lock beside it. */
  noEdit?: boolean;
  style?: object;

  maxLength?: number;
  keyboardType?: 'default' | 'numeric' | 'number-pad' | 'email-address';
  autoCapitalize?: 'none' | 'sentences' | 'words' | 'characters';
  autoCorrect?: boolean;
  multiline?: boolean;
  blurOnSubmit?: boolean;
  secureTextEntry?: boolean;
  emailinput?: boolean;

  dropDownData?: readonly DropDownItem[];
  /** Shows its value and never opens. */
  constant?: boolean;
  /** The list is on its way. */
  loader?: boolean;
  /** Given when the list could not be loaded: a tap asks for it again. */
  retry?: () => void;
  /** Called with the chosen entry before the form has it. */
  callback?: (entry: Entry) => void;

  minimumDate?: Date;
  maximumDate?: Date;

  options?: readonly { value: unknown; text: TextEntry | string }[];
  description?: TextEntry | string;
}

/** The entries of a form by the names of their fields, in the order on the page. A list holds groups of further fields. */
export interface FieldDefinitions {
  readonly [name: string]: FieldDefinition | readonly FieldDefinitions[];
}
