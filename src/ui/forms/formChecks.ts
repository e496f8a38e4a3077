import type { FormValues, Validator } from '@/shared/fieldDefinition';
import { store } from '@/store';
import { setFormErrors } from '@/store/slices/form';

type Checks = readonly Validator[];

const complaint = (checks: Checks, value: unknown, values: FormValues) => {
  for (const check of checks) {
    const message = check(value, values);
    if (message) return message;
  }
};

/**
 * Keeps the messages of a form true to its values and to the chosen language, and hands the values on when the form is
 * submitted without any. Messages change within the same dispatch as the values: nobody reads old ones.
 */
export function watchForm(name: string, submit: (values: FormValues) => void) {
  const fields = new Map<string, Checks>();
  const now = () => {
    const { form, globalReducer } = store.getState();
    return { form: form[name], language: globalReducer.selectedLanguage };
  };
  let last = now();
  let due = false;

  function check() {
    const { form } = now();
    if (!form) return;
    const errors: Record<string, string> = {};
    for (const [field, checks] of fields) {
      const message = complaint(checks, form.values[field], form.values);
      if (message) errors[field] = message;
    }
    const known = Object.entries(form.syncErrors);
    const same = known.length === Object.keys(errors).length && known.every(([field, text]) => errors[field] === text);
    if (!same) store.dispatch(setFormErrors(name, errors));
  }

  /** Fields come and go many at a time: one check for all of them. */
  function checkSoon() {
    if (due) return;
    due = true;
    queueMicrotask(() => {
      due = false;
      check();
    });
  }

  return {
    /** Checks a field from now on; the answer ends that, and no message of the field stays behind. */
    add(field: string, checks: Checks) {
      fields.set(field, checks);
      checkSoon();
      return () => {
        fields.delete(field);
        checkSoon();
      };
    },
    start() {
      last = now();
      return store.subscribe(() => {
        const before = last;
        last = now();
        const { form, language } = last;
        if (!form) return;
        if (form.values !== before.form?.values || language !== before.language) check();
        const submitted = before.form && form.submits > before.form.submits;
        if (submitted && !Object.keys(now().form?.syncErrors ?? {}).length) submit(form.values);
      });
    },
  };
}
