import type { FormValues, Validator } from '@/shared/fieldDefinition';
import { store } from '@/store';
import { setFormErrors } from '@/store/slices/form';

type Checks = readonly Validator[];

/** One page that shows a form: the fields that it draws, and what it does once they all pass. */
interface Page {
  fields: Map<string, Checks>;
  submit: (values: FormValues) => void;
}

/** The pages that show a form now, by its name. The last one is in front. */
const watched = new Map<string, ReturnType<typeof watch>>();

const complaint = (checks: Checks, value: unknown, values: FormValues) => {
  for (const check of checks) {
    const message = check(value, values);
    if (message) return message;
  }
};

/**
 * Keeps the messages of a form true to its values, to the chosen language and to the page in front, and hands that page the
 * values when the form is submitted without any. Messages change within the same dispatch as the values: nobody reads old
 * ones.
 */
function watch(name: string) {
  const pages: Page[] = [];
  const now = () => {
    const { form, globalReducer } = store.getState();
    return { form: form[name], language: globalReducer.selectedLanguage };
  };
  let last = now();
  let due = false;

  function check() {
    const { form } = now();
    const front = pages.at(-1);
    if (!form || !front) return;
    const errors: Record<string, string> = {};
    for (const [field, checks] of front.fields) {
      const message = complaint(checks, form.values[field], form.values);
      if (message) errors[field] = message;
    }
    const known = Object.entries(form.syncErrors);
    const same = known.length === Object.keys(errors).length && known.every(([field, text]) => errors[field] === text);
    if (!same) store.dispatch(setFormErrors(name, errors));
  }

  const stop = store.subscribe(() => {
    const before = last;
    last = now();
    const { form, language } = last;
    if (!form) return;
    if (form.values !== before.form?.values || language !== before.language) check();
    const submitted = before.form && form.submits > before.form.submits;
    if (submitted && !Object.keys(now().form?.syncErrors ?? {}).length) pages.at(-1)?.submit(form.values);
  });

  return {
    pages,
    stop,
    /** Fields come and go many at a time: one check for all of them. */
    checkSoon() {
      if (due) return;
      due = true;
      queueMicrotask(() => {
        due = false;
        check();
      });
    },
  };
}

/** The part of one page in the form of that name. Several pages can show one form: they share its record. */
export function formPage(name: string, submit: Page['submit']) {
  const page: Page = { fields: new Map(), submit };
  const checkSoon = () => watched.get(name)?.checkSoon();
  const takeOut = (pages: Page[]) => {
    const place = pages.indexOf(page);
    if (place >= 0) pages.splice(place, 1);
  };
  return {
    /** Checks a field from now on; the answer ends that, and no message of the field stays behind. */
    add(field: string, checks: Checks) {
      page.fields.set(field, checks);
      checkSoon();
      return () => {
        page.fields.delete(field);
        checkSoon();
      };
    },
    /** The page is in front: its fields are checked, and it submits. */
    show() {
      const watcher = watched.get(name) ?? watch(name);
      watched.set(name, watcher);
      takeOut(watcher.pages);
      watcher.pages.push(page);
      checkSoon();
    },
    /** The page is closed. True for the last one that showed the form. */
    close() {
      const watcher = watched.get(name);
      if (!watcher) return true;
      takeOut(watcher.pages);
      checkSoon();
      if (watcher.pages.length) return false;
      watcher.stop();
      return watched.delete(name);
    },
  };
}
