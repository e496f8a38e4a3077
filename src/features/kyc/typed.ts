import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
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

/**
 * The form of a step, and what changes it. Undefined until its page tells by `begin` what is known, unless it was left unsent.
 * `keep` is for whoever leaves it so: what nobody has touched is read anew.
 */
export function useForm<Form extends object>(page: RouteName, isAnew = false) {
  const { isFocused } = useNavigation();
  const [form, setForm] = useState(() => {
    const { typed } = store.getState().onboardingReducer;
    return isAnew ? undefined : (typed[nameOf(page)] as Form | undefined);
  });
  const [known, setKnown] = useState<Form>();
  const begin = useCallback(
    async (found: Form) => {
      const open = await takeOpen(page);
      setKnown(found);
      setForm((now) => now ?? (open && !isAnew ? { ...found, ...open } : found));
    },
    [page, isAnew],
  );
  const touched = form === known ? undefined : form;
  useEffect(() => {
    if (!touched) return;
    // The tokens of the session end after it, whatever becomes of it.
    const say = async () => void (isFocused() && (await storeOpen(page, touched).catch(() => {})));
    lastWords.add(say);
    return () => void lastWords.delete(say);
  }, [page, touched, isFocused]);
  return { form, setForm, begin, keep: () => keepForm(page, touched) };
}
