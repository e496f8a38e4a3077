import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { RouteName } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { storedRecord, storeRecord } from '@/services/account-opening/onboardingStorage';
import { lastWords } from '@/services/session/session';
import { store } from '@/store';
import { keepTyped } from '@/store/slices/onboarding';

/** Another way to prove who one is begins with other papers. */
const nameOf = (page: RouteName) => `${store.getState().onboardingReducer.progress.channel} ${page}`;

/**
 * Keeps the form of a step that is left unsent, until the session ends: whoever looks at the step before finds it again as
 * they left it. Without values it is forgotten.
 */
export const keepForm = (page: RouteName, values?: object) =>
  void store.dispatch(keepTyped({ [nameOf(page)]: values }));

/** The form that was open when the customer's session ended lies with the steps that they have filled in. */
const openKey = () => `${store.getState().auth.id}_open_form`;
const storeOpen = (page: RouteName, form: object) =>
  storeRecord(openKey(), JSON.stringify({ ...form, openPage: nameOf(page) }));
/** Gives it back once, to its own page. */
async function takeOpen(page: RouteName) {
  const key = openKey();
  const { openPage, ...form } = (await storedRecord<{ openPage?: string }>(key)) ?? {};
  if (openPage !== nameOf(page)) return undefined;
  await storeRecord(key, '{}');
  await storage.remove(key);
  return form;
}

/** How much is filled in. */
const filled = (value: unknown): number =>
  typeof value === 'object' && value !== null
    ? Object.values(value).reduce<number>((sum, each) => sum + filled(each), 0)
    : Number(Boolean(value));
/** What was read last, unless less of it could be read than before. */
export const fuller = <Read>(last: Read, before?: Read) => (before && filled(before) > filled(last) ? before : last);

/**
 * The form of a step, and what changes it. It begins with what `read` gives, unless it was left unsent, and is undefined until
 * then. What nobody has touched is read anew on each visit: something may have been missing. `keep` is for whoever leaves the
 * step unsent.
 */
export function useForm<Form extends object>(page: RouteName, read: () => Promise<Form>, isAnew = false) {
  const { isFocused } = useNavigation();
  const [{ form, known }, setState] = useState<{ form?: Form; known?: Form }>(() => {
    const { typed } = store.getState().onboardingReducer;
    return { form: isAnew ? undefined : (typed[nameOf(page)] as Form | undefined) };
  });
  const touched = form === known ? undefined : form;
  const isTouched = touched !== undefined;
  const isRead = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isRead.current && isTouched) return;
      isRead.current = true;
      const begin = async () => {
        const [found, open] = await Promise.all([read(), takeOpen(page)]);
        setState((now) => {
          if (now.form !== now.known) return now;
          const known = fuller(found, now.known);
          return { known, form: open && !isAnew ? { ...known, ...open } : known };
        });
      };
      begin();
    }, [page, read, isAnew, isTouched]),
  );
  useEffect(() => {
    if (!touched) return;
    // The tokens of the session end after it, whatever becomes of it.
    const say = async () => void (isFocused() && (await storeOpen(page, touched).catch(() => {})));
    lastWords.add(say);
    return () => void lastWords.delete(say);
  }, [page, touched, isFocused]);
  const change = useCallback(
    (make: (now: Form) => Form) => setState((now) => (now.form ? { ...now, form: make(now.form) } : now)),
    [],
  );
  return { form, change, keep: () => keepForm(page, touched) };
}
