import { slice } from '../slice';

export type FormValues = Readonly<Record<string, unknown>>;

/** One form, by its name. Workers read it, and a form may outlive the page that shows it. */
export interface FormState {
  values: FormValues;
  /** Messages of the fields that do not pass their checks. */
  syncErrors: Readonly<Record<string, string>>;
  touched: Readonly<Record<string, boolean>>;
  active?: string;
  /** Grows with every wish to submit the form; the page that shows it answers. */
  submits: number;
}

const empty: FormState = { values: {}, syncErrors: {}, touched: {}, submits: 0 };

const { reducer, on } = slice<Readonly<Record<string, FormState | undefined>>>({});

export { reducer as formReducer };

/** An action on one form: it names the form first, and tells only what changes in it. */
const formAction = <Args extends unknown[]>(
  type: string,
  change: (form: FormState, ...args: Args) => Partial<FormState>,
) =>
  on(
    type,
    (form: string, ...args: Args) => ({ form, args }),
    (forms, { form, args }) => {
      const state = forms[form] ?? empty;
      return { [form]: { ...state, ...change(state, ...args) } };
    },
  );

export const startForm = formAction('FORM_START', (form, values: FormValues = {}) => ({
  values: { ...values, ...form.values },
}));
export const changeField = formAction('FORM_CHANGE', ({ values }, field: string, value: unknown) => ({
  values: { ...values, [field]: value },
}));
export const focusField = formAction('FORM_FOCUS', (_, field: string) => ({ active: field }));
export const blurField = formAction('FORM_BLUR', ({ touched, active }, field: string) => ({
  touched: { ...touched, [field]: true },
  active: active === field ? undefined : active,
}));
export const untouchFields = formAction('FORM_UNTOUCH', ({ touched }, ...fields: string[]) => ({
  touched: Object.fromEntries(Object.entries(touched).filter(([field]) => !fields.includes(field))),
}));
export const setFieldError = formAction('FORM_ERROR', ({ syncErrors }, field: string, error?: string) => {
  const { [field]: _, ...rest } = syncErrors;
  return { syncErrors: error ? { ...rest, [field]: error } : rest };
});
/** Shows every message that still waits for its field to be left, then lets the page act. */
export const submitForm = formAction('FORM_SUBMIT', ({ syncErrors, touched, submits }) => ({
  touched: { ...touched, ...Object.fromEntries(Object.keys(syncErrors).map((field) => [field, true])) },
  submits: submits + 1,
}));
export const resetForm = formAction('FORM_RESET', (_, values: FormValues = {}) => ({ ...empty, values }));
export const removeForm = on(
  'FORM_REMOVE',
  (form: string) => ({ form }),
  (_, { form }) => ({ [form]: undefined }),
);
