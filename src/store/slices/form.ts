import type { FormValues } from '@/shared/fieldDefinition';
import { slice } from '../slice';

/** One form, by its name. Workers read it, and a form may outlive the page that shows it. */
export interface FormState {
  /** What the form began with, and goes back to. */
  initial: FormValues;
  values: FormValues;
  /** Messages of the fields on the page that do not pass their checks. */
  syncErrors: Readonly<Record<string, string>>;
  touched: Readonly<Record<string, boolean>>;
  active?: string;
  /** Grows with every wish to submit the form; the page that shows it answers. */
  submits: number;
}

const { reducer, on } = slice<Readonly<Record<string, FormState | undefined>>>({});

export { reducer as formReducer };

/** Begins a form. One that is there already keeps what was entered. */
export const startForm = on(
  'FORM_START',
  (form: string, initial: FormValues = {}) => ({ form, initial }),
  (forms, { form, initial }) => ({
    [form]: forms[form] ?? { initial, values: initial, syncErrors: {}, touched: {}, submits: 0 },
  }),
);

/** An action on one form: it names the form first, and tells only what changes in it. Without that form it does nothing. */
const formAction = <Args extends unknown[]>(
  type: string,
  change: (form: FormState, ...args: Args) => Partial<FormState>,
) =>
  on(
    type,
    (form: string, ...args: Args) => ({ form, args }),
    (forms, { form, args }) => {
      const state = forms[form];
      return state ? { [form]: { ...state, ...change(state, ...args) } } : {};
    },
  );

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
export const setFormErrors = formAction('FORM_ERRORS', (_, syncErrors: FormState['syncErrors']) => ({ syncErrors }));
/** Shows every message that still waits for its field to be left, then lets the page act. */
export const submitForm = formAction('FORM_SUBMIT', ({ syncErrors, touched, submits }) => ({
  touched: { ...touched, ...Object.fromEntries(Object.keys(syncErrors).map((field) => [field, true])) },
  submits: submits + 1,
}));
/** Back to what the form began with, or to other values. */
export const resetForm = formAction('FORM_RESET', (form, initial: FormValues = form.initial) => ({
  initial,
  values: initial,
  touched: {},
}));
export const removeForm = on(
  'FORM_REMOVE',
  (form: string) => ({ form }),
  (_, { form }) => ({ [form]: undefined }),
);
